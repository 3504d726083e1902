/** Zuli sweeps the floor by the window and laughs. Then a sign leads on. */
import { placed } from '../../../../stage';
import { act } from '../../../craft/acting';
import { passes } from '../../../craft/passes';
import { type Course, clip } from '../../../craft/symbol';
import { bodyBabylaugh } from '../../../rigs/baby/front/joy';
import { rest } from '../../../rigs/baby/front/rest';
import { order, sweeper, withBroom } from './broom';

/** She leans over the broom, draws it to her and lets it go back. */
const leaning = {
  leftHand: { x: -31.7, y: 101.8, sx: 0.975, sy: 1.026, kx: -66.8, ky: 113.7 },
  rightHand: { x: 33.7 },
  broom: { x: 25.1, y: 32.4, r: 6.9 },
  leftForearm: { x: -75.9, y: 73.1, sx: 0.975, sy: 1.111, kx: -50.8, ky: -51.2 },
  rightForearm: { x: 62, sx: 0.976, sy: 1.025, kx: 132.8, ky: -48.2 },
  eyes: { x: -18.1, y: -57, r: -7.9 },
  mouth: { x: -17, y: -4.1, r: -7.9 },
  head: { x: -25.7, y: -80.8, r: -7.9 },
  dress: { x: -9.3, sy: 0.991, kx: -3 },
  rightArm: { x: 25.1, sx: 0.982, sy: 1.016, kx: -24.1, ky: -18.6 },
  leftArm: { x: -47.3, y: 30.5, sx: 1.019, sy: 0.977, kx: 9.8, ky: 7.2 },
  body: { x: -14.5, sy: 1.052, kx: -3 },
  rightLeg: { x: 25.3, sy: 1.005, kx: -6 },
  leftLeg: { x: -31.5, sy: 1, kx: -0.5 },
};
export const bodyBabycleaningflour = act(withBroom, {
  bounds: [-159.8, -196.2, 258.5, 493.4],
  order,
  change: { eyes: { part: 'Eyefrontblinkpaper' } },
  beats: [
    [0, leaning, 'inOut'],
    [8, {}, 'inOut'],
    [17, leaning],
    [23, leaning],
  ],
});

const { leftArm, leftForearm, rightForearm, leftHand, rightHand } = rest;
/** Swept! The broom goes down behind the table, and her hands let go of it. */
export const putsBroomDown = clip({
  ...act(withBroom, {
    bounds: sweeper,
    order,
    beats: [
      [0, {}, 'inOut'],
      [
        8,
        {
          broom: { y: 260, r: -10 },
          leftArm: placed(leftArm.at),
          leftForearm: placed(leftForearm.at),
          rightForearm: { ...placed(rightForearm.at), ky: -180 },
          leftHand: placed(leftHand.at),
          rightHand: placed(rightHand.at),
        },
      ],
    ],
  }),
  stops: 8,
});

/** When she stands upright for the last time. */
const upright = 80;
/** After the first stroke she takes a step to the right, and back before the last. */
const steps: Course = {
  0: [26.3, -48.5, 1, 1, 0, 0, 0, 0, -0.3],
  17: { ease: 'inOut' },
  25: { x: 68.6 },
  65: { ease: 'inOut' },
  73: { x: 26.3 },
};
export const cleaning = clip({
  frames: 89,
  bounds: [-133.5, -244.4, 258.5, 493.4],
  layers: [
    { part: 'bodyBabycleaningflour', synched: 0, at: steps, on: [0, upright - 1] },
    { part: 'putsBroomDown', synched: 0, at: steps, on: [upright, 88] },
  ],
  scripts: {
    88: ({ self, game }) => {
      self.stop();
      game.endSound('broomSND');
      game.currentStep?.part('broom').gotoAndStop(0);
      game.startSound('laughSND', true);
      game.currentBaby?.gotoAndStop('laugh');
    },
  },
});

export const bodyBabylaughstep4a = clip({
  ...bodyBabylaugh,
  scripts: passes('laughCount', 4, 10, ({ game }) => {
    game.endSound('laughSND');
    game.currentStep?.part('hintArrow').gotoAndPlay(1);
    game.currentBaby?.gotoAndStop('normal');
  }),
});
