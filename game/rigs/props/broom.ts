/** The broom that leans on the kitchen wall: in place, then taken. Its place takes taps all the same. */
import { clip } from '../../craft/symbol';
import { unseen } from './hit-area';

export const Broom = clip({
  frames: 2,
  bounds: [-65, -123.6, 130.5, 247.6],
  stops: true,
  whole: true,
  layers: [
    { part: '_424', at: [-65, -123.6, 0.596, 0.601], on: 0 },
    unseen('M38-123.6H65.5V-95L18 74V124H-65V76L-42 52Z'),
  ],
});
