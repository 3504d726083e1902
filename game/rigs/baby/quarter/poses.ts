/**
 * Zuli's moods in the three-quarter view. Each is data of its own, so that a level can show it with other things on her
 * or in her hands: `pose(stained, tense)`.
 */
import { type Difference, pose } from '../../../craft/rig';
import { once } from '../../../craft/symbol';
import { ahead, aside, eachEye } from '../looks';
import { rubbing, wringing } from './gestures';
import { face, rest, standing } from './rest';

/** She breathes, and her head sways a little. */
export const calm = {
  bounds: [-143.2, -186.2, 268.4, 431.4],
  pace: [22, 48, 72, 96],
  peak: {
    leftArm: { y: 32.7 },
    leftForearm: { y: 76.9 },
    leftHand: { y: 108.4 },
    body: { y: 128.6 },
    dress: { x: 1.5, y: 111.5 },
    rightArm: { y: 28.3 },
    rightForearm: { y: 70.6 },
    rightHand: { y: 113.8 },
    face: { r: 3.5, x: 1.8, y: -73.1 },
    mouth: { kx: 18.9, ky: -163, x: -18.2 },
    hair: { rx: 0.1, kx: -6.3, ky: 174.2, x: -1.1, y: -99.1 },
    leftEye: { kx: -7.1, ky: -4.3, x: -55.1, y: -51 },
    rightEye: { kx: 3.9, ky: -176.1, x: 19.9, y: -50.5 },
  },
} satisfies Difference;

/** When nobody wants anything of her for a while, she looks at what goes on beside her. */
export const [leftEyeWanders, rightEyeWanders] = eachEye(210, [
  [0, ahead],
  [84, ahead, once(2)],
  [90, aside, once(8)],
  [130, aside, once(2)],
  [136, ahead, once(8)],
  [168, ahead],
]);
export const idle = {
  ...calm,
  change: {
    mouth: { part: 'zulisSmile', still: undefined },
    leftEye: { part: 'leftEyeWanders' },
    rightEye: { part: 'rightEyeWanders' },
  },
} satisfies Difference;
export const bodyBaby34normal = pose(rest, idle);

/** She waits for her wish: what the watching and the tense Zuli have in common. */
const waiting = (mouth: number, leftEye: string, rightEye: string) => ({
  face: { at: { x: -1.5 } },
  mouth: { still: mouth, at: { x: -19.3, sx: 1.403, sy: 1.232 } },
  hair: { at: { x: -5.3 } },
  leftEye: { part: leftEye, at: { x: -57.6 } },
  rightEye: { part: rightEye, at: { x: 17.4 } },
});
const breath = {
  leftArm: { sy: 1.24, kx: 6.1, y: 30.9 },
  body: { sy: 1.2, kx: -13.6, y: 127.8 },
  dress: { sy: 1.53, y: 110 },
  rightArm: { rx: -0.1, ry: -26.9, sx: 1.08, sy: 1.24, kx: -17.7, ky: 161.9, x: 33.9, y: 26.3 },
  rightForearm: { sy: 1.23, kx: 9, ky: -170, y: 69.2 },
  rightHand: { sx: 1.21, sy: 1.19, kx: 18.7, ky: -160.9, y: 112.9 },
};

/** In good spirits, she glances about. */
export const watching = {
  bounds: standing,
  change: waiting(1, 'Eyebkinkwatch', 'Eyeblinkwacth1'),
  pace: [17, 38, 56, 74, 86, 99],
  peak: {
    ...breath,
    leftForearm: { y: 75.9 },
    leftHand: { y: 107.4 },
    face: { sy: 1.51, r: 0, kx: 2.7, ky: 2.6, x: 0.2, y: -75.8 },
    mouth: { sx: 1.43, sy: 1.25, kx: 18.1, ky: -163.9, x: -18.9, y: -12.6 },
    hair: { rx: 0.1, sy: 0.93, kx: -7.2, ky: 173.4, x: -3, y: -101.6 },
    leftEye: { sy: 0.95, kx: -7.8, ky: -4.8, x: -56.6, y: -52.8 },
    rightEye: { sy: 1, kx: 3.3, ky: -176.8, x: 18.5, y: -53.1 },
  },
} satisfies Difference;
export const bodyBaby34watch = pose(rest, watching);

