/** Bimsy waits for the bathroom: there is still ketchup on her dress. */
import { clapping } from '../../../rigs/friend/side/clapping';
import { breathing, laughing, watching, worrying } from '../../../rigs/friend/side/moods';
import { ownDress } from '../../../rigs/friend/side/own-dress';

const stained = { ...ownDress, dress: { part: 'friendbodycopy4' } } as const;

export const friendnormalcopy6 = breathing(stained);
export const friendhappycopy2 = laughing(stained);
export const friendnormalwatchcopy3 = watching(stained);
export const friendwatchtensecopy4 = worrying(stained);
export const friendclapcopy2 = clapping(stained);
