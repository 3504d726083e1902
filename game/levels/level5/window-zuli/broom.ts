/** Zuli with the broom in both hands. Her head is in front of the stick. */
import type { Rig } from '../../../craft/rig';
import { calm, sobbing, tense } from '../../../rigs/baby/front/poses';
import { lowerBody, rest } from '../../../rigs/baby/front/rest';
import { holding } from '../../../rigs/baby/holding';

export const withBroom = {
  ...rest,
  leftArm: { ...rest.leftArm, at: [-35.3, 27.9, 0.999, 0.999, 0, 7.1, 2.8, 9.8, -27.9] },
  leftForearm: { ...rest.leftForearm, at: [-60, 73.5, 1, 1.161, 0, -44.2, -36.9, -0.1, -26.8] },
  rightForearm: { ...rest.rightForearm, at: [70.2, 82.2, 1, 1, 0, 125.8, -54.2, -0.1, -26.7] },
  broom: { part: 'Broom', still: 0, at: [30.7, 33, 1.537, 1.537, -4.5, 0, 0, 32.8, -45.6] },
  leftHand: { ...rest.leftHand, at: [-16.6, 107.3, 1, 1, 0, -47.8, 132.2, 6.1, -14.3] },
  rightHand: { ...rest.rightHand, still: 22, at: [37.1, 47.6, 1, 1, 125.8, 0, 0, 6.2, -14.2] },
} satisfies Rig;

export const order = [
  ...[...lowerBody, 'leftArm', 'rightArm', 'dress', 'rightForearm', 'leftForearm', 'broom', 'rightHand', 'leftHand'],
  ...['head', 'mouth', 'eyes'],
] as const;

/** From her hair to the bristles. */
export const sweeper = [-131.3, -184.7, 261, 489.4] as const;

const arms = ['leftArm', 'rightArm', 'leftForearm', 'rightForearm', 'leftHand', 'rightHand'];
const waits = holding(withBroom, [...arms, 'broom']);
const sweeps = { bounds: sweeper, order };
export const bodyBabynormalcopy2 = waits({ ...calm, ...sweeps }, 0.6);
export const bodyBabywatchtensecopy2 = waits({ ...tense, ...sweeps }, 1.9);
export const bodyBabysobbingcopy = waits({ ...sobbing, ...sweeps }, 2.5);
