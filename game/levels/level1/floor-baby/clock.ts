/** The monkey has come out of the clock: Zuli looks up at it and talks about it. */

import { act, once, type Pose } from '../../../rigs/acting';
import { head, rest } from '../../../rigs/baby/front/rest';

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
    mouth: {
      turns: [
        {
          on: [
            [0, 18],
            [83, 101],
          ],
          still: { 0: 1, 9: 7, 101: 1 },
        },
        { part: 'chattering', still: undefined, on: [19, 82] },
      ],
    },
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
