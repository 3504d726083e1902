/** Zuli's blanket: it lies at her feet until it is pulled up over her. Then her eyes fall shut. */
import { clip } from '../../craft/symbol';
import { pulledUp } from '../../rigs/props/blanket-over-zuli';

export const upstep4b = pulledUp(({ game }) => game.currentBaby?.gotoAndStop('closeeye'));

export const blanketst6 = clip({
  frames: 4,
  bounds: [-68.9, -33.3, 138, 66.7],
  labels: { up: 1, down: 2 },
  stops: [0, 3],
  layers: [
    { part: 'upcopy', at: [7.1, -4.1], on: 0 },
    { part: 'upstep4b', at: [7.1, -4.1], on: 1 },
  ],
});
