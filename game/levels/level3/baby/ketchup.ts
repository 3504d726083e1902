/** Zuli wants the ketchup that Bimsy has. It ends up on both of them. */
import { matrixOf } from '../../../../stage';
import { skeleton, withMore } from '../../../craft/bones';
import { passes } from '../../../craft/passes';
import type { Point } from '../../../craft/places';
import { pose } from '../../../craft/rig';
import { drops } from '../../../craft/scene';
import { once } from '../../../craft/symbol';
import { eye, left, right } from '../../../rigs/baby/quarter/eye';
import { reach } from '../../../rigs/baby/quarter/joints';
import { laughing } from '../../../rigs/baby/quarter/joy';
import { stained } from '../../../rigs/baby/quarter/stained';
import { beside } from './bimsy-beside';
import { atChin, bonesWithBurger, withBurger } from './burger';

/** She means it, and looks at Bimsy. */
export const Eyebkink0angry = eye(left, { brow: 'angry', ball: { x: -1.5, y: 7.8 } });
export const Eyeblink0angry = eye(right, { brow: 'angry', ball: { x: 12.5, y: 9 } });

const rig = {
  ...withBurger,
  // Her fingers point to Bimsy.
  leftHand: { ...withBurger.leftHand, at: [-62.2, 109.4, 1.144, 1.144, 0, 0, 180, -4.7, -6] },
  stainedDress: { ...stained.dress },
  angryLeftEye: { ...withBurger.leftEye, part: 'Eyebkink0angry' },
  angryRightEye: { ...withBurger.rightEye, part: 'Eyeblink0angry' },
} as const;
const tugs = skeleton(
  rig,
  withMore(bonesWithBurger, { body: ['stainedDress'], head: ['angryLeftEye', 'angryRightEye'] }),
);
const order = [
  'bimsy',
  ...['leftThigh', 'leftShin', 'leftFoot', 'rightThigh', 'rightShin', 'rightFoot'],
  ...['leftArm', 'body', 'dress', 'stainedDress', 'rightArm', 'face', 'mouth', 'hair'],
  ...['leftEye', 'rightEye', 'angryLeftEye', 'angryRightEye', 'splash'],
  ...['leftForearm', 'rightForearm', 'leftHand', 'burger', 'rightHand'],
];

const fist = (x: number, y: number, turn: number): Point => {
  const wrist = matrixOf([x, y, 1, 1, turn]).apply({ x: 21, y: -8 });
  return [wrist.x, wrist.y];
};
/** Her hand on the ketchup, which stands upright or is turned, while she leans. */
const grips = ([x, y]: Point, lean: number, head: number, turn: number, lift = 100) => ({
  ...reach('right', [46, 27], 10, 8, lean),
  body: lean,
  head,
  ...reach('left', fist(x, y, turn), lift, turn, lean),
});
const reaches = grips([-155, 11], -8, 3, 14);
const pulls = grips([-136, 4], 5, -4, 14);
const has = { ...grips([-84, 16], 3, -3, 100, 30), ...reach('right', [58, 40], 10, 8, 3), all: { y: -8 } };

