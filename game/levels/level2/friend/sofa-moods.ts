/** Bimsy's moods while she waits on the sofa, first without and then with the sheet that she wears as a cape. */
import { act, type Change, type Pose } from '../../../craft/acting';
import { onWrist } from '../../../craft/arms';
import type { Rig } from '../../../craft/rig';
import { type Course, clip, type Rect } from '../../../craft/symbol';
import { caped, head, leftArm, rest, rightArm, standing } from '../../../rigs/friend/front/rest';

interface Mood {
  bounds?: Rect;
  change?: Readonly<Record<string, Change>>;
  /** The frame on which she is at her peak, and the last one. */
  beat: readonly [peak: number, last: number];
  low?: Pose;
  high: Pose;
}

/** She sways from one pose to another and back. */
const mood = (rig: Rig, { bounds = standing, change, beat: [peak, last], low = {}, high }: Mood) =>
  act(rig, {
    bounds,
    change,
    beats: [
      [0, low, 'inOut'],
      [peak, { ...low, ...high }, 'inOut'],
      [last, low],
    ],
  });

/** Both shoulders lifted, with her arms closer to her sides, and half as far the cape round her neck. */
const shoulders = (up: number, closer = 0): Pose => ({
  ...leftArm(-closer, -26.5, -12 - up),
  ...rightArm(closer, 28.1, -12.6 - up),
  knot: { y: 2.5 - up / 2 },
  leftTie: { y: 2.7 - up / 2 },
  rightTie: { y: 2.8 - up / 2 },
  collar: { y: -17.3 - up / 2 },
});

const calm: Mood = {
  beat: [12, 24],
  high: { ...head(-2, 0.7, -16.9), ...shoulders(1.2, 1), dress: { sx: 1.01, y: 17 } },
};
export const bimsyfrontnormal = mood(rest, calm);
export const bimsyfrontnormalapron = mood(caped, calm);
export const bimsyfrontWatch = mood(rest, { ...calm, change: { eyes: { part: 'bimsyeyeWatch' } } });
export const bimsyfrontnormallookcrib = mood(rest, { ...calm, change: { eyes: { part: 'bimsyeyelookdown' } } });

const sadLips = { still: 2, at: { sx: 1.25, sy: 1.25 } };

/** She has drawn in her head, and sighs. */
const tense: Mood = {
  bounds: [-99.7, -162.8, 214.3, 298.5],
  change: { eyes: { part: 'bimsyeyetense' }, lips: sadLips },
  beat: [12, 24],
  low: { ...head(3, 1, -9.5), ...shoulders(4, 7) },
  high: { ...head(0.5, 1, -11.5), ...shoulders(6, 8), dress: { sx: 1.01, y: 17 } },
};
export const bimsyfrontTense = mood(rest, tense);
export const bimsyfrontTenseapron = mood(caped, tense);

const elbow = { x: 40.7, y: 7, rx: -3.5, ry: -20.2 };
const forearm: Course = {
  0: { ...elbow, ease: 'inOut' },
  // Upside down: on its way up it points at the viewer.
  8: { sy: -1, r: -31, ease: 'inOut' },
  ...Object.fromEntries(Array.from({ length: 14 }, (_, i) => [13 + 5 * i, { r: i % 2 ? -31 : -38, ease: 'inOut' }])),
  89: 'rest',
};
const hand = onWrist({ 0: rest.rightHand.at, 4: { r: 60 }, 85: { r: 60 }, 89: 'rest' }, forearm, 90);
const fist = onWrist(
  { 0: [53.7, 46.2, 1.1, 1.1, 100, 0, 0, 1, -9], 8: { r: 171 }, 81: { r: 171 }, 89: 'rest' },
  forearm,
  90,
);

/** She rubs an eye with her fist, and lets it sink when her mood is about to change. */
export const bimsyRubsAnEye = clip({
  frames: 90,
  bounds: [30, 6.9, 29.9, 58],
  layers: [
    { ...rest.rightForearm, at: forearm },
    {
      ...rest.rightHand,
      at: hand,
      on: [
        [0, 3],
        [86, 89],
      ],
    },
    { part: 'bimsyplam', still: 2, at: fist, on: [4, 85] },
  ],
});

/** Her shoulders heave. */
const sobbing = ({ leftForearm, rightForearm, leftHand, rightHand, ...others }: Rig) => {
  const arms = {
    leftFist: { part: 'bimsyRubsAnEye', at: [1.6, 0.5, 1, 1, 0, 0, 180] },
    rightFist: { part: 'bimsyRubsAnEye', at: [0, 0] },
  } satisfies Rig;
  const heaved = (up: number): Pose => ({ ...shoulders(up), leftFist: { y: 0.5 - up }, rightFist: { y: -up } });
  return mood(
    { ...others, ...arms },
    {
      bounds: [-100.5, -159.6, 209.4, 295.4],
      change: { eyes: { part: 'bimsyeyeSobbing' }, lips: sadLips },
      beat: [9, 19],
      low: { ...head(0, 0.6, -9), ...heaved(3) },
      high: { ...head(-3, 0.7, -11.5), ...heaved(6.5), dress: { sx: 1.02, sy: 1.01, y: 16.8 } },
    },
  );
};
export const bimsyfrontSobbing = sobbing(rest);
export const bimsyfrontSobbingapron = sobbing(caped);

export const bimsyfrontHappy = mood(rest, {
  change: { lips: { still: 1 } },
  beat: [6, 12],
  high: { ...head(5, 0.6, -16.2), ...shoulders(1.3, -1.2), dress: { sy: 1.01, y: 16.9 } },
});

/** Her hands meet before her chest, once a pass. */
const { leftForearm, rightForearm, leftHand, rightHand, ...others } = rest;
export const bimsyfrontclap = mood(
  { ...others, leftForearm, rightForearm, leftHand, rightHand },
  {
    change: {
      leftArm: { still: 1 },
      rightArm: { still: 1, at: { r: -1.7 } },
      leftForearm: { still: 1, at: [-38.3, 24.7, 1, 1, 0, -165, 15, -3.5, -20.2] },
      rightForearm: { still: 1, at: [42.4, 26.7, 1, 1, 149, 0, 0, -3.5, -20.2] },
      leftHand: { still: 1, at: [-22.1, -11.7, 1, 1, -179, 0, 0, 7.5, -9.1] },
      rightHand: { still: 2, at: [16.8, -2.7, 1, 1.006, 0, 172.7, -13.4, 7.3, -9.1] },
    },
    beat: [5, 11],
    high: {
      ...head(-4.2, 0.6, -16.9),
      dress: { sy: 1.01, y: 16.7 },
      leftArm: { r: -2, y: -13.3 },
      rightArm: { r: 1.2, y: -13.8 },
      leftForearm: { sy: 1.02, kx: -139.8, ky: 39, x: -39.1, y: 23.6 },
      rightForearm: { r: 139.2, x: 42.7, y: 25.6 },
      leftHand: { r: -126.8, x: -8.5, y: -2.7 },
      rightHand: { kx: 157.2, ky: -22.8, x: 12.5, y: 0.8 },
    },
  },
);
