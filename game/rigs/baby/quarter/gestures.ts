/** What Zuli does with empty hands when she is sad, in the three-quarter view. */
import type { Gesture } from '../../../craft/gestures';
import { rest } from './rest';

const { leftForearm, rightForearm, leftHand, rightHand } = rest;

/** She draws up her shoulders and wrings her hands. */
export const wringing: Gesture = {
  hanging: { leftForearm, leftHand, rightForearm, rightHand },
  change: {
    leftArm: { at: { y: 29 } },
    rightArm: { at: { y: 24 } },
    leftForearm: { at: [-44, 73, 0.994, 0.95, 0, -50, -229, -1.9, -25.5] },
    rightForearm: { at: [54, 67, 1.094, 1.2, 0, 57, -122, -0.2, -24.9] },
    leftHand: { at: [-12, 99, 1.144, 1.144, 0, -60, -240, -10.2, -10.9] },
    rightHand: { at: [12, 94, 1.204, 1.173, 0, 62, -118, -0.5, -13.5] },
  },
  peak: {
    leftArm: { y: 27.5 },
    rightArm: { y: 22.5 },
    leftForearm: { y: 71.5 },
    rightForearm: { y: 65.5 },
    leftHand: { y: 97.5, kx: -52, ky: -232 },
    rightHand: { x: 13, y: 92, kx: 74, ky: -106 },
  },
};

/** She rubs her eyes with her fists, each for itself: the other hand may be busy. */
export const rubbing: readonly Gesture[] = [
  {
    hanging: { leftForearm, leftHand },
    change: {
      leftArm: { at: [-37, 31, 0.942, 1.1, 0, 48, 43, 0, -25.4] },
      leftForearm: { at: [-76, 64, 0.994, 1.15, 0, 181, 1, -1.9, -25.4] },
      leftHand: { part: 'c_finger', still: 3, at: [-70, 13, 1, 1, 0, 205, 25, 6.3, -14.3] },
    },
    peak: {
      leftArm: { y: 28 },
      leftForearm: { y: 61, kx: 186, ky: 6 },
      leftHand: { x: -65.5, y: 9, kx: 219, ky: 39 },
    },
  },
  {
    hanging: { rightForearm, rightHand },
    change: {
      rightArm: { at: [34, 27, 1.082, 1.1, 0, -45, 135, 0, -26.8] },
      rightForearm: { at: [70, 61, 1.094, 1.3, -206, 0, 180, -0.3, -24.9] },
      rightHand: { part: 'c_finger', still: 3, at: [50, 8, 1, 1, -205, 0, 0, 6.3, -14.3] },
    },
    peak: {
      rightArm: { y: 24 },
      rightForearm: { y: 58, r: -210 },
      rightHand: { x: 45.5, y: 4, r: -219 },
    },
  },
];
