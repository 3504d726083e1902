/** How Zuli sits in her crib: the layout that all her clips there start from, and how her head and breath move it. */
import type { Beat, Pose } from '../../../craft/acting';
import { skeleton } from '../../../craft/bones';
import { type Rig, together } from '../../../craft/rig';
import { bones as standingBones } from '../../../rigs/baby/front/joints';
import { rest } from '../../../rigs/baby/front/rest';
import { gripping } from './gripping';

/** From the waist up as when she stands, in her nightdress. Left and right are the viewer's. */
export const sitting = {
  ...gripping,
  leftArm: { ...rest.leftArm, part: 'babyhand02a' },
  rightArm: { ...rest.rightArm, part: 'Babyhand01a' },
  leftForearm: rest.leftForearm,
  rightForearm: rest.rightForearm,
  leftHand: rest.leftHand,
  rightHand: rest.rightHand,
  mouth: rest.mouth,
} satisfies Rig;

export const withSpecs = {
  ...sitting,
  specs: { part: 'Symbol23', at: [-0.3, -43.9, 1, 1, 0, 0, 0, 76.8, 33.9] },
} satisfies Rig;

const { body, head: onNeck, leftArm, leftForearm, leftHand, rightArm, rightForearm, rightHand } = standingBones;
const arms = { leftArm, leftForearm, leftHand, rightArm, rightForearm, rightHand } as const;
/** Her legs lie still. */
export const bones = { body, head: { ...onNeck, parts: [...onNeck.parts, 'specs'] }, ...arms } as const;
export const moves = skeleton(sitting, { body, head: onNeck, ...arms });
export const movesInSpecs = skeleton(withSpecs, bones);

/** The whole figure. */
export const seated = [-131.3, -184.7, 261, 424.6] as const;

/** Her head turned by an angle and moved to a place, with all that is on it. */
export const head = together(withSpecs, ['head', 'mouth', 'eyes', 'specs']);

/** The top of a calm breath. */
export const inhaled = {
  leftArm: { y: 29.7 },
  rightArm: { y: 36.1 },
  body: { sx: 1.18, sy: 1.06, y: 41.1 },
  dress: { y: 63.9 },
  leftForearm: { y: 70.6 },
  rightForearm: { y: 70.9 },
  leftHand: { y: 117.4 },
  rightHand: { y: 112.2 },
} satisfies Pose;

/** To a pose and back, over and over. */
export const swaying = (half: number, pose: Pose): readonly Beat[] => [
  [0, {}],
  [half, pose],
  [2 * half, {}],
];

/** The same figure with a few things slipped in right behind one of her parts. */
export function slipped<Things extends Rig, Figure extends Rig>(things: Things, under: keyof Figure, figure: Figure) {
  const parts = Object.entries(figure);
  parts.splice(Object.keys(figure).indexOf(under as string), 0, ...Object.entries(things));
  return Object.fromEntries(parts) as Figure & Things;
}
