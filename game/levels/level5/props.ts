/** What the party has left lying about, where Zuli puts it, and what the player carries. */
import { clip, type Layer, part } from '../../craft/symbol';
import { unseen } from '../../rigs/props/hit-area';
import { pickable, tapRoom } from '../../rigs/props/pickable';

/** Small fingers need room around small things. */
const roomy = tapRoom('M-53-47H53V47H-53Z');

/** The ketchup: tipped over among the food, and standing where Zuli puts it. */
export const sauc3e = pickable(
  [-53, -47, 106, 94],
  [
    { part: '_402', at: [-30.7, 2.4, 0.181, 0.092, 0, 0, 0.3], on: 0 },
    { part: '_363', at: [24.2, 26.1, 0.454, 0.365, 0, 106.6, -74.6], on: 0 },
    { part: 'Bitmap1', at: [16, -6.1, 0.552, 0.552], on: 0 },
    roomy,
  ],
);
export const Symbol74 = pickable(
  [-11.7, -26.8, 27.5, 53.9],
  [
    { part: '_51', at: [-9.9, 19.4, 0.107, 0.154], on: 0 },
    { part: '_419', at: [-11.1, -26.8, 0.404, 0.404, 0.6], on: 0 },
  ],
);

/** The glass that somebody dropped lies beside the table. What it held has dried up long ago. */
export const gls = pickable(
  [-53, -47, 106, 94],
  [{ part: 'Symbol55', still: 44, at: [-0.1, 0.1, 0.674, 0.674, 5.7, 0, 0, 26.5, 35.1], on: 0 }, roomy],
);

/** An empty glass that stands, with its top left corner there. */
const standingGlass = (x: number, y: number, size: number, on?: number): Layer[] => [
  { part: '_372', at: [x, y, size, size], on },
  { part: '_371', at: [x, y + 29.1 * size, size, size], on },
];
export const Symbol2 = clip({ bounds: [-12.9, -16.8, 25.9, 33.6], layers: standingGlass(-12.9, -16.8, 0.167) });

/** The glass where Zuli puts it. It could also be taken, be full, or lie there. */
export const glassOFwater = clip({
  frames: 5,
  bounds: [0, 0.1, 37.9, 49.7],
  stops: true,
  whole: true,
  layers: [
    ...standingGlass(0, 0.1, 0.244, 0),
    { part: '_383', at: [6, 41.1, 0.099, 0.099], on: 0 },
    { part: 'Symbol53_1', at: [19, 24.9, 1.565, 1.565, 0, 0, 0, 12.1, 15.9], on: 2 },
    { part: 'glassOFwatercopy', at: [15.8, 23.6, 0.855, 0.855, 110, 0, 0, 18.9, 24.9], on: 4 },
  ],
});
export const glassOFwatercopy = clip({
  frames: 2,
  bounds: [0, -9.2, 38, 58.4],
  layers: [{ part: '_449', at: [13.6, -9.2, 0.677, 0.677], on: 0 }, ...standingGlass(0, 0.1, 0.244, 0)],
});

/** Zuli, carried to the window. */
export const Symbol18 = part('bodyBabynormalcopy4', [0.6, -22.6, 0.694, 0.694], [-90.5, -150.8, 181.1, 301.7]);

/** The wall cupboard, shut and open. */
export const Symbol3 = clip({
  frames: 2,
  bounds: [-143.8, -63.9, 282, 128],
  stops: 0,
  layers: [
    { part: 'Bitmap12', at: [-143.8, -63.9], on: 0 },
    { part: 'Bitmap13', at: [138, -63.9], on: 1 },
  ],
});

/** The spoon on its hook, and the empty hook. */
export const Symbol62 = clip({
  frames: 2,
  bounds: [-4.7, -2, 48, 112],
  stops: 0,
  layers: [
    { part: 'spoon11', at: [21.6, 54.8, 0.386, 0.386, 0, -3.6, 176.4, 47.2, 139.2], on: 0 },
    { part: '_396', at: [5.6, 3.7, 0.162, 0.162], on: 0 },
    { part: '_385', at: [3.6, 3.7, 0.161, 0.161], on: 1 },
    unseen('M-4.7-2H43.3V110H-4.7Z'),
  ],
});

/** It shows five o'clock. */
export const Watch_step5 = clip({
  bounds: [-22.5, -25.3, 45, 50.7],
  layers: [
    { part: '_425', at: [-22.5, -25.3, 0.433, 0.433] },
    { part: '_426', at: [6.6, 6.1, 0.377, 0.148, 146.7] },
    { part: '_426', at: [-0.3, -17.1, 0.22, 0.22] },
    { part: '_427', at: [-1.9, -4.5, 0.168, 0.168] },
  ],
});

/** A hand that nobody sees. */
export const handcursor = clip({
  frames: 4,
  bounds: null,
  layers: [{ part: '_244', at: [-42.9, -37.2, 0.826, 0.826], on: 2 }],
});
