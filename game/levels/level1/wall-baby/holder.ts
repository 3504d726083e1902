/** Zuli at the wall: each of her poses by its label. */
import { holder } from '../../../craft/symbol';

export const Mc_Babystandingstep03_1 = holder({
  bounds: [-145.7, -241.4, 268.4, 431.4],
  at: [-2.4, -55.5, 1, 1, 0, 0, 0, 0, -0.3],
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
  front: [{ name: 'szulihit', part: 'hit', at: [-3.8, -27.3, 0.668, 1.372] }],
});
