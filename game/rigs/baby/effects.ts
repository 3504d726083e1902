/** What rises from faces and runs down them: tears, hearts and sleep letters. */
import heart from '../../../art/effects/_25.heart.svg?raw';
import { pathsOf } from '../../craft/outlines';
import { type Course, clip, copy, sheet } from '../../craft/symbol';

/** A tear that swells under the eye. */
export const teardropcopy = clip({
  frames: 13,
  bounds: [-16.5, -9.7, 32.8, 20.8],
  layers: [{ part: 'eyedropshspe01', at: { 0: [0.1, 0.7], 6: { y: -0.5, sy: 0.69 }, 12: 'rest' } }],
});
export const sobingdrop = copy(teardropcopy);

/** Tears that spray when she cries out loud. */
export const eyedrops = sheet(4, [-12.5, -26.4, 64.6, 39.4], {
  0: ['_41', [-12.5, -26.4, 0.406, 0.406]],
  1: ['_42', [-11, -28.1, 0.398, 0.398, 5.2]],
  2: ['_42', [-14.8, -30.2, 0.4, 0.4, 0.7]],
  3: ['_43', [-11.1, -28.3, 0.5, 0.5]],
});

/** The screwed-up eyelid with its spray, on frame 3. */
export const Eyelid = sheet(4, [-56.9, -25.8, 82.5, 56.4], {
  3: [
    ['eyedrops', [-15.6, 17.8, 0.774, 0.774, 0, 20.3, -159.7]],
    ['Symbol109', [2.9, 0.1]],
  ],
});

/** A keyframe: its frame, where the thing is, its scales and skews, how solid it is, and a shift of its own origin. */
type Point = readonly [
  ...[frame: number, x: number, y: number, sx: number, sy: number, kx: number, ky: number, alpha: number],
  ...[rx?: number, ry?: number],
];
const drift = (...points: readonly Point[]): Course =>
  Object.fromEntries(
    points.map(([frame, x, y, sx, sy, kx, ky, alpha, rx = 0, ry = 0]) => [
      frame,
      { x, y, sx, sy, kx, ky, alpha, rx, ry },
    ]),
  );

/** Two sleep letters that take turns: each rises, sways and fades. */
export const zzzzzzzz = clip({
  frames: 50,
  bounds: [-8.5, -34.7, 22.1, 48.3],
  layers: [
    {
      part: 'zzzzzzz',
      at: drift(
        [0, 0, 0, 1.195, 1, 0, 10.6, 1],
        [9, 1.4, -15.9, 1.14, 1, 0, 7.3, 0.82],
        [14, 7.2, -23.2, 1.1, 1, 0, 5.5, 0.711, 0, -0.1],
        [19, 11.6, -31.1, 1.07, 1, 0, 3.8, 0.609, 0, -0.1],
        [24, 11.7, -40.3, 1.04, 1, 0, 2, 0.512, 0, -0.1],
        [30, 7.8, -50.5, 1, 1, 0, 0, 0.391],
        [34, 6.7, -56.3, 1, 1, 0, 0, 0.309],
        [39, 6.4, -64.4, 1, 1, 0, 0, 0.211],
        [44, 8.6, -73.7, 1, 1, 0, 0, 0.109],
        [49, 19.2, -80, 1, 1, 0, 0, 0],
      ),
    },
    {
      part: 'zzzzzzz',
      at: drift(
        [0, 6.6, -22.4, 0.913, 0.9, 0, 9.5, 0.391],
        [9, 9.5, -46.5, 0.94, 0.93, 0, 6.5, 0.27, 0.1, -0.1],
        [14, 6.5, -60.4, 0.95, 0.95, 0, 4.8, 0.199, 0.1, -0.1],
        [19, 9, -74.9, 0.97, 0.97, 0, 3, 0.141, 0.1, -0.2],
        [24, 18.5, -85.8, 0.99, 0.98, 0, 1.5, 0.07, 0.1, -0.3],
        [29, 31.8, -91.5, 1, 1, 0, 0, 0],
        // From here on the second letter climbs to where the next pass takes it up.
        [30, 0, 0, 1, 1, 0, 0, 1],
        [37, -1.4, -7.4, 0.97, 0.96, 0, 3.5, 0.776],
        [43, 1.3, -15.8, 0.94, 0.93, 0, 6.5, 0.583],
        [49, 5.9, -21.4, 0.915, 0.903, 0, 9.3, 0.4],
      ),
    },
  ],
});

