/** Zuli with the cloth that wipes the wall: how she holds it up, and how the player carries her to the wall. */
import type { Rig } from '../../craft/rig';
import { carried } from '../../rigs/baby/quarter/carried';
import { rest } from '../../rigs/baby/quarter/rest';

export const withCloth = {
  ...rest,
  leftArm: { ...rest.leftArm, at: [-35.4, 32.9, 0.942, 1.228, 0, 17.6, 12.1, 0, -25.4] },
  leftForearm: { ...rest.leftForearm, at: [-51.9, 93.6, 0.994, 0.973, 0, 147.2, -32, -1.9, -25.5] },
  leftHand: { part: 'bpaw', still: 27, at: [-70.2, 59.2, 1.144, 1.144, 0, 92, -88, -10.2, -10.9] },
} satisfies Rig;

export const bodyBaby34hintcopy = carried(withCloth);
