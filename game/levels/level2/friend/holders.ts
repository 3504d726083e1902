/** The places where Bimsy stands in this level: each of her poses by its label. */
import { holder } from '../../../craft/symbol';
import { everydayMoods } from '../../../rigs/friend/side/everyday';
import { place } from '../../../rigs/props/hit-area';

/** At the door. She brings her own shadow as she hops in. */
export const Mc_friendstep2a = holder({
  bounds: [-91.5, -156.9, 182.4, 297],
  at: [0, 0],
  behind: [{ part: '_51', at: [-59.8, 115.2, 0.388, 0.497], on: [0, 5] }],
  poses: [...everydayMoods, ['come'], ['blank']],
  front: [{ part: 'come1', at: [0.1, 3], on: 6 }],
});

/** By the radio. */
export const Mc_friendstep2acopy = holder({
  bounds: [-91.5, -156.9, 182.4, 296.7],
  at: [0, 0],
  behind: [{ part: '_51', at: [-34, 115.1, 0.383, 0.493], on: [0, 8] }],
  poses: [
    ...everydayMoods,
    ['lookatmusic', 'friendlookatmusicsystem'],
    ['dancing', 'frienddancing'],
    ['sofatalk', 'friendsayletsdanceonsofa'],
    ['blank'],
  ],
});

/** In her own dress, with her bow on the other side. */
const ownMoods = [
  ['normal', 'friendnormal'],
  ['laugh', 'friendhappy'],
  ['watch', 'friendnormalwatch'],
  ['tense', 'friendwatchtense'],
  ['sobbing', 'friendsobbingcopy5'],
  ['clap', 'friendclap'],
] as const;

/** By Zuli's chips. */
export const Mc_friendstep2 = holder({
  bounds: [-91.5, -156.9, 182.4, 296.2],
  at: [0, 0],
  behind: [{ part: '_51', at: [-33.2, 115.4, 0.381, 0.478], on: [0, 8] }],
  poses: [
    ...ownMoods,
    ['eatchips', 'friendnormalchipseat'],
    ['talk', 'friendnormalsomefun'],
    ['sayyes', 'friendnormalsayyes'],
    ['blank'],
  ],
});

/** On the sofa, seen from the front. */
export const bimsyfrontstep02 = holder({
  bounds: [-100.5, -165.6, 209.4, 301.4],
  at: [0, 0],
  poses: [
    ['normal', 'bimsyfrontnormal'],
    ['laugh', 'bimsyfrontHappy'],
    ['watch', 'bimsyfrontWatch'],
    ['tense', 'bimsyfrontTense'],
    ['sobbing', 'bimsyfrontSobbing'],
    ['clap', 'bimsyfrontclap'],
    ['jump', 'bimsyfrontjumping'],
    ['blanket', 'bimsyfrontblanket'],
    ['Expnormalblanket', 'bimsyfrontnormalapron'],
    ['Exptenseblanket', 'bimsyfrontTenseapron'],
    ['Expsobbingblanket', 'bimsyfrontSobbingapron'],
    ['lookzuli', 'bimsyfrontlookatzuli'],
    ['somemove', 'bimsyfrontsomemove'],
    ['blank'],
    ['lookcrib', 'bimsyfrontnormallookcrib'],
  ],
  front: [place('fhit', [-1, -1, 0.474, 0.887])],
});
