/** What Zuli holds and wears while she reads and folds paper in her crib. */
import { atCorner, centred } from './symbol';

export const STORYBOOK = centred('_147', 0.486);
export const Symbol23 = atCorner('_148', 0.632); // spectacles on her nose

// Paper on its way to a plane
export const Symbol25copy = atCorner('_152', 0.572); // first fold
export const Symbol34 = atCorner('_153', 0.725); // loose flap
export const Symbol35 = atCorner('_154', 0.578); // new crease
export const Symbol30 = atCorner('_150', 0.537); // folded to a dart
