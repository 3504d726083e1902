/** How Zuli holds the phone: before her tummy while she presses its keys, and at her ear. */
import { skeleton, withMore } from '../../../craft/bones';
import { bones, reach } from '../../../rigs/baby/front/joints';
import { lowerBody, rest } from '../../../rigs/baby/front/rest';

/** Her left hand lies below the phone, or grips its handset. Her right one may put out a finger. */
const caller = {
  ...rest,
  leftHand: { ...rest.leftHand, at: [-57, 118.1, 1, 1, 0, 6, 186, 6.2, -14.3] },
  grip: { part: 'c_finger', still: 4, at: [-57, 118.1, 1, 1, -50, 0, 0, 6.2, -14.3] },
  finger: { part: 'c_finger', still: 9, at: [55.3, 112.9, 1, 1, 0, 49, 229, 6.3, -14.2] },
  phone: { part: 'mobilecopy2', at: [-37, 142, 0.528, 0.528, 0, 178.3, -1.7] },
  handset: { part: 'mobilecopy', at: [-54, 150, 0.528, 0.528, 0, 85, 265] },
} as const;
export const calls = skeleton(caller, {
  ...withMore(bones, { leftHand: ['grip'], rightHand: ['finger'] }),
  phone: { joint: [-37, 142], parts: ['phone'], on: 'leftHand', level: true },
  handset: { joint: [-54, 150], parts: ['handset'], on: 'leftHand' },
});
export const order = [
  ...[...lowerBody, 'leftArm', 'rightArm', 'dress', 'head', 'mouth', 'eyes', 'rightForearm', 'leftForearm'],
  ...['leftHand', 'phone', 'rightHand', 'finger', 'handset', 'grip'],
];

/** She bends over the keys, lifts her finger from them, and takes the phone up. */
const below = reach('left', [-29, 87]);
export const onKeys = { ...below, ...reach('right', [17, 87]) };
export const offKeys = { ...below, ...reach('right', [20, 78]) };
export const lifted = { ...reach('left', [-32, 60]), phone: -11, handset: -24 };

/** She listens, and nods. */
const atEar = { leftArm: { sy: 1.1 }, leftForearm: { r: -176, sy: 0.87 } };
export const listens = { ...atEar, head: { r: -7.5, y: 4 } };
export const nods = { ...atEar, body: { y: -1.5 }, head: { r: -3.5, y: 6 } };
