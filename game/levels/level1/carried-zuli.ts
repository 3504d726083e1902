/** Zuli as the player carries her: she only blinks. */
import { copy } from '../../library/symbol';
import { rest, standing } from '../../rigs/baby/front/rest';
import { pose } from '../../rigs/rig';

export const bodyBabynormalcopy4 = pose(rest, { frames: 1, bounds: standing, whole: true });
export const bodyBabyhint99copy2 = copy(bodyBabynormalcopy4);
