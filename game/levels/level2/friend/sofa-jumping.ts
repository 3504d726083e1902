/** Bimsy jumps on the sofa, once in each beat of the jumping sound, and flings her arms up. */
import { act } from '../../../craft/acting';
import { swinging } from '../../../rigs/friend/front/arms';
import { head, rest } from '../../../rigs/friend/front/rest';

const { shadow, ...figure } = rest;
const jumper = { shadow: { part: 'BabyJumpingShadow', at: [14.7, 124.4] }, ...figure } as const;

/** How far her feet leave the sofa. */
const up = 27.5;

export const bimsyfrontjumping = act(jumper, {
  bounds: [-100.5, -154.9, 209.4, 290.6],
  change: {
    lips: { still: 1 },
    ...swinging('left', 16, {
      0: [[-26.5, -5.6], 'out'],
      7: [[-26.5, -42.1, 50, 85], 'in'],
      15: [[-26.5, -5.6]],
    }),
    ...swinging('right', 16, {
      0: [[28.1, -6.1], 'out'],
      7: [[28.1, -42.6, -50, -85], 'in'],
      15: [[28.1, -6.1]],
    }),
  },
  beats: [
    // Her weight presses her together.
    [0, { ...head(0, 0.6, -4.3), dress: { y: 22.2, sy: 0.943 }, nappy: { y: 56.5 } }, 'out'],
    [
      7,
      {
        ...head(-4.2, 0.6, -45.7),
        dress: { y: -10.6, sy: 1.05 },
        nappy: { y: 26 },
        leftThigh: { y: 60.8 - up, r: 8 },
        rightThigh: { y: 60.4 - up, r: -8 },
        leftLeg: { x: -29, y: 87 - up, r: 8 },
        rightLeg: { x: 32, y: 87.6 - up, r: -8 },
        shadow: { sx: 0.66, sy: 0.65 },
      },
      'in',
    ],
    [15, { ...head(0, 0.6, -4.3), dress: { y: 22.2, sy: 0.943 }, nappy: { y: 56.5 } }],
  ],
});
