/** Bimsy in her cape, as she waves on the title and stands beside the instructions. */
import { act } from '../craft/acting';
import { pose } from '../craft/rig';
import { clip } from '../craft/symbol';
import { standing } from '../rigs/friend/front/rest';
import { dipping, raised, waving } from '../rigs/friend/front/waving';

export const bimsydress = clip({
  bounds: [-42.2, -46.8, 86.3, 111.5],
  layers: [
    { part: '_228', at: [-22.6, -46.8, 0.574, 0.576, 10.7] },
    { part: '_306', at: [-42.2, -33.7, 0.505, 0.505] },
    { part: 'Symbol1', at: [-20.9, 36.4, 1, 1, 0, 0, 180] },
    { part: 'Symbol1', at: [23.5, 36.4] },
  ],
});
const rest = { ...raised, dress: { ...raised.dress, part: 'bimsydress' } };

/** She dips, rises into a wave, holds it and comes back. */
export const bimsyfrontsomezxzxz = act(rest, {
  bounds: standing,
  change: {
    // The wind of her wave lifts the collar and lets it go.
    collar: {
      turns: [
        {
          on: [
            [0, 6],
            [32, 32],
          ],
        },
        { part: 'apron5copy', on: [7, 31], play: { 7: { synched: 0 }, 16: { still: 9 }, 25: { synched: 9 } } },
      ],
    },
  },
  beats: [
    [0, {}],
    [7, dipping],
    [16, waving],
    [25, waving],
    [32, {}],
  ],
});

/** She holds her hand up. */
export const bimsyfrontsomezxzxzcopy = pose(rest, {
  frames: 1,
  bounds: [-100.5, -165.6, 209.4, 305.2],
  change: { shadow: { at: [-41.8, 117.8, 0.385, 0.435] } },
});
