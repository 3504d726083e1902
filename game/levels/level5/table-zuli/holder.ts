/** Zuli behind the kitchen table. */
import { onHerFeet } from '../../../rigs/baby/front/holder';
import { place } from '../../../rigs/props/hit-area';

export const Mc_Babystandingstep04aa = onHerFeet({
  moods: { clap: 'bodyBabyclaping' },
  poses: [
    ['placeketchup', 'bodyBabyPickonketchup'],
    ['placeglass', 'bodyBabyPickwaterglass'],
    ['clean', 'bodyBabycleanthetable'],
    ['lookatwindow', 'bodyBabylooksatwindow'],
    ['blank'],
  ],
  // She takes taps and drops all around her.
  front: [{ ...place('zulihit', [-3.3, -79.4, 0.545, 0.903, 0, 0, 0.2]), on: [0, 11] }],
});
