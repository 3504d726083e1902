/** Zuli wakes up in her crib, looks about and calls. */
import { skeleton, withMore } from '../../../craft/bones';
import { passes } from '../../../craft/passes';
import { copy, once } from '../../../craft/symbol';
import { nose01copy } from '../../../library/baby-parts';
import { bones, inhaled, lies } from '../../../rigs/baby/lying/joints';
import { asleep, lying } from '../../../rigs/baby/lying/rest';

/** Her nose as she yawns. */
export const Tween7 = copy(nose01copy);

const wakes = skeleton(
  {
    ...asleep,
    nose: { part: 'Tween7', at: [7.8, 34.6, 0.751, 0.751] },
    yawn: { part: 'Babymouth01copy1', still: 0, at: asleep.mouth.at },
  },
  {
    ...withMore(bones, { head: ['nose'] }),
    yawn: { joint: [6.7, 51.8], parts: ['yawn'], on: 'head' },
  },
);
const small = { sx: 0.42, sy: 0.14 };

/** Her breath goes with a yawn, and her eyes open meanwhile. */
export const bodyBabydressupstep4eyesopen = wakes({
  bounds: lying,
  change: {
    yawn: { on: [0, 31] },
    mouth: { on: [32, 37] },
    eyes: { still: undefined, play: once(20), at: [11.3, 11.4, 1.034, 1.088] },
  },
  beats: [
    [0, { yawn: small }, 'out'],
    [12, inhaled],
    [20, inhaled],
    [32, { yawn: small }],
    [37, {}],
  ],
  scripts: {
    0: ({ game }) => game.endSound('sleepSND'),
    37: ({ self, game }) => {
      self.stop();
      game.currentBaby?.gotoAndStop('herethere');
    },
  },
});

/** Her head turns after her eyes, first here and then there: is anybody at home? */
const pass = 25;
const here = { head: { r: -5, x: -4 } };
const there = { head: { r: 5, x: 4 } };

export const bodyBabysleephereandthere = lies({
  bounds: lying,
  frames: pass + 1,
  change: {
    eyes: {
      part: 'Babyst4happy',
      play: { 0: { still: 0 }, 3: { still: 20 }, 20: { still: 0 }, 26: { still: 50 }, 44: { still: 0 } },
    },
  },
  beats: [
    [0, {}],
    [9, here],
    [17, { ...inhaled, ...here }],
    [32, there],
    [41, { ...inhaled, ...there }],
    [2 * pass, {}],
  ],
  scripts: passes('lookCount', 2, pass, ({ game }) => {
    game.showTalkHint('hurray', { x: 366, y: 276 });
    game.startSound('hurraySND');
    game.currentBaby?.gotoAndStop('hurray');
  }),
});
