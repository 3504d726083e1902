/** Bimsy in her own dress: she comes in at the door, and stands at the chips table. */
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

/** In her shoes, as she slides in: her steps are only a bob. */
export const friendnormalcoming = breathing(
  { rightShoe: { part: 'friendshoseinleg' }, leftShoe: { part: 'friendshose1leg' } },
  [-91.5, -156.9, 182.4, 289.2],
);

export const friendnormalsayyes = breathing(ownDress);
export const friendnormal = copy(friendnormalsayyes);

export const friendsobbingcopy5 = sobbing(ownDress);
export const friendsobbingcopy3 = copy(friendsobbingcopy5);
