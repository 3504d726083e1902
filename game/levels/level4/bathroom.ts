/** The bathroom behind the room: seen only through its open door. */
import { clip } from '../../craft/symbol';

export const bath03 = clip({
  bounds: [-132.1, -132.7, 168.6, 310],
  layers: [
    { part: 'dsdsds', at: [-45.4, -21.3, 0.998, 0.998, 0, 0, 0, 116.7, 180.2] },
    { part: '_443', at: [-132.1, 85.1, 0.688, 0.688] },
    { part: 'babyshower021', at: [3.2, 19.4, 0.997, 0.997] },
  ],
});

/** The strip of its wall that the doorway shows. */
export const dsdsds = clip({
  bounds: [50.2, 68.6, 121.9, 260.8],
  layers: [
    { mask: 'doorway', shape: { path: 'M50.4 68.6H172.1V329.3H50.4Z' } },
    { part: '_442', inside: 'doorway', at: [-0.3, 0.1, 0.794, 0.794] },
  ],
});

export const babyshower021 = clip({
  bounds: [-46.4, 18.8, 73.9, 69.8],
  layers: [
    { part: '_446', at: [-46.4, 18.8, 0.437, 0.437] },
    { part: '_444', at: [-46.4, 36.6, 0.437, 0.437] },
  ],
});
