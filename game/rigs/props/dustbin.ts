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
    { part: 'dustbinLid', name: 'lid', at: [0, -27.8], on: 0 },
    { part: 'Symbol31copy', at: [15, -92, 1, 1, 0, -90, 90], on: 1 },
  ],
});

/** It lies on the dustbin. Played on from frame 1 it falls shut, on its hinge at the viewer's right. */
export const dustbinLid = clip({
  frames: 3,
  bounds: [-33.2, -16.2, 67.2, 32.8],
  stops: 0,
  layers: [
    { part: 'Symbol31', at: [0, 0, 1, 1, 0, 0, 0, 33.2, 16.2], on: 0 },
    { part: 'Symbol31', at: { 1: [32, 0, 1, 1, 52, 0, 0, 65, 19], 2: { r: 24 } }, on: [1, 2] },
  ],
});
