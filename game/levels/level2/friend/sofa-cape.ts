/** Bimsy ties the dotted sheet round her neck. */
import { caped, handsInFront, movesInCape, standing } from '../../../rigs/friend/front/rest';
import { capeTied, growing } from '../capes';

/** Her fists hold the ends of the sheet before her chest; either can pull. */
const holding = (left = 0, right = 0) => ({
  ...{ leftArm: { r: 45 - 5 * left, y: -1 }, leftForearm: -128 + 18 * left },
  ...{ rightArm: { r: -45 + 5 * right, y: -1 }, rightForearm: 128 - 18 * right },
});
const gripping = { still: { 0: 0, 3: 2, 20: 0 } };

export const bimsyfrontblanket = movesInCape({
  bounds: standing,
  order: handsInFront(caped),
  change: {
    cape: growing(caped.cape.at, [1, 0.4], 1, 8),
    leftTie: growing(caped.leftTie.at, [0.81, 0.55], 5, 9),
    rightTie: growing(caped.rightTie.at, [0.8, 0.64], 9, 14),
    leftHand: gripping,
    rightHand: gripping,
    eyes: { part: 'bimsyLooksAtTheKnot' },
  },
  beats: [
    [0, {}],
    [5, { head: { r: -3, y: 3 }, ...holding() }],
    [9, { head: { r: -4.7, y: 4 }, ...holding(1, 0) }],
    [14, { head: { r: 2, y: 3.5 }, ...holding(0, 1) }],
    [18, { head: { r: -1, y: 2.5 }, ...holding() }],
    [25, {}],
  ],
  scripts: { 25: capeTied('currentGirl') },
});
