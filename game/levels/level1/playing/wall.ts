/** What Zuli's clips at the wall share. Left and right are the viewer's. */
import { rest } from '../../../rigs/baby/quarter/rest';
import type { Rig } from '../../../rigs/rig';
import { together } from './acting';

/** Her head turned to an angle and moved to a place, with all that lies on it. */
export const face = together(rest, ['face', 'mouth', 'hair', 'leftEye', 'rightEye']);

/** She holds the crayon up before her chest. */
export const withCrayon = {
  ...rest,
  leftArm: { ...rest.leftArm, at: [-35.4, 32.9, 0.942, 1.228, 0, 17.6, 12.1, 0, -25.4] },
  leftForearm: { part: 'bhand', still: 4, at: [-51.9, 93.6, 0.994, 0.973, 0, 147.2, -32, -1.9, -25.5] },
  leftHand: { part: 'bpaw', still: 18, at: [-70.2, 59.2, 1.144, 1.144, 0, 119.5, -60.5, -10.2, -10.9] },
} satisfies Rig;
