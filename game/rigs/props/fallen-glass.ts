/** The glass that Zuli drops. Its water dries up. */
import { clip } from '../../craft/symbol';

export const Symbol55 = clip({
  frames: 45,
  bounds: [-6.7, -5.3, 66.3, 80.7],
  stops: 44,
  layers: [
    { part: '_376', at: [2, 60, 0.296, 0.297] },
    { part: 'Symbol78', at: { 0: [27.6, 45.6, 0.826, 0.826, -5.5], 44: { alpha: 0 } } },
    { part: '_375', at: [-6.7, 0.4, 0.364, 0.364, -5.5] },
  ],
});
