/** Bimsy in her cape, as she dips and then stretches a hand into the air. */
import type { Pose } from '../../../craft/acting';
import type { Rig } from '../../../craft/rig';
import { caped, head } from './rest';

const { rightForearm, rightHand, ...others } = caped;

/** One hand is raised and stays before her face. */
export const raised = {
  ...others,
  rightArm: { part: 'bimsyarm01copy2', still: 0, at: [23.3, -8.9, 1, 1, -51.6, 0, 0, -3.7, -14.1] },
  rightForearm: { part: 'bimsyhand', still: 2, at: [51.9, 3.2, 1, 1, 0, -174.5, 5.5, -3.5, -20.2] },
  rightHand: { part: 'bimsyplam', still: 3, at: [71.6, -29.7, 1, 1, 0, -150.3, 29.7, 7.5, -9.1] },
} satisfies Rig;

export const dipping = {
  ...head(-1.2, 0.7, -9.2),
  leftArm: { y: -9.2, sy: 0.97 },
  leftForearm: { x: -39, y: 9, sy: 0.97, r: 7.8 },
  leftHand: { x: -61.8, y: 43.7, sy: 0.97, r: 5.2 },
  rightArm: { x: 22.3, y: -6.2 },
  rightForearm: { x: 50.9, y: 5.9 },
  rightHand: { x: 70.6, y: -27 },
  dress: { y: 19.8, sx: 1.01, sy: 0.98 },
  collar: { y: -15.1, sx: 1.02, sy: 1.15 },
  knot: { y: 5, sx: 1.02, sy: 1.02 },
  leftTie: { y: 5.4, sx: 1.26, sy: 1.8 },
  rightTie: { y: 5.7, sx: 1.27, sy: 1.55 },
} satisfies Pose;

/** Her head tilts, and the arm that hangs comes closer to her side. */
export const tilted = {
  ...head(5.7, 0, -14.9),
  leftForearm: { x: -39.5, y: 7.1, r: -6.7 },
  leftHand: { x: -52.9, y: 47.6, r: -6.7 },
} satisfies Pose;

export const waving = {
  ...tilted,
  rightArm: { x: 19.3, y: -8.8, r: -74.3 },
  rightForearm: { x: 48.7, y: -7.5, sy: 1.12, kx: -160.1, ky: 21.2 },
  rightHand: { x: 77.1, y: -38.2, sx: 1.03, sy: 1.1, kx: -138.1, ky: 47.7 },
} satisfies Pose;
