/** How Bimsy stands, seen from the side, when nothing happens: the layout that her poses start from. */
import { skeleton } from '../../../craft/bones';
import { reaching } from '../../../craft/reach';
import type { Rig } from '../../../craft/rig';
import type { Rect } from '../../../craft/symbol';

/** Her extent as she stands there. */
export const standing: Rect = [-91.5, -156.9, 182.4, 292.5];

export const rest = {
  leftThigh: { part: 'friendleg2', at: [-14.8, 80.1, 0.98, 0.98] },
  rightThigh: { part: 'friendleg', at: [12.2, 80.1, 0.98, 0.98] },
  leftShin: { part: 'friendleg3', at: [-18, 104.4, 0.98, 0.98, 2] },
  rightShin: { part: 'friendleg3', at: [14.2, 104.1, 0.98, 0.98] },
  rightShoe: { part: 'friendshose', at: [16.2, 121.2, 0.98, 0.98] },
  leftShoe: { part: 'friendshose1', at: [-19.1, 121.3, 0.98, 0.98] },
  hip: { part: 'friendhip', at: [-0.7, 55.4, 0.98, 0.98] },
  backHair: { part: 'friendhairb', at: [0.1, -69.1, 0.98, 0.98] },
  leftArm: { part: 'friendhandcopy2', at: [-30.1, 3.8, 0.931, 0.931, 0, 0, 180] },
  leftForearm: { part: 'friendhand1', at: [-41.7, 29.3, 0.931, 0.931, 0, 0, 180] },
  leftHand: { part: 'friendpam', still: 0, at: [-48.1, 56.7, 0.931, 0.931, 0, 0, 180] },
  dress: { part: 'friendbody', at: [-3.8, 18.2, 0.98, 0.98] },
  face: { part: 'friendface', at: [-3.8, -61.6, 0.98, 0.98] },
  mouth: { part: 'girllips', still: 0, at: [-8.4, -29.3, 0.748, 0.754, 0, 0, -177.4] },
  eyes: { part: 'friendgirleyes', at: [-10, -61, 0.739, 0.672, 0, 0, 180] },
  frontHair: { part: 'friendhairf', at: [-7.1, -83.6, 0.98, 0.98, 0, 0, 180] },
  rightArm: { part: 'friendhand', at: [27, 3.7, 0.98, 0.98] },
  rightForearm: { part: 'friendhand1', at: [39.3, 29.6, 0.98, 0.98] },
  rightHand: { part: 'friendpam', still: 0, at: [46.3, 59, 0.98, 0.98] },
} satisfies Rig;

/** The same with both arms hanging straight, as in all her moods. */
export const moody = {
  ...rest,
  leftArm: { part: 'friendhand', at: [-30, 3.7, 0.931, 0.931, 0, 0, 180] },
  dress: { part: 'friendbody', at: [-3.8, 18.1, 0.98, 0.98] },
  mouth: { part: 'girllips', still: 0, at: [-8.4, -29.4, 0.748, 0.754, 0, 0, -177.4] },
  eyes: { part: 'friendgirleyes', at: [-9.9, -61.1, 0.739, 0.672, 0, 0, 180] },
  rightArm: { part: 'friendhand', at: [27.1, 3.7, 0.98, 0.98] },
} satisfies Rig;

export const joints = {
  body: { joint: [-2, 66], parts: ['dress', 'hip'] },
  head: { joint: [-4, -14], parts: ['backHair', 'face', 'mouth', 'eyes', 'frontHair'], on: 'body' },
  leftArm: { joint: [-27, -6], parts: ['leftArm'], on: 'body' },
  leftForearm: { joint: [-38, 16], parts: ['leftForearm'], on: 'leftArm' },
  leftHand: { joint: [-47, 48], parts: ['leftHand'], on: 'leftForearm' },
  rightArm: { joint: [24, -8], parts: ['rightArm'], on: 'body' },
  rightForearm: { joint: [35, 15], parts: ['rightForearm'], on: 'rightArm' },
  rightHand: { joint: [45, 49], parts: ['rightHand'], on: 'rightForearm' },
} as const;

/** Her arms as one of her hands comes to a place: `reach('right', [8, -12], 10, 150)`. */
export const reach = reaching(joints);

/** Her clips by joints: `stands({ bounds, beats: [[0, {}], [9, { head: 5, rightArm: -20 }], [18, {}]] })`. */
export const stands = skeleton(moody, joints);

/** What every standing pose draws first. */
export const legs = ['leftThigh', 'rightThigh', 'leftShin', 'rightShin', 'rightShoe', 'leftShoe'] as const;
export const leftArm = ['leftArm', 'leftForearm', 'leftHand'] as const;
/** What every pose with hanging arms draws last. */
export const headOverArm = ['rightArm', 'face', 'mouth', 'eyes', 'frontHair', 'rightForearm', 'rightHand'] as const;
