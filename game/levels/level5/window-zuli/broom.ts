/** Zuli with the broom in both hands. Her head is in front of the stick. */
import type { Pose } from '../../../craft/acting';
import { type Difference, pose, type Rig } from '../../../craft/rig';
import { lowerBody, rest } from '../../../rigs/baby/front/rest';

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

/** Her arms rise with her breath, and the broom with them. */
const raised = (by: number): Pose =>
  Object.fromEntries(
    (['leftArm', 'rightArm', 'leftForearm', 'rightForearm', 'broom', 'leftHand', 'rightHand'] as const).map((name) => [
      name,
      { y: withBroom[name].at[1] - by },
    ]),
  );

const waits = (mood: Omit<Difference, 'bounds' | 'order'>) => pose(withBroom, { ...mood, bounds: sweeper, order });

export const bodyBabynormalcopy2 = waits({
  frames: 25,
  beat: [12, 24],
  peak: {
    ...raised(0.6),
    body: { sx: 1.18, sy: 1.06, y: 41.1 },
    dress: { y: 63.9 },
    head: { r: 2.7, x: 5.1 },
    mouth: { r: 2.7, x: -0.5 },
    eyes: { r: 2.7, x: 8.2 },
  },
});
export const bodyBabywatchtensecopy2 = waits({
  frames: 25,
  change: { mouth: { still: 0 }, eyes: { part: 'Babyst4tense' } },
  beat: [12, 24],
  peak: {
    ...raised(1.9),
    body: { sy: 1.06, y: 40 },
    dress: { sy: 1, y: 63.2 },
    head: { y: -82.7 },
    mouth: { y: -5.5 },
    eyes: { y: -58.1 },
  },
});
export const bodyBabysobbingcopy = waits({
  frames: 19,
  change: { mouth: { still: 0, at: [-1.9, -2.5, 1.014, 1.036] }, eyes: { part: 'Babycrysobing' } },
  beat: [9, 18],
  peak: {
    ...raised(2.5),
    body: { sy: 1.06, y: 38.8 },
    dress: { sy: 1, y: 62 },
    head: { x: -2.1, y: -86.2 },
    mouth: { x: -4, y: -10.7, sy: 0.87 },
    eyes: { x: 2.2, y: -61.7 },
  },
});
