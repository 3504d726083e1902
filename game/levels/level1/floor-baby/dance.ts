/** Zuli dances to the tune of the monkey clock, a step to each side, with her arms in the air. */
import { act, type Pose } from '../../../craft/acting';
import { passes } from '../../../craft/passes';
import { head, rest } from '../../../rigs/baby/front/rest';
import { steps } from './dancing-arms';

const oneWay: Pose = {
  ...head(8.3, 9.1, -80.5),
  body: { kx: 4.3, x: -7.4 },
  dress: { kx: 2.9, x: -5.1 },
  leftLeg: { kx: -4.6, x: -34.5 },
  rightLeg: { kx: -12.9, x: 20.1, sy: 1.03 },
  leftArm: { x: -38.5 },
  rightArm: { x: 32.2 },
};
const otherWay: Pose = {
  ...head(-6.4, -8.6, -80.8),
  body: { kx: -3.2, x: -1.6 },
  dress: { kx: -3.2, x: 3.6 },
  leftLeg: { kx: 13, x: -19.5, sy: 1.03 },
  rightLeg: { kx: 3.4, x: 33.9, y: 166.3 },
  leftArm: { x: -31.3 },
  rightArm: { kx: -26.1, ky: -22.8, x: 36.2, y: 36.4 },
};

const { leftForearm, rightForearm, leftHand, rightHand, ...others } = rest;
const dancer = { ...others, arms: { part: 'dancingArms', at: [0, 0] } } as const;

export const bodyBabydance = act(dancer, {
  bounds: [-132.7, -184.7, 262.5, 434.8],
  change: { mouth: { still: 7 } },
  beats: [
    [0, {}, 'out'],
    [5, oneWay, 'in'],
    [10, {}, 'out'],
    [15, otherWay, 'in'],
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
