/** Zuli holds a tube of soapy water. Its wand stands in it until she blows bubbles. */
import type { Rig } from '../../../craft/rig';
import { holding } from '../../../rigs/baby/holding';
import { bowed, byRadio } from '../../../rigs/baby/quarter/by-radio';
import { calm, sobbing, tense } from '../../../rigs/baby/quarter/poses';

const { leftArm, leftForearm, leftHand, rightArm, rightForearm, rightHand, ...others } = byRadio;
const { body, dress, face, mouth, hair, leftEye, rightEye, ...legs } = others;

/** Her far forearm lies before her dress. */
export const withTube = {
  ...legs,
  leftArm: { ...leftArm, at: [-38, 33.2, 0.942, 1.228, 0, 20.2, 14.6, 0, -25.4] },
  ...{ body, dress },
  leftForearm: { ...leftForearm, at: [-51.7, 75.8, 0.994, 0.877, 0, -1.6, -180.9, -1.9, -25.5] },
  leftHand: { part: 'tubeInHand', still: 0, at: [-54, 110, 1.144, 1.144, -80, 0, 0, -10.2, -10.9] },
  ...{ rightArm, rightForearm, rightHand },
  ...{ face, mouth, hair, leftEye, rightEye },
} satisfies Rig;

const waits = holding(withTube, ['leftArm', 'leftForearm', 'leftHand']);
export const bodyBaby34normsl = waits(calm, 1);
export const bodyBaby34tense_copy3 = waits({ ...tense, bounds: bowed }, 1.5);
export const bodyBaby34sobingcopy3 = waits({ ...sobbing, bounds: bowed }, 3);
