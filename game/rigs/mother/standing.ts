/** The mother as she stands in the nursery, with and without her bag. Left and right are the viewer's. */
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
export const withBag = {
  ...figure,
  ...neck,
  bag: { part: 'bagmom', at: [-38.3, -1.7, 2.353, 2.318, 0, -3.9, 7.4] },
  leftArm: { part: 'mh5', still: 0, at: [-47.6, -64.9, 1.085, 1.097, 0, -9.9, -14, 26.7, -28.4] },
  leftForearm: { part: 'mh1copy', still: 0, at: [-94.3, 11.6, 1.187, 0.996, 0, 100.1, 99.2, 2.4, 36.3] },
  leftHand: { part: 'mh2copy2', still: 3, at: [-24.4, 37.3, 1.342, 1.021, 67.6, 0, 0, 5.2, 29.9] },
  ...face,
} satisfies Rig;

const rises = {
  face: { r: -2.9, y: -90.8 },
  hair: { r: -2.9, x: -2.5, y: -146.8 },
  eyes: { r: -1.4, x: 9.6, y: -156.8, sx: 0.93, sy: 0.93 },
  mouth: { r: 0.5, x: 12, y: -113.4 },
  neck: { y: -72.6 },
  dress: { x: 1.7, y: -6.9, sx: 1.21 },
  rightArm: { y: -65.4 },
  rightForearm: { kx: 173, ky: -11.2, x: 46.7, y: 16.2 },
  rightHand: { kx: -3.9, ky: -4.2, x: 67.2, y: 89.1, rx: 9.8 },
};

/** The top of a breath: her head tilts a little. */
export const breath = {
  ...rises,
  leftArm: { y: -64.5 },
  leftForearm: { kx: 169.3, ky: 168.4, y: 17 },
  leftHand: { r: 165.3, x: -61.1, y: 97 },
};
export const breathWithBag = {
  ...rises,
  bag: { y: -2.5 },
  leftArm: { y: -65.6 },
  leftForearm: { y: 10.9 },
  leftHand: { y: 36.6 },
};

export const upright = [-105.1, -232.3, 186.3, 615.1] as const;
const uprightWithBag = [-109.2, -232.3, 190.3, 615.1] as const;

export const momcomenormalcopy = pose(standing, { frames: 14, bounds: upright, beat: [6, 13], peak: breath });

export const momcomelaughing = pose(standing, {
  frames: 12,
  bounds: upright,
  change: { mouth: { still: 5 } },
  beat: [5, 11],
  peak: {
    ...breath,
    face: { r: -5.2, y: -90.8 },
    hair: { r: -5.2, x: -4.7, y: -146.6 },
    eyes: { r: -3.7, x: 7.1, y: -157.1, sx: 0.93, sy: 0.93 },
    mouth: { r: -1.7, x: 11.1, y: -113.8 },
  },
});

export const momcomenormalwithbag = pose(withBag, {
  frames: 15,
  bounds: uprightWithBag,
  beat: [6, 14],
  peak: breathWithBag,
});

/** As the player carries her: she only blinks. */
export const momcomenormalwithbagcopy = pose(withBag, { frames: 1, bounds: uprightWithBag });
