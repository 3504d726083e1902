/** Bimsy hops along, with the skip of a child in high spirits: in and out at doors. */
import { skeleton } from '../../../craft/bones';
import type { Difference } from '../../../craft/rig';
import { joints, moody, standing } from './rest';

const hops = skeleton(moody, {
  ...joints,
  leftThigh: { joint: [-14.8, 66], parts: ['leftThigh'] },
  leftShin: { joint: [-17, 94], parts: ['leftShin'], on: 'leftThigh' },
  leftShoe: { joint: [-18.5, 119], parts: ['leftShoe'], on: 'leftShin' },
  rightThigh: { joint: [12, 66], parts: ['rightThigh'] },
  rightShin: { joint: [14, 94], parts: ['rightShin'], on: 'rightThigh' },
  rightShoe: { joint: [15.5, 119], parts: ['rightShoe'], on: 'rightShin' },
});

/** How far each leg swings forward, and how far she spreads her arms. */
const aloft = (left: number, right: number, arms: number) => ({
  body: { y: -13, r: -2 },
  head: { r: 2, y: -1 },
  ...{ leftThigh: { y: -13, r: left }, leftShin: { r: -30, sy: 0.85 }, leftShoe: -12 },
  ...{ rightThigh: { y: -13, r: right }, rightShin: { r: -30, sy: 0.85 }, rightShoe: -12 },
  ...{ leftArm: arms, leftForearm: 0.6 * arms, rightArm: -arms, rightForearm: -0.6 * arms },
});
const landed = { body: { y: 3, sy: 0.97 }, head: { r: -2, y: 1 }, leftArm: 5, rightArm: -5 };

/** On which frames she is in the air and on the ground, twice. Then she stands. */
type Hops = readonly [up: number, down: number, up: number, down: number];

export const hopping = (change: Difference['change'], [up, down, again, there]: Hops, bounds = standing) =>
  hops({
    bounds,
    change: { mouth: { still: { 0: 3, [there]: 0 } }, ...change },
    beats: [
      [0, {}, 'out'],
      [up, aloft(12, -4, 24), 'in'],
      [down, landed, 'out'],
      [again, aloft(-4, 12, 16), 'in'],
      [there, {}],
      [19, {}],
    ],
  });

/** In the shoes that she wears on her way. */
export const hoppingOutdoors = (change: Difference['change'], frames: Hops) =>
  hopping(
    { ...change, leftShoe: { part: 'friendshose1leg' }, rightShoe: { part: 'friendshoseinleg' } },
    frames,
    [-91.5, -156.9, 182.4, 289.2],
  );
