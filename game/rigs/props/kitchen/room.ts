/** The kitchen: what stands in the same place in every level that plays in it, and the table. */
import { clip, type Layer } from '../../../craft/symbol';

export const kitchen = {
  // Its window is open: the view lies behind it.
  backdrop: { part: 'Symbol9', at: [359.6, 324.7, 1, 1, 0, 0, 0, 369.6, 332.6] },
  dustbin: { part: 'dustbin', still: 0, at: [652.7, 324.3, 0.855, 0.855] },
  tallCupboard: { part: 'Symbol29', at: [547.6, 229.4, 0.85, 0.85, 0, 0, 0, 67.8, 131.1] },
  lowCabinet: { part: '_429', at: [-40, 343.8, 0.581, 0.581] },
} as const satisfies Record<string, Layer>;

/** The round table. */
export const table21 = clip({
  bounds: [-30, 0, 411, 273.9],
  layers: [
    { part: '_402', at: [-30, 130, 1.12, 1.05] },
    { part: '_401', at: [0, 0, 0.6, 0.6] },
  ],
});

export const plate01copy4 = clip({
  bounds: [-172, -65, 344.2, 146],
  layers: [
    { part: '_51', at: [-172, -34, 1.44, 2.3] },
    { part: '_400', at: [-160, -65] },
  ],
});
