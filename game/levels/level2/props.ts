/** What only this visit needs: chips, chocolate, the crib from which the bedding is taken, and a cat behind the door. */
import { clip } from '../../craft/symbol';
import { cribAround, mattress, pillow } from '../../rigs/props/crib';
import { pickable } from '../../rigs/props/pickable';

/** Zuli's chips lie on the sofa. */
export const chips = pickable(
  [-32, -38.8, 64, 77.6],
  [
    { part: '_287', at: [-30, -35, 0.447, 0.447], on: 0 },
    { part: '_286', at: [-32, -38.8, 0.438, 0.438], on: 0 },
  ],
);

/** The chocolate that makes it all good again, with its shadow. */
export const chcolate = clip({
  bounds: [-10, -8, 20, 16],
  layers: [
    { shape: { path: 'M-38-11H38V11H-38Z', fill: '#000', alpha: 0.3, at: [[-1.1, 1, 0.25, 0.234, 0, 131.1, -36.9]] } },
    { part: 'chocolat1q', at: [0, 0, 0.25, 0.234, 0, 131.1, -36.9] },
  ],
});

export const blanket = { part: 'blanketUp', at: [12, 49.3, 0.887, 1, 0, 0, 0, -7.1, 0.8] } as const;

/** Sheet and blanket can be taken out of the crib. The blanket lies in it on the first frame only. */
export const crib0step092 = clip({
  frames: 3,
  bounds: [-90.1, -140.2, 207.4, 290.7],
  stops: 0,
  layers: cribAround({ name: 'b2', ...mattress }, pillow, { name: 'b1', ...blanket, on: 0 }),
});

/** Zuli's secret: behind the door hangs another cat, coloured in. */
export const Symbol36 = clip({
  bounds: [-7.1, -12.6, 34.3, 57.1],
  layers: [
    { part: 'catface', at: [13.5, 21.7, 0.064, 0.133, 0, 0, -8.6, 214.4, 147.3] },
    { part: 'catfacecopy', still: 2, at: [13.5, 21.7, 0.064, 0.133, 0, 0, -8.6, 214.4, 147.3] },
  ],
});
export const catfacecopy = clip({
  frames: 3,
  bounds: null,
  layers: [
    {
      shape: {
        path: 'M100 120C150 90 270 90 320 120 350 180 330 270 210 290 90 270 70 180 100 120Z',
        fill: '#8842C0',
        alpha: 0.8,
      },
      on: 2,
    },
  ],
});
