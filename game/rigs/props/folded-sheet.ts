/** The dotted bed sheet, folded lengthwise, as it hangs from a hand. */
import { clip, type Layer } from '../../library/symbol';

const dots = [[0, 0]] as const;

export const Symbol70 = clip({
  bounds: [-31.7, -82.4, 61.6, 163.9],
  layers: [
    { part: '_351', at: [-29.4, -81.8, 0.605, 0.605] },
    ...dots.map(([x, y]): Layer => ({ part: 'Symbol69', at: [x, y, 0.521, 1], alpha: 0.602 })),
  ],
});
