/** Bimsy's shoes, which stand by the door while she visits. */
import { clip } from '../../craft/symbol';

export const Symbol8 = clip({
  bounds: [-21, -10, 42, 20],
  layers: [
    { part: 'Bitmap16', at: [-20, -8, 0.55, 0.55] },
    { part: '_348', at: [-20, -10, 0.247, 0.247] },
    { part: '_349', at: [-2, -10, 0.243, 0.243] },
  ],
});
