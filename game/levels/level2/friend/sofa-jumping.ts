/** Bimsy jumps on the sofa, once in each beat of the jumping sound. */
import { moves } from '../../../rigs/friend/front/rest';

/** Her weight presses her together. */
const landed = { body: { y: 4, sy: 0.95 }, head: { y: 3 } };

/** She flings up one arm. The other would hit Zuli. */
const aloft = {
  body: { y: -30, sy: 1.05 },
  head: -4.2,
  leftArm: 14,
  leftForearm: 8,
  rightArm: -55,
  rightForearm: -80,
  leftThigh: { r: 8, y: -27.5 },
  rightThigh: { r: -8, y: -27.5 },
};

export const bimsyfrontjumping = moves({
  bounds: [-100.5, -152.2, 209.4, 287.9],
  change: {
    lips: { still: 1 },
    shadow: { part: 'BabyJumpingShadow', at: { 0: [14.7, 124.4], 7: { sx: 0.66, sy: 0.65 }, 15: 'rest' } },
  },
  beats: [
    [0, landed, 'out'],
    [7, aloft, 'in'],
    [15, landed],
  ],
});
