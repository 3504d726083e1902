/** Zuli beside herself with joy, in the three-quarter view: she laughs, flies hearts and claps. Data as in poses.ts. */
import { type Difference, pose } from '../../../craft/rig';
import { rest, standing } from './rest';

/** Her body at the height of a bounce, which goes a little higher when she is happy than when she laughs. */
const bounce = (higher: number) => ({
  leftArm: { rx: 0.1, sy: 1.24, kx: 6.7, ky: 1.2, x: -36.1, y: 30 - higher },
  leftForearm: { x: -40, y: 74.9 },
  leftHand: { x: -61.2, y: 106.4 },
  body: { sy: 1.2, kx: -13, ky: -176, x: 15.7, y: 127.5 - higher },
  dress: { sy: 1.53, kx: 1.9, ky: 1.5, x: 2.6, y: 109.4 - higher },
  rightArm: { rx: 0.1, ry: -26.9, sx: 1.08, sy: 1.24, kx: -17.1, ky: 162.6, x: 35.6, y: 26.3 - higher },
  rightForearm: { ry: -25, sy: 1.22, kx: 9.6, ky: -169.4, x: 57.4, y: 69.2 - higher },
  rightHand: { sx: 1.21, sy: 1.18, kx: 19.3, ky: -160.3, x: 44.5, y: 112.8 - higher },
});

export const laughing = {
  bounds: standing,
  change: {
    leftThigh: { at: { y: 94.2 } },
    rightThigh: { at: { y: 96 } },
    face: { at: { x: -1.5, y: -73.7 } },
    mouth: { still: 1, at: { sx: 1.403, sy: 1.232 } },
    leftEye: { part: 'leftEyeLaughing', at: { x: -57.6 } },
    rightEye: { part: 'rightEyeLaughing', at: { y: -51.8 } },
  },
  beat: [6, 12],
  peak: {
    ...bounce(0),
    face: { r: 4.7, x: 4.4, y: -75.7 },
    mouth: { sx: 1.4, sy: 1.23, kx: 19.8, ky: -162, x: -16.7, y: -12.8 },
    hair: { rx: 0.1, sy: 0.94, kx: -5.1, ky: 175.2, x: 2, y: -101.8 },
    leftEye: { sy: 0.97, kx: -6, ky: -3.1, x: -53, y: -54.8 },
    rightEye: { kx: 5, ky: -175, x: 22.1, y: -52.9 },
  },
} satisfies Difference;

export const zuliLaughsAside = pose(rest, laughing);

const hearts = {
  heart1: { part: 'Heart01', at: [-48, -140, 0.5, 0.55, 16] },
  heart2: { part: 'Heart01', at: [-76, -78, 0.42, 0.47, -34] },
  heart3: { part: 'Heart01', at: [72, -62, 0.48, 0.53, 0, 26, -154] },
  heart4: { part: 'Heart01', at: [40, -142, 0.5, 0.55, 0, -8, 172] },
} satisfies Difference['change'];

/** All is well: hearts fly from behind her head, which tilts as far as it goes. */
export const happy = {
  bounds: [-143.2, -186.3, 268.4, 431.5],
  order: [...Object.keys(hearts), ...Object.keys(rest)],
  change: {
    face: { at: { y: -73.7 } },
    mouth: { still: 1, at: { x: -19.1, y: -9.8, sx: 1.403, sy: 1.152 } },
    hair: { at: { x: -5.1, y: -99.6 } },
    leftEye: { part: 'leftEyeLaughing', at: { y: -49.8 } },
    rightEye: { part: 'rightEyeLaughing', at: { x: 17.6, y: -51.8 } },
    ...hearts,
  },
  beat: [6, 12],
  peak: {
    ...bounce(1),
    face: { sy: 1.55, r: 7.3, x: 9.3, y: -77.6 },
    mouth: { sx: 1.43, sy: 1.33, kx: 22.5, ky: -159.1, x: -14.7, y: -16.3 },
    hair: { rx: 0.1, sy: 0.95, kx: -2.4, ky: 177.9, x: 8.4, y: -105 },
    leftEye: { sy: 0.97, kx: -3.3, ky: -0.5, x: -48.8, y: -60.3 },
    rightEye: { sy: 1.02, kx: 7.7, ky: -172.3, x: 26.1, y: -54.7 },
  },
} satisfies Difference;
export const bodyBaby34happyhart = pose(rest, happy);

