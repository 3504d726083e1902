/** How Zuli's arms move while the monkey plays: from her sides to a few claps, into the air, back, and into her dance. */
import type { Change } from '../../../craft/acting';
import type { Course, Key } from '../../../craft/symbol';
import { rest } from '../../../rigs/baby/front/rest';

/** The frames on which a clap begins. Each takes ten, a beat of the monkey's tune. */
export const claps = [20, 30, 40, 50];

interface Moves {
  /** Until the first clap. */
  rising: Course;
  apart: Key;
  together?: Key;
  raised: Key;
  /** Still in the air. */
  waving?: Key;
  /** As the dance begins. */
  dancing?: Key;
}

const moving = ({ rising, apart, together = apart, raised, waving = raised, dancing = raised }: Moves): Course => ({
  ...rising,
  19: apart,
  ...Object.fromEntries(claps.flatMap((frame) => [[frame, apart] as const, [frame + 5, together] as const])),
  60: { ...apart, ease: 'out' },
  66: raised,
  70: waving,
  74: { ...raised, ease: 'in' },
  82: apart,
  86: { ...apart, ease: 'out' },
  93: raised,
  101: dancing,
});

// Each hand is drawn three ways: hanging, clapping and spread.
const hanging = [0, 13] as const;
const clapping: Change = {
  part: 'c_finger',
  on: [
    [14, 60],
    [82, 86],
  ],
};
const spread: Change = {
  part: 'c_finger',
  still: 2,
  on: [
    [61, 81],
    [87, 101],
  ],
};

export const arms = {
  leftForearm: {
    at: moving({
      rising: { 0: rest.leftForearm.at, 9: { r: -13, x: -64.4, y: 68.8 }, 14: { r: -61, x: -68, y: 75 } },
      apart: { r: -136, x: -70, y: 77, sy: 1.1 },
      together: { r: -103.6, x: -71, y: 78.3, sy: 1.26 },
      raised: { r: -212, x: -60, y: 72, sy: 1 },
      waving: { r: -228, x: -60, y: 72, sy: 1 },
      dancing: { r: -229.5, x: -56, y: 76.3, sy: 1 },
    }),
  },
  rightForearm: {
    at: moving({
      rising: { 0: rest.rightForearm.at, 9: { kx: 9.5, ky: 189.5 }, 14: { kx: 58, ky: 238, x: 66, y: 74 } },
      apart: { kx: 133, ky: 313, x: 68, y: 77, sy: 1.08 },
      together: { kx: 99.9, ky: 279.9, x: 65.7, y: 77, sy: 1.19 },
      raised: { kx: 212, ky: 392, x: 60, y: 75, sy: 1 },
      waving: { kx: 228, ky: 408, x: 60, y: 75, sy: 1 },
      dancing: { kx: 219.3, ky: 399.3, x: 55, y: 80.1, sy: 1 },
    }),
  },
  leftHand: {
    on: hanging,
    at: {
      0: rest.leftHand.at,
      9: { kx: -27.2, ky: 153.1, x: -47.3, y: 112.5 },
      14: { kx: -75, ky: 105, x: -24, y: 91 },
    },
  },
  rightHand: {
    on: hanging,
    at: { 0: rest.rightHand.at, 9: { r: 9.5, x: 49.6, y: 110.1 }, 14: { r: 58, x: 28, y: 90.5 } },
  },
  leftPalm: {
    ...clapping,
    still: 5,
    at: moving({
      rising: { 0: [-24, 91, 1, 1, 199, 0, 0, 6.3, -14.3], 14: {} },
      apart: { r: 124, x: -35, y: 37 },
      together: { r: 176.6, x: -9.9, y: 54.9 },
      raised: { r: 60, x: -60, y: 20 },
    }),
  },
  rightPalm: {
    ...clapping,
    still: 1,
    at: moving({
      rising: { 0: [28, 90, 1, 1, 81, 0, 0, 6.2, -14.3], 14: {} },
      apart: { r: 154, x: 40, y: 41 },
      together: { r: 119.1, x: 13.5, y: 59.9 },
      raised: { r: 220, x: 60, y: 22 },
    }),
  },
  leftSpread: {
    ...spread,
    at: moving({
      rising: { 0: [-87, 32, 1, 1, 0, 164, -16, 6.2, -14.3] },
      apart: { kx: 230, ky: 50, x: -30, y: 38 },
      raised: { kx: 164, ky: -16, x: -87, y: 32 },
      waving: { kx: 146, ky: -34, x: -94, y: 42 },
      dancing: { kx: 128.2, ky: -51.8, x: -96.1, y: 51.1 },
    }),
  },
  rightSpread: {
    ...spread,
    at: moving({
      rising: { 0: [87, 36, 1, 1, -164, 0, 0, 6.2, -14.3] },
      apart: { r: -230, x: 34, y: 42 },
      raised: { r: -164, x: 87, y: 36 },
      waving: { r: -146, x: 94, y: 46 },
      dancing: { r: -177.7, x: 90.5, y: 49.7 },
    }),
  },
} satisfies Record<string, Change>;
