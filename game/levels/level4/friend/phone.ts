/** Bimsy's phone in its pocket and in her hand, and how she holds it. */
import type { Point } from '../../../craft/places';
import { inside } from '../../../craft/reach';
import { clip, sheet } from '../../../craft/symbol';
import { dress } from '../../../rigs/friend/side/parts';
import { headOverArm, leftArm, legs, reach, standing } from '../../../rigs/friend/side/rest';

/** Both pockets are empty. */
export const friendbodynoph = dress('Symbol1', 'Symbol1');
/** With the phone in its pocket, and without. */
export const bimsysPocket = sheet(2, [-44.4, -47.2, 89, 111.8], {
  0: ['friendbodycopy3', [0, 0]],
  1: ['friendbodynoph', [0, 0]],
});

/** Her right hand: empty, with the phone in it, and with its handset as she talks. */
export const phoneHand = clip({
  frames: 3,
  bounds: [-10.6, -13.4, 21.5, 24.8],
  layers: [
    { part: 'mobilecopy2', at: [-0.8, 12.1, 0.48, 0.48, 0, 56.5, -123.5], on: 1 },
    { part: 'mobilecopy', at: [-0.7, 10.6, 0.35, 0.35, -100], on: 2 },
    { part: 'bimsyHand', still: { 0: 0, 2: 5 } },
  ],
});

export const withPhone = {
  bounds: standing,
  order: [...legs, 'hip', ...leftArm, 'backHair', 'dress', ...headOverArm],
};

/** Her right hand comes to a place before her. On its way from one to another it stays in front of her. */
export const before = (...where: [place: Point, lift: number, turn: number]) => inside(reach('right', ...where));
export const heldUp = before([12.8, 15.4], 14, 111.5);
export const atPocket = { ...before([-14, 24], -32, 40), head: { r: -4, y: 3 } };
