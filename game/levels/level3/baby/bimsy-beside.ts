/** Bimsy in Zuli's clips, while they tug at the ketchup, and when it is squirted at her. */
import { skeleton, withMore } from '../../../craft/bones';
import { inside } from '../../../craft/reach';
import type { Placement } from '../../../craft/symbol';
import { elbows } from '../../../rigs/friend/side/arms';
import { headOverArm, joints, leftArm, legs, moody, reach, standing } from '../../../rigs/friend/side/rest';
import { atChin, ketchup, order, withKetchup } from '../friend/fries';
import { snacks } from '../friend/fry';

/** Where she stands, as Zuli's clips see it: at her own place at the table. */
export const beside: Placement = [-289.3, 66.1, 1.531, 1.531, 0, -13.2, 166.8];

/** As she ate until now; and when Zuli pulls she leans after her ketchup, or her arm would be too short. */
const eating = { ...ketchup, ...atChin };
const tugged = {
  ...reach('left', [-91, -14], 50, 120, -6),
  ...inside(reach('right', [6, -12], 10, 150, -6)),
  body: -6,
  head: 6,
};
const empty = { ...eating, leftHand: { ...ketchup.leftHand, r: 0 } };

/** Once for each time that Zuli starts to pull. The second time she lets go. */
export const friendFrenchfriescopy = snacks({
  bounds: [-110.9, -156.9, 202, 292.5],
  order,
  change: {
    ...withKetchup,
    ...elbows({ 0: 1, 54: 0 }),
    leftHand: { ...withKetchup.leftHand, still: { 0: 7, 46: 1, 54: 0 } },
    mouth: { still: { 0: 0, 12: 1, 46: 2, 58: 1 } },
    rightHand: { ...withKetchup.rightHand, still: { 0: 5, 54: 0 } },
    fry: { on: [0, 53] },
  },
  beats: [
    [0, eating],
    [8, eating],
    [14, tugged],
    [22, eating],
    [28, tugged],
    [34, eating],
    [40, tugged],
    [46, eating],
    [47, empty],
    [53, { ...empty, body: 5, head: 3 }],
    [61, {}],
  ],
});

/** She throws up her hands, and it hits her all the same. */
const stainedDress = { ...moody.dress, part: 'friendbodycopy2' };
const isHit = skeleton({ ...moody, stainedDress }, withMore(joints, { body: ['stainedDress'] }));
export const friendFrenchfriescopy2 = isHit({
  bounds: standing,
  order: [...legs, 'hip', 'backHair', ...leftArm, 'dress', 'stainedDress', ...headOverArm],
  change: {
    ...elbows({ 0: 0, 12: 1, 22: 0 }),
    dress: { on: [0, 16] },
    stainedDress: { on: [17, 25] },
    mouth: { still: { 0: 1, 8: 2 } },
  },
  beats: [
    [0, {}],
    [8, { body: { r: -2 }, head: -2 }],
    [
      17,
      {
        ...reach('left', [-52, -22], 20, 170, 6),
        ...reach('right', [48, -14], 20, -160, 6),
        body: { r: 6, y: -14 },
        head: 8,
      },
    ],
    [25, {}],
  ],
});
