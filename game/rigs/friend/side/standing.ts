/** Bimsy in her own dress, as she stands by Zuli's chips. */
import { copy } from '../../../craft/symbol';
import { breathing, sobbing } from './moods';
import { dress } from './parts';

/** Her phone looks out of the pocket at the viewer's left. */
export const friendbodycopy3 = dress('Symbol1', 'Symbolphone');
/** Her bow is at the viewer's right. */
export const ownDress = {
  dress: { part: 'friendbodycopy3' },
  frontHair: { at: [-7.1, -83.6, 0.98, 0.98] },
} as const;

export const friendnormal = breathing(ownDress);
export const friendsobbingcopy5 = sobbing(ownDress);
export const friendsobbingcopy3 = copy(friendsobbingcopy5);
