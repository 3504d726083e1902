/** Bimsy drops a paper plane into the dustbin. After the second one she claps. */
import { pose } from '../../../craft/rig';
import { copy, type Layer, type Script } from '../../../craft/symbol';
import { legs, rest } from '../../../rigs/friend/side/rest';

/** When her far arm is raised and when it hangs again, and when the plane is in sight. */
const raised = [0, 20] as const;
const lowered = [21, 30] as const;
const falling = [0, 16] as const;

/** Above the front rim of the open dustbin: below it the plane is inside. */
const overRim: Layer = {
  mask: 'overRim',
  shape: { path: 'M-126-60H-20V66.4H-56.8C-56.8 73-69.5 78-85.2 78-100.9 78-113.6 73-113.6 66.4H-126Z' },
  on: falling,
};

const done: Script = ({ self, game }) => {
  self.stop();
  const dustbin = game.currentStep?.part('dustbin');
  if (dustbin) dustbin.visible = true;
  if (game.dropplaneCount < 2) {
    game.showHintF('h_plane');
    game.currentGirl?.gotoAndStop('normal');
    return;
  }
  dustbin?.gotoAndStop(0);
  game.startSound('drawerSND');
  game.startSound('clapSND', true);
  game.currentGirl?.gotoAndStop('clap');
};

export const frienddropin1 = pose(rest, {
  frames: 31,
  bounds: [-128.7, -156.9, 219.6, 292.5],
  order: [
    ...[...legs, 'hip', 'backHair', 'leftArm', 'leftForearm', 'leftHand', 'dustbin', 'dress'],
    ...['raisedForearm', 'overRim', 'plane', 'raisedHand'],
    ...['face', 'mouth', 'eyes', 'eyesDown', 'frontHair', 'rightArm', 'rightForearm', 'rightHand'],
  ],
  change: {
    dustbin: { part: 'dustbin', still: 1, at: [-84.5, 90.6, 0.911, 0.911, 0, 0, 180], on: [0, 29] },
    overRim,
    plane: {
      part: 'Symbol30copy',
      still: 0,
      inside: 'overRim',
      on: falling,
      at: {
        0: [-83.7, 44.9, 0.763, 0.611, 0, -0.6, 175.2, 18.2, 61.3],
        8: { x: -75.6, y: 69.8, ease: 'out' },
        16: { x: -79.6, y: 109 },
      },
    },
    leftArm: {
      at: {
        8: { sy: 0.94, kx: 8.5, ky: 188.5, x: -32.9, y: 1.5 },
        16: { sy: 0.93, kx: 17.2, ky: 197.2, x: -33.7, y: 1.7 },
        20: { kx: 9.5, ky: 189.5, x: -32.2, y: 2.6 },
        21: { kx: 4, ky: 184, x: -30.9, y: 2.2 },
        25: 'rest',
      },
    },
    raisedForearm: {
      part: 'friendhand1copy2',
      on: raised,
      at: {
        0: [-52, 19.1, 0.931, 0.931, 0, 66.1, -113.9],
        8: { sx: 0.88, sy: 0.99, kx: 28.3, ky: -156.4, x: -55.1, y: 24.9 },
        16: { sx: 0.93, sy: 0.93, kx: 71.4, ky: -108.6, x: -58.3, y: 11.8 },
        20: { kx: 63.7, ky: -116.3, x: -55.6, y: 16.9 },
      },
    },
    raisedHand: {
      part: 'friendpam',
      still: 0,
      on: raised,
      at: {
        0: [-79.8, 24.5, 0.931, 0.931, 0, 66.1, -113.9],
        8: { sx: 0.88, sy: 0.99, kx: 28.3, ky: -156.4, x: -73.5, y: 46.6 },
        16: { sx: 0.93, sy: 0.93, kx: 71.4, ky: -108.6, x: -84.9, y: 14.1 },
        20: { kx: 63.7, ky: -116.3, x: -76.2, y: 20.8 },
      },
    },
    leftForearm: {
      on: lowered,
      at: {
        21: { sy: 0.674, kx: 31.5, ky: -148.5, x: -50.8, y: 21.2 },
        25: { sy: 0.931, kx: 0, ky: -180, x: -41.7, y: 29.3 },
      },
    },
    leftHand: {
      on: lowered,
      at: { 21: { kx: 59, ky: -121, x: -68.1, y: 31 }, 25: { kx: 0, ky: -180, x: -48.1, y: 56.7 } },
    },
    // She looks down from one blink to the next.
    eyes: {
      on: [
        [0, 7],
        [30, 30],
      ],
      play: { 0: { synched: 0, once: true }, 30: { still: 0 } },
    },
    eyesDown: {
      part: 'friendgirleyesdown',
      at: rest.eyes.at,
      on: [8, 29],
      play: { 0: { synched: 8, once: true }, 16: { still: 0 } },
    },
    frontHair: { part: 'friendhairfcopy', at: [-7.1, -83.6, 0.98, 0.98] },
  },
  beat: [8, 16],
  peak: {
    rightHand: { sy: 0.99, r: 10.7, x: 36.2, y: 60.2 },
    rightForearm: { sy: 0.99, r: 10.7, x: 35, y: 30.2 },
    rightArm: { sy: 0.99, y: 2.6 },
    frontHair: { r: -2.3, x: -12.5, y: -82.1 },
    eyes: { kx: -2.3, ky: 177.7, x: -14.5, y: -59.5 },
    eyesDown: { kx: -2.3, ky: 177.7, x: -14.5, y: -59.5 },
    mouth: { kx: -2.3, ky: -179.7, x: -11.7, y: -27.8 },
    face: { r: -2.3, x: -8.4, y: -60.3 },
    backHair: { r: -2.3, x: -4.7, y: -67.9 },
    dress: { sy: 0.99, y: 17.3 },
  },
  scripts: { 30: done },
});
export const frienddropin = copy(frienddropin1);
