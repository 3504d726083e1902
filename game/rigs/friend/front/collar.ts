/** The collar of the dotted sheet that Bimsy wears as a cape, hanging still and fluttering. */
import collar from '../../../../art/friend-front/_326_.sheet-cape-front.svg?raw';
import { pathsOf, reshaped } from '../../../craft/outlines';
import { type Course, clip, type Layer, type Placement } from '../../../craft/symbol';

const dot = (at: Placement | Course): Layer => ({ part: 'Symbol69', at });

const leftDots = [
  dot([-13.7, -5.4, 0.276, 0.62, -30.2]),
  dot([-8.9, 3.1, 0.276, 0.62, -54]),
  dot([-22.6, -4.6, 0.276, 0.62, -52.4]),
];
const rightDots = {
  inner: [16, -5.9, 0.276, 0.62, 23],
  lower: [11.2, 2.4, 0.276, 0.62, 55.7],
  outer: [23.6, -3.5, 0.276, 0.62, 63.2],
} as const;
const collarLies: Placement = [-28.7, -10.5, 0.223, 0.228];

export const apron5 = clip({
  bounds: [-29.4, -12.6, 60.4, 22.7],
  layers: [{ part: '_326_', at: collarLies }, ...leftDots, ...Object.values(rightDots).map(dot)],
});

const pink = {
  centre: [134.1, 60.6],
  radius: 150.1,
  stops: [
    [0, '#FFAFEC'],
    [0.5, '#F48FB9'],
    [1, '#E27676'],
  ],
} as const;
const line = '#C2516E';
const [cloth, folds] = pathsOf(collar);

/** The wind lifts the right end of the collar until frame 9 and lets it go until the last one. */
const lift = (frame: number) => (frame <= 9 ? frame / 9 : (15 - frame) / 6);

export const apron5copy = clip({
  frames: 16,
  bounds: [-29.4, -12.6, 60.2, 22.7],
  layers: [
    ...Array.from({ length: 16 }, (_, frame): Layer => {
      const edge = lifted(cloth, lift(frame));
      return {
        at: collarLies,
        on: frame,
        shape: [
          { path: edge, fill: pink },
          { path: lifted(folds, lift(frame)), stroke: line, width: 4.2, alpha: 0.6 },
          { path: edge, stroke: line, width: 5.6 },
        ],
      };
    }),
    ...leftDots,
    dot({ 0: rightDots.inner, 9: { x: 15.4, y: -5.7 }, 15: 'rest' }),
    dot({ 0: rightDots.lower, 9: { x: 10.9, y: 2.9 }, 15: 'rest' }),
    dot({ 0: rightDots.outer, 9: { x: 22.8, y: -4.8, sy: 0.75, r: 46.7 }, 15: 'rest' }),
  ],
});

/** The collar's outline with its right end drawn in and up, the more the further out. */
function lifted(path: string, much: number): string {
  const [middle, end] = [134, 265];
  return reshaped(path, (x, y) => {
    const out = (Math.max(0, x - middle) / (end - middle)) ** 2 * much;
    return { x: x - 6 * out, y: y - 9 * out };
  });
}
