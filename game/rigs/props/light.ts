/** Light and dusk that lie over a whole room. */
import type { Rect, Shape } from '../../craft/symbol';

export const wholeRoom: Rect = [-5, -1, 810, 482];

/** Its colours, from the point where it comes from to so far away. */
export const light = (
  centre: readonly [x: number, y: number],
  radius: number,
  stops: readonly (readonly [way: number, colour: string, alpha: number])[],
): Shape => ({ path: 'M-5-1H805V481H-5Z', fill: { centre, radius, stops } });