/** Nobody has come yet: she begins to worry. Her head sinks between her shoulders. */
export const tense = {
  bounds: standing,
  stance: face(-5, 3.8, -64),
  change: {
    mouth: { still: 3, at: { sx: 1.87, sy: 1.64 } },
    leftEye: { part: 'Eyebkinkwatchtense' },
    rightEye: { part: 'Eyeblinkwacthtense1' },
  },
  gestures: [wringing],
  pace: [7, 14, 36, 48, 60, 74, 86, 99],
  peak: { ...breath, leftForearm: { y: 76.4 }, leftHand: { y: 107.9 }, ...face(-7, 1, -65) },
} satisfies Difference;
export const bodyBaby34tense_ = pose(rest, tense);

/** She sobs with her head bowed: her whole upper body heaves. */
export const sobbing = {
  bounds: standing,
  stance: face(-5, 3.8, -63.8),
  change: {
    mouth: { still: 3, at: { sx: 2, sy: 1.76 } },
    leftEye: { part: 'Eyebkinksobbing' },
    rightEye: { part: 'Eyeblinksobbing1' },
  },
  gestures: rubbing,
  pace: [6, 13, 33, 40, 46, 53, 59, 66, 78, 99],
  peak: {
    leftArm: { ry: -25.5, sy: 1.25, kx: 6.1, y: 29.5 },
    leftForearm: { y: 74.9 },
    leftHand: { y: 106.4 },
    body: { sy: 1.2, kx: -13.5, y: 127 },
    dress: { sy: 1.54, y: 109.1 },
    rightArm: { rx: -0.1, sx: 1.08, sy: 1.25, kx: -17.6, ky: 161.9, x: 33.9, y: 25.1 },
    rightForearm: { sy: 1.23, kx: 8.9, ky: -170, y: 68.1 },
    rightHand: { sx: 1.21, sy: 1.19, kx: 18.6, ky: -160.9, y: 112 },
    ...face(-3, 5, -67.8),
  },
} satisfies Difference;
export const bodyBaby34sobing = pose(rest, sobbing);

/** She cries out loud, and her fists swing before her chest. */
export const crying = {
  bounds: [-143.2, -186.2, 268.4, 431.4],
  change: {
    leftArm: { at: [-38.1, 33.3, 0.942, 1.184, 0, 21.3, 15.7, 0, -25.4] },
    leftForearm: { at: [-55.2, 87.8, 0.994, 0.973, 0, 127.9, -51.3, -1.9, -25.4] },
    leftHand: { still: 1, at: [-81.1, 54.6, 1.144, 1.144, 0, 66.9, -113.1, -10.1, -10.9] },
    rightForearm: { at: [47.6, 87.4, 1.094, 1.106, 0, -130.8, -131.6, -0.3, -24.9] },
    rightHand: { still: 1, at: [77.5, 40.1, 1.204, 1.173, -66.2, 0, 0, -0.4, -13.5] },
    face: { at: { y: -73.7 } },
    mouth: { still: 2 },
    leftEye: { part: 'Eye02copy', at: [-56.2, -50.3, 0.795, 0.964, 0, -8.1, -5.3] },
    rightEye: { part: 'Eye01copy', at: [15.2, -51.9, 0.956, 1.017, 0, 1.9, -178.1] },
  },
  beat: [4, 8],
  peak: {
    leftArm: { sy: 1.19, kx: 27.1, ky: 21.6, x: -37.3, y: 32.6 },
    leftForearm: { rx: -2, sx: 1, sy: 0.97, kx: 159.4, ky: -20.1, x: -62.7, y: 86 },
    leftHand: { sx: 1.15, kx: 132.9, ky: -46.8, x: -69.3, y: 48.6 },
    body: { sx: 1.19, sy: 1.19, kx: -13.5, x: 15.3, y: 128.7 },
    dress: { sy: 1.52, kx: 1.6, x: 2, y: 111 },
    rightArm: { rx: -0.1, sx: 1.08, sy: 1.23, kx: -23.8, ky: 155.8, x: 34.6, y: 28 },
    rightForearm: { ry: -25, sx: 1.09, sy: 1.11, kx: -151.7, ky: -152.3, x: 56.1, y: 85.2 },
    rightHand: { r: -131.4, x: 63.3, y: 39 },
    face: { sy: 1.53, r: 0, kx: 4.7, ky: 4.5, x: 4.5, y: -74.3 },
    mouth: { sx: 1.33, sy: 1.17, kx: 20.6, x: -16.8, y: -11.1 },
    hair: { rx: 0.1, sx: 1.08, sy: 0.94, kx: -5, ky: 175.2, x: 2.2, y: -100.5 },
    leftEye: { sx: 0.8, sy: 0.97, kx: -3.4, ky: -0.8, x: -51.3, y: -54.1 },
    rightEye: { sy: 1.02, kx: 5.1, ky: -175.1, x: 19.9, y: -51.6 },
  },
} satisfies Difference;
export const bodyBaby34cry = pose(rest, crying);
