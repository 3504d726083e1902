/** The crib as it gets its sheet and its blanket, which come flying out of Bimsy's hand. */
import { clip, copy, type Placement } from '../../../craft/symbol';
import { blanketUp } from '../../../rigs/props/blanket-over-zuli';
import { beforeBedding, behindBedding, blanket, mattress, pillow } from '../../../rigs/props/crib';

/** When the cloth unfolds, when it is spread in the air, and when it has come down. */
export const unfolds = 9;
const aloft = 13;
const landed = 18;

export const blanketcopy = copy(blanketUp);

/** The pillow hops out of the way. */
export const cribGetsSheet = clip({
  frames: 30,
  bounds: [-64.7, -140.1, 177.1, 238.2],
  layers: [
    ...behindBedding,
    { ...mattress, still: { 0: 1, [landed]: 0 } },
    {
      part: 'Symbol123',
      on: [unfolds, landed - 1],
      at: {
        0: [-27, -85, 0.2, 0.52],
        [unfolds]: { ease: 'out' },
        [aloft]: { x: 22, y: -48, sx: 0.86, sy: 0.7, ease: 'inOut' },
        [landed]: { x: 23.8, y: 3.3, sx: 0.817, sy: 1 },
      },
    },
    {
      ...pillow,
      at: { 0: pillow.at as Placement, 10: { ease: 'out' }, 14: { y: -122, ky: 168, kx: -10, ease: 'in' }, 19: 'rest' },
    },
  ],
});
export const cribGetsBlanket = clip({
  frames: 30,
  bounds: [-64.7, -140.1, 177.1, 238.2],
  layers: [
    ...behindBedding,
    { ...mattress, still: 0 },
    pillow,
    {
      ...blanket,
      part: 'blanketcopy',
      on: [unfolds, 29],
      at: {
        0: [-27, -85, 0.23, 0.65, 0, 0, 0, -7.1, 0.8],
        [unfolds]: { ease: 'out' },
        [aloft]: { x: 14, y: -36, sx: 0.92, sy: 0.7, ease: 'inOut' },
        [landed]: blanket.at as Placement,
      },
    },
  ],
});
export const cribsNearHalf = clip({ bounds: [-84, -93.9, 191.4, 244.5], layers: beforeBedding });
