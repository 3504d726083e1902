/** Zuli's moods on the sofa while she wears her blanket as a cape. */
import { type Difference, pose } from '../../../craft/rig';
import { caped } from '../../../rigs/baby/front/joints';
import { calm, sobbing, tense } from '../../../rigs/baby/front/poses';

/** The cape rises and sinks with her chest. */
const inCape = (mood: Difference, up: number): Difference => {
  const { collar, rightTie, leftTie, knot } = caped;
  const pieces = Object.entries({ collar, rightTie, leftTie, knot });
  const risen = pieces.map(([name, { at }]) => [name, { y: at[1] - up }]);
  return { ...mood, peak: { ...mood.peak, ...Object.fromEntries(risen) } };
};

export const bodyBabyapron = pose(caped, { ...inCape(calm, 0.5), frames: 25, beat: [12, 24] });
export const bodyBabywatchtenseapron = pose(caped, { ...inCape(tense, 1.2), frames: 25, beat: [12, 24] });
export const bodyBabysobbingapron = pose(caped, { ...inCape(sobbing, 2.2), frames: 19, beat: [9, 18] });
