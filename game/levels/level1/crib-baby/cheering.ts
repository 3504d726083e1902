/** Nobody else at home! Zuli throws up her arms in the crib, calls six times and lowers them again. */
import type { Beat, Pose } from '../../../craft/acting';
import { awake, head, inhaled, lies } from '../../../rigs/baby/lying/rest';

const chest = { body: inhaled.body, dress: inhaled.dress };

/** Hands before her tummy, to gather way. */
const ready = {
  ...chest,
  head: { r: 2.7, x: 11.8, y: -3.4 },
  eyes: { r: 2.7, x: 14.1, y: 15.1 },
  mouth: { r: 2.7, x: 7.6, y: 54 },
  rightArm: inhaled.rightArm,
  leftArm: inhaled.leftArm,
  rightForearm: { x: 61, kx: 62.6, ky: 242.6 },
  leftForearm: { x: -49, y: 107.9, r: -72.6 },
  rightHand: { x: 29.8, y: 115.8, r: 61.6 },
  leftHand: { x: -15.7, y: 110.8, kx: -66.6, ky: -246.6 },
} satisfies Pose;

/** Up they fly: from one frame to the next the forearms show their other side. */
const flying: Pose = {
  ...chest,
  head: { r: 2.2, x: 11.2, y: -3.8 },
  eyes: { r: 2.2, x: 13.6, y: 14.7 },
  mouth: { r: 2.2, x: 7.4, y: 53.6 },
  rightArm: { x: 34.4, y: 78, kx: -21.1, ky: -17.8 },
  leftArm: { x: -20.6, y: 73, kx: 16.8, ky: 12.5 },
  rightForearm: { x: 55, y: 115, kx: -175.2, ky: -175.2 },
  leftForearm: { x: -46.2, y: 113.3, r: 0, kx: -164, ky: 16 },
  rightHand: { x: 52.5, y: 79.2, r: 142.9 },
  leftHand: { x: -31.2, y: 80.6, kx: -124.4, ky: -304.4 },
};

const raised = {
  rightArm: { x: 31.7, y: 79.4, kx: -47.3, ky: -44.1 },
  leftArm: { x: -18.3, y: 76.6, kx: 47.3, ky: 43 },
  rightForearm: { x: 59.4, y: 101.3, kx: -131.7, ky: -131.7 },
  leftForearm: { x: -50.2, y: 100.1, r: 0, kx: -220.3, ky: -40.3 },
  rightHand: { x: 83.6, y: 72.7, r: 197.5 },
  leftHand: { x: -71, y: 68.2, kx: -178.9, ky: -358.9 },
} satisfies Pose;

/** Each time she calls, her hands fly higher and her head comes up. */
const calling: Pose = {
  ...head(3, 9.5, -9.5),
  body: inhaled.body,
  dress: { y: 99.3, sx: 0.78, sy: 0.77 },
  rightArm: { x: 31.7, y: 77.4, kx: -75, ky: -71.8 },
  leftArm: { x: -18.3, y: 74.6, kx: 75, ky: 70.7 },
  rightForearm: { x: 66, y: 86, kx: -143, ky: -143 },
  leftForearm: { x: -55, y: 85, r: 0, kx: -209, ky: -29 },
  rightHand: { x: 85, y: 52, r: 186 },
  leftHand: { x: -73, y: 50, kx: -167.4, ky: -347.4 },
};

const cheer: readonly Beat[] = [
  [0, {}, 'in'],
  [8, ready],
  [9, flying, 'out'],
  [19, raised],
  [30, raised, 'inOut'],
  [40, calling, 'inOut'],
  [50, raised, 'inOut'],
  [60, calling, 'inOut'],
  [76, raised, 'inOut'],
  [90, calling, 'inOut'],
  [106, raised, 'in'],
  [117, flying],
  [118, ready, 'out'],
  [128, {}],
];

/** Her arms pass in front of her face. */
const { leftForearm, rightForearm, rightHand, leftHand, ...others } = awake;

export const bodyBabysleepsayhurry = lies(
  {
    ...others,
    mouth: {
      ...awake.mouth,
      still: {
        ...{ 0: 1, 8: 7, 24: 1, 30: 8, 35: 1, 40: 8, 46: 1, 50: 7, 55: 1 },
        ...{ 60: 7, 68: 1, 76: 7, 83: 1, 90: 7, 98: 1, 106: 7, 128: 1 },
      },
    },
    leftForearm,
    rightForearm,
    rightHand: { ...rightHand, still: { 0: 0, 9: 2, 118: 0 } },
    leftHand: { ...leftHand, still: { 0: 0, 9: 2, 118: 0 } },
  },
  cheer,
  {
    128: ({ self, game }) => {
      self.stop();
      game.endSound('hurraySND');
      game.hideTalkHint();
      game.showHintH('h_zuli');
      game.currentBaby?.gotoAndStop('Expnormalsleep');
    },
  },
);
