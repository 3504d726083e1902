/**
 * Zuli and Bimsy on the floor, just after their jump: the sheet that Bimsy wears has flown up and come down over her
 * head. It sways, from 0 to 1, and so does she.
 */
import type { Placement } from '../../../craft/symbol';
import { raised } from '../../../rigs/friend/front/waving';
import { unshadowed } from './together';

/** Zuli turns to her and shakes with laughter. */
export const laughing = (sway: number) => ({
  body: { r: 5 - 3 * sway, y: 4 - 7 * sway },
  head: { r: 9 - 6 * sway, y: 3 - 3 * sway },
  leftArm: 3 * sway,
  rightArm: -3 * sway,
});

/** Under the sheet Bimsy gropes about with the hand that she still holds up. */
export const groping = (sway: number) => ({
  head: 5.7 - 4.7 * sway,
  rightArm: 32,
  rightForearm: -34 + 34 * sway,
  rightHand: -8 + 16 * sway,
});

/** Most of the sheet hangs before her face; what is left behind her head hardly shows. */
export const sheet = {
  // biome-ignore format: a placement is one line
  front: (sway: number): Placement =>
    [7.2 + 5.3 * sway, -18.2, 0.804, 0.678, 0, -2.8 - 7.1 * sway, -4.7 * sway, 0, -61.1],
  back: (sway: number): Placement => [1.2, -12.1, 0.84, 0.62, -4.7 * sway, 0, 0, 0, -61.1],
};

/** Only the hand that she holds up is in front of the sheet. */
export const sheetOver = (names: readonly string[]) =>
  names.flatMap((name) => (name === 'rightForearm' ? ['sheet', name] : name));
export const underTheSheet = sheetOver(unshadowed(raised));
