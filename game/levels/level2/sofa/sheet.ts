/** Bimsy's dotted sheet over her head: it comes down from behind her and falls over her face, and is pulled off again. */
import { clip, type Layer } from '../../../craft/symbol';
import { print } from '../../../rigs/friend/front/cape';

/** Where its top and its hem are as it falls, and half its width. At first it is a bundle above her head. */
const fall = [
  [-337, -262, 90],
  [-291, -195, 88],
  [-280, -160, 86],
  [-269, -120, 85],
  [-258, -85, 84],
  [-247, -48, 84],
  [-236, -14, 84],
].map(([top, hem, half], i) => ({ ...cloth(top, hem, half), on: 10 + i }));

const pink = {
  centre: [-10, -230],
  radius: 260,
  stops: [
    [0, '#FFB4E4'],
    [0.55, '#F48FB9'],
    [1, '#E0708C'],
  ],
} as const;
const line = '#C2516E';

// biome-ignore format: x and y of a dot stand together
const bundled = print(0.9, 0.7, [
  -78, -318, -46, -328, -10, -322, 24, -330, 56, -320, 82, -310, -64, -298, -30, -304,
  4, -300, 38, -304, 68, -292, -80, -276, -46, -280, -12, -276, 22, -280, 56, -272,
]);
export const Symbol75 = clip({
  bounds: [-107, -77.3, 212.7, 156.1],
  // biome-ignore format: x and y of a dot stand together
  layers: print(1, 1, [
    -88, -58, -50, -66, -12, -56, 28, -68, 66, -58, 94, -40, -70, -28, -32, -30, 8, -22, 46, -32, 76, -12, -94, 2,
    -52, 6, -14, 12, 28, 10, 60, 22, 94, 28, -76, 38, -36, 44, 4, 48, 40, 54, 74, 66, -62, 70,
  ]),
});

/** It falls over her head. */
export const apron6copy = clip({
  frames: 17,
  bounds: null,
  layers: [
    ...fall.map(({ edge, creases, on }): Layer => {
      return {
        shape: [
          { path: edge, fill: pink },
          { path: creases, stroke: line, width: 1.6, alpha: 0.45 },
        ],
        on,
      };
    }),
    ...fall.map(({ edge, on }): Layer => ({ mask: 'cloth', shape: { path: edge }, on })),
    ...bundled.map((dot): Layer => ({ ...dot, inside: 'cloth', on: 10 })),
    {
      part: 'Symbol75',
      inside: 'cloth',
      on: [11, 16],
      at: { 11: [0, -180], 16: { x: -7, y: -126, sx: 0.84, sy: 1.36, kx: -11.6 } },
    },
    ...fall.map(({ edge, on }): Layer => ({ shape: { path: edge, stroke: line, width: 1.8 }, on })),
  ],
});

/** It is pulled off the way it came, and is gone. */
export const apron6copy4 = clip({
  frames: 8,
  bounds: [-93.3, -236.9, 188.3, 234.9],
  layers: [{ part: 'apron6copy', on: [0, 6], still: { 0: 16, 1: 15, 2: 14, 3: 13, 4: 12, 5: 11, 6: 10 } }],
});

/** The edge and the creases of the cloth, as round on top as the head below it. */
function cloth(top: number, hem: number, half: number) {
  /** A point so far from the middle to a side, and from the top to the hem. */
  const at = (across: number, down: number) => `${(across * half).toFixed(1)} ${(top + (hem - top) * down).toFixed(1)}`;
  return {
    edge:
      `M${at(0, 0)}C${at(0.62, 0)} ${at(0.99, 0.1)} ${at(1.01, 0.42)}C${at(1.02, 0.62)} ${at(1.04, 0.85)} ${at(1.12, 1.04)}` +
      `C${at(0.98, 1.03)} ${at(0.86, 0.95)} ${at(0.72, 0.97)}C${at(0.58, 0.99)} ${at(0.48, 1.04)} ${at(0.32, 1.01)}` +
      `C${at(0.16, 0.98)} ${at(0.04, 0.95)} ${at(-0.12, 0.98)}C${at(-0.28, 1.01)} ${at(-0.4, 1.04)} ${at(-0.56, 1)}` +
      `C${at(-0.72, 0.96)} ${at(-0.92, 0.99)} ${at(-1.1, 1.05)}C${at(-1.04, 0.85)} ${at(-1.02, 0.62)} ${at(-1.01, 0.42)}` +
      `C${at(-0.99, 0.1)} ${at(-0.62, 0)} ${at(0, 0)}Z`,
    creases:
      `M${at(0.72, 0.95)}C${at(0.74, 0.8)} ${at(0.72, 0.66)} ${at(0.64, 0.5)}` +
      `M${at(-0.56, 0.98)}C${at(-0.62, 0.82)} ${at(-0.64, 0.68)} ${at(-0.6, 0.5)}` +
      `M${at(0.3, 0.99)}C${at(0.34, 0.92)} ${at(0.34, 0.84)} ${at(0.3, 0.76)}` +
      `M${at(-0.12, 0.96)}C${at(-0.16, 0.9)} ${at(-0.18, 0.84)} ${at(-0.16, 0.78)}`,
  };
}
