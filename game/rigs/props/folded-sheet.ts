/** The dotted bed sheet, folded lengthwise, as it hangs from a hand. */
import { clip, type Layer } from '../../craft/symbol';

/** One in every other fold, down the cloth. */
const dots = [
  [-11.8, -54.6],
  [0.4, -54.6],
  [-6.4, -39.5],
  [8.9, -39.5],
  [-15.6, -24.3],
  [2.4, -24.3],
  [-6.4, -9.2],
  [16.8, -9.2],
  [-18.5, 5.9],
  [6.3, 5.9],
  [-6.1, 21.1],
  [19.6, 21.1],
  [-18.5, 36.2],
  [7.8, 36.2],
  [-6.1, 51.3],
  [19.8, 51.3],
  [-18.5, 65.2],
  [8.1, 65.2],
] as const;

export const Symbol70 = clip({
  bounds: [-29.4, -81.8, 59.3, 163.4],
  layers: [
    { part: '_351', at: [-29.4, -81.8, 0.605, 0.605] },
    ...dots.map(([x, y]): Layer => ({ part: 'Symbol69', at: [x, y, 0.521, 1], alpha: 0.602 })),
  ],
});
