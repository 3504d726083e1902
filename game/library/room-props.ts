/** What lies about in the rooms: crayons, phone, soap bubbles, radio, doorbell. */
import { centred, copy, part } from './symbol';

/** The crayons lie in their pictures; turned like this, all stand upright and are about 110 tall. */
export const crayon = part('_88', [-53.8, 24.3, 0.951, 0.951, 0, -148.8, 31.2]);
export const crayonGreen = centred('_189', 0.521, 0.521, 79.6);
export const crayonOrange = centred('_191', 0.566, 0.566, 86.6);
export const crayonPink = centred('_190', 0.464, 0.464, 86.3);
export const crayonRed = part('_192', [5.1, -56.2, 0.397, 0.397, 87.8]);
export const crayonYellow = centred('_188', 0.46, 0.46, 83);
export const crayonYellow2 = part('_187', [-6.6, 53.2, 0.424, 0.424, -94]);

/** The phone from the front, and its handset at an ear; the second pair is the one that Zuli puts back. */
export const mobilecopy2 = part('_48', [-37.7, 32.6, 0.765, 0.765, 0, 178.8, -1.2]);
export const mobilecopy = part('_49', [15.1, -87.2, 0.766, 0.766, 0, -35.7, 144.3]);
export const mobilecopy2_1 = copy(mobilecopy2);
export const mobilecopy_1 = copy(mobilecopy);

/** The tube of soapy water, a bubble as it leaves the stick, and a bubble that bursts. */
export const bubble = part('_196', [6.8, -18.2, 0.383, 0.383, 0, 0, 180]);
export const bubble1 = centred('_343', 0.2);
export const BubbleBreak = centred('_342', 0.35);

/** The cat that Zuli has drawn on the wall. */
export const catface = part('_89', [-110.9, -94.7, 1.227, 1.227]);
/** The silent radio. */
export const Symbol80 = part('__fzsfsd', [-37.2, -42.1, 0.404, 0.404]);
/** The mother's car. */
export const car2 = centred('_450', 1.102);

/** The doorbell, and the doorbell hung from its top left corner. */
export const bell = part('_255', [-11.9, -23.3, 0.227, 0.227]);
export const doorbellcopy = part('bell', [11.7, 23.2], [-0.2, -0.1, 23.6, 47]);