/** Her hands meet before her chest once a pass. */
export const clapping = {
  bounds: standing,
  order: [
    ...['leftThigh', 'leftShin', 'leftFoot', 'rightThigh', 'rightShin', 'rightFoot'],
    ...['leftArm', 'body', 'dress', 'leftForearm', 'rightArm', 'face', 'mouth', 'hair', 'leftEye', 'rightEye'],
    ...['rightForearm', 'leftHand', 'rightHand'],
  ],
  change: {
    leftArm: { at: [-39, 29.9, 0.942, 1.191, 0, 22.8, 17.2, 0.1, -25.4] },
    leftForearm: { still: 1, at: [-67.9, 85.4, 1.009, 1.063, 0, -137.5, -138.3, -1.4, -24.9] },
    leftHand: { still: 5, at: [-33.2, 53.6, 1.045, 1.045, 0, 98.3, -81.7, -10, -10.9] },
    rightArm: { at: [34.6, 28.8, 1.082, 1.229, 0, -6.8, 173.2, 0, -26.8] },
    rightForearm: { at: [52.7, 91.2, 1.036, 1.4, 0, 127.9, -51.3, -0.3, -25] },
    rightHand: { still: 16, at: [14.2, 47.5, 1.222, 1.222, 0, 135.4, -44.6, -0.3, -13.5] },
    face: { at: { x: -1.5 } },
    mouth: { still: 5, at: { x: -19.7 } },
    leftEye: { part: 'leftEyeLaughing', at: { x: -57.6 } },
    rightEye: { part: 'rightEyeLaughing' },
  },
  beat: [5, 10],
  peak: {
    leftArm: { rx: 0.2, ry: -25.5, sy: 1.2, kx: 16.4, ky: 10.8, x: -38.1, y: 28.4 },
    body: { sy: 1.19, kx: -12.9, ky: -176, x: 15.8, y: 127.2 },
    dress: { sy: 1.52, kx: 2, ky: 1.5, x: 2.6, y: 109.2 },
    leftForearm: { rx: -1.5, sy: 1.15, kx: -118.5, ky: -119.3, x: -63.9, y: 85 },
    rightArm: { sy: 1.26, kx: 3.2, ky: 183.2, x: 38.8, y: 27.6 },
    face: { r: 3.7, x: 1.7, y: -75.8 },
    mouth: { sx: 1.34, sy: 1.17, kx: 18.8, ky: -163, x: -18.7, y: -12.5 },
    hair: { rx: 0.1, sy: 0.94, kx: -6.1, ky: 174.2, x: -1.1, y: -101.8 },
    leftEye: { sy: 0.97, kx: -7.1, ky: -4.1, x: -55.1, y: -53.7 },
    rightEye: { kx: 4, ky: -176, x: 19.9, y: -53.2 },
    rightForearm: { rx: -0.5, ry: -24.9, sy: 1.47, kx: 114.3, ky: -64.9, x: 47.1, y: 90.7 },
    leftHand: { rx: -10.2, kx: 106.5, ky: -73.5, x: -15.8, y: 67.6 },
    rightHand: { rx: -0.4, ry: -13.3, sx: 1.16, sy: 1.16, kx: 122.3, ky: -57.7, x: -2.1, y: 59.1 },
  },
} satisfies Difference;
export const bodyBaby34claping = pose(rest, clapping);
