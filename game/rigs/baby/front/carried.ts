/** Zuli as the player carries her to the music and to the sofa, and at bedtime to her crib. */
import { copy } from '../../../craft/symbol';
import { bodyBabynormalcopy4 } from './poses';

export const bodyBabyhintcopy = copy(bodyBabynormalcopy4);
export const bodyBabynormalcopy5 = copy(bodyBabynormalcopy4);
