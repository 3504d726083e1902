/** Bimsy's moods after Zuli has squirted ketchup at her: at the table and by the shelf. */
import { copy } from '../../../craft/symbol';
import { clapping } from '../../../rigs/friend/side/clapping';
import { breathing, laughing, sobbing, watching, worrying } from '../../../rigs/friend/side/moods';
import { standing } from '../../../rigs/friend/side/rest';
import { unlessItRings } from '../ringing';

export const stained = { dress: { part: 'friendbodycopy2' } } as const;

export const bimsyIsCalm = breathing(stained);
export const friendnormalcopy2 = unlessItRings(20, standing, 'bimsyIsCalm', 'bimsyHearsRinging');
export const friendnormalwatchsauce = watching(stained);
export const friendnormalwatchcopy2 = copy(friendnormalwatchsauce);
export const friendwatchtensecopy2 = worrying(stained);
export const friendsobbingcopy4 = sobbing(stained);

export const friendhappycopy = laughing(stained);
export const friendclapcopy = clapping(stained);

export const friendnormalwatchcopy = copy(friendnormalwatchsauce);
