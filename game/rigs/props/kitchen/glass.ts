/** Glasses in the kitchen. */
import { clip, type Layer, type Placement } from '../../../craft/symbol';
import { tapRoom } from '../pickable';

/** A glass full of water. */
export const Symbol53_1 = clip({
  bounds: [0, 0, 24.2, 31.4],
  layers: [
    { part: '_372', at: [0, 0, 0.156, 0.156] },
    { part: '_373', at: [0.6, 7.6, 0.152, 0.152] },
    { part: 'Symbol52', at: [0.3, 4.6] },
    { part: '_371', at: [0, 4.6, 0.156, 0.156] },
  ],
});

const shadow: Placement = [2.6, 21, 0.13, 0.1, 0, 0, 0, 183.5, 68.5];
const tapped = tapRoom('M-41-46H41V42H-41Z');

/** The glass on the table: empty, taken, and full once water has been poured; taken again, and lying on its side. */
export const glasss = clip({
  frames: 5,
  bounds: [-41, -46, 82, 88],
  stops: true,
  whole: true,
  layers: [
    ...[0, 2].flatMap((on): Layer[] => [
      { ...tapped, on },
      { part: '_402', at: shadow, on },
    ]),
    { part: '_372', at: [-18.9, -24.6, 0.244, 0.244], on: 0 },
    { part: '_371', at: [-18.9, -17.5, 0.244, 0.244], on: 0 },
    { part: 'Symbol53_1', at: [0, 0, 1.565, 1.565, 0, 0, 0, 12.1, 15.9], on: 2 },
    { part: 'Symbol55', at: [98.6, -6.7, 0.793, 0.793, 5.7, 0, 0, 26.5, 35.1], on: 4 },
  ],
});

/** Zuli has drunk half of her water when she drops the glass. */
export const halfFullGlass = clip({
  bounds: [-6.7, -5.3, 66.3, 80.7],
  layers: [
    { part: 'Symbol78', at: [28.7, 58, 0.77, 0.48, -5.5] },
    { part: '_375', at: [-6.7, 0.4, 0.364, 0.364, -5.5] },
  ],
});

/** It lies on its side on the floor, and what has run out of it dries up. */
export const Symbol55 = clip({
  frames: 45,
  bounds: [0.6, 10.4, 108.8, 65.7],
  stops: 44,
  layers: [
    {
      shape: {
        path: 'M49 67C45 60 57 56 69 58 77 54 101 54 104 60 113 62 110 70 100 71 91 77 71 76 65 72 57 74 51 72 49 67Z',
        fill: '#9FD6F2',
      },
      at: { 0: { alpha: 0.8 }, 44: { alpha: 0 } },
    },
    { part: '_376', at: [7, 58, 0.37, 0.25] },
    { part: '_375', at: [39.5, 43.2, 0.34, 0.34, 99, 0, 0, 81.5, 104] },
  ],
});

/** The same glass on the floor beside the table. Whoever drops it starts `glass`, or it has dried up unseen. */
export const fallgals = clip({
  bounds: [62.2, -17.7, 73.6, 50.2],
  layers: [{ name: 'glass', part: 'Symbol55', at: [81.6, 0.1, 0.674, 0.674, 5.7, 0, 0, 26.5, 35.1] }],
});
