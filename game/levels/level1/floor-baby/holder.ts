/** Zuli on the floor: each of her poses by its label. While she is hidden, its bounds tell where she can be put down. */
import { onHerFeet } from '../../../rigs/baby/front/holder';

export const Mc_Babystandingstep01 = onHerFeet({
  moods: { laugh: 'bodyBabylaugh' },
  poses: [
    ['plane', 'bodyBabyplane'],
    ['lookclock', 'bodyBabylookclock'],
    ['dance', 'bodyBabydance'],
    ['think', 'bodyBabythink1'],
    ['phone', 'bodyBabyphone'],
    ['talking', 'bodyBabyphonetalkingloop'],
    ['listening', 'bodyBabyphonetalkinglooplisd'],
    ['phoneend', 'bodyBabyputthemobile'],
    ['blank'],
  ],
  front: [
    { name: 'szulihit', part: 'hit', at: { 0: [-1, -17.2, 0.629, 1.321], 16: [67.9, 96.1, 0.61, 0.79] }, jumps: true },
  ],
});
