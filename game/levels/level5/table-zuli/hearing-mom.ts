/** A car drives past the window. "Oh no! Mom is back." */
import type { Beat } from '../../../craft/bones';
import { passes } from '../../../craft/passes';
import { type Course, once } from '../../../craft/symbol';
import { moves } from '../../../rigs/baby/front/joints';
import { standing } from '../../../rigs/baby/front/rest';
import { wrists } from './tidying';

const ducked = { body: { y: 3, sy: 0.98 }, head: { r: 2.7, y: 12 } };
const turned = { head: { r: 7.3, x: 3, y: 3 } };
const nodding = { body: { y: 1 }, head: { r: 4.5, x: 3, y: 6 } };

const [talks, last] = [18, 104];
/** She nods three times while she talks. */
const nods = [0, 23, 46].map((frame) => talks + frame);

/** Between the first nod and the last one both hands fly to her cheeks. */
const [shocked, calmer] = [talks + 32, talks + 52];

/** From clapping, one hand goes to the window and points there. */
const there = { x: -116, y: 38, r: 89, ease: 'inOut' } as const;
const pointing: Course = {
  0: { ...wrists.left.clapping, ease: 'inOut' },
  // Up beside her cheek, her fingers ahead
  8: { x: -80, y: 26, r: -180 },
  17: { ...there, r: there.r - 360 },
  [talks]: there,
  [talks + 11]: { ...there, x: -113, y: 42 },
  [talks + 23]: there,
  [shocked]: { x: -55, y: 18, r: 160 },
  [shocked + 5]: { x: -52, y: 14, r: 165, ease: 'inOut' },
  [calmer]: { x: -55, y: 18, r: 160, ease: 'inOut' },
  [calmer + 10]: there,
  87: there,
  98: wrists.left.behind,
};
const lowered: Course = {
  0: { ...wrists.right.clapping, ease: 'inOut' },
  8: wrists.right.behind,
  [talks + 23]: { ...wrists.right.behind, ease: 'inOut' },
  [shocked]: { x: 58, y: 24, r: -160 },
  [shocked + 5]: { x: 55, y: 20, r: -165, ease: 'inOut' },
  [calmer]: { x: 58, y: 24, r: -160, ease: 'inOut' },
  [calmer + 10]: wrists.right.behind,
};

export const bodyBabylooksatwindow = moves({
  bounds: standing,
  wrists: { left: pointing, right: lowered },
  change: {
    leftHand: { still: { 0: 0, 9: 9, [talks + 27]: 2, [calmer + 5]: 9, 92: 0 } },
    rightHand: { still: { 0: 0, [talks + 27]: 2, [calmer + 5]: 0 } },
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
    [0, {}],
    [8, ducked],
    [17, turned],
    ...nods.flatMap((frame): Beat<'head'>[] => [
      [frame, turned],
      [frame + 11, nodding],
    ]),
    [87, turned],
    [96, ducked],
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
