/** Toys and things in single pictures: what rings and plays, what Zuli draws, reads and folds. */
import { atCorner, centred, part } from '../craft/symbol';

export const toy11 = centred('_195', 0.384); // plush star
export const toy = centred('_194', 0.334); // ball
export const stick = centred('_197', 0.386, 0.386, 0, 0, 180); // of the bubble wand

// The swing: what moves (seat and ropes), then its stand.
export const swing_001 = part('_165', [-66.2, -61.4, 0.583, 0.583]);
export const swing4 = part('_163', [-14.1, -54.4, 0.583, 0.583]);
export const swing9 = part('_164', [-10.9, -43.4, 0.524, 0.524, -1.2]);
export const swing2 = part('_162', [-85.3, -82.8, 0.758, 0.758]);
export const swing3 = part('_158', [0, -0.5, 0.635, 0.635]);
export const swing11 = part('_159', [-0.6, -0.4, 0.643, 0.643]);
export const swing12 = part('_160', [-71.5, -53.3, 0.55, 0.55]);

// The wall clock and the toy monkey that shoots out of it.
export const Symbol67 = part('Bitmap10', [0, 35.2, 0.5, 0.5], [0, 35.2, 40, 40]); // clock face
export const Symbol16 = part('_173', [-4.4, 16.3, 0.199, 0.199, -76.5], [-4.4, -6.9, 27.5, 28.5]); // strut of its spring
export const monkey01b = atCorner('_171', 0.425, 0.422); // right arm
export const monkey01c = atCorner('_172', 0.389); // left arm
export const monkey01h = atCorner('_168', 0.59); // feet
export const monkey01n = atCorner('_169', 0.53); // body
export const monkey014 = atCorner('_170', 0.386); // head

export const Symbol122 = centred('rwerer', 0.128, 0.121); // ring wave of the doorbell
export const Symbol113 = centred('_207', 0.411, 0.411, 0, 0, 180); // music system
// Its notes
export const s1 = centred('_209', 0.187, 0.187, 0, 32, -148);
export const s2 = part('_210', [-3.1, -4.8, 0.108, 0.108]);

export const zzzzzzz = part('_118', [-7.3, -12.4, 0.299, 0.299]); // a letter of sleep

/** The crayons lie in their pictures; turned like this, all stand upright and are about 110 tall. */
export const crayon = part('_88', [-53.8, 24.3, 0.951, 0.951, 0, -148.8, 31.2]);
export const crayonGreen = centred('_189', 0.521, 0.521, 79.6);
export const crayonOrange = centred('_191', 0.566, 0.566, 86.6);
export const crayonPink = centred('_190', 0.464, 0.464, 86.3);
export const crayonRed = part('_192', [5.1, -56.2, 0.397, 0.397, 87.8]);
export const crayonYellow = centred('_188', 0.46, 0.46, 83);
export const crayonYellow2 = part('_187', [-6.6, 53.2, 0.424, 0.424, -94]);

/** The phone from the front, and its handset at an ear. */
export const mobilecopy2 = part('_48', [-37.7, 32.6, 0.765, 0.765, 0, 178.8, -1.2]);
export const mobilecopy = part('_49', [15.1, -87.2, 0.766, 0.766, 0, -35.7, 144.3]);

/** The tube of soapy water, a bubble as it leaves the stick, and a bubble that bursts. */
export const bubble = part('_196', [6.8, -18.2, 0.383, 0.383, 0, 0, 180]);
export const bubble1 = centred('_343', 0.2);
export const BubbleBreak = centred('_342', 0.35);

/** Zuli's other cat, behind the door. */
export const catface = part('_89', [-110.9, -94.7, 1.227, 1.227]);
/** The silent radio. */
export const Symbol80 = part('__fzsfsd', [-37.2, -42.1, 0.404, 0.404]);
/** The mother's car. */
export const car2 = centred('_450', 1.102);

/** The doorbell, and the doorbell hung from its top left corner. */
export const bell = part('_255', [-11.9, -23.3, 0.227, 0.227]);
export const doorbellcopy = part('bell', [11.7, 23.2], [-0.2, -0.1, 23.6, 47]);

/** What she holds and wears while she reads in her crib. */
export const STORYBOOK = part('_147', [-67.2, -42.8, 0.486, 0.486]);
export const Symbol23 = part('_148', [-0.2, -0.1, 0.632, 0.632]); // spectacles on her nose

/** Paper on its way to a plane. */
export const Symbol25copy = atCorner('_152', 0.572); // first fold
export const Symbol34 = atCorner('_153', 0.725); // loose flap
export const Symbol35 = atCorner('_154', 0.578); // new crease
export const Symbol30 = atCorner('_150', 0.537); // folded to a dart
