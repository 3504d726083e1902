/** Zuli moves by her joints as she lies in her crib, too. */
import { type Beat, skeleton } from '../../../craft/bones';
import { armsOf, reaching } from '../../../craft/reach';
import { asleep, awake } from './rest';

/** She hardly moves but from her tummy up. */
export const bones = {
  body: { joint: [4, 140], parts: ['body', 'dress'] },
  head: { joint: [7.3, 74], parts: ['head', 'mouth', 'eyes'], on: 'body' },
  ...armsOf(asleep),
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
