/** Zuli's moods at the wall with a crayon in her hand. Nobody makes her wait there at present: she draws at once. */
import type { Rig } from '../../../craft/rig';
import { holding } from '../../../rigs/baby/holding';
import { calm, sobbing, tense } from '../../../rigs/baby/quarter/poses';
import { rest } from '../../../rigs/baby/quarter/rest';

/** She holds the crayon up before her chest. */
const withCrayon = {
  ...rest,
  leftArm: { ...rest.leftArm, at: [-35.4, 32.9, 0.942, 1.228, 0, 17.6, 12.1, 0, -25.4] },
  leftForearm: { part: 'bhand', still: 4, at: [-51.9, 93.6, 0.994, 0.973, 0, 147.2, -32, -1.9, -25.5] },
  leftHand: { part: 'bpaw', still: 18, at: [-70.2, 59.2, 1.144, 1.144, 0, 119.5, -60.5, -10.2, -10.9] },
} satisfies Rig;

const waits = holding(withCrayon, ['leftArm', 'leftForearm', 'leftHand']);
export const bodyBaby34normalwithcrayons = waits(calm, 1.3);
export const bodyBaby34tense_crayons = waits(tense, 1.8);
export const bodyBaby34sobingcrayons = waits(sobbing, 3.6);
