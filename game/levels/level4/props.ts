/** What only this day needs: the bedding on the sofa, and the crib that Bimsy makes. */
import { clip, type Layer } from '../../craft/symbol';
import { beforeBedding, behindBedding, blanket, mattress, pillow } from '../../rigs/props/crib';
import { pickable, tapRoom } from '../../rigs/props/pickable';

/** Small fingers need room around it. */
const roomy = tapRoom('M-38-38H38V38H-38Z');

/** Sheet and blanket, folded. */
export const apron6copy2 = pickable(
  [-38, -38, 76, 76],
  [
    { part: '_441', at: [-34.5, -21.9, 0.46, 0.46], on: 0 },
    ...[
      [-17, -6.8],
      [-5.5, -7],
      [6, -7.2],
      [17.5, -7.4],
      [-21.5, -1],
      [-8, -1.2],
      [5.5, -1.4],
      [19, -1.6],
      [-26, 6.2],
      [-2, 6.4],
      [22, 5.2],
      [-14, 12.2],
      [10, 11.8],
    ].map(([x, y]): Layer => ({ part: 'Symbol69', at: [x, y, 0.42, 0.33], alpha: 0.602, on: 0 })),
    roomy,
  ],
);
export const Symbol47copy = pickable([-38, -38, 76, 76], [{ part: 'dqewe', at: [-38, -23, 0.46, 0.46], on: 0 }, roomy]);

/** With its sheet, bare, and made. */
export const crib0step04 = clip({
  frames: 3,
  bounds: [-84, -140.1, 196.4, 290.7],
  stops: true,
  whole: true,
  layers: [
    ...behindBedding,
    { ...mattress, still: { 0: 0, 1: 1, 2: 0 } },
    pillow,
    { ...blanket, on: 2 },
    ...beforeBedding,
  ],
});
