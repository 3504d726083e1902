/** The monkey has come out of the clock: Zuli looks up at it, talks about it and dances to its tune. */
import { rest } from '../../../rigs/baby/front/rest';
import { passes } from '../../../library/passes';
import { act, type Pose } from './acting';
import { head } from './floor';

/** On her way up to the clock and back she ducks a little. */
const ducked: Pose = {
  ...head(3.2, 5.9, -78),
  body: { sx: 1.18, sy: 1.05, y: 42.3 },
  dress: { sy: 0.98, y: 64.9 },
  leftForearm: { r: -13, x: -64.4, y: 68.8 },
  leftHand: { kx: -27.2, ky: 153.1, x: -47.3, y: 112.5 },
  rightForearm: { kx: 9.5, ky: 189.5 },
  rightHand: { r: 9.5, x: 49.6, y: 110.1 },
};

const lookingUp: Pose = {
  ...head(-7.4, -13.5, -84.1),
  body: { sx: 1.17, sy: 1.08, kx: -1, x: -6.5, y: 38.3 },
  dress: { sy: 1.01, kx: -1, x: -2.1, y: 61.9 },
  leftArm: { x: -35.7, y: 25.4 },
  leftForearm: { r: 16.3, x: -63.3, y: 67.9 },
  leftHand: { kx: 2.2, ky: 182.2, x: -69.6, y: 114.4 },
  rightArm: { kx: -18.6, ky: -15.3, x: 33.4, y: 32.7 },
  rightForearm: { kx: 10, ky: 190, x: 59.6, y: 67.9 },
  rightHand: { r: 10, x: 45.9, y: 107.4 },
};

const once = (synched: number) => ({ synched, once: true });

export const bodyBabylookclock = act(rest, {
  bounds: [-131.3, -184.7, 261, 434.8],
  change: {
    eyes: {
      turns: [
        {
          on: [
            [0, 8],
            [92, 101],
          ],
          play: { 0: once(1), 92: once(9), 101: once(1) },
        },
        { part: 'Eyefrontblinkback', on: [9, 91], play: { 9: once(10), 19: { still: 1 }, 34: once(1), 83: once(1) } },
      ],
    },
    mouth: { still: { 0: 1, 9: 7, 19: 1, 25: 7, 33: 1, 41: 7, 48: 1, 56: 7, 63: 1, 70: 7, 77: 1, 83: 7, 101: 1 } },
  },
  beats: [
    [0, {}, 'in'],
    [9, ducked, 'out'],
    [19, lookingUp],
    [83, lookingUp],
    [92, ducked, 'out'],
    [101, {}],
  ],
  labels: { continuetalk: 20 },
  scripts: {
    0: ({ game }) => {
      game.talkCount = 0;
    },
    19: ({ game }) => game.startSound('talkSND', true),
    20: ({ game }) => {
      game.talkCount++;
    },
    82: ({ self, game }) => {
      if (game.talkCount < 6) self.gotoAndPlay('continuetalk');
    },
    83: ({ game }) => {
      game.talkCount = 0;
      game.endSound('talkSND');
      game.hideTalkHint();
    },
    101: ({ self, game }) => {
      self.stop();
      game.currentBaby?.gotoAndStop('dance');
    },
  },
});

/** Two steps to the left, two to the right, with her arms in the air. */
export const bodyBabydance = act(rest, {
  bounds: [-132.7, -184.7, 262.5, 434.8],
  change: {
    mouth: { still: 7 },
    leftHand: { still: 2, at: [-96.1, 51.1, 1, 1, 0, 128.2, -51.8, 6.2, -14.3] },
    rightHand: { still: 2, at: [90.5, 49.7, 1, 1, -177.7, 0, 0, 6.2, -14.3] },
    leftForearm: { at: [-56, 76.3, 1, 1, 0, 112, -68, -0.1, -26.7] },
    rightForearm: { at: [55, 80.1, 1, 1, -123, 0, 0, -0.1, -26.7] },
  },
  beats: [
    [0, {}],
    [
      5,
      {
        ...head(8.3, 9.1, -80.5),
        body: { kx: 4.3, x: -7.4 },
        dress: { kx: 2.9, x: -5.1 },
        rightLeg: { kx: -12.9, x: 20.1, sy: 1.03 },
        leftLeg: { kx: -4.6, x: -34.5 },
        leftHand: { kx: 214.6, ky: 34.6, x: -89.6, y: 41.8 },
        rightHand: { r: -69.3, x: 96.4, y: 84.8 },
        leftForearm: { kx: 138.7, ky: -41.3, x: -61.8, y: 79.9 },
        rightForearm: { r: -67, x: 52.2, y: 73.8 },
        rightArm: { x: 32.2 },
        leftArm: { x: -38.5 },
      },
    ],
    [10, { leftHand: { kx: 160, ky: -20, x: -97.9, y: 54.6 }, rightHand: { r: -144.9, x: 88.8, y: 49.6 } }],
    [
      15,
      {
        ...head(-6.4, -8.6, -80.8),
        body: { kx: -3.2, x: -1.6 },
        dress: { kx: -3.2, x: 3.6 },
        rightLeg: { kx: 3.4, x: 33.9, y: 166.3 },
        leftLeg: { kx: 13, x: -19.5, sy: 1.03 },
        leftHand: { kx: 71.6, ky: -108, x: -96.3, y: 88 },
        rightHand: { r: -208.1, x: 85.6, y: 39.7 },
        leftForearm: { kx: 55.3, ky: -124.1, x: -52.7, y: 68.2 },
        rightForearm: { r: -141.4, x: 61.5, y: 79.8 },
        rightArm: { kx: -26.1, ky: -22.8, x: 36.2, y: 36.4 },
        leftArm: { x: -31.3 },
      },
    ],
    [20, {}],
  ],
  scripts: passes('danceCount', 4, 20, ({ game }) => {
    game.endSound('monkeySND');
    game.currentStep?.part('clock').gotoAndStop(2);
    game.startSound('laughSND', true);
    game.currentBaby?.gotoAndStop('laugh');
  }),
});
