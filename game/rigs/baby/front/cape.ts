/** The cape that Zuli wears when she plays the hero, from the front. */
import { clip, type Layer } from '../../../craft/symbol';

// The upper edge lies under her chin and the middle under the knot: both keep their place. Only the ends flutter.
const hanging =
  'M-33 -16.4C-22 -13 24 -13 35 -16.4C44 -13.6 48.6 -6 48.4 4C47.4 10.4 41 11 34 9.4C24 8.6 11 13 1 16.6' +
  'C-10 13 -24 8.6 -34 9.4C-41 11 -47.6 10.4 -48.4 4C-48.6 -6 -43 -13.6 -33 -16.4Z';
const swung =
  'M-33 -16.4C-22 -13 24 -13 35 -16.4C45 -14 50.8 -8 51 1C50.2 7 43.6 7.4 36.6 6C25.6 5.6 12 11.4 1 16.6' +
  'C-9 13.8 -22 10.4 -32.4 12C-39.6 14 -46 12.8 -47 6C-47.6 -5 -43 -13.6 -33 -16.4Z';

const pink = {
  centre: [-2.4, 11.3],
  radius: 54.4,
  stops: [
    [0, '#FF8EB7'],
    [1, '#DE4577'],
  ],
} as const;

/** Its front swings out until frame 11 and is back on the last one. */
const swing = (frame: number) => (1 - Math.cos(Math.PI * (frame <= 11 ? frame / 11 : (24 - frame) / 13))) / 2;

export const Symbol46copy3 = clip({
  frames: 25,
  bounds: [-48.4, -16.7, 96.9, 33.5],
  layers: Array.from({ length: 25 }, (_, frame): Layer => {
    return { shape: { path: between(hanging, swung, swing(frame)), fill: pink }, on: frame };
  }),
});

/** The cloth behind her; it billows from frame 9 on. */
export const Symbol47 = clip({
  frames: 19,
  bounds: [-60.2, -93.6, 120.9, 187.8],
  layers: [
    { part: 'BackCloth1', on: [0, 8], at: { 0: [0.2, 0.2], 9: [-0.1, -0.4] } },
    { part: 'BackCloth3', on: [9, 17], at: [-0.1, -0.4] },
  ],
});

/** An outline on its way to another that is drawn with the same strokes. */
function between(from: string, to: string, way: number): string {
  const goal = to.match(/-?[\d.]+/g) as string[];
  let i = 0;
  return from.replace(/-?[\d.]+/g, (start) => String(Number(start) + (Number(goal[i++]) - Number(start)) * way));
}
