/** Zuli dances to the tune of the monkey clock, a step to each side, with her arms in the air. */
import { act, type Pose } from '../../../craft/acting';
import { passes } from '../../../craft/passes';
import { head, rest } from '../../../rigs/baby/front/rest';
import { steps } from './dancing-arms';

/** Her hips swing to one side, and the heel on the other one comes up. */
const oneWay: Pose = {
  ...head(9, 22, -84.5),
  body: { kx: 4.3, x: 5, y: 37.4 },
  dress: { kx: 2.9, x: 7, y: 60.4 },
  leftLeg: { kx: 6.5, x: -20, y: 157, sy: 0.91 },
  leftFoot: { x: -36, y: 199, r: -16 },
  rightLeg: { kx: 2.7, x: 34.8 },
  leftArm: { x: -26.5, y: 26.2 },
  rightArm: { x: 44.2, y: 32.5 },
  arms: { x: 10, y: -3 },
};
const otherWay: Pose = {
  ...head(-9, -22, -84.5),
  body: { kx: -4.3, x: -13, y: 37.4 },
  dress: { kx: -2.9, x: -7, y: 60.4 },
  leftLeg: { kx: -2.7, x: -34 },
  rightLeg: { kx: -6.5, x: 20.8, y: 157, sy: 0.91 },
  rightFoot: { x: 36.7, y: 199, kx: 16, ky: 196 },
  leftArm: { x: -43.3, y: 26.2 },
  rightArm: { kx: -26.1, ky: -22.8, x: 24.2, y: 32.4 },
  arms: { x: -10, y: -3 },
};

const { leftForearm, rightForearm, leftHand, rightHand, ...others } = rest;
const dancer = { ...others, arms: { part: 'dancingArms', at: [0, 0] } } as const;

export const bodyBabydance = act(dancer, {
  bounds: [-132.7, -184.7, 262.5, 434.8],
  change: { mouth: { still: 7 }, eyes: { part: 'laughingEyes' } },
  beats: [
    [0, {}, 'out'],
    [5, oneWay, 'in'],
    [10, {}, 'out'],
    [15, otherWay, 'inOut'],
    [steps.length, {}],
  ],
  scripts: {
    ...passes('danceCount', steps.times, steps.length, ({ game }) => {
      game.endSound('monkeySND');
      game.currentStep?.part('clock').gotoAndStop(2);
      game.startSound('laughSND', true);
      game.currentBaby?.gotoAndStop('laugh');
    }),
    // The monkey is back in its clock just before the door shuts.
    11: ({ game }) => {
      if (game.danceCount === steps.times) game.currentStep?.part('clock').find('monkey')?.gotoAndPlay('home');
    },
  },
});
