/** Bimsy's moods after Zuli has squirted ketchup at her: at the table and by the shelf. */
import { copy } from '../../../craft/symbol';
import { clapping } from '../../../rigs/friend/side/clapping';
import { breathing, laughing, sobbing, watching, worrying } from '../../../rigs/friend/side/moods';

export const stained = { dress: { part: 'friendbodycopy2' } } as const;

export const friendnormalcopy2 = breathing(stained);
export const friendnormalwatchsauce = watching(stained);
export const friendnormalwatchcopy2 = copy(friendnormalwatchsauce);
export const friendwatchtensecopy2 = worrying(stained);
export const friendsobbingcopy4 = sobbing(stained);

/** By the shelf, clean again or nearly. */
export const friendhappycopy = laughing(stained);
export const friendclapcopy = clapping(stained);

/** Her bow is on the other side. */
export const friendnormalwatchcopy = watching({
  ...stained,
  frontHair: { part: 'friendhairfcopy', at: [-7.1, -83.6, 0.98, 0.98] },
});
