/** Zuli's blanket: it lies at her feet until it is pulled up over her. Then her eyes fall shut. */
import { clip, once } from '../../craft/symbol';
import { drawnUp, pulledUp } from '../../rigs/props/blanket-over-zuli';

export const upstep4b = pulledUp(({ game }) => game.currentBaby?.gotoAndStop('closeeye'));

/** It could slide down again, and would then be gone. */
export const downst6 = clip({
  frames: 20,
  bounds: [-76.6, -83.3, 156.4, 143.7],
  layers: [{ part: 'Symbol14copy', play: once(0), at: { 0: drawnUp, 19: [0, 0] } }],
  scripts: {
    19: ({ self, game }) => {
      self.stop();
      game.currentStep?.part('blanket').gotoAndStop(3);
    },
  },
});

export const blanketst6 = clip({
  frames: 4,
  bounds: [-68.9, -33.3, 138, 66.7],
  labels: { up: 1, down: 2 },
  stops: [0, 3],
  layers: [
    { part: 'upcopy', at: [7.1, -4.1], on: 0 },
    { part: 'upstep4b', at: [7.1, -4.1], on: 1 },
    { part: 'downst6', at: [7.1, -4.1], on: 2 },
  ],
});
