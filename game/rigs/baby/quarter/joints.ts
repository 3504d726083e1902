/** Zuli moves by her joints, also in the three-quarter view. */
import { skeleton } from '../../../craft/bones';
import { armsOf, reaching } from '../../../craft/reach';
import { rest } from './rest';

/** She moves from the hips, above legs that stand still unless they are told to move. With `all` she leaves the floor. */
export const bones = {
  all: { joint: [0, 204], parts: [] },
  leftLeg: { joint: [-22, 110], parts: ['leftThigh'], on: 'all' },
  leftShin: { joint: [-38, 140], parts: ['leftShin'], on: 'leftLeg' },
  leftFoot: { joint: [-42, 196], parts: ['leftFoot'], on: 'leftShin' },
  rightLeg: { joint: [22, 110], parts: ['rightThigh'], on: 'all' },
  rightShin: { joint: [12, 140], parts: ['rightShin'], on: 'rightLeg' },
  rightFoot: { joint: [12, 198], parts: ['rightFoot'], on: 'rightShin' },
  body: { joint: [2, 158], parts: ['body', 'dress'], on: 'all' },
  head: { joint: [0, 20], parts: ['face', 'hair', 'leftEye', 'rightEye'], on: 'body' },
  mouth: { joint: [-19.2, -9.7], parts: ['mouth'], on: 'head' },
  ...armsOf(rest),
} as const;
export const moves = skeleton(rest, bones);
/** Brings a hand to a place: `{ ...reach('left', [-42, 34], 20) }`. */
export const reach = reaching(bones);

/** Her far forearm from the side that shows when it is raised before her. */
export const raisedForearm = {
  ...rest.leftForearm,
  still: 1,
  at: [-41, 77.9, 0.994, 0.973, 28, 0, 0, -1.9, -25.5],
} as const;
/** From back to front, all that is behind her forearms and hands then. */
export const behindHands = [
  ...['leftThigh', 'leftShin', 'leftFoot', 'rightThigh', 'rightShin', 'rightFoot'],
  ...['leftArm', 'body', 'dress', 'rightArm', 'face', 'mouth', 'hair', 'leftEye', 'rightEye'],
];
