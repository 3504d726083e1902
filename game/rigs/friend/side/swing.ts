/** Bimsy on the swing: how she sits and swings, her moods, and her turn to Zuli, who blows soap bubbles. */
import { skeleton } from '../../../craft/bones';
import type { Rig } from '../../../craft/rig';
import type { Rect } from '../../../craft/symbol';
import { bimsyLooks } from './eyes';

/** Knees over the edge of the seat, a hand on each armrest, her head bent to the side. */
const seated = {
  leftShin: { part: 'friendleg3', at: [-19, 90, 0.98, 0.98, -8] },
  rightShin: { part: 'friendleg3', at: [12, 91, 0.98, 0.98, -10] },
  rightShoe: { part: 'friendshose', at: [16, 108.5, 0.98, 0.98, -8] },
  leftShoe: { part: 'friendshose1', at: [-15.8, 108, 0.98, 0.98, -8] },
  leftArm: { part: 'friendhandcopy2', at: [-33, 26, 0.931, 0.931, 0, 0, 180] },
  leftForearm: { part: 'friendhand1', at: [-49, 48, 0.931, 0.931, 10, 0, 180] },
  leftHand: { part: 'bimsyHand', still: 5, at: [-60, 74, 0.931, 0.931, 10, 0, 180] },
  backHair: { part: 'friendhairb', at: [-16.4, -48.9, 0.98, 0.98, -9.9] },
  dress: { part: 'friendbodycopy', at: [-3.8, 36.2, 0.98, 0.98] },
  face: { part: 'friendface', at: [-18.9, -40.8, 0.98, 0.98, -9.9] },
  mouth: { part: 'girllips', still: 0, at: [-17.8, -8.3, 0.748, 0.754, 0, -9.9, 172.6] },
  eyes: { part: 'friendgirleyes', at: [-24.9, -39.2, 0.739, 0.672, 0, -9.9, 170.1] },
  frontHair: { part: 'friendhairfcopy', at: [-26, -61.9, 0.98, 0.98, -9.9] },
  rightArm: { part: 'friendhandcopy2', at: [25, 18, 0.98, 0.98] },
  rightForearm: { part: 'friendhand1', at: [36, 45, 0.98, 0.98, 6] },
  rightHand: { part: 'bimsyHand', still: 5, at: [40, 75, 0.98, 0.98, 6] },
} satisfies Rig;

const joints = {
  body: { joint: [-3, 76], parts: ['dress'] },
  head: { joint: [-8, 0], parts: ['backHair', 'face', 'mouth', 'eyes', 'frontHair'], on: 'body' },
  leftArm: { joint: [-28, 14], parts: ['leftArm'], on: 'body' },
  leftForearm: { joint: [-41, 34], parts: ['leftForearm'], on: 'leftArm' },
  leftHand: { joint: [-55, 66], parts: ['leftHand'], on: 'leftForearm' },
  rightArm: { joint: [22, 6], parts: ['rightArm'], on: 'body' },
  rightForearm: { joint: [33, 28], parts: ['rightForearm'], on: 'rightArm' },
  rightHand: { joint: [38, 66], parts: ['rightHand'], on: 'rightForearm' },
  leftKnee: { joint: [-19, 74], parts: ['leftShin', 'leftShoe'] },
  rightKnee: { joint: [11, 75], parts: ['rightShin', 'rightShoe'] },
} as const;
const sits = skeleton(seated, joints);

const bounds: Rect = [-96.3, -124.1, 159.2, 249];

/** She looks about and dangles her feet. */
export const friendnormalswing = sits({
  bounds,
  beats: [
    [0, {}],
    [20, { body: { y: -1 }, head: 3, leftKnee: 8, rightKnee: -6 }],
    [42, { head: 1, leftKnee: -6, rightKnee: 8 }],
    [62, { body: { y: -1 }, head: -3, leftKnee: 6, rightKnee: -8 }],
    [84, {}],
  ],
});

