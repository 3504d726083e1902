/** Zuli throws her paper plane across the room, and the monkey jumps out of the clock. */
import { act, type Pose } from '../../../craft/acting';
import { show } from '../../../craft/scene';
import { once } from '../../../craft/symbol';
import { head, lowerBody, rest } from '../../../rigs/baby/front/rest';

/** The thrown plane leaves her hand on this frame. */
const thrown = 21;

const gathering: Pose = {
  ...head(4.4, 7.6, -75.5),
  body: { sx: 1.18, sy: 1.05, y: 42.3 },
  dress: { sy: 0.98, y: 64.9 },
};
const drawnBack: Pose = {
  ...head(5, 14.8, -81.6),
  body: { kx: 3, x: 2.9 },
  dress: { kx: 3, x: 5.7 },
  leftArm: { kx: 88.6, ky: 84.3, x: -23.5, y: 47.1 },
  rightArm: { x: 42.8 },
  rightForearm: { kx: -28.7, ky: 151.3, x: 68.7 },
  rightHand: { r: -43.9, x: 80.5, y: 109.6 },
};
const throwing: Pose = {
  ...drawnBack,
  ...head(-5.5, -2.9, -76.1),
  leftArm: { kx: 51.7, ky: 47.4, x: -22, y: 35.9 },
  rightArm: { kx: -33.1, ky: -29.8, x: 38 },
  rightForearm: { kx: -31.2, ky: 148.8, x: 70.4, y: 65.7 },
  rightHand: { r: -46.4, x: 87.3, y: 103.9 },
};
const watching: Pose = {
  ...drawnBack,
  ...head(-1.2, 4.8, -79.2),
  leftArm: { kx: 35.9, ky: 31.7, x: -28, y: 32.3 },
  rightArm: { kx: -22.4, ky: -19.1 },
  rightForearm: { kx: -20.5, ky: 159.5, x: 62 },
  rightHand: { r: -35.7, x: 73.4, y: 109.7 },
};

export const bodyBabyplane = act(rest, {
  bounds: [-147.7, -184.7, 277.5, 434.8],
  order: [
    ...[...lowerBody, 'leftArm', 'rightArm', 'dress', 'head', 'mouth', 'eyes'],
    ...['rightForearm', 'rightHand', 'leftForearm', 'plane', 'flyingPlane', 'leftHand'],
  ],
  change: {
    eyes: {
      turns: [
        {
          on: [
            [0, 8],
            [44, 44],
          ],
          play: { 0: once(1), 44: { still: 1 } },
        },
        { part: 'EyefrontblinkbackR', on: [9, 24], play: { 9: once(9), [thrown]: once(1) } },
        // They follow the plane.
        { part: 'eyesAfterThrow', on: [25, 43], synched: 25 },
      ],
    },
    mouth: { still: { 0: 1, [thrown]: 7 } },
    leftForearm: {
      at: {
        0: [-67.9, 84.2, 1, 1, 0, -153.8, 26.2, -0.1, -26.7],
        9: { x: -68.6, y: 88.8, kx: -145.7, ky: 34.3 },
        12: { x: -78, y: 70, kx: -155.8, ky: 24.2 },
        15: { x: -77.5, y: 55, kx: -181.4, ky: -1.4 },
        [thrown]: { x: -68.2, y: 39.7, kx: -221, ky: -41 },
        25: { x: -77.2, y: 63.7, kx: -141.1, ky: 38.9 },
        34: { x: -72.1, y: 71.5, kx: -118.6, ky: 61.4 },
        35: [-73, 64.4, 1, 1, -75.9, 0, 0, -0.1, -26.7],
        44: rest.leftForearm.at,
      },
    },
    leftHand: {
      at: {
        0: [-40.8, 48.7, 1, 1, 173.3, 0, 0, 6.3, -14.3],
        9: { x: -36.7, y: 54.2, r: 185.6 },
        12: { x: -55, y: 33.7, r: 166 },
        15: { x: -72, y: 10.5, r: 146 },
        [thrown]: { x: -90.5, y: 1, r: 106.1 },
        23: { x: -66.7, y: 5.1, r: 175.9 },
        25: { x: -45.1, y: 34.4, r: 245.6 },
        34: { x: -29.6, y: 57.9, r: 243 },
        35: [-28.4, 66.9, 1, 1, 0, -43, 137, 6.2, -14.3],
        40: { x: -36.4, y: 102, kx: -27, ky: 153 },
        44: rest.leftHand.at,
      },
    },
    plane: {
      part: 'Symbol30copy',
      on: [0, thrown - 1],
      at: {
        0: [-30.3, 26.5, 1.33, 1, 133, 0, 0, 16.4, 57],
        9: { x: -20.4, y: 35.7, r: 146.7 },
        11: { x: -38.6, y: 21, r: 142.9 },
        12: { x: -45.2, y: 12.5, r: 140.9 },
        15: { x: -69, y: -11.9, r: 134.9 },
        20: { x: -94.7, y: -19.4, r: 125.1 },
      },
    },
    flyingPlane: {
      part: 'Symbol30copy',
      on: [thrown, 43],
      at: {
        [thrown]: [-101, -19, 1.33, 1, 123.2, 0, 0, 16.4, 57],
        // Below her chin, and then slowly enough to be followed.
        23: { x: -62, y: 38, r: 112 },
        25: { x: -4, y: 70, r: 104 },
        28: { x: 110, y: 88, r: 98 },
        32: { x: 300, y: 118, r: 104 },
        36: { x: 500, y: 214, r: 123.2 },
        37: { x: 548, y: 252, sx: 1.34, sy: 1.01, r: 0, kx: 136.1, ky: -39.1, ease: 'out' },
        40: { x: 660, y: 410, sx: 1.5, sy: 1.24, kx: 156.2, ky: -21 },
        42: { x: 640, y: 560, sx: 1.6, sy: 1.38, kx: 222.4, ky: 43.4 },
        // Here the room's own plane takes over.
        43: { x: 577, y: 614, sx: 1.55, sy: 1.29, kx: 242.7, ky: 72 },
      },
    },
  },
  beats: [
    [0, {}, ['in', 0.5]],
    [9, gathering, 'out'],
    [thrown, drawnBack, 'in'],
    [25, throwing],
    [34, watching],
    [35, watching],
    [44, {}],
  ],
  scripts: {
    [thrown]: ({ game }) => game.startSound('planeSND'),
    44: ({ self, game }) => {
      self.stop();
      game.endSound('planeSND');
      game.startSound('monkeySND', true);
      game.currentStep?.part('clock').gotoAndStop(1);
      show(game, 'dropplane');
      game.showTalkHint('clockdiag', { scaleX: -1, x: 258, y: 88 });
      game.currentBaby?.gotoAndStop('lookclock');
    },
  },
});
