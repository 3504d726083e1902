/** Bimsy in her cape, with one hand raised. */
import { skeleton } from '../../../craft/bones';
import type { Rig } from '../../../craft/rig';
import { bonesInCape, caped } from './rest';

const { rightForearm, rightHand, ...others } = caped;

/** The raised hand is before her face. */
export const raised = {
  ...others,
  rightArm: { part: 'bimsyarm01copy2', still: 0, at: [23.3, -8.9, 1, 1, -51.6, 0, 0, -3.7, -14.1] },
  rightForearm: { part: 'bimsyhand', still: 2, at: [51.9, 3.2, 1, 1, 0, -174.5, 5.5, -3.5, -20.2] },
  rightHand: { part: 'bimsyplam', still: 3, at: [71.6, -29.7, 1, 1, 0, -150.3, 29.7, 7.5, -9.1] },
} satisfies Rig;

export const raisedArm = {
  rightArm: { joint: [23.3, -8.9], parts: ['rightArm'], on: 'body' },
  rightForearm: { joint: [51.9, 3.2], parts: ['rightForearm'], on: 'rightArm' },
  rightHand: { joint: [71.6, -29.7], parts: ['rightHand'], on: 'rightForearm' },
} as const;
export const waves = skeleton(raised, { ...bonesInCape, ...raisedArm });

export const dipping = {
  body: { y: 2.5 },
  head: { r: -1.2, y: 3 },
  leftForearm: 7.8,
  rightArm: { x: -1 },
} as const;

/** Her head tilts, and the arm that hangs comes closer to her side. */
export const tilted = { head: 5.7, leftForearm: -6.7 } as const;

/** Her hand is as high as it goes. */
export const waving = {
  ...tilted,
  rightArm: { r: -22.7, x: -5.5, y: 1.3 },
  rightForearm: { r: 34.6, sy: 1.1 },
} as const;
