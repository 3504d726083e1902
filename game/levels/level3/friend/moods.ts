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

export const friendhappycopy = laughing(stained);
export const friendclapcopy = clapping(stained);

export const friendnormalwatchcopy = copy(friendnormalwatchsauce);
