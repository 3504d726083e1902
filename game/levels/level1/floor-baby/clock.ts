/** The monkey has come out of the clock: Zuli claps along with it, throws her arms up and talks about it. */
import { act, type Beat, type Pose } from '../../../craft/acting';
import { passes } from '../../../craft/passes';
import { once } from '../../../craft/symbol';
import { head, rest } from '../../../rigs/baby/front/rest';
import { arms, claps } from './clapping';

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

/** Six times the same, until all is said. */
const chatters = passes('talkCount', 6, 82, ({ self }) => self.play(), 20);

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
    ...arms,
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
    19: ({ game }) => game.startSound('talkSND', true),
    ...chatters,
    20: (on) => {
      chatters[20](on);
      // By then it has been read, and she chatters on.
      if (on.game.talkCount === 3) on.game.hideTalkHint();
    },
    83: ({ game }) => game.endSound('talkSND'),
    101: ({ self, game }) => {
      self.stop();
      game.currentBaby?.gotoAndStop('dance');
    },
  },
});
