/** Soap bubbles: they leave the wand in two bunches, wobble through the air in all directions and fade or burst. */
import type { Point } from '../../../craft/places';
import { type Course, clip, type Key, type Layer, type Placement, type Shape } from '../../../craft/symbol';

const round = 'M0-5C2.8-5 5-2.8 5 0S2.8 5 0 5-5 2.8-5 0-2.8-5 0-5Z';
/** Its rim shines in all colours, so that it also shows before a light wall. */
const sheen: Shape = {
  path: round,
  fill: {
    centre: [0, 0],
    radius: 5,
    stops: [
      [0, '#FFFFFF', 0.08],
      [0.62, '#E4F6FF', 0.2],
      [0.8, '#A9E2FF', 0.45],
      [0.9, '#F7B6EE', 0.65],
      [1, '#58AEF5', 0.9],
    ],
  },
};
const glints: readonly Shape[] = [
  { path: 'M-3.4-1.2C-3-2.6-1.9-3.5-.6-3.7', stroke: '#fff', width: 0.9, alpha: 0.95 },
  { path: 'M2.5 2.5L2.7 2.3', stroke: '#fff', width: 0.9, alpha: 0.9 },
];
export const soapBubble = clip({
  bounds: [-5.2, -5.2, 10.4, 10.4],
  layers: [{ part: 'bubble1' }, { shape: [sheen, ...glints] }],
});

/** It bursts, and droplets fly off. */
const droplets: readonly Shape[] = Array.from({ length: 8 }, (_, i) => {
  const at: Placement = [0, 0, 1, 1, i * 45 + 20];
  const colour = ['#fff', '#8CCBFA', '#F3B9EC', '#fff'][i % 4];
  return { path: i % 2 ? 'M0-17V-13' : 'M0-21V-20', at: [at], stroke: colour, width: i % 2 ? 2 : 3 };
});
export const Symbol112 = clip({
  frames: 5,
  bounds: [-13.4, -13.4, 26.7, 26.7],
  layers: [
    { part: 'BubbleBreak', at: { 0: [0, 0, 0.6, 0.6], 3: { sx: 1, sy: 1 } }, on: [0, 3] },
    { shape: droplets, at: { 0: [0, 0, 0.6, 0.6], 3: { sx: 1, sy: 1 } }, on: [0, 3] },
  ],
});

interface Flight {
  /** It starts towards the second of these points, comes from the third and ends at the last. */
  way: readonly [Point, Point, Point, Point];
  /** How many times as large it is in the end. */
  grows: number;
  /** The frame on which it gets there. */
  last: number;
  /** The frame from which on it fades. */
  fades?: number;
}

/** Fast out of the wand, then slower and slower. It wobbles until it is round. */
function floats({ way, grows, last, fades = last }: Flight): Course {
  const along = (n: 0 | 1, t: number) => {
    const [a, b, c, d] = way.map((point) => point[n]);
    return a * (1 - t) ** 3 + 3 * b * t * (1 - t) ** 2 + 3 * c * t ** 2 * (1 - t) + d * t ** 3;
  };
  const on = (frame: number): Key => {
    const t = 1 - (1 - frame / last) ** 1.5;
    const size = 1 + (grows - 1) * t;
    const wobble = 0.1 * (1 - 0.6 * t) * Math.sin(frame * 0.6 + grows);
    const alpha = Math.min(1, (last - frame) / (last - fades || 1) + Number(fades === last));
    return { x: along(0, t), y: along(1, t), sx: size * (1 + wobble), sy: size * (1 - wobble), alpha };
  };
  return { ...Array.from({ length: last + 1 }, (_, frame) => on(frame)) };
}

const bursts: Point = [-30, 59];

/** One that sinks, one that turns back and bursts, and one that rises. */
export const bubble_ani = clip({
  frames: 45,
  bounds: [-5.2, -5.2, 10.4, 10.4],
  layers: [
    floats({
      way: [
        [0, 0],
        [36, -16],
        [44, 40],
        [84, 18],
      ],
      grows: 2.27,
      last: 44,
      fades: 36,
    }),
    {
      ...floats({ way: [[0, 0], [70, -13], [62, 52], bursts], grows: 3.68, last: 41 }),
      43: { sx: 7.36, sy: 7.36, alpha: 0 },
    },
    floats({
      way: [
        [0, 0],
        [40, 6],
        [20, -60],
        [58, -104],
      ],
      grows: 2.23,
      last: 44,
      fades: 32,
    }),
  ]
    .map((at): Layer => ({ part: 'soapBubble', at, on: [0, 43] }))
    .concat({ part: 'Symbol112', at: [...bursts, 1.6, 1.6], on: [41, 44], synched: 0 }),
});

/** Each bunch flies in three directions, none of them across her eyes, the second one a little beside the first. */
const bunch = (first: number, turned: number): Layer[] =>
  [
    [0.772, 62.2],
    [0.534, 30],
    [1, 0],
  ].map(([size, r]) => ({
    part: 'bubble_ani',
    at: [0, 0, size, size, r + turned],
    on: [first, first + 44],
    synched: 0,
  }));

export const bubbleanimation = clip({
  frames: 55,
  bounds: [-5.2, -5.2, 10.4, 10.4],
  layers: [...bunch(0, 0), ...bunch(9, -16)],
});

/** The same once more from frame 1 on, whatever she who blew them does meanwhile. */
export const flyingBubbles = clip({
  frames: 56,
  bounds: [-5.2, -5.2, 10.4, 10.4],
  stops: 0,
  layers: [{ part: 'bubbleanimation', on: [1, 55], synched: 0 }],
});
