/** How Bimsy stands, seen from the front, when nothing happens: the layout that her poses start from. */
import { skeleton } from '../../../craft/bones';
import { armsOf } from '../../../craft/reach';
import type { Rig } from '../../../craft/rig';

const shadow = { part: '_51', at: [-29.6, 113.2, 0.371, 0.451] } as const;

const body = {
  rightThigh: { part: 'bimsyleg2', at: [31.7, 60.4, 1, 1, 0, 0, 0, 13, -18.2] },
  leftThigh: { part: 'bimsyleg2', at: [-27.9, 60.8, 1, 1, 0, 0, 180, 12.4, -17.8] },
  leftLeg: { part: 'bimsyleg', still: 0, at: [-26.1, 87, 1, 1, 0, 0, 180, 9.8, -21.2] },
  rightLeg: { part: 'bimsyleg', still: 0, at: [29.4, 87.6, 1, 1, 0, 0, 0, 9.8, -20.6] },
  nappy: { part: 'bimsynappy', at: [1.7, 54.8] },
  hair: { part: 'bimsyhair', at: [0, -71.3] },
  leftArm: { part: 'bimsyarm01', still: 0, at: [-26.5, -12, 1, 1, 0, 0, 180, -3.8, -14.1] },
  leftForearm: { part: 'bimsyhand', still: 0, at: [-39.1, 7.5, 1, 1, 0, 0, 180, -3.5, -20.2] },
  leftHand: { part: 'bimsyplam', still: 0, at: [-57.1, 46.1, 1, 1, 0, 0, 180, 7.5, -9.1] },
  rightArm: { part: 'bimsyarm01', still: 0, at: [28.1, -12.6, 1, 1, 0, 0, 0, -3.8, -14.1] },
  rightForearm: { part: 'bimsyhand', still: 0, at: [40.7, 7, 1, 1, 0, 0, 0, -3.5, -20.2] },
  rightHand: { part: 'bimsyplam', still: 0, at: [58.7, 45.5, 1, 1, 0, 0, 0, 7.5, -9.1] },
  dress: { part: 'bimsydresscopy4', at: [0.9, 17.5] },
} satisfies Rig;

const face = {
  head: { part: 'bimsyhead', at: [0.6, -15, 1, 1, 0, 0, 0, 0, 52.4] },
  lips: { part: 'bimsylips', still: 0, at: [0.9, -32.9] },
  eyes: { part: 'bimsyeye', at: [1.2, -63.8] },
} satisfies Rig;

export const rest = { shadow, ...body, ...face } satisfies Rig;

/** The same with the dotted sheet tied round her neck. */
export const caped = {
  shadow,
  cape: { part: 'apron6', still: 0, at: [1.2, -12.1, 1, 1, 0, 0, 0, 0, -61.1] },
  ...body,
  collar: { part: 'apron5', at: [1.2, -17.3, 1, 1.131, 0, 0, 0, 1.2, -10.2] },
  rightTie: { part: 'apron2', at: [2.7, 2.8, 1.25, 1.559, 4.2, 0, 0, -2.5, -8.8] },
  leftTie: { part: 'apron1', at: [0.5, 2.7, 1.235, 1.812, 0, 0, 0, 1.3, -8.6] },
  knot: { part: 'apron3', at: [1.1, 2.5] },
  ...face,
} satisfies Rig;

/** The order of layers when both hands are before her. */
export const handsInFront = (rig: Rig) => {
  const hands = ['leftForearm', 'rightForearm', 'leftHand', 'rightHand'];
  return [...Object.keys(rig).filter((name) => !hands.includes(name)), ...hands];
};

/** The whole figure. */
export const standing = [-100.5, -165.6, 209.4, 301.4] as const;

/** She moves from the hips, above legs that stand still unless they are told to move. */
const bones = {
  leftThigh: { joint: [-27.9, 60.8], parts: ['leftThigh'] },
  leftLeg: { joint: [-26.1, 87], parts: ['leftLeg'], on: 'leftThigh' },
  rightThigh: { joint: [31.7, 60.4], parts: ['rightThigh'] },
  rightLeg: { joint: [29.4, 87.6], parts: ['rightLeg'], on: 'rightThigh' },
  body: { joint: [1, 60], parts: ['nappy', 'dress'] },
  head: { joint: [0.6, -15], parts: ['hair', 'head', 'lips', 'eyes'], on: 'body' },
  ...armsOf(rest),
} as const;
export const moves = skeleton(rest, bones);

export const bonesInCape = {
  ...bones,
  body: { ...bones.body, parts: ['cape', 'nappy', 'dress', 'collar', 'rightTie', 'leftTie', 'knot'] },
} as const;
export const movesInCape = skeleton(caped, bonesInCape);
