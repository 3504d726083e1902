/** Bimsy's forearm from the side: hanging, and bent, so that her elbow shows. */
import { sheet } from '../../../craft/symbol';

export const bimsyForearm = sheet(2, [-19.9, -25.5, 39.7, 50.1], {
  0: ['friendhand1', [0, 0]],
  1: ['friendhand1copy2', [0, 1.5]],
});
