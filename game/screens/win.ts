/** The win screen: the house room at the end of the day, all aglow. */
import { clip } from '../craft/symbol';
import { blanket, cribAround, mattress, pillow } from '../rigs/props/crib';
import { room } from '../rigs/props/room';
import { linkBar } from './link-bar';

export const YouWinScreen = clip({
  bounds: [-14.9, -6.4, 832, 687.6],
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
    { part: 'festiveGlow' },
    { part: 'fairyLights' },
    // Hearts go on rising from the two, as at bedtime.
    { part: 'steadyHearts', at: [432, 126, 0.55, 0.55, 0, 0, 180] },
    { part: 'momholdzuliyouwin', at: [416.2, 301.9, 0.77, 0.77] },
    { part: 'crib0win', at: [183.3, 488.4, 1.28, 1.28, 0, 0, 180] },
    { part: 'swing1', still: 0, at: [568.9, 492.2, 1.237, 1.237] },
    { part: 'youWin', at: [143.2, 198.1] },
    { name: 'BtnPlayAgain', part: 'BtnPlayAgain', at: [747.5, 426.8] },
    ...linkBar,
  ],
});

/** The lettering throbs and rocks with joy. */
export const youWin = clip({
  frames: 60,
  bounds: [-134.4, -104, 268.8, 208],
  layers: [
    {
      part: 'you_winNew',
      at: {
        0: { sx: 0.596, sy: 0.596, rx: 225.5, ry: 174.5, ease: 'inOut' },
        15: { sx: 0.63, sy: 0.63, r: -2.5 },
        30: { sx: 0.596, sy: 0.596, r: 0 },
        45: { sx: 0.63, sy: 0.63, r: 2.5 },
        59: 'rest',
      },
    },
  ],
});

/** Zuli's crib stands ready. */
export const crib0win = clip({
  bounds: [-90.1, -140.2, 207.4, 290.7],
  layers: cribAround({ ...mattress, still: 1 }, pillow, blanket),
});
