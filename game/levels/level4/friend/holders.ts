/** Where Bimsy stands as she tidies up: each of her poses by its label. */
import { holder, type Layer } from '../../../craft/symbol';
import { everydayMoods } from '../../../rigs/friend/side/everyday';
import { place } from '../../../rigs/props/hit-area';

type Holder = Parameters<typeof holder>[0];
type OnHerFeet = Pick<Holder, 'poses' | 'front'> & { shadows: Layer['on']; behind?: readonly Layer[] };

/** She brings a shadow of her own as she hops through a door. */
const onHerFeet = ({ shadows, behind = [], ...rest }: OnHerFeet) =>
  holder({
    bounds: [-91.5, -156.9, 182.4, 296.8],
    at: [0, 0],
    behind: [{ part: 'shadow000', at: [12.4, 127.4, 0.639, 0.784, 0, 0, 180], on: shadows }, ...behind],
    ...rest,
  });

/** In the middle of the room, with ketchup on her dress. */
export const Mc_friendstep4 = onHerFeet({
  poses: [
    ['normal', 'friendnormalcopy6'],
    ['laugh', 'friendhappycopy2'],
    ['watch', 'friendnormalwatchcopy3'],
    ['tense', 'friendwatchtensecopy4'],
    ['sobbing', 'friendsobbingcopy'],
    ['clap', 'friendclapcopy2'],
    ['blank'],
  ],
  shadows: [0, 5],
});

const cleanMoods = [
  ['normal', 'friendnormal'],
  ['laugh', 'friendhappy'],
  ['watch', 'friendnormalwatch'],
  ['tense', 'friendwatchtense'],
  ['sobbing', 'friendsobbingcopy3'],
  ['clap', 'friendclap'],
] as const;

/** At the door of the bathroom. */
export const Mc_friendstep4A = onHerFeet({
  poses: [...cleanMoods, ['coming'], ['blank'], ['going']],
  shadows: [0, 5],
  front: [
    { part: 'coming', at: [0.1, 3], on: 6 },
    { part: 'frndgoingcopy', at: [0.1, 3], on: 8 },
    {
      ...place('bfhit', [8.9, -0.9, 0.384, 0.876, 0, 0, 0.2]),
      on: [
        [0, 6],
        [8, 8],
      ],
    },
  ],
});

/** At the dustbin. */
export const Mc_friendstep4c = onHerFeet({
  poses: [...everydayMoods, ['dropplane', 'frienddropin'], ['dropplane1', 'frienddropin1'], ['blank']],
  shadows: [0, 7],
  front: [{ ...place('dfhit', [1.5, -25, 0.384, 0.727, 0, 0, 0.2]), on: [0, 7] }],
});

/** Behind the crib. */
export const Mc_friendstep4Acopy = onHerFeet({
  poses: [
    ...cleanMoods,
    ['placesheet', 'friendnormalcopy5'],
    ['placeblanket', 'friendblanket'],
    // These three turn sad one after the other, from frame to frame.
    ['Expnormalmobile', 'friendnormalcellring'],
    ['Exptensemobile', 'friendtensecellring'],
    ['Expsobbingmobile', 'friendsobbingcellring'],
    ['receive', 'friendnormalcopy7'],
    ['bye', 'friendnormalBye'],
    ['blank'],
  ],
  shadows: [0, 12],
  // As she makes the crib, her clip draws it too. This is its shadow.
  behind: [{ name: 'cribShadow', part: 'Symbol144', at: [-113, 208.9, 1.125, 1.125, 0, 0, 0, -0.1, 0.1], on: [6, 7] }],
  front: [{ ...place('cfhit', [-1.5, -8.1, 0.384, 0.876, 0, 0, 0.2]), on: [0, 12] }],
});

/** On her way home. */
export const Mc_friendstep2ago = holder({
  bounds: null,
  at: [0.1, 3],
  poses: [[], [], ['going', 'gocopy'], ['blank']],
});
