/** The hand that shows where to tap and where to put Zuli down at the clean-up, and the sign that leads to bedtime. */
import { copy } from '../../craft/symbol';
import { batharrowcopy, dropsIn } from '../../rigs/props/next-sign';
import { pointsAt } from '../../rigs/props/pointers';

export const Step5hand = pointsAt([
  [861, 47, 171.5], // away, right of the stage
  [577, 280, 205], // Zuli at the table
  [405, 240, 215], // her place by the window
  [727, 150, 215], // the sign that leads on
  [690, 421, 225], // the glass on the floor
  [404, 413, 250], // the ketchup
  [452, 421, 145], // the cloth's upper edge
  [650, 280, 171.5], // the broom
  [437, 262, 215], // Zuli by the window
  [560, 341, 215], // the stain
  [585, 297, 205], // Zuli's hand at the table: held further up, the ketchup would lie across her cheek
]);

export const batharrowcopy2 = copy(batharrowcopy);
export const bathroombtncopy2 = dropsIn('batharrowcopy2');
