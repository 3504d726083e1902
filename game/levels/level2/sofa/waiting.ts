/** Zuli's moods on the sofa while she wears her blanket as a cape: it rises and sinks with her chest. */
import { caped } from '../../../rigs/baby/front/joints';
import { calm, sobbing, tense } from '../../../rigs/baby/front/poses';
import { holding } from '../../../rigs/baby/holding';

const waits = holding(caped, ['collar', 'rightTie', 'leftTie', 'knot']);
export const bodyBabyapron = waits(calm, { last: 24, heave: 0.5 });
export const bodyBabywatchtenseapron = waits(tense, { last: 24, heave: 1.2 });
export const bodyBabysobbingapron = waits(sobbing, { last: 18, heave: 2.2 });
