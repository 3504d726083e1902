/** Zuli's moods at the wall with a crayon in her hand. */
import { type Difference, pose, type Rig } from '../../../craft/rig';
import { calm, sobbing, tense } from '../../../rigs/baby/quarter/poses';
import { rest } from '../../../rigs/baby/quarter/rest';

/** She holds the crayon up before her chest. */
const withCrayon = {
  ...rest,
  leftArm: { ...rest.leftArm, at: [-35.4, 32.9, 0.942, 1.228, 0, 17.6, 12.1, 0, -25.4] },
  leftForearm: { part: 'bhand', still: 4, at: [-51.9, 93.6, 0.994, 0.973, 0, 147.2, -32, -1.9, -25.5] },
  leftHand: { part: 'bpaw', still: 18, at: [-70.2, 59.2, 1.144, 1.144, 0, 119.5, -60.5, -10.2, -10.9] },
} satisfies Rig;

/** Her far hand heaves with the rest of her: how far it turns, and how high it, its forearm and its upper arm rise. */
const heaves = (turn: number, hand: number, forearm: number, arm: number) => ({
  leftArm: { y: 32.9 - arm },
  leftForearm: { y: 93.6 - forearm },
  leftHand: { r: turn, y: 59.2 - hand },
});

const holding = (mood: Difference, beat: readonly [number, number], peak: Difference['peak']) =>
  pose(withCrayon, { ...mood, frames: beat[1] + 1, beat, peak: { ...mood.peak, ...peak } });

export const bodyBaby34normalwithcrayons = holding(calm, [11, 23], {
  ...heaves(4.5, 1.2, 1.2, 1.5),
  body: { sy: 1.19, y: 128.8 },
  dress: { sy: 1.52, y: 111.1 },
  rightArm: { y: 27.3 },
  rightForearm: { y: 69.6 },
  rightHand: { y: 112.8 },
});
export const bodyBaby34tense_crayons = holding(tense, [12, 24], heaves(4.2, 1.7, 1.7, 2));
export const bodyBaby34sobingcrayons = holding(sobbing, [9, 19], heaves(5.3, 3.6, 3.5, 3.7));
