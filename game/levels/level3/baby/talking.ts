/** Zuli tells Bimsy off for laughing at her, feels sorry for her and thinks of cookies for them both. */
import { skeleton } from '../../../craft/bones';
import { passes } from '../../../craft/passes';
import { speaks } from '../../../rigs/baby/lips';
import { ahead, eachEye, worried } from '../../../rigs/baby/looks';
import { eye, left, right } from '../../../rigs/baby/quarter/eye';
import { behindHands, bones, raisedForearm, reach } from '../../../rigs/baby/quarter/joints';
import { standing } from '../../../rigs/baby/quarter/rest';
import { stained } from '../../../rigs/baby/quarter/stained';

/** From one pose to the other and on, a syllable for each. */
export const inTurn = <Pose>(frames: readonly number[], one: Pose, other: Pose) =>
  frames.flatMap((frame): (readonly [number, Pose])[] => [
    [frame, one],
    [frame + 11, other],
  ]);

const raises = skeleton(
  {
    ...stained,
    leftForearm: raisedForearm,
    leftHand: { part: 'bpaw', at: [-62.2, 109.4, 1.3, 1.3, 0, 0, 0, -3, -11] },
  },
  bones,
);
const order = [...behindHands, 'leftForearm', 'rightForearm', 'leftHand', 'rightHand'];

/** With her finger up, at Bimsy. */
const scolds = (turn: number, head: number) => ({
  ...reach('left', [-124 + turn / 3, 8], 55, turn - 185, -5),
  ...{ body: -5, head: { r: head, x: -4 } },
});
const [back, forth] = [scolds(-18, -3), scolds(20, 2)];

/** In ticks of her movement: she has said it, and sees what it has done to Bimsy. */
const [said, isSorry, last] = [66, 90, 161];
export const [leftEyeScolds, rightEyeScolds] = eachEye(last + 1, [
  [0, ['Eyebkink0angry', 'Eyeblink0angry']],
  [isSorry, worried],
]);
export const bodyBaby34shouting = raises({
  frames: 66,
  from: isSorry,
  bounds: [-156.7, -184.4, 270.9, 429.8],
  order,
  change: {
    leftEye: { part: 'leftEyeScolds', synched: 0 },
    rightEye: { part: 'rightEyeScolds', synched: 0 },
    leftHand: { still: { 0: 5, 4: 25 } },
    mouth: { still: { 0: 3, ...speaks(7, 5, 3, 4), 58: 3 } },
  },
  beats: [
    // Her hands are still at her eyes.
    [0, { ...reach('left', [-72, 14], 30, -60), ...reach('right', [54, 12], 10, 90), head: { r: -5, y: 8 } }],
    [8, back],
    [14, forth],
    [20, back],
    [26, forth],
    [32, back],
    [38, forth],
    [44, back],
    [50, forth],
    [56, back],
    [said, {}],
    [isSorry, { head: -3 }],
    [114, { body: { y: -1.5 }, head: { r: -6, y: 2 } }],
    [138, { head: { r: -5, y: 1 } }],
    [last, { head: -3 }],
  ],
  scripts: {
    7: ({ game }) => game.startSound('talkSND', true),
    58: ({ game }) => game.endSound('talkSND'),
    65: ({ self, game }) => {
      self.stop();
      game.hideTalkHint();
      game.startSound('girlSobbingSND');
      game.currentGirl?.gotoAndStop('shoutsobbing');
    },
  },
});

/** Her finger points up at the cupboard where the cookies are. */
const shows = (up: number, head: number) => ({ ...reach('left', [-116, 4 - up], 60, -up - 110), head });

/** The frames from and to which she talks, three times over, and the ticks that she takes for it. */
const [talks, again] = [9, 40];
const silent = talks + 3 * (again - talks);

/** Up at the cupboard, at the viewer's left. Then she looks whether Bimsy sees it too. */
export const leftEyeOnCupboard = eye(left, { eyeball: 'iball3_4', ball: { x: -3, y: -4.5 } });
export const rightEyeOnCupboard = eye(right, { eyeball: 'iball3_4', ball: { x: 14.4, y: -3.5 } });
const onCupboard = ['leftEyeOnCupboard', 'rightEyeOnCupboard'] as const;
export const [leftEyeShows, rightEyeShows] = eachEye(silent + 12, [
  [0, ahead],
  [talks, onCupboard],
  [38, ahead],
  [64, onCupboard],
  [84, ahead],
]);
export const bodyBaby34eatcookies = raises({
  frames: 51,
  from: silent + 10,
  bounds: standing,
  order,
  change: {
    leftEye: { part: 'leftEyeShows', synched: 0 },
    rightEye: { part: 'rightEyeShows', synched: 0 },
    leftHand: { still: 17, at: { rx: -13, ry: -8 } },
    mouth: { still: { 0: 0, ...speaks(8, 8, 0, 4) } },
  },
  beats: [
    [0, {}],
    [talks, shows(0, 2)],
    ...inTurn([20, 42, 64, 86], shows(14, 6), shows(0, -1)),
    [silent + 10, {}],
    [silent + 11, {}],
  ],
  scripts: {
    8: ({ game }) => game.startSound('talkSND', true),
    ...passes('talkCount', 3, again, ({ self }) => self.play(), talks),
    41: ({ game }) => game.endSound('talkSND'),
    50: ({ self, game }) => {
      self.stop();
      game.showTalkHint('okdiag', { x: 270, y: 200 });
      game.currentGirl?.gotoAndStop('sayok');
      game.currentBaby?.gotoAndStop('normalsauce');
    },
  },
});
