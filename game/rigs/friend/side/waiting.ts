/** Bimsy in her own dress waits: at the chips, and in level 4 by the bathroom and the crib. */
import { watching, worrying } from './moods';
import { ownDress } from './standing';

export const friendnormalwatch = watching(ownDress);
export const friendwatchtense = worrying(ownDress);
