/** The fruit bowl on the kitchen table. */
import { clip, type Layer, type Placement } from '../../../craft/symbol';

/** The bowl and its fruit, from back to front, as they stand on a table of that size at that place. */
export const fruitBowl = (size = 1, left = 0, top = 0): Layer[] =>
  bowl.map(({ at: [x, y, sx = 1, sy = 1, r, kx, ky, rx, ry], ...layer }) => ({
    ...layer,
    at: [left + x * size, top + y * size, sx * size, sy * size, r, kx, ky, rx, ry],
  }));

const bowl: readonly (Layer & { at: Placement })[] = [
  { part: '_402', at: [442.5, 378.3, 0.202, 0.202, 0, 0, 0.4] },
  { part: 'BowlBack', at: [467.8, 365.8, 0.619, 0.486, 0, 0, 180, -0.3, 0.5] },
  { part: 'pineapple', at: [499.8, 346.2, 0.558, 0.558, 0, 105.4, -74.6, -0.3, -0.6] },
  { name: 'rightBanana2', part: 'Mc_Bananabunch', at: [456.6, 358.4, 0.418, 0.418, -21.5, 0, 0, 0.5, 0.4] },
  { part: '_408', at: [459.8, 355.4, 0.376, 0.376] },
  { part: '_51', at: [444.6, 376.4, 0.091, 0.152] },
  { part: '_409', at: [446.6, 357.9, 0.286, 0.286, 3.7] },
  { part: 'grapesbunch', at: [479.2, 368.3, 0.593, 0.564, 0, 26, -154, -0.3, 0.1] },
  { part: '_51', at: [453, 387.2, 0.1, 0.152] },
  { part: 'apple', at: [468.7, 380.3, 0.222, 0.222, 0, -26.2, 153.8, 49.4, 52.9] },
  {
    // The apple's stalk and its leaf
    shape: [
      {
        path: 'M-3 8C-4 0-10-10-6-18L2-20C0-10 4 0 5 8Z',
        fill: {
          centre: [-3, -6],
          radius: 16,
          stops: [
            [0, '#D09400'],
            [1, '#B46B00'],
          ],
        },
        stroke: '#7A4A10',
        width: 3,
      },
      {
        path: 'M-4-11C4-31 26-35 40-27 32-13 12-5-4-11Z',
        fill: {
          centre: [16, -22],
          radius: 26,
          stops: [
            [0, '#8FBF3F'],
            [1, '#556D14'],
          ],
        },
        stroke: '#4A6A14',
        width: 3,
      },
    ],
    at: [463.4, 370.7, 0.222, 0.222, 0, -26.2, 153.8],
  },
  { part: '_51', at: [429.3, 379.7, 0.091, 0.152] },
  { part: '_409', at: [431.1, 361.9, 0.287, 0.287] },
  { part: 'BawlTop', at: [467.8, 388.4, 0.619, 0.486, 0, 0, 180, -0.3] },
];

/** Eight bananas, fanned out from their common stalk. */
export const Mc_Bananabunch = clip({
  bounds: [-113.8, -88.4, 155.8, 194.8],
  layers: [
    { part: '_402', at: [-40, 22, 0.22, 0.2] },
    ...[-34, -22, -10, 0, 64, 47, 30, 13].map(
      (turn): Layer => ({ part: 'Mc_Banana_1', at: [0, 0, 1, 1, 0, turn, turn + 180, -43.5, -27.9] }),
    ),
    { part: '_405', at: [9, -14, 0.458, 0.458, 68] },
  ],
});

/** A bunch of grapes, with a few more before it. */
export const grapes = clip({
  bounds: [-44.5, -35.6, 85.9, 77],
  layers: [
    { part: '_406', at: [41.4, -35.6, 0.826, 0.826, 0, 0, 180] },
    { part: '_407', at: [15.8, -4, 0.826, 0.826, 0, 0, 180] },
  ],
});
