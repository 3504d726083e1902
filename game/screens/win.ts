/** The win screen: the house room at the end of the day. */
import { clip } from '../craft/symbol';
import { blanket, cribAround, mattress, pillow } from '../rigs/props/crib';
import { room } from '../rigs/props/room';
import { linkBar } from './link-bar';

export const YouWinScreen = clip({
  bounds: [-12.8, -6.4, 826.2, 687.6],
  layers: [
    { part: 'BGStep1', at: [-12.8, -5.4, 1.02, 1.02] },
    room.shadows,
    { part: 'Symbol41', at: [159.3, 146.2, 1, 0.973, 0, 0, 0, 27, 148.1] },
    room.butterflyPicture,
    room.sideTable,
    room.lamp,
    { part: '_181', at: [600.7, -6.4, 0.69, 0.67] },
    room.plant,
    { ...room.window, part: 'eveningWindow' },
    { part: 'Symbol40', at: [423.5, 346.7, 1.28, 1.28, 0, 0, 0, 149.1, 63.4] },
    room.sofa,
    room.flowerPicture,
    { part: 'bellanimation', at: [113.4, 68.9, 0.855, 0.855, 0, 0, 0, 0.4] },
    room.landscape,
    { part: '_203', at: [632.1, 215.6, 0.585, 0.584] },
    { part: 'system01', at: [676, 197.5, 1.005, 1.005, 0, 0, 0, 0.1, 0.1] },
    { part: 'M_Clock', still: 4, at: [656.8, 48, 0.894, 0.894] },
    { part: 'swing1', still: 0, at: [568.9, 492.2, 1.237, 1.237] },
    { part: 'dusk', still: 0 },
    { part: 'momholdzuliyouwin', at: [416.2, 301.9, 0.77, 0.77] },
    { part: 'crib0win', at: [183.3, 488.4, 1.28, 1.28, 0, 0, 180] },
    { part: 'you_winNew', at: [8.8, 94.1, 0.596, 0.596] },
    { name: 'BtnPlayAgain', part: 'BtnPlayAgain', at: [747.5, 426.8] },
    ...linkBar,
  ],
});

/** Zuli's crib stands ready. */
export const crib0win = clip({
  bounds: [-90.1, -140.2, 207.4, 290.7],
  layers: cribAround({ ...mattress, still: 1 }, pillow, blanket),
});
