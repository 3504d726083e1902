/** Bimsy's arms from the side, hanging and bent. */
import { type Layer, sheet } from '../../../craft/symbol';
import { onSameWrist } from '../same-wrist';

/** The bent one ends at her elbow. */
export const bimsyUpperArm = sheet(2, [-12.6, -16.6, 24.7, 31.9], {
  0: ['friendhand', [0, 0]],
  1: [
    ['friendhand1copy2', [8.2, 12, 0.95, 0.6, 171.8, 0, 0, -6.7, -13.7]],
    ['_230', [-12.6, -16.6, 0.398, 0.398]],
  ],
});
/** They stand upright here, so that they are drawn to length along their own middle. */
const slant = 16;
export const bimsyForearm = sheet(2, [-19.9, -25.5, 39.7, 50.1], {
  0: ['friendhand1', [0, 0, 1, 1, slant]],
  1: ['friendhand1copy2', [-0.1, -15.3, 1, 1.12, 4.4 + slant, 0, 0, -6.7, -13.7]],
});

/** The hands of her sheet, on one wrist. */
export const bimsyHand = onSameWrist('friendpam', [-10.6, -13.4, 21.5, 24.8], [-5.1, -11.6], {
  2: [2.7, -10.1, -13],
  3: [3.7, -10.1, -13],
  4: [3.4, -10.1, -13],
  5: [3.5, -10.1, -13],
  6: [3.5, -10.4, -13],
  7: [3.5, -11.1, -13],
  8: [3.5, -10.1, -13],
  9: [3.5, -10.1, -13],
  10: [3.5, -11.1, -13],
  11: [-5.1, -10.7, 0],
  12: [-0.7, -10.7, 35],
  13: [3.2, -8.6, -35],
});

/** What a clip changes in which she bends an arm, or both: from which frames on. */
export const bends = (side: 'left' | 'right', still: Layer['still']) => ({
  [`${side}Arm`]: { part: 'bimsyUpperArm', still },
  [`${side}Forearm`]: { part: 'bimsyForearm', still, at: { r: side === 'left' ? slant : -slant } },
});
export const elbows = (still: Layer['still']) => ({ ...bends('left', still), ...bends('right', still) });
