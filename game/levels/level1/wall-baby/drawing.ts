/** Zuli draws a cat on the wall. Her arm follows the crayon, and the line grows behind its tip. */
import { matrixOf, placed } from '../../../../stage';
import { act, type Change, type Pose } from '../../../craft/acting';
import { show } from '../../../craft/scene';
import { type Key, once } from '../../../craft/symbol';
import { eye, left, right } from '../../../rigs/baby/quarter/eye';
import { face, rest, standing } from '../../../rigs/baby/quarter/rest';
import { catFeatures } from '../../../rigs/props/cat-drawing';
import { withCrayon } from './crayon';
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

const watching = (eyeOnWall: string): Change => ({
  turns: [
    {
      on: [
        [0, 8],
        [122, 127],
      ],
      play: { 0: { synched: 0 }, 122: once(7) },
    },
    { part: eyeOnWall, on: [9, 121], synched: 9 },
  ],
});

type Arm = Record<'leftArm' | 'leftForearm' | 'leftHand', Key>;

/** How her arm lies when it brings the hand to a point. */
function reach(x: number, y: number, turn: number): Arm {
  // From shoulder to elbow, from elbow to wrist, and how much of the forearm's picture there is above the wrist.
  const [upper, fore, picture] = [50, 34, 39];
  const [left, top] = withCrayon.leftArm.at;
  const far = Math.min(Math.hypot(x - left, y - top), upper + fore);
  const bend = Math.acos((far ** 2 + upper ** 2 - fore ** 2) / (2 * far * upper));
  const lift = Math.atan2(left - x, y - top) - bend;
  const [right, down] = [x - left + upper * Math.sin(lift), y - top - upper * Math.cos(lift)];
  const share = picture / Math.hypot(right, down);
  // The pictures don't lie quite along the bones.
  const arm = (lift * 180) / Math.PI + 5;
  const forearm = ((Math.atan2(-right, down) * 180) / Math.PI + 355) % 360;
  return {
    leftArm: { kx: arm, ky: arm - 5.5 },
    leftForearm: { x: x - right * share, y: y - down * share, kx: forearm, ky: forearm - 179.2 },
    leftHand: { x, y, kx: turn + 180, ky: turn },
  };
}

/** The same when the crayon touches the wall. */
function draw(frame: number): Arm {
  const { x, y, turn } = crayonAt(frame);
  const [, , sx, sy, , , , rx, ry] = withCrayon.leftHand.at;
  const tip = matrixOf([0, 0, sx, sy, 0, turn + 180, turn, rx, ry]).apply({ x: -2.3, y: 13.2 });
  return reach(x - tip.x, y - tip.y, turn);
}

const windUp = reach(-75.5, 65.8, -76);
const strokes = frames(firstTouch, lastTouch).map((frame) => [frame, draw(frame)] as const);
const follows = (part: keyof Arm): Change => ({
  at: {
    0: { ...placed(withCrayon[part].at), ease: 'in' },
    9: { ...windUp[part], ease: 'in' },
    ...Object.fromEntries(strokes.map(([frame, arm]) => [frame, arm[part]])),
    [lastTouch]: { ...draw(lastTouch)[part], ease: 'inOut' },
    // Her arm hangs again, as when she laughs.
    127: rest[part].at,
  },
});

/** Her free arm swings out with her dress. */
const leaning = (out: number): Pose => ({
  body: { kx: -13.7 + 3.2 * out },
  dress: { kx: 1.3 + 3.2 * out },
  rightArm: { x: 33.8 + 4 * out },
  rightForearm: { r: -22 * out, x: 56 + 6 * out },
  rightHand: { r: -30 * out, x: 43.5 + 23.4 * out, y: 114.3 + 1.5 * out },
});

export const bodyBaby34drawcatface = act(withCrayon, {
  bounds: standing,
  order: [
    ...['leftThigh', 'leftShin', 'leftFoot', 'rightThigh', 'rightShin', 'rightFoot'],
    ...['slice', 'catHead', 'catEye', 'otherEye', 'catNose'],
    ...['leftArm', 'leftForearm', 'leftHand', 'body', 'dress', 'rightArm', 'rightForearm', 'rightHand'],
    ...['face', 'mouth', 'hair', 'leftEye', 'rightEye'],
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
    leftArm: follows('leftArm'),
    leftForearm: follows('leftForearm'),
    leftHand: follows('leftHand'),
    mouth: { still: { 0: 0, [firstTouch]: 5, 127: 0 } },
    leftEye: watching('leftEyeOnWall'),
    rightEye: watching('rightEyeOnWall'),
  },
  beats: [
    [0, {}, 'in'],
    [9, face(-1.2, -5, -73.6), 'in'],
    // She leans back, or her head would hide what she draws.
    [21, { ...face(11, 16, -73), ...leaning(0.7) }],
    [34, { ...face(14, 24, -71.5), ...leaning(1) }],
    [57, { ...face(16, 28, -71), ...leaning(1) }],
    [69, { ...face(14, 24, -71.5), ...leaning(1) }],
    [80, { ...face(9, 14, -73), ...leaning(0.85) }],
    [89, { ...face(11, 16, -73), ...leaning(0.7) }],
    [99, { ...face(4.5, 2.7, -73.5), ...leaning(0.7) }],
    [109, { ...face(-2.7, -8.5, -73.4), ...leaning(0.7) }],
    [119, { ...face(0.3, -4.1, -73.6), ...leaning(0.7) }, 'out'],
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
