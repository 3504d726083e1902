/** Zuli beside herself with joy, from the front: she laughs, flies hearts and claps. */
import { type Difference, pose } from '../../../craft/rig';
import { headOnNeck, lowerBody, nose, rest, standing } from './rest';

const eyes = { part: 'laughingEyes' };

export const zuliLaughs = pose(rest, {
  bounds: standing,
  order: [
    ...lowerBody,
    ...['leftArm', 'rightArm', 'dress', 'leftForearm', 'leftHand', 'rightForearm', 'rightHand'],
    ...['head', 'nose', 'mouth', 'eyes'],
  ],
  change: { head: headOnNeck, nose, mouth: { still: 7, at: [-1.9, -4.3, 0.95, 0.95] }, eyes },
  beat: [5, 10],
  peak: {
    body: { sy: 1.06, y: 39.4 },
    leftArm: { sy: 1, kx: 18, ky: 13.9, y: 28.2 },
    rightArm: { sy: 1, kx: -21.5, ky: -18.4, y: 34.4 },
    dress: { sy: 1, y: 62.5 },
    leftForearm: { y: 69.6 },
    rightForearm: { y: 69.6 },
    leftHand: { kx: -14, ky: 165.8, x: -56.9, y: 115.7, ry: -14.2 },
    rightHand: { y: 110.4, ry: -14.3 },
    head: { r: 1.9, x: -1, y: 21.9, rx: -1 },
    nose: { r: 1.9, x: 1, y: -30.3 },
    mouth: { r: 1.9, x: -1, y: -7.9 },
    eyes: { r: 1.9, x: 6.9, y: -60.2 },
  },
});

const beaming = { still: 7, at: [-1.9, -7.3, 0.966, 0.801] } as const;

/** The face of the happy and the clapping Zuli at the peak of each bounce. */
const bounce = {
  body: { y: 40.2 },
  dress: { y: 63.2 },
  head: { r: 1.5, x: -1.1, y: 23.3, rx: -0.8 },
  nose: { r: 1.5, x: 0.9, y: -31.2 },
  mouth: { sy: 0.97, r: 1.5, x: -1, y: -8.8 },
};

/** They fly from behind her head, so that none crosses her laughing face. */
export const hearts = {
  heart1: { part: 'Heart001', at: [-52, -128, 0.55, 0.6, 16] },
  heart2: { part: 'Heart001', at: [-86, -62, 0.45, 0.5, -34] },
  heart3: { part: 'Heart001', at: [84, -72, 0.5, 0.55, 0, 26, -154] },
  heart4: { part: 'Heart001', at: [34, -138, 0.5, 0.55, 0, -8, 172] },
} as const;

/** All is well. */
export const bodyBabylaughfinal = pose(rest, {
  bounds: standing,
  order: [
    ...[...Object.keys(hearts), ...lowerBody],
    ...['leftArm', 'rightArm', 'dress', 'leftForearm', 'rightForearm', 'rightHand', 'head', 'leftHand'],
    ...['nose', 'mouth', 'eyes'],
  ],
  change: {
    leftForearm: { at: [-63.9, 71.3, 1, 1, 0, 0, 0, -0.1, -26.7] },
    rightForearm: { at: [61.7, 71.3, 1, 1, 0, 0, 180, -0.1, -26.7] },
    head: headOnNeck,
    nose,
    mouth: beaming,
    eyes,
    ...hearts,
  },
  beat: [5, 10],
  peak: {
    ...bounce,
    leftArm: { y: 29 },
    rightArm: { y: 35.3 },
    leftForearm: { y: 70.6 },
    rightForearm: { y: 70.6 },
    rightHand: { y: 111.5 },
    leftHand: { y: 116.7 },
    eyes: { r: 1.7, x: 6.3, y: -61.2 },
  },
});

export const clapping = {
  bounds: standing,
  order: [
    ...lowerBody,
    ...['leftArm', 'rightArm', 'dress', 'leftForearm', 'rightForearm', 'head', 'nose', 'mouth', 'eyes'],
    ...['leftHand', 'rightHand'],
  ],
  change: {
    // A little shorter than hanging, or the elbows would stick out below the forearms.
    leftArm: { at: [-34.9, 30.2, 0.999, 0.94, 0, 18.1, 13.8, 9.7, -27.9] },
    rightArm: { at: [35.7, 36.5, 0.996, 0.93, 0, -21.6, -20.9, -8, -25.9] },
    leftForearm: { at: [-73.6, 78.2, 1, 1.257, -103.6, 0, 0, 0, -26.7] },
    rightForearm: { at: [71.7, 77.3, 1, 1.142, 0, 98.3, -81.7, -0.1, -26.7] },
    leftHand: { still: 5, at: [-15.1, 54.8, 1, 1, 150.1, 0, 0, 6.3, -14.3] },
    rightHand: { still: 1, at: [23.3, 63.1, 1, 1, 127.3, 0, 0, 6.2, -14.3] },
    head: headOnNeck,
    nose,
    mouth: beaming,
    eyes,
  },
  beat: [5, 10],
  peak: {
    ...bounce,
    leftArm: { sy: 0.95, kx: 15.6, ky: 11.4, x: -34.8, y: 28.7, rx: 9.8 },
    rightArm: { sx: 1, sy: 0.91, kx: -15.2, ky: -15.8, x: 35.8, y: 35.1, rx: -7.8, ry: -26 },
    leftForearm: { x: -71, y: 78.3 },
    rightForearm: { sy: 1.19, kx: 99.9, x: 65.7, y: 77 },
    leftHand: { r: 176.6, x: -9.9, y: 54.9, rx: 6.2, ry: -14.4 },
    rightHand: { r: 119.1, x: 13.5, y: 59.9 },
    eyes: { r: 1.7, x: 6.3, y: -60 },
  },
} satisfies Difference;

export const zuliClaps = {
  ...pose(rest, clapping),
  // Her palms meet when `clapSound` is heard.
  loop: pose(rest, { ...clapping, beat: [5, 11, 16, 22, 27, 33, 38, 40] }),
};
