/** Zuli's moods while she waits with the storybook on her lap, and later with the spectacles on her nose. */
import { type Difference, pose } from '../../../craft/rig';
import type { Key } from '../../../craft/symbol';
import { calm, sobbing, worried } from './moods';
import { head as headWithSpecs, sitting, slipped, withSpecs } from './sitting';

/** Her fingers close over the edges of the book. */
const withBook = slipped({ book: { part: 'STORYBOOK', at: [0.3, 122.4, 0.756, 0.947] } }, 'leftHand', {
  ...sitting,
  leftHand: { ...sitting.leftHand, still: 10, at: [-55.9, 114.2, 1, 1, 0, -2.4, 177.6, 6.2, -14.3] },
  rightHand: { ...sitting.rightHand, still: 10, at: [56.3, 111.8, 1, 1, 2.7, 0, 0, 6.3, -14.3] },
});
export const reading = { ...withBook, specs: withSpecs.specs };

/** The same mood with the book in her hands: they rise by so much. */
const holding = (mood: Difference, hands: number, book = 0): Difference => ({
  ...mood,
  peak: {
    ...mood.peak,
    leftHand: { y: 114.2 - hands },
    rightHand: { y: 111.8 - hands },
    book: { y: 122.4 - book },
  },
});

/** The same mood with spectacles on her nose. */
const wearing = ({ stance, peak, ...mood }: Difference): Difference => {
  const specs = (on: Key = {}) => headWithSpecs(on.r ?? 0, on.x ?? 0, on.y ?? 0).specs;
  return {
    ...mood,
    stance: stance && { ...stance, specs: specs(stance.head) },
    peak: { ...peak, specs: specs(peak?.head) },
  };
};

export const bodyBabynormalbook = pose(withBook, holding(calm, 0.7));
export const bodyBabywatchtensebook = pose(withBook, holding(worried, 0.7, 0.8));
export const bodyBabysobbingbook = pose(withBook, holding(sobbing, 1.4, 1.5));

export const bodyBabynormalspecs = pose(reading, wearing(holding(calm, 0.7)));
export const bodyBabynormalspecs1 = pose(withSpecs, wearing(calm));
export const bodyBabywatchtensespecs = pose(withSpecs, wearing(worried));
export const bodyBabysobbingspecs = pose(withSpecs, wearing(sobbing));
