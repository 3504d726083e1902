/** Bimsy's moods after Zuli has squirted ketchup at her: at the table and by the shelf. */
import { copy } from '../../../craft/symbol';
import { watching } from './moods';

const stained = { dress: { part: 'friendbodycopy2' } };

export const friendnormalwatchsauce = watching(stained);
export const friendnormalwatchcopy2 = copy(friendnormalwatchsauce);
