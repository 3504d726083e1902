/** The dotted sheet behind Bimsy, which she wears as a cape: it hangs, and flies up above her head as she jumps. */
import { clip, type Layer } from '../../../craft/symbol';

/** Height of her neck, from which the cloth hangs. */
const neck = -62.3;

/** By frame: how low its hem is, half its width, and how far it leans. From frame 5 on it flies above her head. */
const flight = [
  [60, 72, 0],
  [60, 74, 0.4],
  [60, 75, 0.3],
  [25.3, 74, 1.1],
  [-7.9, 70, 2.1],
  [-113.7, 66, 1.4],
  [-141.5, 66, 4.3],
  [-171.9, 69, 5.4],
  [-202.3, 77, 6.3],
  [-232.7, 84, 7.3],
  [-263.1, 90, 8.4],
  [-232.5, 86, 5.5],
  [-238.3, 70, 2.4],
].map(([hem, half, lean]) => cloth(hem, half, lean));

const red = {
  centre: [-9, neck],
  radius: 125,
  stops: [
    [0, '#FF8EC0'],
    [1, '#E0567A'],
  ],
} as const;
const line = '#C2516E';

export const apron6 = clip({
  frames: 13,
  bounds: [-72.7, -63, 145.4, 124.8],
  layers: [
    ...flight.map(({ edge, folds }, frame): Layer => {
      return {
        shape: [
          { path: edge, fill: red },
          { path: folds, stroke: line, width: 1.2, alpha: 0.45 },
        ],
        on: frame,
      };
    }),
    ...flight.map(({ edge }, frame): Layer => ({ mask: 'cloth', shape: { path: edge }, on: frame })),
    {
      part: 'Symbol72',
      inside: 'cloth',
      at: {
        0: [0.3, -3.1, 1.7],
        2: { sx: 1.75 },
        4: { x: 1.4, y: -36.5, sx: 1.7, sy: 0.41 },
        5: { x: 1.8, y: -88.2, sx: 1.5, sy: 0.58 },
        6: { y: -99.2, sx: 0.95, sy: 0.79 },
        10: { y: -143.1, sx: 1.21, sy: 1.63 },
        12: { sx: 1.3 },
      },
    },
    {
      part: 'Symbol73',
      inside: 'cloth',
      on: [6, 11],
      at: { 6: [-0.1, -113.8, 0.515, 0.515], 10: { x: 2.3, y: -158.4, sx: 0.84, sy: 0.83, r: 8.5 } },
    },
    ...flight.map(({ edge }, frame): Layer => ({ shape: { path: edge, stroke: line, width: 1.35 }, on: frame })),
  ],
});

/** The edge and the folds of the cloth. The wind that lifts it also fills it. */
function cloth(hem: number, half: number, lean: number) {
  const wind = (half - 39) / 51;
  /** A point so far from the middle to a side, and from the neck to the hem. */
  const at = (across: number, down: number) =>
    `${(across * half + 2 * lean * down).toFixed(1)} ${(neck + (hem - neck) * down).toFixed(1)}`;
  // It hangs wider than she is, so that it shows behind her; in the air it bulges.
  const [shoulder, side, corner, wave] =
    hem > neck ? [0.56, 0.84, 1, 0.04] : [0.85 + 0.1 * wind, 0.97 + 0.2 * wind, 1 - 0.14 * wind, 0.03 + 0.03 * wind];
  return {
    edge:
      `M-27 ${neck}H27C${at(shoulder, 0.19)} ${at(side, 0.62)} ${at(corner, 0.94)}` +
      `C${at(0.77, 1)} ${at(0.51, 1 - wave)} ${at(0.31, 1 - wave / 2)}` +
      `C${at(0.1, 1 + wave / 2)} ${at(-0.1, 1 + wave / 2)} ${at(-0.31, 1 - wave / 2)}` +
      `C${at(-0.51, 1 - wave)} ${at(-0.77, 1)} ${at(-corner, 0.94)}` +
      `C${at(-side, 0.62)} ${at(-shoulder, 0.19)} -27 ${neck}Z`,
    folds:
      `M${at(0.4, 0.97)}C${at(0.46, 0.8)} ${at(0.42, 0.6)} ${at(0.3, 0.4)}` +
      `M${at(-0.4, 0.97)}C${at(-0.46, 0.8)} ${at(-0.42, 0.6)} ${at(-0.3, 0.4)}`,
  };
}

/** Dots printed on the cloth, pale enough to let it shine through. */
export const print = (sx: number, sy: number, places: readonly number[]): Layer[] =>
  places.flatMap((x, i) => (i % 2 ? [] : { part: 'Symbol69', at: [x, places[i + 1], sx, sy], alpha: 0.602 }));

export const Symbol72 = clip({
  bounds: [-39.4, -59.5, 78, 118.6],
  // biome-ignore format: x and y of a dot stand together
  layers: print(0.6, 1, [
    -25.3, -41, -0.2, -50.2, -8.1, -27.6, -27.7, -13.8, 9.1, -25.1, 27.6, -43.8, 27.9, -16.3, 3.5, 1,
    -18.9, 6.6, -31.5, 28.9, -6.5, 27.2, 27.8, 7.1, 31.6, 43.8, 16.5, 29, -20.6, 50.2, 9.3, 49.4,
  ]),
});

/** More dots for the cloth when the wind has spread it. */
export const Symbol73 = clip({
  bounds: [-99.8, -68.1, 198.6, 135.5],
  // biome-ignore format: x and y of a dot stand together
  layers: print(0.726, 1.631, [
    -55.4, -52.9, 62.9, -34.5, 47.5, -0.1, 52.8, 49.1, -75, 16.6,
    -59.6, 52.9, 77.1, 9.3, 90.4, -41.7, -90.3, -38.9, -63.9, -19,
  ]),
});
