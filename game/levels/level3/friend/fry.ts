/** The fry in Bimsy's fist. It is larger than those in the box: it has to be seen before her face. */
import { skeleton, withMore } from '../../../craft/bones';
import { clip } from '../../../craft/symbol';
import { joints, moody } from '../../../rigs/friend/side/rest';

/** Whole, dipped in ketchup, bitten off. */
export const fryInHand = clip({
  frames: 3,
  bounds: [-6.3, -3.5, 37.5, 21.6],
  layers: [
    { part: 'fries1', at: [12.4, 8.6, 0.19, 0.155, 0, -65.6, 106.9, 13, 123.2], on: [0, 1] },
    {
      shape: {
        path: 'M-5.2-2.6C-3-4.8 3-4.6 4.6-2.6 6.4-.4 5.4 3.4 2.6 4.2-.4 5 -4.6 4.4-5.8 2-6.6 .4-6.2-1.6-5.2-2.6Z',
        fill: '#F0433A',
        stroke: '#B0242A',
        width: 1,
      },
      at: [26.5, 14.8, 1.05, 1, 24],
      on: 1,
    },
    { part: '_369', at: [-4.3, -2, 0.145, 0.145], on: 2 },
  ],
});

/** Bimsy with a fry in the hand at the viewer's right in her rig, which is mirrored in the kitchen. */
export const snacks = skeleton(
  { ...moody, fry: { part: 'fryInHand', still: 0, at: [41.3, 47.6, 0.98, 0.98, -13, 0, 0, 3.5, -10.1] } },
  withMore(joints, { rightHand: ['fry'] }),
);
