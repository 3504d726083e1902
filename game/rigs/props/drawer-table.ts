/** The table with the drawer: shut, with toys, with a storybook, empty, and with the tube of soapy water. */
import type { Point } from '../../craft/places';
import { clip, type Layer, type Rect } from '../../craft/symbol';
import { comesToRest, goes } from './comes-to-rest';

/** What covers the drawer while it is pulled out, and further out for the storybook. */
const tableTop: Layer = { part: '_204', at: [-77, -87.1, 0.634, 0.634] };
const tableTopOverBook: Layer = { part: '_205', at: [-77, -87.1, 0.633, 0.634] };

const inside: Layer = { part: '_198', at: [-100.5, -28.5, 0.469, 0.469] };
const front: Layer = { part: '_199', at: [-100.5, -29, 0.461, 0.461] };
const toys: readonly Layer[] = [
  inside,
  { part: 'toy11', name: 'toy11', at: [-69, -6, 1, 1, -16] },
  front,
  // Over the floor that belongs to the front
  { part: 'toy', name: 'toy22', at: [-42, -13, 1, 1, 20] },
  { part: 'tou', name: 'toy33', at: [-38, 4, 1, 1, -62] },
];
const [bookInside, book, bookFront]: readonly Layer[] = [
  { part: '_200', at: [-122.7, -41.7, 0.556, 0.556] },
  { part: 'STORYBOOK1', name: 'magzine', at: [-57.3, -7.9, 0.595, 0.607, 0, -27.1] },
  { part: '_201', at: [-122.6, -41.8, 0.463, 0.463] },
];

const withBook: readonly Layer[] = [
  { part: '_203', at: [-76.9, -87.3, 0.582, 0.581] },
  { part: 'bookShutIn', name: 'bookShutIn', on: 0 },
  { part: 'bookDrawer', name: 'book', on: 2 },
];
const bookGoesIn = goes('book', 'bookShutIn');
const bookComesOut = goes('bookShutIn', 'book');

export const table = clip({
  frames: 5,
  bounds: [-76.9, -87.3, 154.2, 173.7],
  stops: true,
  whole: true,
  layers: [
    ...withBook,
    { part: 'toysShutIn', name: 'toysShutIn', on: 0 },
    { part: 'toyDrawer', name: 'toys', on: 1 },
    { ...inside, on: [3, 4] },
    { part: 'bubble', at: [-62, -14], on: 4 },
    { ...front, on: [3, 4] },
    { ...tableTop, on: [3, 4] },
  ],
  scripts: {
    0: (on) => {
      goes('toys', 'toysShutIn')(on);
      bookGoesIn(on);
    },
    1: goes('toysShutIn', 'toys'),
    2: bookComesOut,
  },
});

/** The same table where it holds nothing but the storybook. */
export const table_stp1 = clip({
  frames: 3,
  bounds: [-76.9, -87.3, 154.1, 173.6],
  stops: true,
  whole: true,
  layers: withBook,
  scripts: { 0: bookGoesIn, 2: bookComesOut },
});

/** How much of its way a drawer is still, or already, pushed in on each tick. It comes out a little too far. */
const opens = [0.62, 0.2, -0.1];
const shuts = [0.35, 0.7];
const slides =
  (drawer: string, [x, y]: Point, top: Layer) =>
  (share: number): Layer[] => [
    // Over the front of the shut drawer
    { shape: { path: 'M-71-38L1 10V35L-71-13Z', fill: '#DEA668' } },
    // It doesn't look out behind the table.
    { mask: 'before', shape: { path: 'M-140-80H20V90H-140Z' } },
    { part: drawer, at: [x * share, y * share], inside: 'before' },
    top,
  ];

export const fullDrawer = clip({ bounds: [-100.5, -34.6, 130, 83.1], layers: toys });
const toysSlide = slides('fullDrawer', [32, -17], tableTop);
export const toyDrawer = comesToRest([-100.5, -87.3, 177.6, 173.7], [...toys, tableTop], ...opens.map(toysSlide));
export const toysShutIn = comesToRest(null, [], ...shuts.map(toysSlide));

const large: Rect = [-122.7, -41.8, 156.1, 96.3];
export const drawerWithBook = clip({ bounds: large, layers: [bookInside, book, bookFront] });
export const bookDrawer = comesToRest(
  [-122.7, -87.3, 200, 173.7],
  [bookInside, book, bookFront, tableTopOverBook],
  ...opens.map(slides('drawerWithBook', [47, -17], tableTopOverBook)),
);
/** By the time it shuts the book has been taken out. */
export const drawerWithoutBook = clip({ bounds: large, layers: [bookInside, bookFront] });
export const bookShutIn = comesToRest(null, [], ...shuts.map(slides('drawerWithoutBook', [47, -17], tableTopOverBook)));

/** The bubble wand: tube and stick. */
export const tou = clip({
  bounds: [-10.6, -18.2, 21.3, 36.4],
  layers: [
    { part: 'bubble', at: [3.9, 0] },
    { part: 'stick', at: [-8.5, -0.8] },
  ],
});
