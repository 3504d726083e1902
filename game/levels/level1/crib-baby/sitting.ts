/** How Zuli sits in her crib: the layout that all her clips there start from, and how her head and breath move it. */
import { skeleton, withMore } from '../../../craft/bones';
import { type Rig, together } from '../../../craft/rig';
import { upperBones } from '../../../rigs/baby/front/joints';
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

/** Her legs lie still. */
export const bones = withMore(upperBones, { head: ['specs'] });
export const moves = skeleton(sitting, upperBones);
export const movesInSpecs = skeleton(withSpecs, bones);

/** The whole figure. */
export const seated = [-131.3, -184.7, 261, 424.6] as const;

/** Her head turned by an angle and moved to a place, with all that is on it. */
export const head = together(withSpecs, ['head', 'mouth', 'eyes', 'specs']);

/** The same figure with a few things slipped in right behind one of her parts. */
export function slipped<Things extends Rig, Figure extends Rig>(things: Things, under: keyof Figure, figure: Figure) {
  const parts = Object.entries(figure);
  parts.splice(Object.keys(figure).indexOf(under as string), 0, ...Object.entries(things));
  return Object.fromEntries(parts) as Figure & Things;
}
