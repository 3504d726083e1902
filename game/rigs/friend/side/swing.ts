/** Bimsy on the swing: her moods, and her turn to Zuli, who blows soap bubbles. */
import { pose, type Rig } from '../../../craft/rig';
import type { Course, Key, Layer, Rect } from '../../../craft/symbol';

/** How she sits: legs swung forward, arms closer, her head bent to the side. */
const seated = {
  leftThigh: { part: 'friendleg2', at: [-23.4, 80, 0.98, 0.98, 24.7] },
  rightThigh: { part: 'friendleg', at: [3.6, 80, 0.98, 0.98, 29] },
  leftShin: { part: 'friendleg3', at: [-30.8, 104.5, 0.98, 0.98, 4.7] },
  rightShin: { part: 'friendleg3', at: [1.2, 102.9, 0.98, 0.98, 6] },
  rightShoe: { part: 'friendshose', at: [1.3, 120.2, 0.98, 0.98, 6] },
  leftShoe: { part: 'friendshose1', at: [-32.8, 121.3, 0.98, 0.98, 2.7] },
  hip: { part: 'friendhip', at: [-0.7, 55.4, 0.98, 0.98] },
  leftArm: { part: 'friendhand', at: [-32.1, 13, 0.931, 0.931, 0, -24.2, 155.8] },
  leftForearm: { part: 'friendhand1', at: [-38, 41.2, 0.931, 0.931, 0, -6.8, 173.2] },
  leftHand: { part: 'friendpam', still: 0, at: [-41.1, 69.2, 0.931, 0.931, 0, -6.8, 173.2] },
  backHair: { part: 'friendhairb', at: [-16.4, -66.9, 0.98, 0.98, -9.9] },
  dress: { part: 'friendbodycopy', at: [-3.8, 18.2, 0.98, 0.98] },
  face: { part: 'friendface', at: [-18.9, -58.8, 0.98, 0.98, -9.9] },
  mouth: { part: 'girllips', still: 0, at: [-17.8, -26.3, 0.748, 0.754, 0, -9.9, 172.6] },
  eyes: { part: 'friendgirleyes', at: [-24.9, -57.2, 0.739, 0.672, 0, -9.9, 170.1] },
  frontHair: { part: 'friendhairfcopy', at: [-26, -79.9, 0.98, 0.98, -9.9] },
  rightArm: { part: 'friendhand', at: [21.1, 2, 0.98, 0.98] },
  rightForearm: { part: 'friendhand1', at: [30.5, 29.2, 0.98, 0.98, 8.4] },
  rightHand: { part: 'friendpam', still: 0, at: [32.9, 58.7, 0.98, 0.98, 8.4] },
} satisfies Rig;

const bounds: Rect = [-96, -142, 159.2, 278.2];

const breath: Readonly<Record<string, Key>> = {
  rightHand: { x: 32.7, y: 58.1 },
  rightForearm: { x: 30.3, y: 28.6 },
  rightArm: { x: 20.9, y: 1.4 },
  dress: { sy: 0.99, y: 17.7 },
  leftArm: { x: -32.3, y: 12.4 },
  leftForearm: { x: -38.2, y: 40.6 },
  leftHand: { x: -41.3, y: 68.6 },
};

/** She breathes; her hair and eyes follow the head a little late. */
export const friendnormalswing = pose(seated, {
  frames: 23,
  bounds,
  change: {
    frontHair: {
      at: { 4: { r: -9.5, x: -25.5, y: -80.2 }, 11: { r: -8.7, x: -24.7, y: -80.8 }, 22: 'rest' },
    },
    eyes: {
      at: {
        4: { kx: -9.3, ky: 170.7, x: -24.6, y: -57.5 },
        11: { kx: -8.7, ky: 171.3, x: -24.1, y: -58.1 },
        22: 'rest',
      },
    },
  },
  beat: [11, 22],
  peak: {
    ...breath,
    mouth: { kx: -8.7, ky: 173.9, x: -17.7, y: -27 },
    face: { r: -8.7, x: -18.1, y: -59.5 },
    backHair: { r: -8.7, x: -15.3, y: -67.6 },
  },
});

export const friendnormalwatchswing = pose(seated, {
  frames: 23,
  bounds,
  change: { eyes: { part: 'friendgirleyeswatch' } },
  beat: [11, 22],
  peak: {
    ...breath,
    frontHair: { r: -7.4, x: -23.3, y: -81.5 },
    eyes: { kx: -7.4, ky: 172.6, x: -23.2, y: -58.9 },
    mouth: { kx: -7.4, ky: 175.1, x: -17.5, y: -27.6 },
    face: { r: -7.4, x: -17.2, y: -60.2 },
    backHair: { r: -7.4, x: -14.2, y: -68.1 },
  },
});

