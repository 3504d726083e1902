/** The wall cupboard. Its right door swings open, and shuts again once all has fallen out. */
import type { Point } from '../../craft/places';
import { clip, type Layer, type Script, type Shape } from '../../craft/symbol';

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

/** The right door, so many degrees open. Its free edge comes nearer, so that it looks longer. */
function ajar(degrees: number): Shape[] {
  const angle = (degrees * Math.PI) / 180;
  const [wide, near] = [94 * Math.cos(angle), Math.sin(angle)];
  /** A place on the door, in parts of its width from its hinges and of its height from the top. */
  const on = (across: number, down: number): Point => [
    138 - wide * across,
    -61 + 3 * near * across + (123 + 12 * near * across) * down,
  ];
  const board = (aside: number, edge: number) => {
    const corners = [on(aside, edge), on(1 - aside, edge), on(1 - aside, 1 - edge), on(aside, 1 - edge)];
    return `M${corners.map(([x, y]) => `${x.toFixed(1)} ${y.toFixed(1)}`).join('L')}Z`;
  };
  const round = (across: number, down: number, radius: number) => {
    const [[x, y], squeezed] = [on(across, down), (radius * wide) / 94];
    const [left, right] = [x - squeezed, x + squeezed].map((x) => `${x.toFixed(1)} ${y.toFixed(1)}`);
    const half = `A${squeezed.toFixed(1)} ${radius} 0 1 1 `;
    return `M${left}${half}${right}${half}${left}Z`;
  };
  const chips = [
    [0.41, 0.43],
    [0.53, 0.41],
    [0.5, 0.51],
    [0.39, 0.53],
    [0.56, 0.57],
  ].map(([across, down]) => round(across, down, 2.2));
  return [
    { path: board(0, 0), fill: '#FFDF8E', stroke: '#C6903A', width: 1.4 },
    { path: board(0.1, 0.07), fill: '#FFE9A8', stroke: '#F2BF5C', width: 1.1 },
    { path: round(0.49, 0.49, 20), fill: '#FFFDF9', alpha: 0.9 },
    { path: round(0.49, 0.49, 16), fill: '#E9A95A', stroke: '#A8682A', width: 1.6 },
    { path: chips.join(''), fill: '#6B3A1E' },
    { path: round(0.89, 0.51, 5), fill: '#FF8E7C', stroke: '#B8433C', width: 1 },
  ];
}
const [half, almost] = [40, 72].map((degrees): Layer => ({ shape: ajar(degrees) }));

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
  bounds: [65.3, -61.7, 73.4, 134],
  layers: [
    { ...half, on: [0, 1] },
    { ...almost, on: 2 },
  ],
  scripts: { 0: toDoor(swings), 3: toDoor(wideOpen) },
});
export const doorShuts = clip({
  frames: 4,
  bounds: [108.3, -61.7, 30.4, 138.7],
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
