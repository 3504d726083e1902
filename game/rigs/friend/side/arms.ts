/** Bimsy's forearms from the side. */
import { type Layer, sheet } from '../../../craft/symbol';

/** Hanging, and bent: then her elbow shows. */
export const bimsyForearm = sheet(2, [-19.9, -25.5, 39.7, 50.1], {
  0: ['friendhand1', [0, 0]],
  1: ['friendhand1copy2', [0, 1.5]],
});

/** What a clip changes in which she bends both arms, frame by frame. */
export const elbows = (still: Layer['still']) => ({
  leftForearm: { part: 'bimsyForearm', still },
  rightForearm: { part: 'bimsyForearm', still },
});
