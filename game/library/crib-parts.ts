/** The crib's pieces and its blanket, ready to be placed. */
import { part } from './symbol';

/** Slat and its top, corner post and its top, bottom board: each hangs from its top left corner. */
export const crib01 = part('_105', [-0.2, 0.2, 0.466, 0.442]);
export const crib08 = part('_133', [0, -0.4, 0.272, 0.272]);
export const crib02 = part('_135', [-0.1, -1, 0.63, 0.63]);
export const crib07 = part('_129', [0.2, -0.6, 0.434, 0.399]);
export const crib03 = part('_134', [0.8, 0.8, 0.6, 0.6]);

/** The folded blanket. */
export const blanket11 = part('_350', [-29.4, -82.7, 0.607, 0.607]);
