/** Zuli dances to the tune of the monkey clock, a step to each side, with her arms in the air. */
import { passes } from '../../../library/passes';
import { act, type Pose } from '../../../rigs/acting';
import { head, rest } from '../../../rigs/baby/front/rest';

const oneWay: Pose = {
  ...head(8.3, 9.1, -80.5),
  body: { kx: 4.3, x: -7.4 },
  dress: { kx: 2.9, x: -5.1 },
  leftLeg: { kx: -4.6, x: -34.5 },
  rightLeg: { kx: -12.9, x: 20.1, sy: 1.03 },
  leftArm: { x: -38.5 },
  leftForearm: { kx: 138.7, ky: -41.3, x: -61.8, y: 79.9 },
  leftHand: { kx: 214.6, ky: 34.6, x: -89.6, y: 41.8 },
  rightArm: { x: 32.2 },
  rightForearm: { r: -67, x: 52.2, y: 73.8 },
  rightHand: { r: -69.3, x: 96.4, y: 84.8 },
};
const upright: Pose = {
  leftHand: { kx: 160, ky: -20, x: -97.9, y: 54.6 },
  rightHand: { r: -144.9, x: 88.8, y: 49.6 },
};
const otherWay: Pose = {
  ...head(-6.4, -8.6, -80.8),
  body: { kx: -3.2, x: -1.6 },
  dress: { kx: -3.2, x: 3.6 },
  leftLeg: { kx: 13, x: -19.5, sy: 1.03 },
  rightLeg: { kx: 3.4, x: 33.9, y: 166.3 },
  leftArm: { x: -31.3 },
  leftForearm: { kx: 55.3, ky: -124.1, x: -52.7, y: 68.2 },
  leftHand: { kx: 71.6, ky: -108, x: -96.3, y: 88 },
  rightArm: { kx: -26.1, ky: -22.8, x: 36.2, y: 36.4 },
  rightForearm: { r: -141.4, x: 61.5, y: 79.8 },
  rightHand: { r: -208.1, x: 85.6, y: 39.7 },
};

/** How often she steps to both sides. */
const times = 4;

export const bodyBabydance = act(rest, {
  bounds: [-132.7, -184.7, 262.5, 434.8],
  change: {
    mouth: { still: 7 },
    leftForearm: { at: [-56, 76.3, 1, 1, 0, 112, -68, -0.1, -26.7] },
    leftHand: { still: 2, at: [-96.1, 51.1, 1, 1, 0, 128.2, -51.8, 6.2, -14.3] },
    rightForearm: { at: [55, 80.1, 1, 1, -123, 0, 0, -0.1, -26.7] },
    rightHand: { still: 2, at: [90.5, 49.7, 1, 1, -177.7, 0, 0, 6.2, -14.3] },
  },
  beats: [
    [0, {}, 'out'],
    [5, oneWay, 'in'],
    [10, upright, 'out'],
    [15, otherWay, 'in'],
    [20, {}],
  ],
  scripts: {
    ...passes('danceCount', times, 20, ({ game }) => {
      game.endSound('monkeySND');
      game.currentStep?.part('clock').gotoAndStop(2);
      game.startSound('laughSND', true);
      game.currentBaby?.gotoAndStop('laugh');
    }),
    // The monkey is back in its clock just before the door shuts.
    11: ({ game }) => {
      if (game.danceCount === times) game.currentStep?.part('clock').find('monkey')?.gotoAndPlay('home');
    },
  },
});
