/** Zuli's moods while she waits with the storybook on her lap, and later with the spectacles on her nose. */
import { act, type Beat } from '../../../craft/acting';
import { calm, sobbing, worried } from './moods';
import { sitting, slipped, withSpecs } from './sitting';

/** Her fingers close over the edges of the book. */
const withBook = slipped({ book: { part: 'STORYBOOK', at: [0.3, 122.4, 0.756, 0.947] } }, 'leftHand', {
  ...sitting,
  leftHand: { ...sitting.leftHand, still: 10, at: [-55.9, 114.2, 1, 1, 0, -2.4, 177.6, 6.2, -14.3] },
  rightHand: { ...sitting.rightHand, still: 10, at: [56.3, 111.8, 1, 1, 2.7, 0, 0, 6.3, -14.3] },
});
export const reading = { ...withBook, specs: withSpecs.specs };

/** The same mood, in which hands and book rise by so much. */
function holding<Mood extends { beats: readonly Beat[] }>(mood: Mood, hands: number, book = 0): Mood {
  const [rest, [frame, pose], end] = mood.beats;
  const held = { leftHand: { y: 114.2 - hands }, rightHand: { y: 111.8 - hands }, book: { y: 122.4 - book } };
  return { ...mood, beats: [rest, [frame, { ...pose, ...held }], end] };
}

export const bodyBabynormalbook = act(withBook, holding(calm, 0.7));
export const bodyBabywatchtensebook = act(withBook, holding(worried, 0.7, 0.8));
export const bodyBabysobbingbook = act(withBook, holding(sobbing, 1.4, 1.5));

export const bodyBabynormalspecs = act(reading, holding(calm, 0.7));
export const bodyBabynormalspecs1 = act(withSpecs, calm);
export const bodyBabywatchtensespecs = act(withSpecs, worried);
export const bodyBabysobbingspecs = act(withSpecs, sobbing);
