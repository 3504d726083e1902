/** What stands and hangs in the house room. */
import { clip } from '../../craft/symbol';

/** The window with its curtains. */
export const window_001 = clip({
  bounds: [-128.8, -98.1, 251.6, 186.5],
  layers: [
    { part: 'Symbol54', at: [-1.2, -2.4, 1, 1, 0, 0, 0, 109.4, 79.2] },
    { part: 'Symbol43', at: [-3.1, -11.5, 1, 1, 0, 0, 0, 124.3, 86.1] },
    { part: 'Symbol4', at: [80.4, 9.8, 1, 1, 0, 0, 180, 27.7, 79.1] },
    { part: 'Symbol4', at: [-86.1, 9.8, 1, 1, 0, 0, 0, 27.7, 79.1] },
  ],
});

/** Shadows that window, pictures and furniture throw on wall and floor. */
export const Symbol10 = clip({
  bounds: [-2.9, -0.5, 554.2, 411.6],
  layers: [
    { part: '_262', at: [405.4, 310.3, 0.941, 0.941] },
    { part: '_261_', at: [-2.9, -0.5, 0.97, 0.97] },
  ],
});

/** The lamp on the side table. */
export const Symbol11 = clip({
  bounds: [-0.2, -0.2, 36.4, 54.2],
  layers: [
    { part: '_51', at: [11.4, 49.2, 0.08, 0.095] },
    { part: '_167', at: [-0.2, -0.2, 0.467, 0.467] },
  ],
});
