/** Zuli's eyes in a clip during which they look here and there. */
import { type Look, looksAround } from '../../craft/eyes';
import type { GameSymbol, Rect } from '../../craft/symbol';
import { extent } from './front/eyes';
import { left, right } from './quarter/eye';

/** From the front. */
export const bothEyes = looksAround(extent);

/** In the three-quarter view each eye is a symbol of its own. */
type Pair = readonly [left: string, right: string];
export const ahead: Pair = ['Eyebkink001', 'Eyeblink002'];
export const down: Pair = ['Eyebkink0down', 'Eyeblink0down'];
/** To the viewer's right. */
export const aside: Pair = ['Eyebkink0center', 'Eyeblink0center'];
export const worried: Pair = ['Eyebkinkwatchtense', 'Eyeblinkwacthtense1'];

/** Gives the left eye and the right one: `export const [leftEyeWakes, rightEyeWakes] = eachEye(30, [[0, down], [9, ahead]])`. */
export function eachEye(frames: number, looks: readonly Look<Pair>[]): [left: GameSymbol, right: GameSymbol] {
  const eye = (bounds: Rect, side: 0 | 1) =>
    looksAround(bounds)(
      frames,
      looks.map(([from, eyes, play]) => [from, eyes[side], play]),
    );
  return [eye(left.bounds, 0), eye(right.bounds, 1)];
}
