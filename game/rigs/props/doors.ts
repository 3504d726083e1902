/** The doors of the house room: shut on the first frame, open on the second. */
import type { GameSymbol, Layer, Rect } from '../../craft/symbol';

const door = (bounds: Rect, layers: readonly Layer[]): GameSymbol => ({
  frames: 2,
  bounds,
  stops: true,
  whole: true,
  layers,
});

export const bathroomdoor = door(
  [-28.4, -133.2, 57.4, 265.4],
  [
    { part: '_181', at: [-28.4, -133.2, 0.667, 0.657], on: 0 },
    { part: '_182', at: [-79.2, -133.4, 0.667, 0.657], on: 1 },
  ],
);

export const roommaindoor = door(
  [-26.5, -142.3, 57, 292.8],
  [
    { part: 'Symbol41', at: [-26.5, -142.3, 1, 0.973], on: 0 },
    { part: '_185', at: [-23.6, -139, 0.755, 0.735], on: 1 },
    { part: 'Symbol42', at: [-27, -143, 1, 0.973], on: 1 },
  ],
);
