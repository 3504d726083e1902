/** The monkey has come out of the clock: Zuli claps along with it, throws her arms up and talks about it. */
import type { Course, Key } from '../../../library/symbol';
import { act, type Beat, once, type Pose } from '../../../rigs/acting';
import { head, rest } from '../../../rigs/baby/front/rest';

/** On her way up to the clock and back she ducks a little. */
const ducked: Pose = {
  ...head(3.2, 5.9, -78),
  body: { sx: 1.18, sy: 1.05, y: 42.3 },
  dress: { sy: 0.98, y: 64.9 },
};

const lookingUp: Pose = {
  ...head(-7.4, -13.5, -84.1),
  body: { sx: 1.17, sy: 1.08, kx: -1, x: -6.5, y: 38.3 },
  dress: { sy: 1.01, kx: -1, x: -2.1, y: 61.9 },
  leftArm: { x: -35.7, y: 25.4 },
  rightArm: { kx: -18.6, ky: -15.3, x: 33.4, y: 32.7 },
};
/** As her hands meet. */
const bobbing: Pose = {
  ...lookingUp,
  ...head(-4.6, -8.6, -81),
  body: { sx: 1.18, sy: 1.06, x: -5.5, y: 40.6 },
  dress: { sy: 0.99, x: -1.4, y: 63.8 },
  leftArm: { x: -35.7, y: 27.5 },
  rightArm: { kx: -18.6, ky: -15.3, x: 33.8, y: 34.6 },
};
/** Her arms are in the air. */
const cheering: Pose = { ...lookingUp, ...head(-10, -17.5, -87), body: { sx: 1.16, sy: 1.1, x: -7, y: 36.6 } };

/** The frames on which her hands begin to clap. A clap takes ten, a beat of the monkey's tune. */
const claps = [20, 30, 40, 50];

/** Her arms swing up from her sides, clap, fly up, clap again and end as the dance begins. */
const arm = (up: Course, apart: Key, together: Key, raised: Key, waving: Key, dancing: Key): Course => ({
  ...up,
  19: apart,
  ...Object.fromEntries(claps.flatMap((frame) => [[frame, apart] as const, [frame + 5, together] as const])),
  60: { ...apart, ease: 'out' },
  66: raised,
  70: waving,
  74: { ...raised, ease: 'in' },
  82: apart,
  86: { ...apart, ease: 'out' },
  93: raised,
  101: dancing,
});
const hanging = [0, 13] as const;
const clapping = [
  [14, 61],
  [79, 87],
] as const;
const spread = [
  [62, 78],
  [88, 101],
] as const;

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
          still: 7,
        },
        { part: 'chattering', still: undefined, on: [19, 82] },
      ],
    },
    leftForearm: {
      at: arm(
        { 0: rest.leftForearm.at, 9: { r: -13, x: -64.4, y: 68.8 }, 14: { r: -61, x: -68, y: 75 } },
        { r: -136, x: -70, y: 77, sy: 1.1 },
        { r: -103.6, x: -71, y: 78.3, sy: 1.26 },
        { r: -212, x: -60, y: 72, sy: 1 },
        { r: -228, x: -60, y: 72, sy: 1 },
        { r: -248, x: -56, y: 76.3, sy: 1 },
      ),
    },
    rightForearm: {
      at: arm(
        { 0: rest.rightForearm.at, 9: { kx: 9.5, ky: 189.5 }, 14: { kx: 58, ky: 238, x: 66, y: 74 } },
        { kx: 133, ky: 313, x: 68, y: 77, sy: 1.08 },
        { kx: 99.9, ky: 279.9, x: 65.7, y: 77, sy: 1.19 },
        { kx: 212, ky: 392, x: 60, y: 75, sy: 1 },
        { kx: 228, ky: 408, x: 60, y: 75, sy: 1 },
        { kx: 237, ky: 417, x: 55, y: 80.1, sy: 1 },
      ),
    },
    leftHand: {
      on: hanging,
      at: {
        0: rest.leftHand.at,
        9: { kx: -27.2, ky: 153.1, x: -47.3, y: 112.5 },
        14: { kx: -75, ky: 105, x: -24, y: 91 },
      },
    },
    rightHand: {
      on: hanging,
      at: { 0: rest.rightHand.at, 9: { r: 9.5, x: 49.6, y: 110.1 }, 14: { r: 58, x: 28, y: 90.5 } },
    },
    leftPalm: {
      part: 'c_finger',
      still: 5,
      on: clapping,
      at: arm(
        { 0: [-24, 91, 1, 1, 199, 0, 0, 6.3, -14.3], 14: {} },
        { r: 124, x: -35, y: 37 },
        { r: 176.6, x: -9.9, y: 54.9 },
        { r: 60, x: -60, y: 20 },
        {},
        {},
      ),
    },
    rightPalm: {
      part: 'c_finger',
      still: 1,
      on: clapping,
      at: arm(
        { 0: [28, 90, 1, 1, 81, 0, 0, 6.2, -14.3], 14: {} },
        { r: 154, x: 40, y: 41 },
        { r: 119.1, x: 13.5, y: 59.9 },
        { r: 220, x: 60, y: 22 },
        {},
        {},
      ),
    },
    leftSpread: {
      part: 'c_finger',
      still: 2,
      on: spread,
      at: arm(
        { 0: [-87, 32, 1, 1, 0, 164, -16, 6.2, -14.3] },
        { kx: 230, ky: 50, x: -30, y: 38 },
        {},
        { kx: 164, ky: -16, x: -87, y: 32 },
        { kx: 146, ky: -34, x: -94, y: 42 },
        { kx: 128.2, ky: -51.8, x: -96.1, y: 51.1 },
      ),
    },
    rightSpread: {
      part: 'c_finger',
      still: 2,
      on: spread,
      at: arm(
        { 0: [87, 36, 1, 1, -164, 0, 0, 6.2, -14.3] },
        { r: -230, x: 34, y: 42 },
        {},
        { r: -164, x: 87, y: 36 },
        { r: -146, x: 94, y: 46 },
        { r: -177.7, x: 90.5, y: 49.7 },
      ),
    },
  },
  beats: [
    [0, {}, 'in'],
    [9, ducked, 'out'],
    [19, lookingUp],
    ...claps.flatMap((frame): Beat[] => [
      [frame, lookingUp],
      [frame + 5, bobbing],
    ]),
    [60, lookingUp, 'out'],
    [66, cheering],
    [74, cheering, 'in'],
    [82, lookingUp],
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
