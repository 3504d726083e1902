/** Food on the kitchen table, and the cloth for what is spilt of it. */
import { clip, type Layer } from '../../../craft/symbol';
import { pickable, tapRoom } from '../pickable';

/** A burger, whole on two frames and then eaten. */
export const burger = clip({
  frames: 3,
  bounds: [-20.3, -14.3, 40.6, 28.5],
  stops: true,
  whole: true,
  layers: [
    { part: 'Symbol142', on: [0, 1] },
    { part: 'Symbol141', on: 2 },
  ],
});

/** Rows of French fries from back to front: how many, how far they reach to either side, and how high. */
const rows = [
  [9, 23, -33],
  [8, 20.5, -28],
  [8, 18.5, -22],
  [7, 17.5, -17],
] as const;
const upright = rows.flatMap(([count, reach, top]) =>
  Array.from({ length: count }, (_, i) => {
    const aside = (2 * i) / (count - 1) - 1;
    return { x: aside * reach, y: top + 5 * aside ** 2 + (i % 2) * 2.5, lean: aside * 23 };
  }),
);
/** The one that somebody takes. */
const taken = 13;

/** The box, full to the brim; then one fry is gone. */
export const boxOfFries = clip({
  frames: 2,
  bounds: [-26, -34, 51.7, 73.4],
  layers: [
    { part: '_399', at: [-26, -19, 0.41, 0.41] },
    ...upright.map(
      ({ x, y, lean }, i): Layer => ({
        part: [1, 3].includes(i % 5) ? 'fries1' : 'fries',
        at: [x, y, 0.19, 0.19, lean, 0, 0, 13, 2],
        on: i === taken ? 0 : undefined,
      }),
    ),
    { part: '_398', at: [-26, -8.8, 0.41, 0.41] },
  ],
});
export const frenchfries = clip({
  frames: 2,
  bounds: [-33, -34, 66, 83.5],
  stops: true,
  whole: true,
  layers: [
    { part: '_51', at: [-33, 33, 0.276, 0.33] },
    { part: 'boxOfFries', synched: 0 },
  ],
});

/** The juice box. */
export const juce = pickable(
  [-34, -45, 68, 93],
  [
    { part: '_395', at: [-26, 27.5, 0.46, 0.46], on: 0 },
    { part: '_394', at: [-24.1, -42.4, 0.53, 0.53], on: 0 },
    tapRoom('M-34-45H34V48H-34Z'),
  ],
);

/** The squeezed bottle comes out of Zuli's hand and lands beside its cap. Some ketchup runs out. */
export const thrownKetchup = clip({
  frames: 11,
  bounds: [59.6, -173.2, 45.6, 54.3],
  stops: 10,
  layers: [
    { part: '_402', at: [-37, 24, 0.19, 0.1], on: 10 },
    { part: '_421', at: [-56, 28, 0.47, 0.47], on: 10 },
    {
      part: '_363',
      at: {
        0: [82.4, -146.1, 0.31, 0.31, -33, 0, 0, 34.5, 82],
        3: { x: 56, y: -135, r: -52 },
        6: { x: 31, y: -88, r: -71 },
        8: { x: 13, y: -38, r: -84 },
        10: { x: -3.9, y: 27.5, sx: 0.43, sy: 0.38, r: -97 },
      },
    },
  ],
});

/** The ketchup: standing there, taken, only its cap left, and lying beside the cap after it has been squeezed. */
export const sauce = clip({
  frames: 4,
  bounds: [-34, -46, 68, 92],
  stops: true,
  whole: true,
  layers: [
    { part: '_51', at: [-17, 24, 0.142, 0.24], on: 0 },
    { part: '_419', at: [-14, -33, 0.5, 0.5], on: 0 },
    tapRoom('M-34-46H34V46H-34Z'),
    { part: '_51', at: [-69, 25, 0.075, 0.15], on: [2, 3] },
    { part: '_420', at: [-67, 14, 0.47, 0.47], on: [2, 3] },
    { part: 'thrownKetchup', on: 3 },
  ],
});

/** The folded cloth. */
export const cloth = pickable(
  [-53, -47, 106, 94],
  [
    { part: 'Bitmap15', at: [-38, -14, 0.5, 0.5], on: 0 },
    { part: '_422', at: [-39, -21, 0.46, 0.46], on: 0 },
    tapRoom('M-53-47H53V47H-53Z'),
  ],
);
