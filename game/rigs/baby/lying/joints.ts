/** Zuli moves by her joints as she lies in her crib, too. */
import { type Beat, skeleton } from '../../../craft/bones';
import { reaching } from '../../../craft/reach';
import { asleep, awake } from './rest';

/** She hardly moves but from her tummy up. */
export const bones = {
  body: { joint: [4, 140], parts: ['body', 'dress'] },
  head: { joint: [7.3, 74], parts: ['head', 'mouth', 'eyes'], on: 'body' },
  leftArm: { joint: [-20.3, 74.1], parts: ['leftArm'], on: 'body' },
  leftForearm: { joint: [-39.8, 104.2], parts: ['leftForearm'], on: 'leftArm' },
  leftHand: { joint: [-50, 135.2], parts: ['leftHand'], on: 'leftForearm' },
  rightArm: { joint: [34.2, 78.8], parts: ['rightArm'], on: 'body' },
  rightForearm: { joint: [50.9, 105.6], parts: ['rightForearm'], on: 'rightArm' },
  rightHand: { joint: [65.3, 134.6], parts: ['rightHand'], on: 'rightForearm' },
} as const;
export const sleeps = skeleton(asleep, bones);
export const lies = skeleton(awake, bones);
export const reach = reaching(bones);

/** The top of a breath. Her arms lie still. */
export const inhaled = { body: { y: -0.8, sy: 1.01 }, leftForearm: -1, rightForearm: 1 };
/** In and out, each quickly at first. */
export const breath: readonly Beat<keyof typeof bones>[] = [
  [0, {}, 'out'],
  [13, inhaled, 'out'],
  [25, {}],
];
