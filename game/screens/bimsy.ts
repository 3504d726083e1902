/** Bimsy in her cape, as she waves on the title and stands beside the instructions. */
import { pose } from '../craft/rig';
import { clip } from '../craft/symbol';
import { standing } from '../rigs/friend/front/rest';
import { dipping, raised, waves, waving } from '../rigs/friend/front/waving';

export const bimsydress = clip({
  bounds: [-42.2, -46.8, 86.3, 111.5],
  layers: [
    { part: '_228', at: [-22.6, -46.8, 0.574, 0.576, 10.7] },
    { part: '_306', at: [-42.2, -33.7, 0.505, 0.505] },
    { part: 'Symbol1', at: [-20.9, 36.4, 1, 1, 0, 0, 180] },
    { part: 'Symbol1', at: [23.5, 36.4] },
  ],
});
const dress = { part: 'bimsydress' };

/** She dips, rises into a wave, holds it and comes back. */
export const bimsyfrontsomezxzxz = waves({
  bounds: standing,
  change: {
    dress,
    // The wind of her wave lifts the collar and lets it go.
    collar: {
      part: 'apron5copy',
      play: { 0: { still: 0 }, 7: { synched: 0 }, 16: { still: 9 }, 25: { synched: 9 }, 32: { still: 0 } },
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
export const bimsyfrontsomezxzxzcopy = pose(raised, {
  bounds: [-100.5, -165.6, 209.4, 305.2],
  change: { dress, shadow: { at: [-41.8, 117.8, 0.385, 0.435] } },
});
