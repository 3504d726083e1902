/** Zuli draws a cat on the wall. Her arm follows the crayon, and the line grows behind its tip. */
import { skeleton } from '../../../craft/bones';
import { type Point, turned } from '../../../craft/places';
import type { Rig } from '../../../craft/rig';
import { show } from '../../../craft/scene';
import { once } from '../../../craft/symbol';
import { ahead, eachEye } from '../../../rigs/baby/looks';
import { eye, left, right } from '../../../rigs/baby/quarter/eye';
import { bones } from '../../../rigs/baby/quarter/joints';
import { rest } from '../../../rigs/baby/quarter/rest';
import { catFeatures } from '../../../rigs/props/cat-drawing';
import { crayonAt, firstTouch, headDone, lastTouch, sliceAt } from './crayon-trail';

const frames = (first: number, last: number) => Array.from({ length: last - first + 1 }, (_, i) => first + i);

/** Her eyes follow the crayon up and down, as far to the side as they go. */
const following = (x: number) => ({
  frames: lastTouch + 3,
  ball: Object.fromEntries(
    [0, ...frames(firstTouch, lastTouch)].map((frame) => [frame, { x, y: 6 + crayonAt(frame || firstTouch).y / 12 }]),
  ),
});
export const leftEyeOnWall = eye(left, following(-3));
export const rightEyeOnWall = eye(right, following(14.5));

export const [leftEyeDrawing, rightEyeDrawing] = eachEye(128, [
  [0, ahead, once(0)],
  [9, ['leftEyeOnWall', 'rightEyeOnWall'], { synched: 9 }],
  [lastTouch + 3, ahead, once(7)],
]);

/** The crayon lies in her hand as it hangs, and its tip so far from her wrist. */
const drawer = {
  ...rest,
  leftHand: { part: 'bpaw', still: 18, at: [-62.2, 109.4, 1.144, 1.144, 0, 0, 180, -10.2, -10.9] },
} satisfies Rig;
const draws = skeleton(drawer, bones);
const tip: Point = [-9, 27.6];

/** Her hand as the crayon touches the wall. */
function touches(frame: number) {
  const { x, y, turn } = crayonAt(frame);
  const [right, down] = turned(tip, [0, 0], turn);
  return { x: x - right, y: y - down, r: turn };
}

/** She leans back, or her head would hide what she draws. Her free arm swings out, and her elbow lifts as she reaches. */
const leans = (head: number, lift: number, back = 2) => ({
  body: back,
  head: head - back,
  leftArm: lift,
  ...{ rightArm: -2 * back, rightForearm: -8 * back, rightHand: -4 * back },
});

/** Her hand takes the crayon from the player, and drops it when the cat is done. */
const [taken, dropped] = [5, 122];
const inHand = { sx: 0.572, sy: 0.572 };

export const bodyBaby34drawcatface = draws({
  bounds: [-143.3, -186.2, 268.5, 464.6],
  wrists: {
    left: {
      0: { x: -62.2, y: 109.4, r: 0 },
      [taken]: { ease: 'inOut' },
      ...Object.fromEntries(frames(firstTouch, lastTouch).map((frame) => [frame, touches(frame)])),
      [lastTouch]: { ...touches(lastTouch), ease: 'inOut' },
      127: { x: -62.2, y: 109.4, r: 0 },
    },
  },
  order: [
    ...['leftThigh', 'leftShin', 'leftFoot', 'rightThigh', 'rightShin', 'rightFoot'],
    ...['slice', 'catHead', 'catEye', 'otherEye', 'catNose'],
    ...['leftArm', 'leftForearm', 'leftHand', 'body', 'dress', 'rightArm', 'rightForearm', 'rightHand'],
    ...['crayon', 'face', 'mouth', 'hair', 'leftEye', 'rightEye'],
  ],
  change: {
    slice: {
      turns: frames(firstTouch, headDone).map((frame) => ({
        mask: 'drawn',
        shape: { path: sliceAt(frame) },
        on: frame,
      })),
    },
    catHead: { part: 'catfacecopy5', inside: 'drawn', on: [firstTouch, 127] },
    catEye: { shape: catFeatures[0], on: [99, 127] },
    otherEye: { shape: catFeatures[1], on: [109, 127] },
    catNose: { shape: catFeatures[2], on: [lastTouch, 127] },
    leftHand: { still: { 0: 14, [taken]: 18, [dropped]: 14 } },
    crayon: {
      part: 'crayon',
      at: {
        0: { x: 17, y: 186, sx: 1.7, sy: 1.7, r: 149.3, ease: 'out' },
        [taken]: { x: -86.6, y: 109.3, ...inHand },
        [dropped]: { x: -83.2, y: 56.3, ...inHand, r: 212, ease: 'in' },
        // Where the room's own crayon takes over.
        127: { x: 2.1, y: 344.2, sx: 0.7225, sy: 0.7225, r: 266 },
      },
      on: [
        [0, taken - 1],
        [dropped, 126],
      ],
    },
    mouth: { still: { 0: 0, [firstTouch]: 5, 127: 0 } },
    leftEye: { part: 'leftEyeDrawing', synched: 0 },
    rightEye: { part: 'rightEyeDrawing', synched: 0 },
  },
  beats: [
    [0, {}],
    [9, { head: -3 }],
    [21, leans(9, 45)],
    [34, leans(12, 70, 3)],
    [46, leans(13, 70, 3)],
    [57, leans(14, 40, 3)],
    [69, leans(12, 5, 3)],
    [80, leans(7, 20)],
    [89, leans(9, 40)],
    [99, leans(2, 30)],
    [109, leans(-5, 20)],
    [lastTouch, leans(-2, 20)],
    [127, {}],
  ],
  scripts: {
    [firstTouch]: ({ game }) => game.startSound('paintSND', true),
    122: ({ game }) => game.endSound('paintSND'),
    127: ({ self, game }) => {
      self.stop();
      game.currentStep?.part('crayon').gotoAndStop(0);
      show(game, 'painting');
      game.startSound('laughSND', true);
      game.currentBaby?.gotoAndStop('laugh');
    },
  },
});
