/** Zuli on the floor: each of her poses by its label. While she is hidden, its bounds tell where she can be put down. */
import { holder } from '../../../craft/symbol';

export const Mc_Babystandingstep01 = holder({
  bounds: [-133.8, -239.9, 261.2, 434.8],
  at: [-2.4, -55.5, 1, 1, 0, 0, 0, 0, -0.3],
  behind: [{ part: '_51', at: [-59.9, 165.8, 0.581, 0.581], on: [0, 15] }],
  poses: [
    ['normal', 'bodyBabynormal'],
    ['cry'],
    ['laugh', 'bodyBabylaugh'],
    ['watch', 'bodyBabyhappy'],
    ['tense', 'bodyBabywatchtense'],
    ['sobbing', 'bodyBabysobbing'],
    ['happy', 'bodyBabylaughfinal'],
    ['clap', 'bodyBabyclaping'],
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
