/** The mother as she stands in the nursery, with and without her bag. Left and right are the viewer's. */
import { skeleton } from '../../craft/bones';
import { pose, type Rig } from '../../craft/rig';

const figure = {
  hair: { part: 'mom_hair_01', still: 10, at: [-1.1, -145.8, 0.882, 0.882, -1.5] },
  rightArm: { part: 'mh6copy2', at: [40, -64.3, 1.059, 1.067, 0, 36.3, 37.6, -21.6, -28.9] },
  rightThigh: { part: 'mom_leg_04', at: [38.1, 50.1, 0.795, 0.795, 0, 0, 0, 21.7, -111.7] },
  leftThigh: { part: 'mom_leg_03', at: [-31.6, 45.8, 0.795, 0.795, 0, 0, 0, -20.6, -114] },
  rightForearm: { part: 'mh1', still: 0, at: [46.5, 17, 1.032, 1.04, 0, 175.2, -8.9, 2.8, 34.5] },
  rightHand: { part: 'hand_1', still: 0, at: [64.2, 90.6, 1.05, 1.075, 0, -1.7, -2, 9.7, -20.4] },
  rightLeg: { part: 'mom_leg_01', at: [27.2, 212.2, 0.795, 0.795, 0, 0, 0, 0, -100.8] },
  leftLeg: { part: 'mom_leg_02', at: [-9.5, 212.2, 0.795, 0.795, 0, 0, 0, -0.1, -107] },
  dress: { part: 'mh7copy2', at: [1.5, -6.2, 1.201, 1.05, 0, 0, 0.8] },
} satisfies Rig;

const neck = { neck: { part: 'mom_neck01', at: [-12.1, -71.5, 1, 1, 0, 0, 0, -14.6, 8.3] } } satisfies Rig;

const face = {
  face: { part: 'motherfacecopy', at: [2.3, -89.7, 0.882, 0.882, -1.5, 0, 0, 2.2, 63.7] },
  eyes: { part: 'mom_eye_01', at: [11.2, -155.5, 0.926, 0.926] },
  mouth: { part: 'mouthmcopy', still: 0, at: [12.5, -112.1, 0.807, 0.807, 1.9] },
} satisfies Rig;

export const standing = {
  ...figure,
  leftArm: { part: 'mh5', still: 0, at: [-52.2, -63.4, 1.085, 1.097, 0, -38.3, -42.5, 26.7, -28.4] },
  ...neck,
  leftForearm: { part: 'mh1copy', still: 0, at: [-63.1, 17.7, 1.187, 1.172, 0, 170.8, 169.9, 2.3, 36.3] },
  leftHand: { part: 'mh2copy2', still: 3, at: [-63.2, 97.8, 1.342, 1.021, 166.8, 0, 0, 5.2, 29.9] },
  ...face,
} satisfies Rig;

/** Her left arm is bent and carries the bag. */
const withBag = {
  ...figure,
  ...neck,
  bag: { part: 'bagmom', at: [-38.3, -1.7, 2.353, 2.318, 0, -3.9, 7.4] },
  leftArm: { part: 'mh5', still: 0, at: [-47.6, -64.9, 1.085, 1.097, 0, -9.9, -14, 26.7, -28.4] },
  leftForearm: { part: 'mh1copy', still: 0, at: [-94.3, 11.6, 1.187, 0.996, 0, 100.1, 99.2, 2.4, 36.3] },
  leftHand: { part: 'mh2copy2', still: 3, at: [-24.4, 37.3, 1.342, 1.021, 67.6, 0, 0, 5.2, 29.9] },
  ...face,
} satisfies Rig;

