/** Zuli's moods on the sofa while she wears her blanket as a cape: it rises and sinks with her chest. */
import { caped } from '../../../rigs/baby/front/joints';
import { calm, sobbing, tense } from '../../../rigs/baby/front/poses';
import { holding } from '../../../rigs/baby/holding';

const waits = holding(caped, ['collar', 'rightTie', 'leftTie', 'knot']);
export const bodyBabyapron = waits(calm, 0.5);
export const bodyBabywatchtenseapron = waits(tense, 1.2);
export const bodyBabysobbingapron = waits(sobbing, 2.2);
