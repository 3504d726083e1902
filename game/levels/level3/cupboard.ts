/** The wall cupboard. Its right door swings open, and shuts again once all has fallen out. */
import { clip, type Layer, type Script, type Shape } from '../../craft/symbol';
import { turnedTo } from '../../rigs/props/hinges';

/** Shut, and with its right door wide open. While that one swings only the other doors can be seen, which never open. */
const [wideOpen, swings] = [1, 2];
export const Symbol3_1 = clip({
  frames: 3,
  bounds: [-143.7, -63.4, 282.2, 127.4],
  stops: true,
  whole: true,
  layers: [
    { part: 'fggkjhk', at: [-143.7, -63.4, 0.588, 0.587], on: 0 },
    { part: 'Bitmap8', at: [138, -63.9, 0.588, 0.588], on: wideOpen },
  ],
});

const board = (x: number, y: number, width: number, height: number) =>
  `M${x} ${y}L${x + width} ${y}L${x + width} ${y + height}L${x} ${y + height}Z`;
const disc = (x: number, y: number, radius: number) => {
  const [near, far] = [radius * 0.55, radius];
  return [
    `M${x - far} ${y}C${x - far} ${y - near} ${x - near} ${y - far} ${x} ${y - far}`,
    `C${x + near} ${y - far} ${x + far} ${y - near} ${x + far} ${y}`,
    `C${x + far} ${y + near} ${x + near} ${y + far} ${x} ${y + far}`,
    `C${x - near} ${y + far} ${x - far} ${y + near} ${x - far} ${y}Z`,
  ].join('');
};
const chips = [
  [99.5, -8.1],
  [88.2, -10.6],
  [91, 1.7],
  [101.3, 4.2],
  [85.4, 9.1],
];
/** The right door as it is when shut, with a biscuit on it. */
const door: Shape[] = [
  { path: board(44, -61, 94, 123), fill: '#FFDF8E', stroke: '#C6903A', width: 1.4 },
  { path: board(53.4, -52.4, 75.2, 105.8), fill: '#FFE9A8', stroke: '#F2BF5C', width: 1.1 },
  { path: disc(91.9, -0.7, 20), fill: '#FFFDF9', alpha: 0.9 },
  { path: disc(91.9, -0.7, 16), fill: '#E9A95A', stroke: '#A8682A', width: 1.6 },
  { path: chips.map(([x, y]) => disc(x, y, 2.2)).join(''), fill: '#6B3A1E' },
  { path: disc(54.3, 1.7, 5), fill: '#FF8E7C', stroke: '#B8433C', width: 1 },
];
const [half, almost] = [40, 72].map(
  (degrees): Layer => ({ shape: door.map(turnedTo(degrees, { x: 138, eye: [138, -92], grows: 0.00095 })) }),
);

/** The right door as it swings, before the shelf and its boxes: it opens on frame 1 and shuts on frame 2. */
export const swingingDoor = clip({
  frames: 3,
  bounds: null,
  stops: true,
  layers: [
    { part: 'doorOpens', on: 1 },
    { part: 'doorShuts', on: 2 },
  ],
});
export const doorOpens = clip({
  frames: 4,
  bounds: [60.9, -61.7, 77.8, 133.8],
  layers: [
    { ...half, on: [0, 1] },
    { ...almost, on: 2 },
  ],
  scripts: { 0: toDoor(swings), 3: toDoor(wideOpen) },
});
export const doorShuts = clip({
  frames: 4,
  bounds: [105.6, -61.7, 33.1, 138.7],
  layers: [
    { ...almost, on: 0 },
    { ...half, on: [1, 2] },
  ],
  scripts: { 0: toDoor(swings), 3: toDoor(0) },
});

/** The cupboard goes to that frame, and unless its door swings then, nothing else shows it. */
function toDoor(frame: number): Script {
  return ({ game: { currentStep } }) => {
    currentStep?.part('door').gotoAndStop(frame);
    if (frame !== swings) currentStep?.part('swingingDoor').gotoAndStop(0);
  };
}
