/** Bimsy in her own dress, as she comes to visit: at Zuli's chips, and when the two have had a wash. */
import { passes } from '../../../craft/passes';
import { copy } from '../../../craft/symbol';
import { breathing, laughing, sobbing, watching, worrying } from './moods';
import { dress } from './parts';

/** Her phone looks out of the pocket at the viewer's left. */
export const friendbodycopy3 = dress('Symbol1', 'Symbolphone');
/** Her bow is at the viewer's right. */
export const ownDress = {
  dress: { part: 'friendbodycopy3' },
  frontHair: { at: [-7.1, -83.6, 0.98, 0.98] },
} as const;

export const friendnormal = breathing(ownDress);
export const friendnormalwatch = watching(ownDress);
export const friendwatchtense = worrying(ownDress);
export const friendsobbingcopy5 = sobbing(ownDress);
export const friendsobbingcopy3 = copy(friendsobbingcopy5);

/** Zuli watches her laugh, and then has time for something else. */
export const friendhappy = {
  ...laughing(ownDress),
  scripts: passes('laughCount', 4, 12, ({ game }) => {
    game.busy = false;
    game.currentGirl?.gotoAndStop('normal');
  }),
};
