/** The dotted bed sheet, as it hangs from a hand. */
import { clip, type Layer } from '../../craft/symbol';

/** One in every other fold, down the cloth. */
const dots = [
  [-10.7, -47.8],
  [0.2, -36.9],
  [-15.6, -28.4],
  [-2.2, -16.3],
  [12.3, -18.8],
  [-22.8, -9.1],
  [-9.5, 4.2],
  [7.4, 1.8],
  [23.2, 1.8],
  [-31.3, 11.5],
  [-16.8, 24.8],
  [1.4, 23.6],
  [18.3, 21.2],
  [35.3, 23.6],
  [-38.5, 33.3],
  [-24, 44.2],
  [-4.7, 46.6],
  [13.5, 41.7],
  [30.4, 38.1],
] as const;

export const Symbol70 = clip({
  bounds: [-55.5, -79.3, 106.5, 146.4],
  layers: [
    { part: '_351', at: [-55.5, -79.3, 0.605, 0.605] },
    ...dots.map(([x, y]): Layer => ({ part: 'Symbol69', at: [x, y, 0.46, 0.56], alpha: 0.602 })),
  ],
});
