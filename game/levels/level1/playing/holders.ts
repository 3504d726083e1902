/** Zuli on the floor and Zuli at the wall: each of her poses by its label. */
import { holder, type Placement } from '../../../library/symbol';

/** Where each pose stands in its holder. While that is hidden, its bounds tell where Zuli can be put down. */
const at: Placement = [-2.4, -55.5, 1, 1, 0, 0, 0, 0, -0.3];

export const Mc_Babystandingstep01 = holder({
  bounds: [-133.8, -239.9, 261.2, 434.8],
  at,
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
  front: [{ part: 'hit', at: { 0: [-1, -17.2, 0.629, 1.321], 16: [67.9, 96.1, 0.61, 0.79] }, jumps: true }],
});

export const Mc_Babystandingstep03_1 = holder({
  bounds: [-145.7, -241.4, 268.4, 431.4],
  at,
  behind: [{ part: '_51', at: [-60.6, 161.3, 0.522, 0.581], on: [0, 14] }],
  poses: [
    ['normal', 'bodyBaby34normal'],
    ['cry'],
    ['laugh', 'bodyBaby34laugh'],
    ['watch', 'bodyBaby34watch'],
    ['tense', 'bodyBaby34tense_'],
    ['sobbing', 'bodyBaby34sobing'],
    ['happy', 'bodyBaby34happyhart'],
    ['clap', 'bodyBaby34claping'],
    ['lookcrayon', 'bodyBaby34lookatcrayons'],
    ['think', 'bodyBaby34think'],
    [undefined, 'bodyBaby34normalwithcrayons'],
    ['tense watch', 'bodyBaby34tense_crayons'],
    [undefined, 'bodyBaby34sobingcrayons'],
    ['painting', 'bodyBaby34drawcatface'],
    ['lookcenter', 'bodyBaby34lookatcenter'],
    ['blank'],
  ],
  front: [{ part: 'hit', at: [-3.8, -27.3, 0.668, 1.372] }],
});
