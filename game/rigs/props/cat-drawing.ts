/** The cat that Zuli draws on the wall with her purple crayon. Its lines are bold enough to be seen on a phone. */
import { moved } from '../../craft/outlines';
import { clip, type Placement, type Shape } from '../../craft/symbol';

const crayon = '#8842C0';
const drawn = (path: string, width: number): Shape => ({ path, stroke: crayon, width });

/** How the head lies on the wall. Only its outline is squeezed to fit there; its line stays as thick all round. */
const onWall: Placement = [-104.6, 29.1, 0.175, 0.366, 0, 0, -8.6, 214.1, 147.3];
const head =
  'M96 82C70 60 44 36 28.6 8 70 3 116 14 150 38 190 26 236 28 270 44 284 22 304 6 322-.8 338 24 346 60 346 96 374 128 384 172 370 214 346 270 276 293 206 293 130 293 66 262 56 200 50 150 66 108 96 82Z';

/** The line along which she draws the head, and along which it is wiped away. */
export const catLine = moved(head, onWall);
export const catfacecopy5 = clip({
  bounds: [-140.2, -31.4, 67.1, 117.7],
  layers: [{ shape: drawn(catLine, 7) }],
});

/** What she adds to it: two eyes and the nose, in this order. */
export const catFeatures: readonly Shape[] = [
  'M-117.8 52.2A2.35 6.9 0 1 1-122.5 52.2 2.35 6.9 0 1 1-117.8 52.2Z',
  'M-86.8 39.9A2.35 6.9 0 1 1-91.5 39.9 2.35 6.9 0 1 1-86.8 39.9Z',
  'M-100 56A3.6 2.7-16 1 1-107 58.6 3.6 2.7-16 1 1-100 56Z',
].map((path) => ({ ...drawn(path, 5), fill: crayon }));

export const bodyBaby34drawcatfacecopy = clip({
  bounds: [-140.2, -31.4, 67.1, 117.7],
  layers: [{ part: 'catfacecopy5' }, { shape: catFeatures }],
});
