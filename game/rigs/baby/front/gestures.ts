/** What Zuli does with empty hands when she is sad, from the front. */
import type { Gesture } from '../../../craft/gestures';
import { rest } from './rest';

const { leftForearm, rightForearm, leftHand, rightHand } = rest;

/** She draws up her shoulders and wrings her hands. */
export const wringing: Gesture = {
  hanging: { leftForearm, rightForearm, leftHand, rightHand },
  change: {
    leftArm: { at: { x: -33, y: 25 } },
    rightArm: { at: { x: 34, y: 31 } },
    leftForearm: { at: [-63.4, 67, 1, 0.95, -48, 0, 0, -0.1, -26.7] },
    rightForearm: { at: [61.4, 67, 1, 0.95, 0, 48, 228, -0.1, -26.7] },
    leftHand: { at: [-24, 96, 1, 1, 0, -60, 120, 6.2, -14.3] },
    rightHand: { at: [22, 96, 1, 1, 60, 0, 0, 6.2, -14.3] },
  },
  peak: {
    leftArm: { y: 23.5 },
    rightArm: { y: 29.5 },
    leftForearm: { y: 65.5, r: -51 },
    rightForearm: { y: 65.5, kx: 46, ky: 226 },
    leftHand: { x: -22.5, y: 92, kx: -74, ky: 106 },
    rightHand: { x: 23, y: 96, r: 48 },
  },
};

/** She rubs her eyes with her fists, each for itself: the other hand may be busy. */
export const rubbing: readonly Gesture[] = [
  {
    hanging: { leftForearm, leftHand },
    change: {
      leftArm: { at: [-33, 27, 0.999, 0.95, 0, 48, 43.7, 9.7, -27.9] },
      leftForearm: { at: [-75, 61, 1, 1.2, 207, 0, 0, -0.1, -26.7] },
      leftHand: { still: 3, at: [-53.5, 7, 1, 1, 0, 205, 25, 6.3, -14.3] },
    },
    peak: {
      leftArm: { y: 24 },
      leftForearm: { y: 58, r: 211 },
      leftHand: { x: -49, y: 4, kx: 219, ky: 39 },
    },
  },
  {
    hanging: { rightForearm, rightHand },
    change: {
      rightArm: { at: [34, 32, 0.998, 0.95, 0, -48.6, -45.3, -7.9, -25.9] },
      rightForearm: { at: [75, 61, 1, 1.2, -207, 0, 180, -0.1, -26.7] },
      rightHand: { still: 3, at: [53.5, 7, 1, 1, -205, 0, 0, 6.3, -14.3] },
    },
    peak: {
      rightArm: { y: 29 },
      rightForearm: { y: 58, r: -211 },
      rightHand: { x: 49, y: 4, r: -219 },
    },
  },
];
