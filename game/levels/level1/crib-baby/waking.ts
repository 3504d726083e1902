/** Zuli wakes up in her crib, looks about and calls. */
import type { Beat } from '../../../craft/acting';
import { passes } from '../../../craft/passes';
import { copy, once } from '../../../craft/symbol';
import { nose01copy } from '../../../library/baby-parts';
import { asleep, awake, breath, inhaled, lies } from '../../../rigs/baby/lying/rest';

/** Her nose as she yawns. */
export const Tween7 = copy(nose01copy);

const { eyes, ...yawning } = inhaled;
/** Her breath goes with a yawn, and her eyes open meanwhile. */
const yawn: readonly Beat[] = [
  [0, { yawn: { sx: 0.3, sy: 0.1 } }, 'out'],
  [12, yawning],
  [20, yawning, 'inOut'],
  [32, { yawn: { sx: 0.3, sy: 0.1 } }],
  [37, {}],
];

export const bodyBabydressupstep4eyesopen = lies(
  {
    ...asleep,
    nose: { part: 'Tween7', at: [7.8, 34.6, 0.751, 0.751] },
    yawn: { part: 'Babymouth01copy1', still: 0, at: asleep.mouth.at, on: [0, 31] },
    mouth: { ...asleep.mouth, on: [32, 37] },
    eyes: { part: 'Eyefrontsleeping2', play: once(20), at: [11.3, 11.4, 1.034, 1.088] },
  },
  yawn,
  {
    0: ({ game }) => game.endSound('sleepSND'),
    37: ({ self, game }) => {
      self.stop();
      game.currentBaby?.gotoAndStop('herethere');
    },
  },
);

export const bodyBabysleephereandthere = lies(
  { ...awake, eyes: { ...awake.eyes, part: 'Babyst4happy' } },
  breath,
  passes('lookCount', 2, 25, ({ game }) => {
    game.showTalkHint('hurray', { x: 366, y: 276 });
    game.startSound('hurraySND');
    game.currentBaby?.gotoAndStop('hurray');
  }),
);
