/** Zuli in the three-quarter view as the player carries her: she dangles her legs, toes down. */
import { skeleton } from '../../../craft/bones';
import type { GameSymbol } from '../../../craft/symbol';
import { bones } from './joints';
import type { rest } from './rest';

/** How far her shins swing forward. */
const legs = (left: number, right: number) => ({
  ...{ leftShin: left, leftFoot: -24 - left / 2 },
  ...{ rightShin: right, rightFoot: -24 - right / 2 },
});

export const carried = (rig: { readonly [Part in keyof typeof rest]: (typeof rest)[Part] }): GameSymbol =>
  skeleton(
    rig,
    bones,
  )({
    bounds: [-143.3, -186.2, 268.5, 424.2],
    whole: true,
    beats: [
      [0, legs(0, 0)],
      [10, legs(14, -10)],
      [21, legs(0, 0)],
      [31, legs(-10, 14)],
      [43, legs(0, 0)],
    ],
  });
