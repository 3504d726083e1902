/** Zuli from the front moves by her joints. She also does so with her blanket tied round her neck. */
import { skeleton, withMore } from '../../../craft/bones';
import type { Point } from '../../../craft/places';
import { armsOf, reaching } from '../../../craft/reach';
import type { Rig } from '../../../craft/rig';
import { rest } from './rest';

const { leftArm, rightArm, dress, head, mouth, eyes, rightForearm, leftForearm, rightHand, leftHand, ...lower } = rest;

/** The blanket as a cape: its collar lies on dress and sleeves, the cloth hangs behind her. */
export const caped = {
  cape: { part: 'Symbol47', still: 0, at: [-0.7, 27.9, 1, 1, 0, 0, 0, 0.6, -93.9] },
  ...lower,
  leftArm,
  rightArm,
  dress,
  collar: { part: 'Symbol46', at: [-2.3, 22, 1, 0.941, 0, 0, 1.2, -0.1, -17.2] },
  rightTie: { part: 'Symbol44', at: [0.8, 49.6, 1, 1.08, -5, 0, 0, -3.9, -15.3] },
  leftTie: { part: 'Symbol45', at: [-4, 49.8, 1, 0.916, 0, 0, 0, 3.5, -19.6] },
  knot: { part: 'Symbol39', at: [-1.1, 49.9] },
  ...{ head, mouth, eyes, rightForearm, leftForearm, rightHand, leftHand },
} satisfies Rig;

/** She moves from the hips, above legs that stand still unless they are told to move. */
export const bones = {
  leftLeg: { joint: [-26, 108], parts: ['leftLeg'] },
  leftFoot: { joint: [-33, 206], parts: ['leftFoot'], on: 'leftLeg' },
  rightLeg: { joint: [27, 108], parts: ['rightLeg'] },
  rightFoot: { joint: [34, 206], parts: ['rightFoot'], on: 'rightLeg' },
  body: { joint: [-1, 112], parts: ['body', 'dress'] },
  head: { joint: [-0.8, 25.4], parts: ['head', 'mouth', 'eyes'], on: 'body' },
  ...armsOf(rest),
} as const;
const { leftLeg, leftFoot, rightLeg, rightFoot, ...upper } = bones;
/** The same for a figure whose legs never move. */
export const upperBones = upper;
export const moves = skeleton(rest, bones);
/** Brings a hand to a place: `{ ...reach('left', [-42, 34], 20) }`. */
export const reach = reaching(bones);
const wristOf = ([x, y]: Point) => ({ x, y });
/** Where her wrists are as her arms hang, for hands that go their own way. */
export const atSides = { left: wristOf(bones.leftHand.joint), right: wristOf(bones.rightHand.joint) };
/** How far her forearms have come: before her tummy at 90 degrees, up at 180, out to the sides at 270, and round. */
export const forearms = (left: number, right = left, sy = 1) => ({
  leftForearm: { r: -left, sy },
  rightForearm: { r: right, sy },
});

export const bonesInCape = {
  ...withMore(bones, { body: ['collar', 'rightTie', 'leftTie', 'knot'] }),
  cape: { joint: [-0.7, 27.9], parts: ['cape'], on: 'body' },
} as const;
export const movesInCape = skeleton(caped, bonesInCape);
