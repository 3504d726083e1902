/** Small things that somebody asks for: in place on the first frame, taken on the second. */
import type { GameSymbol, Layer, Rect } from '../../craft/symbol';
import { unseen } from './hit-area';

export const pickable = (bounds: Rect, layers: readonly Layer[]): GameSymbol => ({
  frames: 2,
  bounds,
  stops: true,
  whole: true,
  layers,
});
/** Takes taps around the thing while it is there: small fingers need room. */
export const tapRoom = (path: string): Layer => ({ ...unseen(path), on: 0 });

/** A cloth. */
export const Symbol68 = pickable(
  [-33.9, -47.3, 67.9, 93.4],
  [{ part: '_437', at: [-33.9, -47.2, 0.481, 0.481], on: 0 }],
);

/** A paper plane: in the air, landed on the floor with its shadow under it, and another on the floor. */
const planeExtent = [-49.7, -28.6, 129.5, 167.5] as const;
const plane = [
  { part: '_28', at: [-3, 17.3, 0.377, 0.377], on: 0 },
  tapRoom('M-49.7 20.8L30.1-28.6 79.8 89.5 .1 138.9Z'),
] as const satisfies readonly Layer[];
export const Symbol30copy = pickable(planeExtent, plane);
export const landedPlane = pickable(planeExtent, [
  { part: '_266', at: [-3, 12.9, 0.739, 0.495, 0, -95.7, 79.4], on: 0 },
  ...plane,
]);
export const dss = pickable(
  [-41.6, -30.3, 84.1, 70.5],
  [
    { part: '_266', at: [-28.4, -8.2, 0.406, 0.406], on: 0 },
    { part: '_248', at: [-34.8, 2, 0.534, 0.538, -24], on: 0 },
    tapRoom('M-41.6-30.3H42.5V40.2H-41.6Z'),
  ],
);

/** Spectacles. They come back, so their place still takes them. */
export const Symbol22 = pickable(
  [-38, -30.4, 77.7, 59.1],
  [
    { part: '_206', at: [-18.5, -11.1, 0.164, 0.164], on: 0 },
    tapRoom('M-38-17.4L31-30.4 39.7 15.7-29.3 28.7Z'),
    { ...unseen('M-35.4-25L24.2-40.1 32.1 13.1-27.4 28.2Z'), on: 1 },
  ],
);

/** A storybook: lying in the drawer, and fallen on the floor. */
const bookRoom = unseen('M-48.1 34.4L-41.3-32.5 54.2-32.1 47.4 34.8Z');
const book: Layer = { part: '_202', at: [-46.4, -33.6, 0.693, 0.693] };
export const STORYBOOK1 = pickable([-48.1, -33.6, 102.3, 68.4], [book, bookRoom]);
export const STORYBOOK1copy = pickable(
  [-48.1, -33.6, 102.3, 69.5],
  [{ part: '_260', at: [-38.9, -32.1, 0.486, 0.486], on: 0 }, { ...book, on: 0 }, bookRoom],
);

/** The telephone. */
export const mobile = pickable(
  [-123, -92.9, 245.9, 182.3],
  [
    { part: '_213', at: [-81.3, -42.1, 0.935, 0.935], on: 0 },
    { part: '_212', at: [-78.9, -60.8, 0.735, 0.735], on: 0 },
    tapRoom('M-123 61.3L-107.5-92.9 122.9-64.8 107.3 89.4Z'),
  ],
);

/** Seven crayons side by side, each with its shadow. The foremost is taken. */
const lying = (part: string, x: number, y: number, turn: number, on?: 0): Layer[] => [
  { part: '_51', at: [x + 1, y + 3.5, 0.16, 0.2, turn + 90, 0, 0, 119.5, 25], on },
  { part, at: [x, y, 0.263, 0.263, turn], on },
];
export const Symbol85 = pickable(
  [-33.5, -24.6, 69.7, 53.3],
  [
    ...lying('crayonRed', 3, -13, -96),
    ...lying('crayonOrange', -5, -8, -88),
    ...lying('crayonPink', 5, -3.4, -93),
    ...lying('crayonYellow', -3, 1, -84),
    ...lying('crayonYellow2', 6, 5.6, -90),
    ...lying('crayonGreen', -4, 10.4, -97),
    ...lying('crayon', 2, 15, -94, 0),
    unseen('M-33.5-24.6H36.2V22.1H-33.5Z'),
  ],
);

/** A sheet of paper. */
export const Symbol25 = pickable(
  [-2.4, -18.6, 61.3, 108.4],
  [{ part: '_149', at: [-1.9, -18.6, 0.621, 0.578, 0, 0, 8.9], on: 0 }, unseen('M-2.3-1.7 54-8.1 58.9 74.4 2.8 80.9Z')],
);

/** The mother's bag. */
export const bag = pickable(
  [-24.2, -29, 50.6, 57.6],
  [{ part: '_127', at: [-24.2, -28.3, 0.346, 0.346], on: 0 }, unseen('M-23.6-28.9H26.3V28H-23.6Z')],
);
