/** Zuli throws her paper plane across the room, and the monkey jumps out of the clock. */
import { skeleton } from '../../../craft/bones';
import { show } from '../../../craft/scene';
import { once } from '../../../craft/symbol';
import { atSides, bones } from '../../../rigs/baby/front/joints';
import { lowerBody, rest, standing } from '../../../rigs/baby/front/rest';
import { bothEyes } from '../../../rigs/baby/looks';

/** Her arm swings forward, and the plane leaves her hand. */
const [swings, thrown] = [21, 23];

/** She looks behind her ear, at the plane, and follows it across the room. */
export const eyesOnPlane = bothEyes(45, [
  [0, 'Eyefrontblink', once(1)],
  [9, 'EyefrontblinkbackR', { 9: once(9), [swings]: once(1) }],
  [25, 'eyesAfterThrow', { synched: 25 }],
  [44, 'Eyefrontblink', { still: 1 }],
]);

/** She holds the plane by its keel. */
const thrower = { ...rest, plane: { part: 'Symbol30copy', at: [-46, 140, 1.33, 1, 0, 0, 0, 16.4, 57] } } as const;
const throws = skeleton(thrower, {
  ...bones,
  plane: { joint: [-46, 140], parts: ['plane'], on: 'leftHand', level: true },
});

const gathering = { body: { y: 1, sy: 0.99 }, head: { r: 4.4, y: 4 } };
const drawnBack = { body: 3, head: 2, leftArm: 40, rightArm: -8, rightForearm: -20, rightHand: -14 };
const throwing = { ...drawnBack, head: { r: -8, x: 3, y: 4 }, leftArm: 20, rightArm: -12 };
const watching = { ...drawnBack, head: { r: -4, x: 2, y: 2 }, leftArm: 0, rightArm: -4, rightForearm: -16 };

export const bodyBabyplane = throws({
  bounds: standing,
  order: [
    ...[...lowerBody, 'leftArm', 'rightArm', 'dress', 'head', 'mouth', 'eyes'],
    ...['rightForearm', 'rightHand', 'leftForearm', 'plane', 'flyingPlane', 'leftHand'],
  ],
  wrists: {
    left: {
      0: { ...atSides.left, ease: 'inOut' },
      6: { x: -42, y: 92, ease: 'inOut' },
      12: { x: -66, y: 54 },
      19: { x: -86, y: 4, ease: 'inOut' },
      [swings]: { x: -87, y: 3, ease: 'in' },
      [thrown]: { x: -56, y: 18 },
      26: { x: -20, y: 56, ease: 'out' },
      34: { x: -28, y: 66, ease: 'inOut' },
      44: atSides.left,
    },
  },
  change: {
    eyes: { part: 'eyesOnPlane', synched: 0 },
    mouth: { still: { 0: 1, [swings]: 7 } },
    plane: { on: [0, thrown - 1] },
    flyingPlane: {
      part: 'Symbol30copy',
      on: [thrown, 43],
      at: {
        [thrown]: [-48, 12, 1.33, 1, 114, 0, 0, 16.4, 57],
        // Below her chin, and then slowly enough to be followed.
        25: { x: 0, y: 64, r: 104 },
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
    [0, { plane: { r: 100, x: 40, y: -60 } }],
    [6, { ...gathering, plane: 110 }],
    [swings, { ...drawnBack, plane: 123 }, 'in'],
    [25, { ...throwing, plane: 108 }],
    [34, watching],
    [44, {}],
  ],
  scripts: {
    [swings]: ({ game }) => game.startSound('planeSND'),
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
