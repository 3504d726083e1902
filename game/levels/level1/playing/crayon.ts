/** Zuli's moods at the wall with a crayon in her hand. */
import { calm, sobbing, tense } from '../../../rigs/baby/quarter/poses';
import { type Difference, pose } from '../../../rigs/rig';
import { withCrayon } from './wall';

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
