/** The doorbell. It rings twice, then Zuli wants the door opened; the sound goes on until the bell is put to rest. */
import { fallSilent } from '../../craft/own-sound';
import { passes } from '../../craft/passes';
import { clip, type Placement } from '../../craft/symbol';

const middle: Placement = [0, 0, 1, 1, 0, 0, 0, 11.7, 23.2];

/** At rest, and ringing. */
export const bellanimation = clip({
  frames: 2,
  bounds: [-11.9, -23.3, 23.6, 47],
  stops: true,
  layers: [
    { part: 'doorbellcopy', at: middle, on: 0 },
    { part: 'doorbell', at: middle, on: 1 },
  ],
  scripts: { 0: fallSilent('bellSND') },
});

/** It swells with each ring, and waves spread from its dome. */
export const doorbell = clip({
  frames: 11,
  bounds: [-7.9, -5.4, 39.7, 52.4],
  layers: [
    { part: 'doorball110', at: [12.1, 14.4, 0.28, 0.28, 0, 0, 0, 79.1, 80.9] },
    { part: 'bell', at: { 0: [11.7, 23.2], 5: { sx: 1.05, sy: 1.05 }, 10: 'rest' } },
  ],
  scripts: passes('bellCount', 2, 10, ({ game }) => {
    game.showHintH('h_door');
    game.endSound('eatSND');
    game.currentBaby?.gotoAndStop('Expnormalchips');
  }),
});

/** Two waves are always on their way; the first is handed from one layer to the next as the clip starts over. */
export const doorball110 = clip({
  frames: 20,
  bounds: [7.8, 9.5, 141.8, 143.7],
  layers: [
    { part: 'Symbol122', at: { 0: [79.8, 85.1, 1, 0.992], 14: [76.8, 80.9, 3.39, 3.62], 19: { alpha: 0 } } },
    {
      part: 'Symbol122',
      on: [0, 9],
      at: {
        0: [78.7, 82.1, 2.676, 2.87],
        4: [78.7, 80.2, 3.38, 3.61],
        9: { x: 79.2, y: 80.5, sx: 4.27, sy: 4.56, alpha: 0 },
      },
    },
    { part: 'Symbol122', on: [10, 19], at: { 10: [78.5, 85.8], 19: [82.3, 82.9, 2.55, 2.79] } },
  ],
});
