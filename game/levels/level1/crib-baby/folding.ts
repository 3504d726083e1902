/** Zuli folds a sheet of paper to a plane and throws it: what both planes have in common. */
import { clip } from '../../../library/symbol';
import { act, type Beat } from '../playing/acting';
import { reaching } from './reaching';
import { head, inhaled, seated, slipped, withSpecs } from './sitting';

/** The sheet while its flap comes down and the crease appears. */
export const Symbol25copy2 = clip({
  frames: 7,
  bounds: [-1, -0.2, 54.2, 71.2],
  layers: [
    { part: '_155', at: [-1, -0.2, 0.488, 0.488] },
    { part: 'Symbol35', at: { 0: { x: 27.5, y: 35.1, rx: 7.2, ry: 35.1, alpha: 0 }, 6: { alpha: 1 } } },
    { part: 'Symbol34', at: { 0: { x: 30.9, y: 43.1, rx: 17.4, ry: 24.4, alpha: 1 }, 6: { alpha: 0 } } },
  ],
});

export const bodyBabynormalmakesplane = act(slipped({ sheet: { part: 'Symbol25', at: [0, 0] } }, 'leftHand', withSpecs), {
  bounds: seated,
  change: {
    sheet: {
      turns: [
        { on: [0, 14] },
        { part: 'Symbol25copy', on: [15, 19] },
        { part: 'Symbol25copy2', play: { synched: 0 }, on: [20, 25] },
        { part: 'Symbol30', on: [26, 40] },
      ],
      at: {
        0: [-1.9, 122.4, 1.006, 1.065, 0, -0.1, -1, 26.8, 35.3],
        9: { y: 121.6 },
        15: { x: -1.9, y: 122.5, sx: 0.821, kx: 0, ky: 0 },
        20: { x: 2.4, y: 120.7, kx: 15.6, ky: 14.7 },
        26: { x: -2, y: 122.1, sx: 1.33, sy: 1, kx: 0, ky: 0, rx: 27.1, ry: 38 },
        35: { x: -11, y: 118, r: -27 },
        40: { x: 2.4, y: 70.4 },
      },
    },
    ...reaching('left', {
      0: [-37.8, 114.4],
      15: [-33, 113],
      20: [-12.2, 107.3],
      26: [-33, 113],
      35: [-37.8, 114.4],
      40: [-19, 81.9],
    }),
    ...reaching('right', {
      0: [33.7, 114.1],
      15: [29, 113],
      26: [29, 113],
      35: [32, 99.8],
      40: [40, 106],
      48: [55.3, 112.9],
    }),
  },
  beats: [
    [0, {}],
    [9, { ...inhaled, ...head(2.7, 5.1, -74.9) }],
    [15, {}],
    [20, {}],
    [26, { ...inhaled, ...head(2.7, 5.1, -74.9) }],
    [79, { ...inhaled, ...head(2.7, 5.1, -74.9) }],
  ],
});
