/**
 * Zuli's moods from the front while she stands and waits. Each is data of its own, so that a level can show it with other
 * things on her or in her hands: `pose(stained, tense)`.
 */
import { type Difference, pose } from '../../../craft/rig';
import { rubbing, wringing } from './gestures';
import { head, lowerBody, rest, standing } from './rest';

/** She breathes, and her head sways a little. */
export const calm = {
  bounds: standing,
  pace: [22, 50, 74, 100],
  peak: {
    body: { sx: 1.18, sy: 1.06, y: 41.1 },
    leftArm: { y: 29.7 },
    rightArm: { y: 36.1 },
    dress: { y: 63.9 },
    head: { r: 2.7, x: 5.1, y: -81.3 },
    mouth: { r: 2.7, x: -0.5 },
    eyes: { r: 2.7, x: 8.2, y: -56.5 },
    rightForearm: { y: 70.9 },
    leftForearm: { y: 70.6 },
    rightHand: { y: 112.2 },
    leftHand: { y: 117.4 },
  },
} satisfies Difference;
export const bodyBabynormal = pose(rest, { ...calm, whole: true });

/** The whole figure takes a slow breath. */
const breath = {
  body: { sy: 1.06, y: 40 },
  leftArm: { y: 29.3 },
  rightArm: { y: 35.6 },
  dress: { sy: 1, y: 63.2 },
  leftForearm: { y: 70.9 },
  rightForearm: { y: 70.9 },
  rightHand: { y: 112.1 },
  leftHand: { y: 117.2 },
  head: { y: -82.7 },
  mouth: { y: -5.5 },
  eyes: { y: -58.1 },
};

/** Her shoulders hop, her arms swing out, and her head tips to one side. */
const eager = {
  body: { sy: 1.09, y: 37.4 },
  leftArm: { y: 26.2 },
  rightArm: { y: 32.5 },
  dress: { sy: 1.01, y: 60.4 },
  leftForearm: { x: -65, y: 67.4, r: 9 },
  rightForearm: { x: 62.8, y: 67.4, kx: -9, ky: 171 },
  leftHand: { x: -65.2, y: 113, kx: -5, ky: 175 },
  rightHand: { x: 63.5, y: 107.8, r: -9 },
  ...head(5, 7, -85.5),
};

/** She waits for her wish in good spirits, glances about and can hardly keep still. */
export const watching = {
  bounds: standing,
  change: { mouth: { still: 7 }, eyes: { part: 'Babyst4happy' } },
  pace: [7, 14, 21, 28, 52, 76],
  peak: eager,
} satisfies Difference;
export const bodyBabyhappy = pose(rest, watching);

/** Nobody has come yet: she begins to worry. Her head sinks between her shoulders. */
export const tense = {
  bounds: standing,
  stance: head(-6, 3, -71),
  change: { mouth: { still: 0, at: { sx: 1.3, sy: 1.3 } }, eyes: { part: 'Babyst4tense' } },
  gestures: [wringing],
  pace: [7, 14, 36, 48, 60, 74, 86, 99],
  peak: { ...breath, ...head(-8, 0, -72) },
} satisfies Difference;
export const bodyBabywatchtense = pose(rest, tense);

/** She sobs with her head bowed: her whole upper body heaves. */
export const sobbing = {
  bounds: standing,
  stance: head(6, -3, -70.8),
  change: { mouth: { still: 0, at: { sx: 1.35, sy: 1.35 } }, eyes: { part: 'Babycrysobing' } },
  gestures: rubbing,
  pace: [6, 13, 33, 40, 46, 53, 59, 66, 78, 99],
  peak: {
    body: { sy: 1.06, y: 38.8 },
    leftArm: { y: 28.1 },
    rightArm: { y: 34.4 },
    dress: { sy: 1, y: 62 },
    leftForearm: { y: 69.5 },
    rightForearm: { y: 69.5 },
    rightHand: { y: 110.8 },
    leftHand: { y: 116 },
    ...head(4, -4, -74.8),
  },
} satisfies Difference;
export const bodyBabysobbing = pose(rest, sobbing);

/** She cries out loud and shakes her fists. Her elbows beat twice while her head sways once. */
export const crying = {
  bounds: [-132.2, -184.7, 263, 434.8],
  order: [
    ...lowerBody,
    ...['rightArm', 'leftArm', 'dress', 'leftForearm', 'leftHand', 'rightForearm', 'rightHand'],
    ...['head', 'mouth', 'eyes'],
  ],
  change: {
    rightArm: { at: [41, 31.4, 0.998, 0.997, 0, -28.6, -25.3, -0.3, -29.3] },
    leftArm: { part: 'Babyhand01copy', at: [-41.2, 31.4, 0.998, 0.997, 0, 28.6, -154.7, -0.3, -29.3] },
    leftForearm: { still: 4, at: [-66.5, 77.2, 1, 1, 0, 140.6, -39.4, -0.1, -26.7] },
    rightForearm: { still: 4, at: [65.4, 77.2, 1, 1, -140.6, 0, 0, -0.1, -26.7] },
    leftHand: { still: 3, at: [-97.1, 41.1, 1, 1, 0, 144.9, -35.1, 6.3, -14.3] },
    rightHand: { still: 3, at: [95.8, 41.1, 1, 1, -144.9, 0, 0, 6.3, -14.3] },
    head: { at: { 8: { r: 2.2, x: 4.2, y: -81.4 }, 16: 'rest' } },
    mouth: { still: 4, at: { 8: { r: 2.2, x: -0.8 }, 16: 'rest' } },
    eyes: {
      part: 'Babycryexpression',
      at: { 0: [3.5, -57.2, 1.375, 1.375], 8: { r: 2.2, x: 6.7, y: -56.9 }, 16: 'rest' },
    },
  },
  beat: [4, 8, 12, 16],
  peak: {
    body: { y: 40.2 },
    dress: { y: 63.2 },
    rightArm: { sy: 0.95, kx: -34.1, ky: -30.8, x: 41.1, y: 30.8, rx: -0.2, ry: -29.2 },
    leftArm: { sy: 0.95, kx: 34.1, ky: -149.2, x: -40.7, y: 30.8, rx: -0.2, ry: -29.2 },
    rightForearm: { r: -148.3, x: 67.9, y: 72, ry: -26.8 },
    leftForearm: { kx: 147.8, ky: -32.2, y: 71.3, ry: -26.8 },
    // No further, or her wrists would open.
    rightHand: { r: -176, x: 93, y: 33.5 },
    leftHand: { kx: 176, ky: -4, x: -91.7, y: 32.8 },
  },
} satisfies Difference;
export const bodyBabycry = pose(rest, crying);
