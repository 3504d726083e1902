/** Zuli in her crib, each of her poses by its label: she lies until the mother has gone and somebody comes. */
import { holder, type Layer, type Placement } from '../../../craft/symbol';

const lying = [
  ['sleep', 'bodyBabysleepstep1'],
  ['wakeupbaby', 'bodyBabydressupstep4eyesopen'],
  ['Expnormalsleep', 'bodyBabysleepstep4'],
  ['Exptensesleep', 'bodyBabysleeptense'],
  ['Expsobbingsleep', 'bodyBabysleepsobbing'],
  ['herethere', 'bodyBabysleephereandthere'],
  ['hurray', 'bodyBabysleepsayhurry'],
] as const;

const whileLying = [0, 6] as const;
const whileSitting = [
  [7, 28],
  [30, 30],
] as const;
/** From the first wish for paper until both planes have flown. */
const whileFolding = [22, 27] as const;

/** Where the two sheets of paper lie that fall out of her book. */
export const papers: readonly Placement[] = [
  [20.9, 167.4, 1.006, 1.077, 0, 32.7, 24.2, 26.8, 35.4],
  [-20.8, 193.9, 1.017, 1.077, 0, -48.5, -36.4, 26.7, 35.4],
];

export const Mc_Babysittingcribstep01 = holder({
  bounds: [-127.4, -163.2, 281.5, 394.6],
  at: [-2.4, -55.5, 1, 1, 0, 0, 0, 0, -0.3],
  behind: [
    { part: 'Symbol11shadow', at: [-0.4, 56.1], on: whileLying },
    { part: '_51', at: [-78.3, 73.5, 0.664, 1.902], on: whileSitting },
    ...lying.map(([, part], on): Layer => ({ part, at: [-12.3, -61.4, 1.229, 1.229, 0, 0, 0, 0, -0.3], on })),
  ],
  poses: [
    ...lying.map(([label]) => [label] as const),
    ['normal', 'bodyBabynormalstep04'],
    ['holdcrib', 'bodyBabynormalholdincrib'],
    ['watch', 'bodyBabyhappysitcopy'],
    ['tense', 'bodyBabywatchtensesitcopy2'],
    ['sobbing', 'bodyBabysobbingsitcopy'],
    ['cry', 'bodyBabycrysitcopy'],
    ['clap', 'bodyBabyclapping'],
    ['thinking', 'bodyBabythink'],
    ['Expnormalbook', 'bodyBabynormalbook'],
    ['Exptensebook', 'bodyBabywatchtensebook'],
    ['Expsobbingbook', 'bodyBabysobbingbook'],
    ['specs', 'bodyBabynormalspecs'],
    ['readbook', 'bodyBabynormalspecsBOOKREAD'],
    ['findpaper', 'bodyBabynormalspecsfindapaper'],
    ['lookpaper', 'bodyBabynormallookpaper'],
    ['Expnormalpaper', 'bodyBabynormalspecs1'],
    ['Exptensepaper', 'bodyBabywatchtensespecs'],
    ['Expsobbingpaper', 'bodyBabysobbingspecs'],
    ['makeplane1', 'bodyBabynormalmakesplane'],
    ['makeplane2', 'bodyBabynormalmakesplane2'],
    ['specslaugh', 'bodyBabynormalspecslaugh'],
    ['lookwall', 'bodyBabylooksatwall'],
    ['blank'],
    ['talk', 'bodyBabynormaltalk'],
  ],
  front: [
    { name: 'paper2', part: 'Symbol25', at: papers[1], on: whileFolding },
    { name: 'paper1', part: 'Symbol25', at: papers[0], on: whileFolding },
    {
      name: 'szulihit',
      part: 'hit',
      jumps: true,
      at: { 0: [-3.8, -4.7, 0.629, 1.01], 7: [-3.8, -59.9, 0.72, 1.14] },
      on: [whileLying, ...whileSitting],
    },
  ],
});
