/** Bimsy's eyes follow her hand, over the dustbin and over the crib, and come back by small jumps. */
import { sideEyes } from '../../../rigs/friend/side/eyes';

export const bimsyWatchesHand = sideEyes({
  frames: 31,
  glance: { 0: [0, 0], 7: [3, 8], 24: [1, 4], 26: [0, 0] },
});
