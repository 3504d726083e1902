/** Bimsy in the dress with the ketchup, as the player carries her: here to the shelf, in level 4 to the bathroom. */
import { pose } from '../../../craft/rig';
import { copy } from '../../../craft/symbol';
import { rest } from './rest';

export const friendhntcopy = pose(rest, {
  frames: 1,
  bounds: [-91.5, -156.9, 182.4, 292.5],
  whole: true,
  change: { dress: { part: 'friendbodycopy2' } },
});
export const friendhntcopy2 = copy(friendhntcopy);
