/** The dustbin: its lid on, then open. */
import { clip } from '../../craft/symbol';

export const dustbin = clip({
  frames: 2,
  bounds: [-33.1, -44, 79.8, 85.5],
  stops: true,
  whole: true,
  layers: [
    { part: '_51', at: [-26.4, 16.8, 0.306, 0.476] },
    { part: 'Symbol32', at: [0, 0, 1, 1, 0, 0, 0, 33.1, 41.5] },
    { part: 'Symbol31', at: [0, -27.8, 1, 1, 0, 0, 0, 33.2, 16.2], on: 0 },
    { part: 'Symbol31copy', at: [15, -92, 1, 1, 0, -90, 90], on: 1 },
  ],
});