/** The frames of her movement, which runs on while the clip counts how often she has pulled. */
const [cross, taken, hit, last] = [12, 80, 89, 104];
export const bodyBaby34grabsauce = tugs({
  frames: 71,
  from: 95,
  bounds: [-470.2, -190.7, 595.4, 467.6],
  order,
  change: {
    bimsy: {
      part: 'friendFrenchfriescopy',
      at: beside,
      play: { 0: { synched: 0 }, 34: once(0) },
    },
    leftHand: { still: { 0: 5, [taken]: 24 } },
    dress: { on: [0, hit - 1] },
    stainedDress: { on: [hit, last] },
    // Bimsy doesn't let go! As the bottle is hers, she smiles for a moment.
    mouth: { still: { 0: 0, [cross]: 3, [taken]: 0, 87: 3 } },
    leftEye: { on: [0, cross - 1] },
    rightEye: { on: [0, cross - 1] },
    angryLeftEye: { on: [cross, last] },
    angryRightEye: { on: [cross, last] },
    splash: {
      part: 'Ketchupspread',
      at: {
        0: [-52, -2, 0.304, 0.304],
        85: { ease: 'out' },
        87: { x: -25, y: 12, sx: 0.92, sy: 0.92 },
        88: { x: 0, y: 30, sx: 1, sy: 1 },
      },
      on: [85, 88],
    },
  },
  beats: [
    [0, { ...atChin, ...reach('left', [-42, 37], 20, 80) }],
    [8, reaches],
    [14, pulls],
    [22, reaches],
    [28, pulls],
    [34, reaches],
    [42, reaches],
    [48, pulls],
    [56, reaches],
    [62, pulls],
    [68, reaches],
    [74, pulls],
    [taken, reaches, 'in'],
    [84, { ...grips([-116, 20], -2, 0, 60, 50), all: { y: -12 } }, 'out'],
    [87, { ...has, all: { y: -30 } }],
    [95, { ...has, all: { y: -30 } }],
    [last, has],
  ],
  scripts: {
    ...passes('grabCount', 2, 34, ({ self }) => self.play()),
    53: ({ game }) => game.startSound('sauceSND'),
    // Some of it drips onto the table.
    54: ({ game }) =>
      drops(game, 'saucepatch', { from: { x: 548, y: 296, scaleX: 0.2, scaleY: 0.3 }, over: 294, up: 33, down: 170 }),
    70: ({ self, game }) => {
      self.stop();
      game.endSound('sauceSND');
      game.currentBaby?.gotoAndStop('squeeze');
    },
  },
});

const squeezes = skeleton(
  { ...rig, dress: rig.stainedDress, leftEye: rig.angryLeftEye, rightEye: rig.angryRightEye },
  bonesWithBurger,
);
/** The frame on which bottle and burger slip out of her hands. */
const letsGo = 18;
export const bodyBaby34squeezeketchup = squeezes({
  bounds: [-470.2, -194.1, 602.6, 471],
  order: order.filter((part) => !['stainedDress', 'angryLeftEye', 'angryRightEye'].includes(part)),
  change: {
    bimsy: { part: 'friendFrenchfriescopy2', at: beside, play: once(0) },
    leftHand: { still: { 0: 24, [letsGo]: 5 } },
    mouth: { still: 3 },
    burger: { on: [0, letsGo - 1] },
    splash: {
      part: 'Ketchupspread',
      at: {
        0: [-160, -30, 0.304, 0.304, 0, 0, 180],
        12: { ease: 'out' },
        16: { x: -250, y: 20, sx: 1, sy: 1 },
        17: { x: -280, y: 40 },
      },
      on: [12, 17],
    },
  },
  beats: [
    [0, has],
    [7, { ...grips([-96, 8], 2, -4, -20), all: { y: 6 } }, 'in'],
    [16, grips([-148, -4], -12, 6, -42)],
    [26, {}],
  ],
  scripts: {
    16: ({ game }) => game.startSound('sauceSND'),
    // Both come to lie on the table in front of her.
    [letsGo]: ({ game }) => {
      game.currentStep?.part('sauce').gotoAndStop(3);
      game.currentStep?.part('burger').gotoAndStop(1);
      drops(game, 'burger', { from: { x: 563, y: 290, scaleX: 0.64, scaleY: 0.64 }, over: 284, up: 80, down: 190 });
    },
    26: ({ self, game }) => {
      self.stop();
      game.endSound('sauceSND');
      game.startSound('laughSND', true);
      game.startSound('girlLaughSND');
      game.currentGirl?.gotoAndStop('saucelaugh');
      game.currentBaby?.gotoAndStop('saucelaugh');
    },
  },
});

/** Each of them laughs four times. */
export const bodyBaby34laughketchup = pose(stained, {
  ...laughing,
  scripts: passes('laughCount', 4, 12, ({ game }) => {
    game.endSound('laughSND');
    game.endSound('girlLaughSND');
    game.showHintF('h_juice');
    game.currentGirl?.gotoAndStop('normalsauce');
    game.currentBaby?.gotoAndStop('normalsauce');
  }),
});
