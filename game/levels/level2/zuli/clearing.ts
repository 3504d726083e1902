/** Zuli clears the drawer: she throws star and ball to the floor and keeps the tube for her soap bubbles. */
import { skeleton, withMore } from '../../../craft/bones';
import { show } from '../../../craft/scene';
import { type Course, clip, type Key } from '../../../craft/symbol';
import { ahead, down, eachEye } from '../../../rigs/baby/looks';
import {
  ball,
  bends,
  drawerFront,
  inHand,
  ofTable,
  radio,
  star,
  type Toy,
  tube,
  tubeAt,
} from '../../../rigs/baby/quarter/at-drawer';
import { byRadio } from '../../../rigs/baby/quarter/by-radio';
import { bones, reach } from '../../../rigs/baby/quarter/joints';
import { withTube } from './tube';

/** The table with its drawer pulled out and empty. */
export const tablecopy2 = clip({
  bounds: [-100.5, -87.3, 177.8, 173.7],
  layers: [{ part: 'table', still: 3 }],
});

/** She lets go of a toy with her wrist at a place, and it turns in the air until it lies on the floor. */
const falling = (
  { lies: [x, y, sx, sy, , kx, ky], wrist }: Toy,
  from: number,
  at: Toy['wrist'],
  to: number,
  floor: Key,
): Course => ({
  [from]: { x: x + at[0] - wrist[0], y: y + at[1] - wrist[1], sx, sy, kx, ky, ease: 'in' },
  [to]: floor,
});

const { leftArm, leftForearm, leftHand, leftThigh, leftShin, leftFoot, rightThigh, rightShin, rightFoot, ...others } =
  byRadio;
const { body, dress, ...front } = others;
const clearer = {
  table: { part: 'tablecopy2', at: ofTable(0, 0) },
  ball: { part: 'toy', at: ball.lies },
  pulledBall: { part: 'toy', at: inHand(ball) },
  star: { part: 'toy11', at: star.lies },
  tube: { part: 'tou', at: tube.lies },
  tableTop: { part: '_204', at: ofTable(-77, -87.1, 0.634) },
  radio,
  leftArm,
  leftForearm,
  heldStar: { part: 'toy11', at: inHand(star) },
  heldBall: { part: 'toy', at: inHand(ball) },
  leftHand,
  heldTube: { ...withTube.leftHand, at: tubeAt },
  drawerFront,
  ...{ leftThigh, leftShin, leftFoot, rightThigh, rightShin, rightFoot, body, dress },
  forearmBefore: leftForearm,
  tubeBefore: { ...withTube.leftHand, at: tubeAt },
  ...front,
} as const;
const clears = skeleton(
  clearer,
  withMore(bones, {
    leftForearm: ['forearmBefore'],
    leftHand: ['heldStar', 'pulledBall', 'heldBall', 'heldTube', 'tubeBefore'],
  }),
);

/** She takes the tube, and later holds it before her dress. */
const takesTube = 54;
const before = 62;
/** Its wand lies beside it. */
const wandGoesIn = Object.fromEntries([7, 6, 5, 4, 3, 2, 1, 0].map((frame, i) => [takesTube + i, frame]));

export const [leftEyeInDrawer, rightEyeInDrawer] = eachEye(76, [
  [0, ahead, { still: 0 }],
  [7, down],
  [75, ahead, { still: 0 }],
]);

export const bodyBaby34removingtoy = clears({
  bounds: [-333.7, -185.2, 458.9, 546.7],
  change: {
    tube: { on: [0, takesTube - 1] },
    leftHand: { on: [0, takesTube - 1] },
    heldTube: { on: [takesTube, before - 1], still: wandGoesIn },
    tubeBefore: { on: [before, 75] },
    leftForearm: { on: [0, before - 1] },
    forearmBefore: { on: [before, 75] },
    leftEye: { part: 'leftEyeInDrawer' },
    rightEye: { part: 'rightEyeInDrawer' },
    mouth: { still: { 0: 0, 13: 5, 26: 0, 32: 5, 48: 0, 54: 5, 75: 0 } },
    ball: { on: [0, 25] },
    star: { on: [0, 8] },
    heldStar: { on: [9, 19] },
    pulledBall: { on: [26, 32] },
    heldBall: { on: [33, 40] },
    fallingStar: {
      part: 'toy11',
      on: [20, 25],
      at: falling(star, 20, [-112, 120], 26, { x: -119.1, y: 309.7, kx: -128.7, ky: 51.3 }),
    },
    fallingBall: {
      part: 'toy',
      on: [41, 47],
      at: falling(ball, 41, [-120, 112], 48, { x: -155.8, y: 390.6, kx: 95.8, ky: 275.8 }),
    },
  },
  beats: [
    [0, {}],
    [9, bends(-17, -8, 24, star.wrist)],
    [13, bends(-19, -8, 28, star.wrist)],
    [20, bends(-6, -2, 4, [-112, 120], 20)],
    [26, bends(-18, -8, 24, ball.wrist, 20)],
    [33, bends(-20, -9, 28, [-84, 172], 20)],
    [41, bends(-6, -2, 4, [-120, 112], 25)],
    [takesTube, bends(-24, -11, 28, tube.wrist, 0, -18)],
    [61, bends(-7, -4, 8, [-106, 122], 42, -35)],
    [68, bends(-2, 0, 0, [-80, 108], 34, -60)],
    [75, reach('left', [-54, 110], 14, -80)],
  ],
  scripts: {
    26: ({ game }) => show(game, 'toy1'),
    48: ({ game }) => show(game, 'toy2'),
    75: ({ self, game }) => {
      self.stop();
      game.currentStep?.part('drawer').gotoAndStop(3);
      show(game, 'drawer', 'toy1', 'toy2');
      game.invite('blowBubbles');
      game.currentBaby?.gotoAndStop('Expnormalbubble');
    },
  },
});
