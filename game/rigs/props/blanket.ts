/** The crib's pink blanket: pulled up, sliding down, and lying still. Cribs add the big stretch over the child. */
import type { Paint } from '../../../stage';
import { clip, type GameSymbol, type Key, type Layer } from '../../craft/symbol';

const last = 19;
/** Lying low, and lifted in the middle. Both outlines have the same points, so that one can turn into the other. */
const body = [
  'M-75.9-25C-73-28.6-67-29-60-28.8-48-27-34-22.4-20-23-5-23 12-23 26-22.8 42-22.6 52-15 61.4-9 58-2 46 7 32 19 18 31 4 37.5-8 37.5-22 37-40 18-52 3-60-8-68-16-75.9-25Z',
  'M-75.9-25C-73-28.6-67-29-60-28.8-48-28-36-31-22-31.6-7-32 8-31.6 22-30 40-27 52-17 61.4-11 58-2 46 7 32 19 18 31 4 37.5-8 37.5-22 37-40 18-52 3-60-8-68-16-75.9-25Z',
] as const;
const hem = [
  'M-75.9-25C-73-29-67-29.4-60-29.2-48-27.6-34-22.8-20-23.3-5-23.3 12-23.3 26-23.2 42-23 53-15.4 61.4-9.4 60-5 56-2 51 1 45-5 38-12.6 25-12.6 10-12.6-5-12.8-20-12.8-34-12.4-48-16.6-56-17.4-59-17.4-60-13-59.6-7.6-64-13-69-18-75.9-25Z',
  'M-75.9-25C-73-29-67-29.4-60-29.2-48-29.4-36-34.8-22-35.4-7-35.8 8-35.6 22-33.8 40-31 53-18 61.4-11.4 60-6 56-3 51 0 45-8 36-20 21-23 8-25-7-25.2-22-24.8-36-24-48-18-56-17.4-59-17.4-60-13-59.6-7.6-64-13-69-18-75.9-25Z',
] as const;

/** The way from one number to another, and from one outline to another. */
const between = ([from, to]: readonly [number, number], way: number) => from + (to - from) * way;
function outline([from, to]: readonly [string, string], way: number): string {
  const number = /-?\d*\.?\d+/g;
  const ends = (to.match(number) ?? []).map(Number);
  let i = 0;
  return from.replace(number, (start) => ` ${between([Number(start), ends[i++]], way).toFixed(2)}`);
}

/** The lifted hem is darker. A few shades do: each gradient costs a picture in memory. */
const shades = [0, 0.25, 0.5, 0.75, 1].map((way): { hem: Paint; body: Paint } => ({
  hem: {
    centre: [-10, -18],
    radius: between([90.4, 47.2], way),
    stops: [
      [0, '#FFA6C6'],
      [1, '#FF6497'],
    ],
  },
  body: {
    centre: [-12, -10],
    radius: 88,
    stops: [
      [0, '#FFDBE8'],
      [between([0.761, 0.518], way), '#FFBDD4'],
      [1, '#FF6497'],
    ],
  },
}));

const edge = { stroke: '#DE4577', width: 1.1 };
const print = {
  low: { x: -17.2, y: 1, sx: 1, sy: 1, ky: 0 },
  lifted: { x: -15.4, y: -5.6, sx: 0.95, sy: 1.12, ky: -3.4 },
};

function moving(bounds: GameSymbol['bounds'], start: Key, end: Key, lift: (frame: number) => number): GameSymbol {
  const drawn = (part: 'hem' | 'body', outlines: readonly [string, string]): Layer[] =>
    Array.from({ length: last + 1 }, (_, frame) => {
      const way = lift(frame) / last;
      const fill = shades[Math.round(way * (shades.length - 1))][part];
      return { shape: { path: outline(outlines, way), fill, ...edge }, on: frame };
    });
  return {
    frames: last + 1,
    bounds,
    layers: [...drawn('body', body), { part: 'Symbol21', at: { 0: start, [last]: end } }, ...drawn('hem', hem)],
  };
}

export const Symbol14 = moving([-76, -29.2, 138, 66.7], print.low, print.lifted, (frame) => frame);
export const Symbol14copy = moving([-76, -35.7, 137.9, 73.3], print.lifted, print.low, (frame) => last - frame);

export const upcopy = clip({
  bounds: [-76, -29.2, 138, 66.7],
  layers: [
    { shape: { path: body[0], fill: shades[0].body, ...edge } },
    { part: 'Symbol21', at: [-17.2, 1] },
    { shape: { path: hem[0], fill: shades[0].hem, ...edge } },
  ],
});
