/**
 * Zuli and Bimsy on the floor, just after their jump: the sheet that Bimsy wears has flown up and come down over her
 * head. It sways, from 0 to 1, and so does she.
 */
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

/** Most of the sheet hangs before her face; what is left behind her head hardly shows. */
export const sheet = {
  front: { hanging: [7.2, -18.2, 0.804, 0.678, 0, -2.8, 0, 0, -61.1], swayed: { x: 12.5, kx: -9.9, ky: -4.7 } },
  back: { hanging: { r: 0, sx: 0.84, sy: 0.62 }, swayed: { r: -4.7 } },
} as const;

/** Only her hand is in front of the sheet. */
export const underTheSheet = unshadowed(raised).flatMap((name) => (name === 'rightForearm' ? ['sheet', name] : name));