/** Two hearts that fly off one after the other, growing and swaying on their way. */
export const Heart001 = clip({
  frames: 52,
  bounds: [-15.8, -14.4, 33, 38.1],
  layers: [
    {
      part: 'Mc_Baloon11',
      at: drift(
        [0, -1, 0.7, 0.145, 0.111, -21, -30.4, 1],
        [5, -14, -30.1, 0.2, 0.15, -40.4, -44.4, 1],
        [10, -50.3, -50.6, 0.26, 0.2, -64, -61.3, 1],
        [16, -91.5, -70, 0.34, 0.26, -34.1, -33.9, 1],
        [21, -106.6, -116.7, 0.42, 0.33, -1.7, -4.1, 1],
        [27, -98.5, -153, 0.36, 0.28, -6.3, -10.3, 1, -0.1, -0.2],
        [33, -101.5, -193.4, 0.28, 0.22, -11.5, -17.3, 0.512],
        [43, -126.4, -224.1, 0.21, 0.16, -31.1, -33.1, 0.262],
        [51, -161, -243.3, 0.14, 0.11, -51, -49.1, 0],
      ),
    },
    {
      part: 'Mc_Baloon11',
      on: [6, 51],
      at: drift(
        [6, -1, 0.7, 0.145, 0.111, -21, -30.4, 1],
        [10, -8.6, -23.9, 0.2, 0.16, -41.4, -45.1, 1, 0.1, -0.3],
        [16, -30.9, -42.1, 0.26, 0.2, -64, -61.3, 1],
        [21, -76.5, -59.9, 0.28, 0.21, -53.7, -50.4, 1, -0.1, -0.2],
        [26, -100.3, -81, 0.28, 0.22, -46.7, -43.1, 1],
        [33, -103.4, -134.3, 0.28, 0.22, -12.3, -15.1, 0.699, -0.1, -0.1],
        [40, -96.8, -167.8, 0.28, 0.22, 9.5, 2.6, 0.512],
        [47, -119.3, -218.3, 0.21, 0.16, -23, -25.3, 0.23, -0.1, -0.4],
        [51, -161, -243.3, 0.14, 0.11, -51, -49.1, 0],
      ),
    },
  ],
});

const slowFlight = drift(
  [0, -1, 0.7, 0.145, 0.111, -21, -30.4, 1],
  [9, -50.3, -50.6, 0.26, 0.2, -64, -61.3, 1],
  [22, -106.6, -116.7, 0.42, 0.33, -1.7, -4.1, 1],
  [40, -101.5, -193.4, 0.28, 0.22, -11.5, -17.3, 0.512],
  [82, -161, -243.3, 0.14, 0.11, -51, -49.1, 0],
);

/** The same flight, slower, with a pinker heart in front. */
export const Heart01 = clip({
  frames: 83,
  bounds: [-15.8, -14.4, 33, 38.1],
  layers: [
    { part: 'Mc_Baloon11', at: slowFlight },
    {
      part: 'pinkerHeart',
      on: [7, 82],
      at: drift(
        [7, -1, 0.7, 0.145, 0.111, -21, -30.4, 1],
        [18, -30.9, -42.1, 0.26, 0.2, -64, -61.3, 1],
        [31, -100.3, -81, 0.28, 0.22, -46.7, -43.1, 1],
        [50, -96.8, -167.8, 0.28, 0.22, 9.5, 2.6, 0.512],
        [82, -161, -243.3, 0.14, 0.11, -51, -49.1, 0],
      ),
    },
  ],
});

/** As steady as her love: every 21 ticks another heart sets out on that flight. */
export const steadyHearts = clip({
  frames: 188,
  bounds: [-15.8, -14.4, 33, 38.1],
  layers: [0, 21, 42, 63, 84, 105].map((start, turn) => ({
    part: turn % 2 ? 'pinkerHeart' : 'Mc_Baloon11',
    on: [start, start + 82],
    at: Object.fromEntries(Object.entries(slowFlight).map(([frame, key]) => [start + Number(frame), key])),
  })),
  // Two hearts later all looks the same: the stream never ends.
  scripts: { 126: ({ self }) => self.gotoAndPlay(84) },
});

const [body, shine, spark] = pathsOf(heart);

export const pinkerHeart = clip({
  bounds: [-148.1, -153.5, 294.9, 395.3],
  layers: [
    {
      at: [-63.8, -171.4, 2.818, 2.799, 0, -58.3, 107.4],
      shape: [
        {
          path: body,
          fill: {
            centre: [34, 62],
            radius: 78,
            stops: [
              [0, '#FF9CCB'],
              [0.5, '#FF3F8A'],
              [1, '#E0145F'],
            ],
          },
          stroke: '#B80F4C',
          width: 4.4,
        },
        { path: shine, fill: '#fff', alpha: 0.75 },
        { path: spark, fill: '#fff', alpha: 0.6 },
      ],
    },
  ],
});
