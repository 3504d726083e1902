/** Zuli wipes her cat off the wall: first its face, then once round its head. */
import { skeleton, withMore } from '../../../craft/bones';
import { type Point, turned } from '../../../craft/places';
import { eye, left, right } from '../../../rigs/baby/quarter/eye';
import { bones, reach } from '../../../rigs/baby/quarter/joints';
import { rest } from '../../../rigs/baby/quarter/rest';
import { catFeatures } from '../../../rigs/props/cat-drawing';

/** The middle of the cat's head, and how far away its outline is. */
const cat = { x: -105, y: 32, across: 30, down: 50 };
/** A point in a direction from there. Zero degrees are right, a quarter turn on is down. */
function towards(degrees: number, far: number): Point {
  const angle = (degrees * Math.PI) / 180;
  return [cat.x + far * cat.across * Math.cos(angle), cat.y + far * cat.down * Math.sin(angle)];
}

/** On the first of these frames the face is gone; from the second on the head goes; on the last the wall is clean. */
const [faceless, round, clean] = [28, 47, 106];
/** Where the cloth has come round the head by then: from the chin to the right, up, over the ears and down again. */
const way = [
  [round, 130],
  [58, 30],
  [70, -30],
  [81, -62],
  [93, -140],
  [clean, -230],
] as const;
const arrival = way[way.length - 1][1];
function direction(frame: number): number {
  const next = way.findIndex(([reached], i) => i > 0 && reached >= frame);
  const [[from, start], [to, end]] = [way[next - 1], way[next]];
  return start + ((end - start) * (frame - from)) / (to - from);
}
const rounds = Array.from({ length: clean - round + 1 }, (_, i) => round + i);

/** What is left of the cat: a slice from the cloth to where it will arrive. */
function leftAt(frame: number): string {
  const rim: Point[] = [[cat.x, cat.y], towards(direction(frame), 2)];
  for (let degrees = direction(frame); degrees > arrival; degrees -= 15) rim.push(towards(degrees, 2));
  return `M${[...rim, towards(arrival, 2)].map(([x, y]) => `${x.toFixed(1)} ${y.toFixed(1)}`).join('L')}Z`;
}
// When the cloth arrives nothing is left.
const slices = Object.fromEntries(
  rounds
    .slice(0, -1)
    .map((frame) => [`slice${frame}`, { mask: 'leftOver', shape: { path: leftAt(frame) }, on: frame }]),
);

const wiper = {
  ...rest,
  leftHand: { ...rest.leftHand, still: 28, at: [-62.2, 109.4, 1.144, 1.144, 0, 0, 0, 0, -12] },
  emptyHand: rest.leftHand,
} as const;
const wipes = skeleton(wiper, withMore(bones, { leftHand: ['emptyHand'] }));

/** The middle of the cloth, seen from her wrist while her hand points down. */
const cloth = [-14, 42] as const;
/** She leans back the farther, the higher the cloth is. Her head would hide what she does. */
function rubs([x, y]: Point) {
  const up = (cat.y - y) / cat.down;
  const lean = 3 + up;
  // Her hand goes with her forearm.
  const turn = 105 + 45 * up;
  const [right, down] = turned(cloth, [0, 0], turn);
  return {
    ...reach('left', [x - right, y - down], 10, turn, lean),
    body: { r: lean, x: 2 },
    head: { r: 3 + 4 * up, x: 4 + 2 * up },
    ...{ rightArm: -6 - 3 * up, rightForearm: -18 - 6 * up, rightHand: -8 },
  };
}
/** Round the head it also goes a little to and fro. */
const rubsOn = (frame: number) => rubs(towards(direction(frame), 1 + 0.12 * Math.sin(frame)));

/** Her eyes follow the cloth. */
const onCloth = (x: number) => ({
  frames: 128,
  ball: {
    7: { x, y: 8 },
    ...Object.fromEntries(
      rounds.map((frame) => [frame, { x, y: 7 + 3 * Math.sin((direction(frame) * Math.PI) / 180) }]),
    ),
    114: 'rest' as const,
  },
});
export const leftEyeOnCloth = eye(left, onCloth(-3.1));
export const rightEyeOnCloth = eye(right, onCloth(14.4));

/** Behind her back she puts the cloth away. */
const away = 118;

export const bodyBaby34rubbingwall = wipes({
  bounds: [-153.4, -186.2, 278.5, 431.6],
  order: [
    ...['leftThigh', 'leftShin', 'leftFoot', 'rightThigh', 'rightShin', 'rightFoot'],
    ...[...Object.keys(slices), 'catHead', 'catFace'],
    ...['leftArm', 'leftForearm', 'leftHand', 'emptyHand', 'body', 'dress', 'rightArm', 'rightForearm', 'rightHand'],
    ...['face', 'mouth', 'hair', 'leftEye', 'rightEye'],
  ],
  change: {
    ...slices,
    catHead: { part: 'catfacecopy5', inside: 'leftOver', on: [0, clean - 1] },
    catFace: { shape: catFeatures, on: [0, faceless - 1] },
    leftHand: { on: [0, away - 1] },
    emptyHand: { on: [away, 127] },
    mouth: { still: { 0: 0, 8: 5, 118: 0 } },
    leftEye: { part: 'leftEyeOnCloth', synched: 0 },
    rightEye: { part: 'rightEyeOnCloth', synched: 0 },
  },
  beats: [
    [0, reach('left', [-74, 62], 30, 40)],
    [8, rubs([-112, 54])],
    [13, rubs([-90, 46])],
    [18, rubs([-118, 54])],
    [23, rubs([-92, 46])],
    [faceless, rubs([-104, 52])],
    [38, rubs([-128, 40])],
    ...rounds.map((frame) => [frame, rubsOn(frame), 'linear'] as const),
    [away, { ...reach('left', [-10, 90]), body: 1 }],
    [127, {}],
  ],
  scripts: {
    [clean]: ({ game }) => game.endSound('wallCleanSND'),
    127: ({ self, game }) => {
      self.stop();
      game.showHintF('h_dustbin', { x: 530, y: 170 });
      game.currentStep?.part('wallzuli').gotoAndStop('normal');
    },
  },
});