const legs = {
  rightThigh: { joint: [38, 46], parts: ['rightThigh'] },
  rightLeg: { joint: [27.2, 212.2], parts: ['rightLeg'], on: 'rightThigh' },
  leftThigh: { joint: [-31, 46], parts: ['leftThigh'] },
  leftLeg: { joint: [-9.5, 212.2], parts: ['leftLeg'], on: 'leftThigh' },
} as const;
const upwards = {
  head: { joint: [2.3, -89.7], parts: ['hair', 'face', 'eyes', 'mouth'], on: 'body' },
  rightArm: { joint: [40, -64.3], parts: ['rightArm'], on: 'body' },
  rightForearm: { joint: [40, 20], parts: ['rightForearm'], on: 'rightArm' },
  rightHand: { joint: [64.2, 90.6], parts: ['rightHand'], on: 'rightForearm' },
} as const;

/** She leans from the hem of her dress, below which her legs stand still. */
export const moves = skeleton(standing, {
  ...legs,
  body: { joint: [0, 165], parts: ['dress', 'neck'] },
  ...upwards,
  leftArm: { joint: [-52.2, -63.4], parts: ['leftArm'], on: 'body' },
  leftForearm: { joint: [-63.1, 17.7], parts: ['leftForearm'], on: 'leftArm' },
  leftHand: { joint: [-63.2, 97.8], parts: ['leftHand'], on: 'leftForearm' },
});
export const movesWithBag = skeleton(withBag, {
  ...legs,
  body: { joint: [0, 165], parts: ['dress', 'neck', 'bag', 'leftArm', 'leftForearm', 'leftHand'] },
  ...upwards,
});

export const upright = [-105.1, -232.3, 186.3, 615.1] as const;
export const uprightWithBag = [-109.2, -232.3, 190.3, 615.1] as const;

/** She breathes, shifts her weight and looks from one side to the other. */
const waiting = [
  [0, {}],
  [14, { body: { r: 0.5, y: -2 }, head: 1.5, rightArm: -2, rightForearm: -4 }],
  [28, { body: 0.8, head: 3, rightArm: -3, rightForearm: -3 }],
  [42, { body: { r: 0.8, y: -2 }, head: 3.5, rightArm: -4, rightForearm: -5 }],
  [56, { body: 0.2, head: 0, rightArm: -1 }],
  [70, { body: { r: -0.6, y: -2 }, head: -2.5, rightArm: 1, rightForearm: -4 }],
  [90, {}],
] as const;

export const momcomenormalcopy = moves({ bounds: upright, beats: waiting });

export const momcomenormalwithbag = movesWithBag({ bounds: uprightWithBag, beats: waiting });

/** She laughs with her whole body. */
export const momcomelaughing = moves({
  bounds: upright,
  change: { mouth: { still: 5 } },
  beats: [
    [0, {}],
    [3, { body: { r: -1.5, y: 3 }, head: -4, rightArm: -5, rightForearm: -8, leftArm: 3, leftForearm: 5 }],
    [6, { body: { r: -1, y: -1 }, head: -6, rightArm: -3, rightForearm: -7, leftArm: 2, leftForearm: 4 }],
    [11, {}],
  ],
});

/** As the player carries her: she only blinks. */
export const momcomenormalwithbagcopy = pose(withBag, { bounds: uprightWithBag });

/** Two steps, with her eyes open and on her way. */
export const motherWalks = movesWithBag({
  bounds: [-120.1, -233, 207.3, 616.6],
  change: { eyes: { still: 0 } },
  beats: [
    [0, { leftThigh: 9, leftLeg: 8, rightThigh: -6, rightLeg: 1, body: 2, head: 1, rightArm: 14, rightForearm: -8 }],
    [3, { leftThigh: { r: 0, y: -16 }, leftLeg: 12, body: { r: 3, y: -8 }, head: -1, rightArm: 0, rightForearm: -12 }],
    [5, { leftThigh: -9, leftLeg: 3, rightThigh: 9, rightLeg: 8, body: 2, head: 1, rightArm: -14, rightForearm: -20 }],
    [
      8,
      { rightThigh: { r: 0, y: -16 }, rightLeg: 12, body: { r: 3, y: -8 }, head: -1, rightArm: 0, rightForearm: -12 },
    ],
    [10, { leftThigh: 9, leftLeg: 8, rightThigh: -6, rightLeg: 1, body: 2, head: 1, rightArm: 14, rightForearm: -8 }],
  ],
});
