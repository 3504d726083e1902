/**
 * Zuli and Bimsy on the floor, just after their jump: the sheet that Bimsy wears has flown up and come down over her
 * head. It sways, from 0 to 1, and so does she.
 */
import type { Placement } from '../../../craft/symbol';
import { raised } from '../../../rigs/friend/front/waving';
import { unshadowed } from './together';

/** Zuli turns to her and shakes with laughter. */
export const laughing = (sway: number) => ({
  body: { r: 2, y: -3 * sway },
  head: 6 - 3 * sway,
  leftArm: 3 * sway,
  rightArm: -3 * sway,
});

/** Bimsy gropes about with the hand that she still holds up. */
export const groping = (sway: number) => ({
  head: 5.7 - 4.7 * sway,
  rightArm: 32,
  rightForearm: -8 + 4 * sway,
  rightHand: 4 * sway,
});

/** What she wears, in front of her face and behind her. */
export const sheet = (sway: number): Placement => [
  7.2 + 5.3 * sway,
  -18.2,
  0.804,
  0.68,
  0,
  -2.8 - 7.1 * sway,
  -4.7 * sway,
  0,
  -61.1,
];
export const flownUp = (sway: number) => ({ r: -4.7 * sway });

/** Only her hand is in front of the sheet. */
export const underTheSheet = unshadowed(raised).flatMap((name) => (name === 'rightForearm' ? ['sheet', name] : name));
