/** Bimsy as the player picks her up at the bathroom. That is at the far end of the room: she comes nearer. */
import { clip } from '../../../craft/symbol';
import { standing } from '../../../rigs/friend/side/rest';

const near = 8;
export const bimsyComesNearer = clip({
  frames: near + 1,
  bounds: standing,
  stops: [0, near],
  layers: [{ part: 'friendnormalhintcopy', at: { 0: [0, 0], 1: { sx: 0.64, sy: 0.64 }, [near]: 'rest' } }],
});
