/** At the wall Zuli looks down at the crayons, and later round to the room. */
import type { Variation } from '../../../craft/rig';
import { think } from '../../../craft/scene';
import { once, type Script } from '../../../craft/symbol';
import { moves } from '../../../rigs/baby/quarter/joints';
import { standing } from '../../../rigs/baby/quarter/rest';

/** She ducks as her head turns, and once more as it turns back. */
const ducked = { body: { y: 2, sy: 0.98 }, head: { r: -2, y: 1 }, leftForearm: 8, rightForearm: 10 };
const turned = { head: { r: -7, x: -6, y: 5 }, leftArm: 4, leftForearm: -8, rightForearm: -26, rightHand: -10 };

/** Her eyes look elsewhere from the first blink to the second. */
const eye = (elsewhere: string): Variation => ({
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
  moves({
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
