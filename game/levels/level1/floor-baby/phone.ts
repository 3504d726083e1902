/** How Zuli holds the phone: before her tummy while she presses its keys, and at her ear. */
import type { Pose } from '../../../craft/acting';
import { head, lowerBody, rest } from '../../../rigs/baby/front/rest';

const figure = [...lowerBody, 'leftArm', 'rightArm', 'dress', 'head', 'mouth', 'eyes', 'rightForearm', 'leftForearm'];
/** From back to front. `palm` is her left hand below the phone. */
export const withPhone = [...figure, 'palm', 'phone', 'rightHand', 'handset', 'leftHand'];
export const withHandset = [...figure, 'rightHand', 'handset', 'leftHand'];

export const phone = {
  atTummy: [1.2, 80.5, 0.528, 0.528, 0, 178.3, -1.7],
  tipped: { kx: 178.4, ky: -1.6 },
  lifted: { x: -3.3, y: 41.1, kx: 167.1, ky: -12.9 },
} as const;
export const handset = {
  atMouth: [-13.3, 35.8, 0.528, 0.528, 0, -35.9, 144.1],
  atEar: [-70, 4, 0.528, 0.528, 0, -90.6, 89.4],
} as const;

/** Her left arm at her ear; her right one hanging, on the keys and above them. */
export const hand = {
  atEar: [-69.4, 35.6, 1, 1, 133.8, 0, 0, 6.2, -14.3],
  hanging: rest.rightHand.at,
  onKeys: [25, 86, 1, 1, 0, 109, -71, 6.3, -14.2],
  offKeys: { x: 27, y: 76, kx: 104.3, ky: -75.7 },
} as const;
export const forearm = {
  atEar: [-62.6, 82.5, 1, 1, 0, 160.4, -19.6, -0.1, -26.7],
  hanging: [61.7, 71.6, 1, 1, 0, 0, -180, -0.1, -26.7],
  onKeys: [72.1, 76.2, 1, 1, 0, 70, -110, -0.1, -26.7],
  offKeys: { x: 72.4, y: 77.7, kx: 83, ky: -97 },
} as const;

/** The rest of her: she bends over the keys, lifts her finger from them, listens, and draws herself up. */
const onKeys: Pose = { ...head(-0.5, -0.8, -81.5), leftArm: { kx: 15.1, ky: 10.9, x: -37.7, y: 29 } };
export const body = {
  onKeys,
  offKeys: { ...onKeys, ...head(-0.3, -0.5, -81.5) },
  listening: head(-7.5, -13.5, -76.6),
  upright: {
    ...head(-7.5, -13.5, -78.6),
    body: { sy: 1.06, y: 40.3 },
    dress: { sy: 1, y: 63.5 },
    leftArm: { y: 28.2 },
    rightArm: { y: 34.5 },
  },
} satisfies Record<string, Pose>;
