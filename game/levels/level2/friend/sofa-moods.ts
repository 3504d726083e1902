/** Bimsy's moods while she waits on the sofa, first without and then with the sheet that she wears as a cape. */
import type { Pose } from '../../../craft/acting';
import { onWrist } from '../../../craft/arms';
import { type Difference, pose, type Rig } from '../../../craft/rig';
import { type Course, clip } from '../../../craft/symbol';
import { leftArm, rightArm } from '../../../rigs/friend/front/arms';
import { caped, head, rest, standing } from '../../../rigs/friend/front/rest';

/** Both shoulders lifted, with her arms closer to her sides. */
const shoulders = (up: number, closer = 0): Pose => ({
  ...leftArm(-26.5, -12 - up, -closer),
  ...rightArm(28.1, -12.6 - up, closer),
});

/** The cape follows her shoulders half-way. */
const inCape = ({ peak, ...mood }: Difference, up: number): Difference => ({
  ...mood,
  peak: {
    ...peak,
    knot: { y: 2.5 - up / 2 },
    leftTie: { y: 2.7 - up / 2 },
    rightTie: { y: 2.8 - up / 2 },
    collar: { y: -17.3 - up / 2 },
  },
});

const calm = {
  frames: 25,
  bounds: standing,
  beat: [12, 24],
  pace: [20, 46, 70, 94],
  peak: { ...head(-2, 0.7, -16.9), ...shoulders(1.2, 1), dress: { sx: 1.01, y: 17 } },
} satisfies Difference;
export const bimsyfrontnormal = pose(rest, calm);
export const bimsyfrontnormalapron = pose(caped, inCape(calm, 1.2));
export const bimsyfrontWatch = pose(rest, { ...calm, change: { eyes: { part: 'bimsyeyeWatch' } } });
export const bimsyfrontnormallookcrib = pose(rest, { ...calm, change: { eyes: { part: 'bimsyeyelookdown' } } });

const sadLips = { still: 2, at: { sx: 1.25, sy: 1.25 } };

/** She has drawn in her head, and sighs. */
const tense = {
  frames: 25,
  bounds: [-99.7, -162.8, 214.3, 298.5],
  stance: { ...head(3, 1, -9.5), ...shoulders(4, 7) },
  change: { eyes: { part: 'bimsyeyetense' }, lips: sadLips },
  beat: [12, 24],
  pace: [15, 34, 46, 60, 76, 98],
  peak: { ...head(0.5, 1, -11.5), ...shoulders(6, 8), dress: { sx: 1.01, y: 17 } },
} satisfies Difference;
export const bimsyfrontTense = pose(rest, tense);
export const bimsyfrontTenseapron = pose(caped, inCape(tense, 2));

const elbow = { x: 40.7, y: 7, rx: -3.5, ry: -20.2 };
const forearm: Course = {
  0: { ...elbow, ease: 'inOut' },
  // Upside down: on its way up it points at the viewer.
  8: { sy: -0.88, r: -24, ease: 'inOut' },
  ...Object.fromEntries(Array.from({ length: 14 }, (_, i) => [13 + 5 * i, { r: i % 2 ? -24 : -31, ease: 'inOut' }])),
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

const fists = {
  leftFist: { part: 'bimsyRubsAnEye', at: [1.6, 0.5, 1, 1, 0, 0, 180] },
  rightFist: { part: 'bimsyRubsAnEye', at: [0, 0] },
} satisfies Rig;
const crying = ({ leftForearm, rightForearm, leftHand, rightHand, ...others }: Rig): Rig => ({ ...others, ...fists });

const heaved = (up: number): Pose => {
  const { leftArm, rightArm } = shoulders(up);
  return { leftArm, rightArm, leftFist: { y: 0.5 - up }, rightFist: { y: -up } };
};
const sobbing = {
  frames: 20,
  bounds: [-100.5, -159.6, 209.4, 295.4],
  stance: { ...head(0, 0.6, -9), ...heaved(3) },
  change: { eyes: { part: 'bimsyeyeSobbing' }, lips: sadLips },
  beat: [9, 19],
  pace: [6, 14, 20, 28, 34, 42, 54, 70],
  peak: { ...head(-3, 0.7, -11.5), ...heaved(6.5), dress: { sx: 1.02, sy: 1.01, y: 16.8 } },
} satisfies Difference;
export const bimsyfrontSobbing = pose(crying(rest), sobbing);
export const bimsyfrontSobbingapron = pose(crying(caped), inCape(sobbing, 3));

export const bimsyfrontHappy = pose(rest, {
  frames: 13,
  bounds: standing,
  change: { lips: { still: 1 } },
  beat: [6, 12],
  peak: { ...head(5, 0.6, -16.2), ...shoulders(1.3, -1.2), dress: { sy: 1.01, y: 16.9 } },
});

/** Her hands meet before her chest, once a pass. */
export const bimsyfrontclap = pose(rest, {
  frames: 12,
  bounds: standing,
  order: [
    ...Object.keys(rest).filter((name) => !/Forearm|Hand/.test(name)),
    ...['leftForearm', 'rightForearm', 'leftHand', 'rightHand'],
  ],
  change: {
    leftArm: { still: 1 },
    rightArm: { still: 1, at: { r: -1.7 } },
    leftForearm: { still: 1, at: [-38.3, 24.7, 1, 1, 0, -165, 15, -3.5, -20.2] },
    rightForearm: { still: 1, at: [42.4, 26.7, 1, 1, 149, 0, 0, -3.5, -20.2] },
    leftHand: { still: 1, at: [-22.1, -11.7, 1, 1, -179, 0, 0, 7.5, -9.1] },
    rightHand: { still: 2, at: [16.8, -2.7, 1, 1.006, 0, 172.7, -13.4, 7.3, -9.1] },
  },
  beat: [5, 11],
  peak: {
    ...head(-4.2, 0.6, -16.9),
    dress: { sy: 1.01, y: 16.7 },
    leftArm: { r: -2, y: -13.3 },
    rightArm: { r: 1.2, y: -13.8 },
    leftForearm: { sy: 1.02, kx: -139.8, ky: 39, x: -39.1, y: 23.6 },
    rightForearm: { r: 139.2, x: 42.7, y: 25.6 },
    leftHand: { r: -126.8, x: -8.5, y: -2.7 },
    rightHand: { kx: 157.2, ky: -22.8, x: 12.5, y: 0.8 },
  },
});
