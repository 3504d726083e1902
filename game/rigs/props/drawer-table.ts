/** The table with the drawer: shut, with toys, with a storybook, empty, and with the tube of soapy water. */
import { clip, type Layer } from '../../craft/symbol';

/** On these frames it is pulled out less than for the storybook. */
const partlyOpen = [
  [1, 1],
  [3, 4],
] as const;

export const table = clip({
  frames: 5,
  bounds: [-76.9, -87.3, 154.2, 173.7],
  stops: true,
  whole: true,
  layers: [
    { part: '_203', at: [-76.9, -87.3, 0.582, 0.581] },
    { part: 'drawerSliding', name: 'sliding', on: 0 },
    // Its inside, what lies in it, its front, and the table top over all
    { part: '_198', at: [-100.5, -28.5, 0.469, 0.469], on: partlyOpen },
    { part: '_200', at: [-122.7, -41.7, 0.556, 0.556], on: 2 },
    { part: 'toy', name: 'toy22', at: [-42, -13, 1, 1, 20], on: 1 },
    { part: 'toy11', name: 'toy11', at: [-69, -6, 1, 1, -16], on: 1 },
    { part: 'STORYBOOK1', name: 'magzine', at: [-57.3, -7.9, 0.595, 0.607, 0, -27.1], on: 2 },
    { part: 'bubble', at: [-62, -14], on: 4 },
    { part: '_199', at: [-100.5, -29, 0.461, 0.461], on: partlyOpen },
    { part: '_201', at: [-122.6, -41.8, 0.463, 0.463], on: 2 },
    // In the free corner, over the floor that belongs to the front
    { part: 'tou', name: 'toy33', at: [-38, 4, 1, 1, -62], on: 1 },
    { part: '_204', at: [-77, -87.1, 0.634, 0.634], on: partlyOpen },
    { part: '_205', at: [-77, -87.1, 0.633, 0.634], on: 2 },
  ],
});

/** Lies over the front of the shut drawer while that slides. */
const behindFront: Layer = { shape: { path: 'M-71-38L1 10V35L-71-13Z', fill: '#DEA668' } };

/** Shows nothing while the drawer is shut. Played on from frame 1 it slides shut with all its toys. */
export const drawerSliding = clip({
  frames: 3,
  bounds: null,
  stops: 0,
  layers: [
    { ...behindFront, on: [1, 2] },
    { part: 'fullDrawer', at: { 1: [11, -6], 2: { x: 22, y: -12 } }, on: [1, 2] },
    { part: '_204', at: [-77, -87.1, 0.634, 0.634], on: [1, 2] },
  ],
});
export const fullDrawer = clip({
  bounds: [-100.5, -34.6, 130, 83.1],
  layers: [
    { part: '_198', at: [-100.5, -28.5, 0.469, 0.469] },
    { part: 'toy', at: [-42, -13, 1, 1, 20] },
    { part: 'toy11', at: [-69, -6, 1, 1, -16] },
    { part: '_199', at: [-100.5, -29, 0.461, 0.461] },
    { part: 'tou', at: [-38, 4, 1, 1, -62] },
  ],
});

/** The same table where it holds nothing but the storybook: the drawer slides open, and shut when the book is taken. */
export const table_stp1 = clip({
  frames: 3,
  bounds: [-76.9, -87.3, 154.1, 173.6],
  stops: true,
  whole: true,
  layers: [
    { part: 'table', still: 0, on: [0, 1] },
    { part: 'bookDrawerShuts', name: 'sliding', on: 0 },
    { part: 'bookDrawerOpens', on: 2 },
  ],
});
const [halfIn, farIn] = [
  [10, -5],
  [20, -11],
] as const;
const tableTop: Layer = { part: '_205', at: [-77, -87.1, 0.633, 0.634] };
export const bookDrawerOpens = clip({
  frames: 3,
  bounds: [-102.7, -87.3, 180, 173.9],
  stops: 2,
  layers: [
    { part: 'table', still: { 0: 0, 2: 2 } },
    { ...behindFront, on: [0, 1] },
    { part: 'bookDrawer', still: 0, at: { 0: farIn, 1: halfIn }, jumps: true, on: [0, 1] },
    { ...tableTop, on: [0, 1] },
  ],
});
export const bookDrawerShuts = clip({
  frames: 3,
  bounds: null,
  stops: 0,
  layers: [
    { ...behindFront, on: [1, 2] },
    { part: 'bookDrawer', still: 1, at: { 1: halfIn, 2: farIn }, jumps: true, on: [1, 2] },
    { ...tableTop, on: [1, 2] },
  ],
});
export const bookDrawer = clip({
  frames: 2,
  bounds: [-122.7, -41.8, 156.1, 96.3],
  stops: true,
  layers: [
    { part: '_200', at: [-122.7, -41.7, 0.556, 0.556] },
    { part: 'STORYBOOK1', at: [-57.3, -7.9, 0.595, 0.607, 0, -27.1], on: 0 },
    { part: '_201', at: [-122.6, -41.8, 0.463, 0.463] },
  ],
});

/** The bubble wand: tube and stick. */
export const tou = clip({
  bounds: [-10.6, -18.2, 21.3, 36.4],
  layers: [
    { part: 'bubble', at: [3.9, 0] },
    { part: 'stick', at: [-8.5, -0.8] },
  ],
});
