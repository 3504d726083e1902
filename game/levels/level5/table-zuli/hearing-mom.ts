/** A car drives past the window. "Oh no! Mom is back." */
import { act, type Beat, type Change, type Pose } from '../../../craft/acting';
import { passes } from '../../../craft/passes';
import { type Course, once } from '../../../craft/symbol';
import { armFollows } from '../../../rigs/baby/front/follows-hand';
import { head, rest, standing } from '../../../rigs/baby/front/rest';
import { wrists } from './tidying';

const ducked: Pose = { ...head(2.7, 5.1, -64.8), body: { sy: 1.03, y: 43.4 }, dress: { sy: 0.96, y: 67.3 } };
const turned: Pose = head(7.3, 16.1, -77.5);
const nodding: Pose = { ...head(4.5, 11, -74), body: { sy: 1.04, y: 42 }, dress: { y: 65.2 } };

const [talks, last] = [18, 104];
/** She nods three times while she talks. */
const nods = [0, 23, 46].map((frame) => talks + frame);

/** From clapping, one hand goes to the window and points there. */
const there = { x: -116, y: 38, r: 75, ease: 'inOut' } as const;
const pointing: Course = {
  0: { ...wrists.left.clapping, ease: 'inOut' },
  6: { x: -45, y: 62, r: -20, ease: 'inOut' },
  ...Object.fromEntries([17, ...nods, 87].map((frame) => [frame, there])),
  ...Object.fromEntries(nods.map((frame) => [frame + 11, { ...there, x: -113, y: 42 }])),
  98: wrists.left.behind,
};
const lowered: Course = { 0: { ...wrists.right.clapping, ease: 'inOut' }, 8: wrists.right.behind };

const arms: Record<string, Change> = {
  ...armFollows('left', pointing, last + 1),
  ...armFollows('right', lowered, last + 1),
};

export const bodyBabylooksatwindow = act(rest, {
  bounds: standing,
  change: {
    ...arms,
    leftHand: { ...arms.leftHand, still: { 0: 0, 9: 9, 92: 0 } },
    mouth: {
      turns: [
        {
          on: [
            [0, 7],
            [87, last],
          ],
        },
        { still: 8, on: [8, 16] },
        { part: 'alarmed', still: undefined, on: [17, 86] },
      ],
    },
    eyes: {
      turns: [
        {
          play: { 0: once(1), 96: once(9), [last]: { still: 1 } },
          on: [
            [0, 7],
            [96, last],
          ],
        },
        {
          part: 'alarmedEyes',
          play: { 8: once(10), 17: { still: 0 }, 46: once(0), 87: once(2) },
          on: [8, 95],
        },
      ],
    },
  },
  beats: [
    [0, {}, 'inOut'],
    [8, ducked, 'inOut'],
    [17, turned],
    ...nods.flatMap((frame): Beat[] => [
      [frame, turned, 'inOut'],
      [frame + 11, nodding, 'inOut'],
    ]),
    [87, turned, 'inOut'],
    [96, ducked, 'inOut'],
    [last, {}],
  ],
  labels: { continuetalk: talks },
  scripts: {
    17: ({ game }) => game.startSound('talkSND', true),
    ...passes(
      'talkCount',
      2,
      86,
      ({ self, game }) => {
        game.endSound('talkSND');
        game.hideTalkHint();
        self.play();
      },
      talks,
    ),
    [last]: ({ self, game }) => {
      self.stop();
      game.showHintH('h_zuli');
      game.currentBaby?.gotoAndStop('normal');
    },
  },
});
