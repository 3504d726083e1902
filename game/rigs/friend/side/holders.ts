/** Where Bimsy stands and waits, seen from the side: first her usual moods, then whatever else she does there. */
import { holder } from '../../../craft/symbol';

/** Her moods in her everyday dress: at the door and by the radio. */
export const everydayMoods = [
  ['normal', 'friendnormallf'],
  ['laugh', 'friendhappyst2lf'],
  ['watch', 'friendnormalwatchlf'],
  ['tense', 'friendwatchtenself'],
  ['sobbing', 'friendsobbinglf'],
  ['clap', 'friendclaplf'],
] as const;

/** And in her own dress, with her bow on the other side. */
export const ownMoods = [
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
