/** The crib's blanket: lying at Zuli's feet, pulled up over her, and sliding down again. */
import { clip, once } from '../../craft/symbol';
import { drawnUp, pulledUp } from '../../rigs/props/blanket-over-zuli';
import { unseen } from '../../rigs/props/hit-area';

export const upstep4bst1 = pulledUp(({ game }) => {
  game.currentStep?.part('hand').gotoAndStop(0);
  game.showTalkHint('shopdiag');
  game.currentStep?.part('mom').gotoAndStop('talk');
});

export const down = clip({
  frames: 21,
  bounds: [-76.6, -83.3, 156.4, 143.7],
  layers: [
    {
      part: 'Symbol14copy',
      play: once(0),
      at: { 0: drawnUp, 19: [0, 0] },
      on: [0, 19],
    },
  ],
  scripts: {
    20: ({ self, game }) => {
      self.stop();
      game.currentStep?.part('blanket').gotoAndStop(3);
      game.showHintH('h_movecrib');
    },
  },
});

/** Once it has slid down, the copy that lies under Zuli is seen instead. */
export const blanket = clip({
  frames: 5,
  bounds: [-81.5, -39.3, 150.5, 73.3],
  labels: { up: 1, down: 2, blank: 4 },
  stops: [0, 3],
  whole: true,
  layers: [
    { part: 'upcopy', at: [7.1, -4.1], on: 0 },
    { part: 'upstep4bst1', at: [7.1, -4.1], on: 1 },
    { part: 'down', at: [7.1, -4.1], on: 2 },
    { ...unseen('M-81.5-39.3H69V32.2H-81.5Z'), on: [0, 3] },
  ],
});