export const friendwatchtenseswing = pose(seated, {
  frames: 25,
  bounds,
  change: { mouth: { still: 4 }, eyes: { part: 'friendgirleyeswatchtense' } },
  beat: [12, 24],
  peak: {
    ...breath,
    frontHair: { r: -8.7, x: -24.8, y: -81.2 },
    eyes: { kx: -8.7, ky: 171.3, x: -24.2, y: -58.5 },
    mouth: { kx: -8.7, ky: 173.9, y: -27.4 },
    face: { r: -8.7, x: -18.2, y: -60 },
    backHair: { r: -8.7, x: -15.5, y: -68 },
    dress: { sx: 0.99, sy: 0.99, x: -4, y: 17.7 },
  },
});

export const friendsobbingswing = pose(seated, {
  frames: 20,
  bounds,
  change: { mouth: { still: 4 }, eyes: { part: 'friendgirleyessobbing' } },
  beat: [9, 19],
  peak: {
    rightHand: { x: 32.2, y: 56.8 },
    rightForearm: { x: 29.8, y: 27.2 },
    rightArm: { x: 20.4, y: 0 },
    frontHair: { r: -6.2, x: -21.9, y: -81.3 },
    eyes: { kx: -6.2, ky: 173.8, x: -22.3, y: -58.6 },
    mouth: { kx: -6.2, ky: 176.4, x: -17.3, y: -27.3 },
    face: { r: -6.2, x: -16.3, y: -59.8 },
    backHair: { r: -6.2, x: -13.2, y: -67.7 },
    dress: { sy: 1, y: 17 },
    leftArm: { y: 11.4 },
    leftForearm: { y: 39.5 },
    leftHand: { y: 67.5 },
  },
});

/** She ducks before each turn of her head: as it looks up on frame 17, and as it comes back on frame 56. */
const turning = (ducked: Key, up: Key | 'rest' = 'rest'): { at: Course } => ({
  at: { 8: ducked, 17: up, 39: up, 48: ducked, 56: 'rest' },
});

const turningEyes = {
  0: seated.eyes.at,
  ...turning({ kx: -14.5, ky: 165.5, x: -27.4, y: -52.5 }, { kx: -4.2, ky: 175.8, x: -20.9, y: -58.2 }).at,
};
/** Two pairs of eyes take turns while the lids are shut. */
const eyes: Layer = {
  part: 'friendgirleyes',
  at: turningEyes,
  on: [
    [0, 7],
    [48, 56],
  ],
  play: { 0: { synched: 0, once: true }, 48: { synched: 8, once: true }, 56: { still: 0 } },
};
const eyesOnZuli: Layer = {
  part: 'friendgirleyeszulicopy',
  at: turningEyes,
  on: [8, 47],
  play: { 8: { synched: 8, once: true }, 17: { still: 0 }, 39: { synched: 0, once: true } },
};

/** She looks at Zuli, and then wants to be carried to her. */
export const friendnormalswinglookzuli = pose(seated, {
  frames: 57,
  bounds,
  order: Object.keys(seated).flatMap((part) => (part === 'eyes' ? ['eyesOnZuli', 'eyes'] : [part])),
  change: {
    rightHand: turning({ x: 32.7, y: 58.1 }),
    rightForearm: turning({ sx: 0.98, sy: 0.96, r: 0, kx: 8.7, ky: 8.2, x: 30.3, y: 30.1 }),
    rightArm: turning({ sy: 0.95, x: 20.9, y: 3.6 }),
    frontHair: turning({ r: -14.5, x: -30.2, y: -75 }, { r: -4.2, x: -19.7, y: -80.9 }),
    eyes,
    eyesOnZuli,
    mouth: turning({ kx: -14.5, ky: 168.1, x: -17.8, y: -22.2 }, { kx: -4.2, ky: 178.4, x: -16.9, y: -26.7 }),
    face: turning({ r: -14.5, x: -21.5, y: -54.5 }, { r: -4.2, x: -14.8, y: -59.2 }),
    backHair: turning({ r: -14.5, x: -19.6, y: -62.8 }, { r: -4.2, x: -11.4, y: -67 }),
    dress: turning({ sy: 0.96, y: 19.5 }),
    leftArm: turning({ sx: 0.93, sy: 0.91, kx: -24.8, ky: 156.4, x: -32.3, y: 14.3 }),
    leftForearm: turning({ sy: 0.91, kx: -6.9, ky: 173.4, x: -38.2, y: 41.8 }),
    leftHand: turning({ sy: 0.91, kx: -6.9, ky: 173.4, x: -41.3, y: 69 }),
  },
  scripts: {
    56: ({ self, game }) => {
      self.stop();
      const scene = game.currentStep;
      if (scene) Object.assign(scene.part('bubbleF'), { x: 420, y: 320, scaleX: -1 });
      game.showHintF('h_zuli');
      scene?.part('swing').gotoAndStop('normal');
    },
  },
});
