/** At the wall Zuli looks down at the crayons, and later round to the room. */
import { act, type Change, type Pose } from '../../../craft/acting';
import { think } from '../../../craft/scene';
import { once, type Script } from '../../../craft/symbol';
import { face, rest, standing } from '../../../rigs/baby/quarter/rest';

/** She ducks as her head turns, and once more as it turns back. */
const ducked: Pose = {
  ...face(-0.5, -3.8, -67.9),
  body: { sy: 1.16, y: 130.4 },
  dress: { sy: 1.49, y: 112.6 },
  leftArm: { y: 35.2 },
  leftForearm: { r: 13.4, x: -41.4, y: 79.9 },
  leftHand: { r: 13, x: -69.3, y: 105.6 },
  rightArm: { y: 30.8 },
  rightForearm: { r: 13.8, x: 57.6, y: 70.8 },
  rightHand: { r: 14, x: 35.2, y: 109.8 },
};
const turned: Pose = {
  ...face(-5.5, -18.6, -68.1),
  body: { sy: 1.19 },
  dress: { sy: 1.51 },
  leftArm: { r: 7.7 },
  leftForearm: { r: -4.2, x: -47, y: 77.1 },
  leftHand: { r: -4.2, x: -65.8, y: 110.1 },
  rightForearm: { r: -24, x: 52, y: 72.7 },
  rightHand: { r: -35.2, x: 58.1, y: 117.2 },
};

/** Her eyes look elsewhere from the first blink to the second. */
const eye = (elsewhere: string): Change => ({
  turns: [
    {
      on: [
        [0, 6],
        [48, 59],
      ],
      play: { 0: once(3), 48: once(7) },
    },
    { part: elsewhere, on: [7, 47], play: { 7: once(7), 17: { still: 0 }, 39: once(0) } },
  ],
});

const look = (leftEye: string, rightEye: string, then: Script) =>
  act(rest, {
    bounds: standing,
    change: { leftEye: eye(leftEye), rightEye: eye(rightEye) },
    beats: [
      [0, {}, 'in'],
      [7, ducked, 'out'],
      [17, turned],
      [39, turned, 'in'],
      [48, ducked, 'out'],
      [59, {}],
    ],
    scripts: {
      59: (on) => {
        on.self.stop();
        then(on);
      },
    },
  });

export const bodyBaby34lookatcrayons = look('Eyebkink0down', 'Eyeblink0down', ({ game }) => {
  think(game, 'bubbleH', 'think', { x: 286, y: 134 });
  game.currentBaby?.gotoAndStop('think');
});

export const bodyBaby34lookatcenter = look('Eyebkink0center', 'Eyeblink0center', ({ game }) => {
  game.showHintH('h_zuli2');
  game.currentBaby?.gotoAndStop('normal');
});
