/** Bimsy's moods from the side while she stands and waits. */
import { type Difference, pose } from '../../../craft/rig';
import type { Key, Layer, Rect } from '../../../craft/symbol';
import { headOverArm, leftArm, legs, moody, rest } from './rest';

/** She breathes. */
export const friendnormallf = pose(rest, {
  frames: 20,
  bounds: [-91.5, -156.9, 182.4, 292.5],
  beat: [9, 19],
  peak: {
    rightHand: { sy: 0.99, x: 46.1, y: 58.2 },
    rightForearm: { sy: 0.99, y: 28.9 },
    rightArm: { sy: 0.99, y: 2.6 },
    frontHair: { x: -7.2, y: -84.6 },
    eyes: { x: -10.1, y: -62 },
    mouth: { x: -8.5, y: -30.3 },
    face: { x: -3.9, y: -62.6 },
    backHair: { x: 0, y: -70.1 },
    dress: { sy: 0.99, y: 17.3 },
    leftArm: { sy: 0.94, y: 2.7 },
    leftForearm: { y: 28.5 },
    leftHand: { y: 55.9 },
  },
});

const bounds: Rect = [-91.5, -157, 182.4, 292.5];
const order = [...legs, 'hip', ...leftArm, 'backHair', 'dress', ...headOverArm];
/** The same hair, drawn for this side: it turns by `r`, where the mirrored one turns by both skews. */
const frontHair = { part: 'friendhairfcopy', at: [-7.1, -83.6, 0.98, 0.98] } satisfies Layer;

/** She laughs and sways. */
export const friendhappyst2lf = pose(moody, {
  frames: 13,
  bounds,
  order: [...legs, ...leftArm, 'backHair', 'hip', 'dress', ...headOverArm],
  change: { mouth: { still: 3 }, frontHair },
  beat: [6, 12],
  peak: {
    rightHand: { sy: 0.97, kx: 2.5, ky: 1.9, x: 44, y: 58.6 },
    rightForearm: { sy: 0.97, kx: 2.5, ky: 1.9, x: 38.6, y: 29.8 },
    rightArm: { sy: 0.99, kx: 2.5, ky: 2, x: 27.4, y: 2.6 },
    frontHair: { r: 4.7, x: -0.4, y: -85.8 },
    eyes: { kx: 4.7, ky: 184.7, x: -5, y: -63.6 },
    mouth: { kx: 4.7, ky: -172.7, x: -6.1, y: -31.8 },
    face: { r: 4.7, x: 1.1, y: -63.6 },
    backHair: { r: 4.7, x: 5.6, y: -70.7 },
    dress: { sy: 0.99, kx: 0.5, x: -3.1, y: 16.9 },
    hip: { sy: 0.99, kx: 0.5, x: -0.3, y: 54.6 },
    leftArm: { sy: 0.94, kx: -1.8, ky: 177.8, x: -28.8, y: 2.6 },
    leftForearm: { sy: 0.92, kx: -1.8, ky: 177.8, x: -39.6, y: 28.3 },
    leftHand: { sy: 0.92, kx: -1.8, ky: 177.8, x: -45.2, y: 55.5 },
  },
});

/** She looks out for Zuli and holds her breath. */
const waiting = (mouth: number, eyes: string) =>
  pose(moody, {
    frames: 25,
    bounds,
    order,
    change: { mouth: { still: mouth }, eyes: { part: eyes } },
    beat: [12, 24],
    peak: {
      rightHand: { y: 58.7 },
      rightForearm: { y: 29.3 },
      rightArm: { y: 3.2 },
      frontHair: { kx: 0.4, ky: 180.4, x: -6.5, y: -84.6 },
      eyes: { kx: 0.4, ky: 180.4, x: -9.5, y: -62.1 },
      mouth: { kx: 0.4, ky: -177, x: -8.2, y: -30.4 },
      face: { r: 0.4, x: -3.4, y: -62.6 },
      backHair: { r: 0.4, x: 0.6, y: -70.1 },
      dress: { y: 17.6 },
      leftArm: { y: 3.2 },
      leftForearm: { y: 28.8 },
      leftHand: { y: 56.2 },
    },
  });

export const friendnormalwatchlf = waiting(1, 'friendgirleyeswatch');
export const friendwatchtenself = waiting(4, 'friendgirleyeswatchtense');

const sobbing = (change: Difference['change']) =>
  pose(moody, {
    frames: 20,
    bounds,
    order,
    change: { mouth: { still: 4 }, eyes: { part: 'friendgirleyessobbing' }, ...change },
    beat: [9, 19],
    peak: heave,
  });

const heave: Readonly<Record<string, Key>> = {
  rightHand: { r: 0.7, x: 45.1, y: 58.3 },
  rightForearm: { r: 0.7, x: 38.7, y: 29.4 },
  rightArm: { r: 0.7, x: 26.7, y: 2.3 },
  frontHair: { r: 2.9, x: -3.5, y: -85.1 },
  eyes: { kx: 2.9, ky: 182.9, x: -7.5, y: -62.7 },
  mouth: { sy: 0.68, kx: 6.1, ky: -174.5, x: -6.9, y: -31.8 },
  face: { r: 2.9, x: -1.3, y: -62.9 },
  backHair: { r: 2.9, x: 3, y: -70.2 },
  dress: { y: 17.1 },
  leftArm: { kx: -0.6, ky: 179.4, x: -29.9, y: 2.5 },
  leftForearm: { kx: -0.6, ky: 179.4, x: -41.3, y: 28.3 },
  leftHand: { kx: -0.6, ky: 179.4, x: -47.5, y: 55.8 },
};

export const friendsobbinglf = sobbing({ frontHair });

/** In the dress with the ketchup, and with her bow on the other side. */
export const friendsobbingcopy = sobbing({
  frontHair: { part: 'friendhairf', at: [-7.1, -83.6, 0.98, 0.98] },
  dress: { part: 'friendbodycopy4' },
  rightForearm: { at: { x: 39.4, y: 30.6 } },
  rightHand: { at: { x: 46.1, y: 59.5 } },
});
