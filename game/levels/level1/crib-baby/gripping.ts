/** Zuli sits in her crib, holds on to its rail with both hands and laughs. */
import { skeleton } from '../../../craft/bones';
import { armsOf, reaching } from '../../../craft/reach';
import type { Rig } from '../../../craft/rig';
import { clip } from '../../../craft/symbol';
import { upperBones } from '../../../rigs/baby/front/joints';
import { rest } from '../../../rigs/baby/front/rest';

export const gripping = {
  hem: { part: 'gr_nightdress2', at: [0.5, 170.9] },
  leftThigh: { part: 'B_leg1copy', still: 0, at: [-11.4, 119.4, 1.203, 1.084, 0, -8.8, -6.7, 23.2, -22.4] },
  leftShin: { part: 'B_leg2copy', still: 0, at: [-67.5, 165.7, 1.053, 1.055, 0, -38.9, -40.4, -9.4, -28.4] },
  rightThigh: { part: 'B_leg1copy', still: 0, at: [12.1, 116.3, 1.188, 1.113, 0, 5.5, -171.3, 23.3, -22.6] },
  rightShin: { part: 'B_leg2copy', still: 0, at: [70.4, 168.5, 1.062, 1.048, 0, 40.7, -135.2, -9.5, -28.5] },
  rightFoot: { part: 'B_leg3', still: 2, at: [42.8, 220.2, 1.255, 1.255, 0, 35.2, -144.8] },
  leftArm: { part: 'babyhand02a', at: [-30.3, 32.9, 0.999, 0.999, 0, 31.7, 27.4, 9.7, -27.9] },
  rightArm: { part: 'Babyhand01a', at: [33.3, 38.1, 0.998, 0.997, 0, -39.9, -36.6, -7.9, -25.8] },
  body: rest.body,
  dress: { part: 'sleepingdress02', at: [-0.1, 64.4, 0.99, 0.99] },
  leftFoot: { part: 'B_leg3', still: 2, at: [-43.5, 214.3, 1.254, 1.254, -18.8] },
  leftForearm: { part: 'hand', still: 1, at: [-67.3, 65.9, 1, 1.08, 0, 80, -100, -0.1, -26.7] },
  rightForearm: { part: 'hand', still: 1, at: [66.7, 61.7, 1, 1.08, 0, -89, -89, 0, -26.8] },
  leftHand: { part: 'c_finger', still: 0, at: [-115, 67, 1, 1, 0, 66, -114, 6.2, -14.3] },
  rightHand: { part: 'c_finger', still: 0, at: [116, 58, 1, 1, -100, 0, 0, 6.3, -14.3] },
  head: rest.head,
  mouth: { ...rest.mouth, still: 7 },
  eyes: rest.eyes,
} satisfies Rig;

const bones = {
  ...upperBones,
  ...armsOf(gripping),
} as const;
const reach = reaching(bones);

/** As she sat, before she reaches for the rail. */
const atHerSides = {
  ...reach('left', upperBones.leftHand.joint, -14, -80),
  ...reach('right', upperBones.rightHand.joint, -18, 100),
};
const sways = { body: { y: -1 }, head: 5.7 };

/** She holds on as the crib begins to swing. Her head comes to rest with it. */
export const bodyBabynormalholdincribcopy = skeleton(
  gripping,
  bones,
)({
  from: 17,
  bounds: [-131.3, -184.7, 261, 423.7],
  change: { eyes: { part: 'laughingEyes' } },
  beats: [
    [0, atHerSides],
    [8, sways],
    [17, {}],
    [26, sways],
    [35, {}],
    [44, sways],
    [53, {}],
    [62, sways],
    [71, {}],
  ],
});

export const Mc_Babysittingcribani = clip({
  bounds: [-133.7, -239.9, 261, 423.7],
  labels: { holdcrib: 0 },
  whole: true,
  layers: [
    { part: '_51', at: [-78.3, 73.5, 0.664, 1.902] },
    { part: 'bodyBabynormalholdincribcopy', at: [-2.4, -55.5, 1, 1, 0, 0, 0, 0, -0.3] },
  ],
});
