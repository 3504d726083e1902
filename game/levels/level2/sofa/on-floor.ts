/** What Zuli and Bimsy are made of, and how they move, once they have jumped to the floor in their capes. */
import { skeleton } from '../../../craft/bones';
import type { Point } from '../../../craft/places';
import { reaching } from '../../../craft/reach';
import type { Rig } from '../../../craft/rig';
import { caped as zuliInCape, bonesInCape as zulisBones } from '../../../rigs/baby/front/joints';
import { caped as bimsyInCape, bonesInCape as bimsysBones, handsInFront } from '../../../rigs/friend/front/rest';
import { onSameWrist } from '../../../rigs/friend/same-wrist';

/** Since the jump Zuli's skirt has had another shape. */
export const zuli = {
  ...zuliInCape,
  dress: { ...zuliInCape.dress, part: 'swimdress01copy' },
  collar: { ...zuliInCape.collar, part: 'Symbol46copy3', still: 0 },
} satisfies Rig;
export const zuliMoves = skeleton(zuli, zulisBones);
export const zuliReaches = reaching(zulisBones);

/** The hands of Bimsy's sheet, on one wrist. */
export const bimsyFrontHand = onSameWrist('bimsyplam', [-8.5, -9.9, 17.2, 20.2], [7.5, -9.1], {
  1: [5, -9.5, -25],
  2: [3, -9.5, -25],
  3: [1, -11.5, -25],
  4: [2, -9.5, -25],
  5: [2, -9.5, -25],
});

const { shadow, ...unshaded } = bimsyInCape;
const bimsy = {
  ...unshaded,
  leftLeg: { ...unshaded.leftLeg, still: 1 },
  rightLeg: { ...unshaded.rightLeg, still: 1 },
  leftHand: { ...unshaded.leftHand, part: 'bimsyFrontHand' },
  rightHand: { ...unshaded.rightHand, part: 'bimsyFrontHand' },
} satisfies Rig;
export const bimsyMoves = skeleton(bimsy, bimsysBones);
/** The order of her layers when her hands are before her. */
export const handsBefore = handsInFront(bimsy);
/** In front of the hand that she puts into it. */
export const pocket = { part: 'bimsydresscopy2', at: bimsy.dress.at };

const reach = reaching(bimsysBones);
/**
 * Brings Bimsy's wrist to a place, with her elbow lifted and her hand bent by some degrees. Her forearm hangs aslant: it is
 * drawn smaller as a whole where it would be too long, or it would miss the hand.
 */
export const left = (place: Point, lift = 0, bend = 0) => {
  const { leftArm, leftForearm } = reach('left', place, lift);
  return { leftArm, leftForearm: { ...leftForearm, sx: leftForearm.sy }, leftHand: bend };
};
export const right = (place: Point, lift = 0, bend = 0) => {
  const { rightArm, rightForearm } = reach('right', place, lift);
  return { rightArm, rightForearm: { ...rightForearm, sx: rightForearm.sy }, rightHand: -bend };
};
