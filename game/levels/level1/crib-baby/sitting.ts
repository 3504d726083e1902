/** How Zuli sits in her crib: the layout that all her clips there start from, and how her head and breath move it. */

import { type Beat, type Pose, together } from '../../../rigs/acting';
import type { Rig } from '../../../rigs/rig';
import { gripping } from './gripping';

// Left and right are the viewer's.
export const sitting = {
  ...gripping,
  leftArm: { part: 'babyhand02a', at: [-34.9, 30.2, 0.999, 0.999, 0, 18.1, 13.8, 9.7, -27.9] },
  rightArm: { part: 'Babyhand01a', at: [35.8, 36.5, 0.998, 0.997, 0, -21.6, -18.3, -7.9, -25.9] },
  leftForearm: { part: 'hand', still: 1, at: [-63.9, 71.6, 1, 1, 0, 0, 0, -0.1, -26.7] },
  rightForearm: { part: 'hand', still: 1, at: [61.7, 71.6, 1, 1, 0, 0, 180, -0.1, -26.7] },
  leftHand: { part: 'c_finger', still: 0, at: [-57, 118.1, 1, 1, 0, -14.1, 165.9, 6.2, -14.3] },
  rightHand: { part: 'c_finger', still: 0, at: [55.3, 112.9, 1, 1, 0, 0, 0, 6.3, -14.2] },
  mouth: { part: 'Babymouth01', still: 1, at: [-1.9, -4.3, 0.966, 0.966] },
} satisfies Rig;

export const withSpecs = {
  ...sitting,
  specs: { part: 'Symbol23', at: [-0.3, -43.9, 1, 1, 0, 0, 0, 76.8, 33.9] },
} satisfies Rig;

/** The whole figure. */
export const seated = [-131.3, -184.7, 261, 424.6] as const;

/** Her head turned by an angle and moved to a place, with all that is on it. */
export const head = together(withSpecs, ['head', 'mouth', 'eyes', 'specs']);

/** The top of a calm breath. */
export const inhaled = {
  leftArm: { y: 29.7 },
  rightArm: { y: 36.1 },
  body: { sx: 1.18, sy: 1.06, y: 41.1 },
  dress: { y: 63.9 },
  leftForearm: { y: 70.6 },
  rightForearm: { y: 70.9 },
  leftHand: { y: 117.4 },
  rightHand: { y: 112.2 },
} satisfies Pose;

/** To a pose and back, over and over. */
export const swaying = (half: number, pose: Pose): readonly Beat[] => [
  [0, {}],
  [half, pose],
  [2 * half, {}],
];

/** The same figure with a few things slipped in right behind one of her parts. */
export function slipped(things: Rig, under: string, figure: Rig): Rig {
  const parts = Object.entries(figure);
  parts.splice(Object.keys(figure).indexOf(under), 0, ...Object.entries(things));
  return Object.fromEntries(parts);
}
