/** Bimsy in Zuli's clips, while they tug at the ketchup, and when it is squirted at her. */
import { matrixOf } from '../../../../stage';
import { skeleton } from '../../../craft/bones';
import { reaching } from '../../../craft/reach';
import type { Placement } from '../../../craft/symbol';
import { headOverArm, joints, leftArm, legs, moody, stands } from '../../../rigs/friend/side/rest';

/** Where she stands, as Zuli's clips see it: at her own place at the table. */
export const beside: Placement = [-289.3, 66.1, 1.531, 1.531, 0, -13.2, 166.8];

type Point = readonly [x: number, y: number];
/** Where the ketchup is in Zuli's clips, while Bimsy has it to herself and when Zuli pulls. */
export const hers: Point = [-157, 8];
export const pulled: Point = [-136, 4];

const reach = reaching(joints);
const order = [...legs, 'hip', 'backHair', ...leftArm, 'dress', ...headOverArm];

/** She leans after it, or her arm would be too short. In her other hand she has a fry. */
function holds([x, y]: Point, lean: number, head: number) {
  const turn = 212;
  const ketchup = matrixOf(beside).applyInverse({ x, y });
  const grip = matrixOf([0, 0, 1, 1, turn]).apply({ x: -2, y: 15.2 });
  return {
    body: lean,
    head,
    ...reach('left', [ketchup.x - grip.x, ketchup.y - grip.y], 45, turn, lean),
    ...reach('right', [6, -8], 10, 148),
  };
}
const free = holds(hers, 0, 0);
const tugged = holds(pulled, -6, 6);
const empty = { ...free, leftHand: { ...free.leftHand, r: 0 } };

/** Once for each time that Zuli starts to pull. The second time she lets go. */
export const friendFrenchfriescopy = stands({
  bounds: [-107.6, -156.9, 198.6, 292.5],
  order,
  change: {
    leftArm: { part: 'friendhandcopy2' },
    leftForearm: { part: 'friendhand1copy2' },
    leftHand: { still: { 0: 7, 46: 1, 54: 0 } },
    mouth: { still: { 0: 0, 46: 2, 58: 1 } },
    rightArm: { part: 'friendhandcopy2' },
    rightForearm: { part: 'friendhand1copy' },
    rightHand: { still: { 0: 8, 54: 0 } },
  },
  beats: [
    [0, free],
    [8, free],
    [14, tugged],
    [22, free],
    [28, tugged],
    [34, free],
    [40, tugged],
    [46, free],
    [47, empty],
    [53, { ...empty, body: 5, head: 3 }],
    [61, {}],
  ],
});

/** She throws up her hands, and it hits her all the same. */
const stainedDress = { ...moody.dress, part: 'friendbodycopy2' };
const isHit = skeleton(
  { ...moody, stainedDress },
  { ...joints, body: { ...joints.body, parts: [...joints.body.parts, 'stainedDress'] } },
);
export const friendFrenchfriescopy2 = isHit({
  bounds: [-91.5, -157, 182.4, 292.5],
  order: [...legs, 'hip', 'backHair', ...leftArm, 'dress', 'stainedDress', ...headOverArm],
  change: {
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
        body: { r: 6, y: -14 },
        head: 8,
        ...reach('left', [-52, -22], 20, 170, 6),
        ...reach('right', [48, -14], 20, -160, 6),
      },
    ],
    [25, {}],
  ],
});
