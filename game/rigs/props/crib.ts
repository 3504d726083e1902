/** The crib in two halves, between which a child can lie. */
import { clip, copy, type Layer } from '../../craft/symbol';

/** Tops of the bars: x, y, scales and slant. */
const tops = [
  [-101, -40.5, 0.917, 0.783, -70.8],
  [-92.8, -60.7, 0.663, 0.623, -59.6],
  [-82.5, -77.9, 0.642, 0.623, -42.2],
  [-68.5, -94.7, 0.744, 0.623, -16.1],
  [-48.8, -102, 0.796, 0.623, -11.4],
  [-27.2, -102, 0.796, 0.623, -11.4],
  [-3.9, -100.3, 0.92, 0.615, 9.1],
  [19, -99.1, 0.723, 0.602, 0],
  [38.2, -101.5, 0.723, 0.602, 0],
  [59.4, -102, 0.752, 0.602, 10.5],
  [83.7, -95, 0.553, 0.602, 30.8],
] as const;

const bars = [
  [79.2, -94.7],
  [56, -103.9],
  [35.6, -100.7],
  [16.5, -95],
  [-7.9, -98.4],
  [-31.3, -103.8],
  [-51.2, -99.3],
  [-71.2, -90.8],
  [-85.2, -75.4],
  [-95.5, -56.8],
] as const;

/** The far bars and their tops; the rail hides where they end. */
const farBars: readonly Layer[] = [
  ...tops.map(([x, y, sx, sy, slant]): Layer => ({ part: 'crib08', at: [x, y, sx, sy, 0, -6.5, slant] })),
  ...bars.map(([x, y]): Layer => ({ part: 'crib01', at: [x, y, 0.921, 0.715, 0, -6.5] })),
];

/** The far half with its mattress. */
export const crb011ani = clip({
  bounds: [-106.2, -110.3, 215.2, 220.4],
  layers: [...farBars, { part: 'Symbol19', at: [-102.5, -78.3] }, { part: '_132', at: [-102, -110.3, 0.696, 0.696] }],
});

/** The far half with its sheet, and bare. */
export const crb011copy = clip({
  frames: 2,
  bounds: [-108.1, -110.3, 216.8, 222.2],
  stops: true,
  whole: true,
  labels: { blank: 1 },
  layers: [
    ...farBars,
    { part: '_132', at: [-102, -110.3, 0.696, 0.696] },
    { part: '_138', at: [-108.1, -77.7, 0.8, 0.8] },
    { part: 'Symbol123', at: [0.3, 17.1], on: 0 },
  ],
});

/** Bars in front, from right to left: where the middle of each stands, its height, and how it leans. */
const nearBars = [
  [82.7, -30.5, 0.868, 0],
  [72.2, -16.5, 0.918, -0.4],
  [58.2, -2.5, 0.918, -0.6],
  [43.1, 10.6, 0.918, -1],
  [27, 23.2, 0.931, -0.9],
  [9.9, 35, 0.96, -0.9],
  [-6.6, 41.1, 0.944, -1.9],
  [-23.7, 38, 0.906, -1.9],
  [-40.8, 30.2, 0.856, -2.1],
  [-55.8, 21.9, 0.818, -2.2],
  [-68.6, 11, 0.78, -2.3],
  [-81.4, -2.1, 0.755, -2.3],
] as const;

/** The near half. */
export const crib0229ani = clip({
  bounds: [-103.3, -103.9, 205.5, 199.1],
  layers: [
    ...nearBars.map(
      ([x, y, height, lean]): Layer => ({ part: 'crib01', at: [x, y, 0.87, height, 0, lean, 0, 3, 34.9] }),
    ),
    { part: 'Symbol13', at: [-96.1, -43.4] },
    { part: '_107', at: [-103.3, -103.9, 0.599, 0.648, 0, 0, 1.2] },
  ],
});
export const crib0229 = copy(crib0229ani);

/** The crib on its stand: what lies in it comes between these two. */
export const behindBedding: readonly Layer[] = [
  { part: 'crib02', at: [32.6, -69.4, 0.831, 0.831, 0, 0, 0, 15.3, 84.1] },
  { part: 'crib07', at: [33.4, -109.9, 0.836, 0.921, 0, 0, 4.4, 25.4, 23.9] },
];
export const beforeBedding: readonly Layer[] = [
  { part: 'crib0229', at: [23.9, 10, 0.817, 1] },
  { part: 'crib03', at: [-2.8, 122.8, 0.921, 0.921, 0, 0, 0, 89, 30.6] },
  { part: 'crib02', at: [-13.3, 73.3, 0.921, 0.921, 0, 0, 0, 15.2, 83.7] },
  { part: 'crib07', at: [-14.2, 30.3, 1.078, 1.187, 0, 0, 4.4, 25.2, 23.9] },
];

export const mattress = { part: 'crb011copy', at: [23.6, -13.8, 0.817, 1] } as const satisfies Layer;
export const pillow: Layer = { part: 'pillow', at: [16.4, -87.5, 0.945, 0.879, 0, -0.3, 177.9] };
export const blanket: Layer = { part: 'blanketUp', at: [16, 26, 0.93, 1.1, 0, 0, 0, -7.1, 0.8] };

/** The whole crib with its shadow and whatever bedding is given. */
export const cribAround = (...bedding: readonly Layer[]): readonly Layer[] => [
  { part: '_137', at: [-90.1, -18.9, 0.621, 0.621] },
  ...behindBedding,
  ...bedding,
  ...beforeBedding,
];
