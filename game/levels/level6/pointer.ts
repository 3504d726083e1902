/** The hand that shows where to tap and where to put Zuli down at bedtime. */
import { pointsAt } from '../../rigs/props/pointers';

export const Step6hand = pointsAt([
  [871, 209, 171.5], // away, right of the stage
  [360, 178, -8.5, 'flipped'], // Zuli on her feet
  [240, 381, 195], // the crib, and Zuli in it, below her face
  [190, 442, 132.6], // the blanket, between the bars
  [356, 262, 215], // the mother, from the right: one from the left would cross the face of Zuli as she is carried there
]);
