/** Zuli ties the blanket round her neck. */
import { caped, movesInCape } from '../../../rigs/baby/front/joints';
import { standing } from '../../../rigs/baby/front/rest';
import { capeTied, growing } from '../capes';

/** Her fingers hold the ends of the blanket before her chest; either hand can pull. */
const holding = (left = 0, right = 0) => ({
  ...{ leftArm: 4 * left - 4, leftForearm: { r: 12 * left - 88, sy: 0.94 - 0.12 * left } },
  ...{ rightArm: 4 - 4 * right, rightForearm: { r: 84 - 12 * right, sy: 0.94 - 0.12 * right } },
});
const pinching = { still: { 0: 0, 3: 4, 24: 0 } };

export const bodyBabynormalblanket = movesInCape({
  bounds: standing,
  change: {
    cape: growing(caped.cape.at, [1, 0.4], 1, 9),
    leftTie: growing(caped.leftTie.at, [1, 0.655], 1, 9),
    rightTie: growing(caped.rightTie.at, [1, 0.6], 9, 17),
    leftHand: pinching,
    rightHand: pinching,
    eyes: { part: 'eyesOnTheKnot' },
  },
  beats: [
    [0, {}],
    [5, { head: { r: 2, y: 2 }, ...holding() }],
    [9, { head: { r: 2.7, y: 3.5 }, ...holding(1, 0) }],
    [13, { head: { r: -1, y: 3 }, ...holding(0, 1) }],
    [17, { head: { y: 2.5 }, ...holding(1, 1) }],
    [22, { head: { y: 1 }, ...holding() }],
    [31, {}],
  ],
  scripts: { 31: capeTied('currentBaby') },
});
