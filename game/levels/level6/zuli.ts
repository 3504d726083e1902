/** Zuli at bedtime: tired on her feet, then in her crib, where her eyes fall shut and she sleeps. */
import { atPass } from '../../craft/passes';
import { holder } from '../../craft/symbol';
import { onHerFeet } from '../../rigs/baby/front/holder';
import { breath, inhaled, sleeps } from '../../rigs/baby/lying/joints';
import { withLetters } from '../../rigs/baby/lying/poses';
import { lying } from '../../rigs/baby/lying/rest';
import { place } from '../../rigs/props/hit-area';

export const Mc_Babystandingstep04copy = onHerFeet({
  moods: { normal: 'yawning', watch: 'smilingSleepily' },
  poses: [['blank']],
  front: [place('zulihit', [-5.1, -23.6, 0.545, 1.292, 0, 0, 0.2])],
});

export const Mc_Babysittingcribstep04b = holder({
  bounds: [-127.4, -162.8, 252.6, 394],
  at: [-12.3, -61.4, 1.229, 1.229, 0, 0, 0, 0, -0.3],
  behind: [{ part: 'Symbol11shadow', at: [-0.4, 56.1], on: [0, 4] }],
  poses: [
    ['Expnormalcrib', 'bodyBabydrowsy'],
    ['Exptensecrib', 'bodyBabysleeptense'],
    ['Expsobbingcrib', 'bodyBabysleepsobbing'],
    ['closeeye', 'bodyBabyclosehereyes'],
    ['sleep', 'bodyBabydressupstep4sleeploop'],
    ['blank'],
  ],
});

export const bodyBabyclosehereyes = sleeps({
  bounds: lying,
  change: { eyes: { play: { 0: { synched: 5 }, 15: { still: 20 } }, still: undefined } },
  beats: breath,
  scripts: {
    0: ({ game }) => game.currentStep?.part('dusk').play(),
    25: ({ self, game }) => {
      self.stop();
      game.startSound('sleepSND', true);
      game.currentBaby?.gotoAndStop('sleep');
    },
  },
});

/** She breathes twice before the door opens, and goes on sleeping. */
export const bodyBabydressupstep4sleeploop = sleeps({
  ...withLetters,
  beats: [
    [0, {}, 'out'],
    [13, inhaled, 'out'],
    [26, {}],
  ],
  scripts: atPass('sleepCount', 2, 26, ({ game }) => {
    game.startSound('doorOpenSND');
    game.startSound('appearSND');
    game.currentStep?.part('door').gotoAndStop(1);
    game.currentStep?.part('mom').gotoAndStop('coming');
  }),
});