/** High up she stretches her legs and throws back her head; on the way back she tucks them in. */
export const friendswings = sits({
  bounds: [-102.5, -127.4, 166.3, 253.1],
  change: { mouth: { still: 3 } },
  beats: [
    [0, { leftKnee: -10, rightKnee: -10, head: -3 }],
    [13, { leftKnee: 34, rightKnee: 28, head: 6, body: 2 }],
    [26, { leftKnee: -10, rightKnee: -10, head: -3 }],
  ],
});

export const friendnormalwatchswing = sits({
  bounds,
  change: { eyes: { part: 'friendgirleyeswatch' } },
  beats: [
    [0, {}],
    [18, { body: { y: -2 }, head: 5, leftKnee: 6 }],
    [40, { head: 2, rightKnee: 6 }],
    [58, { body: { y: -2 }, head: 6, leftKnee: -4 }],
    [78, {}],
  ],
});

/** Nobody comes: she draws up her shoulders and lets her head hang. */
const slumped = { head: { r: -8, y: 5 }, leftArm: { y: -3 }, rightArm: { y: -3 } };
export const friendwatchtenseswing = sits({
  bounds: [-112.5, -127.5, 178, 252.4],
  change: { mouth: { still: 4 }, eyes: { part: 'friendgirleyeswatchtense' } },
  beats: [
    [0, slumped],
    [22, { head: { r: -3, y: 4 }, leftArm: { y: -4 }, rightArm: { y: -4 }, leftKnee: 5, rightKnee: 4 }],
    [44, { head: { r: -10, y: 6 }, leftArm: { y: -3 }, rightArm: { y: -3 } }],
    [60, { head: { r: -6, y: 5 }, leftArm: { y: -5 }, rightArm: { y: -5 }, leftKnee: 4 }],
    [84, slumped],
  ],
});

/** She sobs and rubs an eye. Her hand hangs down again as her mood changes. */
const fist = (head: number, r: number, lift = 0) => ({
  ...slumped,
  head: { r: head, y: 6 },
  body: { y: -lift },
  rightArm: { r: -28, y: -3 },
  rightForearm: 180 + r,
  rightHand: 2 * r,
});
export const friendsobbingswing = sits({
  bounds: [-112.5, -127.5, 178, 252.4],
  change: { mouth: { still: 4 }, eyes: { part: 'friendgirleyessobbing' } },
  beats: [
    [0, slumped],
    [11, fist(-8, 0)],
    [17, fist(-5, -6, 3)],
    [23, fist(-8, 0)],
    [29, fist(-4, -6, 3)],
    [36, fist(-9, 2)],
    [52, fist(-7, 0, 1)],
    [66, fist(-5, -6, 3)],
    [76, fist(-8, 0)],
    [89, slumped],
  ],
});

export const bimsyLooksUpAtZuli = bimsyLooks(57, [
  [0, 'friendgirleyes', { synched: 0 }],
  [8, 'friendgirleyeszulicopy', { 8: { synched: 8 }, 17: { still: 0 }, 39: { synched: 0 } }],
  [48, 'friendgirleyes', { 48: { synched: 8 }, 56: { still: 0 } }],
]);

/** She ducks before each turn of her head: to look up at Zuli, and to come back. Then she wants to be carried to her. */
export const friendnormalswinglookzuli = sits({
  bounds,
  change: { eyes: { part: 'bimsyLooksUpAtZuli', synched: 0 } },
  beats: [
    [0, {}],
    [8, { head: { r: -5, y: 3 }, body: { y: 1 } }],
    [17, { head: 7, leftKnee: 6 }],
    [28, { head: 5, leftKnee: -4, rightKnee: 6 }],
    [39, { head: 7 }],
    [48, { head: { r: -5, y: 3 }, body: { y: 1 } }],
    [56, {}],
  ],
  scripts: {
    56: ({ self, game }) => {
      self.stop();
      game.showHintF('h_zuli', { x: 420, y: 320, scaleX: -1 });
      game.currentStep?.part('swing').gotoAndStop('normal');
    },
  },
});
