/** Zuli by the kitchen window. */
import { onHerFeet } from '../../../rigs/baby/front/holder';

export const Mc_Babystandingstep04aacopy = onHerFeet({
  moods: { laugh: 'bodyBabylaughstep4a' },
  poses: [
    ['Expnormalbroom', 'bodyBabynormalcopy2'],
    ['Exptensebroom', 'bodyBabywatchtensecopy2'],
    ['Expsobbingbroom', 'bodyBabysobbingcopy'],
    ['broom'],
    ['blank'],
  ],
  front: [{ part: 'cleaning', at: [-28.8, -7.4, 1, 1, 0, 0, 0, -0.1, -0.4], on: 11 }],
});
