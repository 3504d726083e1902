/** What lies in the fruit bowl. */
import { clip } from '../../craft/symbol';

/** A bunch of grapes, with a few more before it. */
export const grapes = clip({
  bounds: [-44.5, -35.6, 85.9, 77],
  layers: [
    { part: '_406', at: [41.4, -35.6, 0.826, 0.826, 0, 0, 180] },
    { part: '_407', at: [15.8, -4, 0.826, 0.826, 0, 0, 180] },
  ],
});
