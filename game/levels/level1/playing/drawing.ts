/** Zuli draws a cat on the wall. Her arm follows the crayon, and the line grows behind its tip. */
import { matrixOf } from '../../../../stage/placing';
import type { Key, Placement } from '../../../library/symbol';
import { eye, left, right } from '../../../rigs/baby/quarter/eye';
import { standing } from '../../../rigs/baby/quarter/rest';
import { catFeatures } from '../../../rigs/props/cat-drawing';
import { act, type Change, type Pose } from './acting';
import { drawnBy, end, type Point, round, start, tipAt, type Track, valueAt } from './crayon-trail';
import { face, withCrayon } from './wall';

/** Her eyes follow the crayon. */
export const leftEyeOnWall = eye(left, { ball: { x: -1.5, y: 8 } });
export const rightEyeOnWall = eye(right, { ball: { x: 12, y: 9 } });

/** How her hand turns as she draws. */
const turn: Track = [
  ...([[start, -115.7], [34, -87], [46, -52.3], [57, -60.6], [61, -53], [65, -54.7], [69, -102.3]] as const),
  ...([[73, -120.3], [80, -121], [89, -115.7], [99, -101.3], [107, -76.7], [109, -70.3], [end, -92.6]] as const),
];

const { leftHand, leftForearm, leftArm } = withCrayon;

/** The whole arm when the wrist is at a point and the hand turned. */
function reach(wrist: Point, turned: number): Record<'leftArm' | 'leftForearm' | 'leftHand', Key> {
  // Lengths of upper arm and forearm, and how far their pictures lie off the line from joint to joint.
  const [upper, lower, sleeve] = [50, 34, 39];
  const [x, y] = leftArm.at;
  const far = Math.min(Math.hypot(wrist.x - x, wrist.y - y), upper + lower);
  const bend = Math.acos((far ** 2 + upper ** 2 - lower ** 2) / (2 * far * upper));
  const raised = Math.atan2(x - wrist.x, wrist.y - y) - bend;
  const elbow = { x: x - upper * Math.sin(raised), y: y + upper * Math.cos(raised) };
  const [across, down] = [wrist.x - elbow.x, wrist.y - elbow.y];
  const share = sleeve / Math.hypot(across, down);
  const degrees = 180 / Math.PI;
  const swung = ((Math.atan2(-across, down) * degrees + 360) % 360) - 4.8;
  return {
    leftArm: { kx: raised * degrees + 5, ky: raised * degrees - 0.5 },
    leftForearm: { x: wrist.x - across * share, y: wrist.y - down * share, kx: swung, ky: swung - 179.2 },
    leftHand: { x: wrist.x, y: wrist.y, kx: turned + 180, ky: turned },
  };
}

/** The same while the crayon's tip is on the wall. */
function drawing(frame: number) {
  const turned = valueAt(turn, frame);
  const [, , sx, sy, , , , rx, ry] = leftHand.at;
  const tip = matrixOf([0, 0, sx, sy, 0, turned + 180, turned, rx, ry]).apply({ x: -2.3, y: 13.2 });
  const { x, y } = tipAt(frame);
  return reach({ x: x - tip.x, y: y - tip.y }, turned);
}

const strokes = Array.from({ length: end - start + 1 }, (_, i) => [start + i, drawing(start + i)] as const);
const follows = (part: 'leftArm' | 'leftForearm' | 'leftHand'): Change => {
  const at = withCrayon[part].at as Placement;
  return {
    at: {
      0: at,
      9: { ...reach({ x: -75.5, y: 65.8 }, -76)[part], ease: 'in' },
      ...Object.fromEntries(strokes.map(([frame, arm]) => [frame, arm[part]])),
      [end]: { ...strokes[strokes.length - 1][1][part], ease: 'out' },
      127: 'rest',
    },
  };
};

/** How far her free arm and her body swing out. */
const swung = (out: number): Pose => ({
  body: { kx: -13.7 + 3.2 * out },
  dress: { kx: 1.3 + 3.2 * out },
  rightArm: { x: 33.8 + 4 * out },
  rightForearm: { r: -22 * out, x: 56 + 6 * out },
  rightHand: { r: -30 * out, x: 43.5 + 23.4 * out, y: 114.3 + 1.5 * out },
});

const frames = Array.from({ length: round - start + 1 }, (_, i) => start + i);

export const bodyBaby34drawcatface = (() => {
  const clip = act(withCrayon, {
    bounds: standing,
    order: [
      ...['leftThigh', 'leftShin', 'leftFoot', 'rightThigh', 'rightShin', 'rightFoot', 'outline', 'eye', 'eye2', 'nose'],
      ...['leftArm', 'leftForearm', 'leftHand', 'body', 'dress', 'rightArm', 'rightForearm', 'rightHand'],
      ...['face', 'mouth', 'hair', 'leftEye', 'rightEye'],
    ],
    change: {
      mouth: { still: { 0: 0, 21: 5, 127: 0 } },
      leftEye: { turns: [{ on: [[0, 8], [122, 127]], play: { 0: 'free', 122: { synched: 7, once: true } } }, { part: 'leftEyeOnWall', on: [9, 121] }] },
      rightEye: { turns: [{ on: [[0, 8], [122, 127]], play: { 0: 'free', 122: { synched: 7, once: true } } }, { part: 'rightEyeOnWall', on: [9, 121] }] },
      leftArm: follows('leftArm'),
      leftForearm: follows('leftForearm'),
      leftHand: follows('leftHand'),
      outline: { part: 'catfacecopy5', on: [start, 127], inside: 'drawn' },
      eye: { shape: catFeatures[0], on: [99, 127] },
      eye2: { shape: catFeatures[1], on: [109, 127] },
      nose: { shape: catFeatures[2], on: [119, 127] },
    },
    beats: [
      [0, {}, 'in'],
      [9, face(-1.2, -5, -73.6), 'in'],
      [21, { ...face(9.3, 9.7, -73.2), ...swung(0.7) }],
      [34, { ...face(10.7, 11.8, -73), ...swung(1) }],
      [46, { ...face(10.7, 11.8, -73), ...swung(1) }],
      [57, { ...face(0.8, 0, -73.6), ...swung(1) }],
      [69, { ...face(-2.5, -4.5, -73.4), ...swung(1) }],
      [80, { ...face(2.8, 1.9, -73.5), ...swung(0.85) }],
      [89, { ...face(9.3, 9.7, -73.2), ...swung(0.7) }],
      [99, { ...face(4.5, 2.7, -73.5), ...swung(0.7) }],
      [109, { ...face(-2.7, -8.5, -73.4), ...swung(0.7) }],
      [119, { ...face(0.3, -4.1, -73.6), ...swung(0.7) }, 'out'],
      [127, {}],
    ],
    scripts: {
      21: ({ game }) => game.startSound('paintSND', true),
      122: ({ game }) => game.endSound('paintSND'),
      127: ({ self, game }) => {
        self.stop();
        game.currentStep?.part('crayon').gotoAndStop(0);
        if (game.currentStep) game.currentStep.part('painting').visible = true;
        game.startSound('laughSND', true);
        game.currentBaby?.gotoAndStop('laugh');
      },
    },
  });
  return { ...clip, layers: [...frames.map((frame) => ({ mask: 'drawn', on: frame, shape: { path: drawnBy(frame), fill: '#fff' } })), ...clip.layers] };
})();
