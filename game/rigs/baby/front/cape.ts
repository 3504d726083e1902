/** The cape that Zuli wears when she plays the hero, from the front. */
import front from '../../../../art/baby-front/_289.cape-front.svg?raw';
import { pathsOf, reshaped } from '../../../craft/outlines';
import { clip, type Layer } from '../../../craft/symbol';

const pink = {
  centre: [97.2, 37.7],
  radius: 112.1,
  stops: [
    [0, '#FF8EB7'],
    [0.55, '#F4709D'],
    [1, '#DE4577'],
  ],
} as const;
const [cloth, folds] = pathsOf(front);

/** The ends of its front swing out until frame 11 and are back on the last one. */
const swing = (frame: number) => (1 - Math.cos(Math.PI * (frame <= 11 ? frame / 11 : (24 - frame) / 13))) / 2;

export const Symbol46copy3 = clip({
  frames: 25,
  bounds: [-48.4, -16.7, 96.9, 33.5],
  layers: Array.from({ length: 25 }, (_, frame): Layer => {
    const wind = swing(frame);
    return {
      at: [-48.4, -16.8, 0.497, 0.497],
      on: frame,
      shape: [
        { path: blown(cloth, wind), fill: pink, stroke: '#B23160', width: 4.2 },
        { path: blown(folds, wind), stroke: '#D43F70', width: 3.1 },
      ],
    };
  }),
});

/** The cloth behind her; it billows from frame 9 on. */
export const Symbol47 = clip({
  frames: 19,
  bounds: [-85.6, -93.7, 171.6, 187.7],
  layers: [
    { part: 'BackCloth1', on: [0, 8], at: { 0: [0.2, 0.2, 1.42], 9: [-0.1, -0.4, 1.3] } },
    { part: 'BackCloth3', on: [9, 17], at: [-0.1, -0.4] },
  ],
});

/**
 * The front of the cape in the wind. Its upper edge lies under her chin and its middle under the knot: both keep their
 * place. The further out and down, the more it moves.
 */
function blown(path: string, wind: number): string {
  const [middle, top, height] = [97, 10, 42];
  return reshaped(path, (x, y) => {
    const out = (x - middle) / middle;
    const much = wind * out ** 2 * Math.max(0, Math.min(1, (y - top) / (height - top)));
    return { x: x + 5 * much, y: y - 8 * Math.sign(out) * much };
  });
}
