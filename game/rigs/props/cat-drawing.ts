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

/** What she adds to it, in this order: an eye, the other eye, and at last the nose with its smile and the whiskers. */
export const catFeatures: readonly Shape[] = [
  { ...drawn('M-117 49A3.2 6.4 0 1 1-123.4 49 3.2 6.4 0 1 1-117 49Z', 4), fill: crayon },
  { ...drawn('M-86 37A3.2 6.4 0 1 1-92.4 37 3.2 6.4 0 1 1-86 37Z', 4), fill: crayon },
  drawn(
    'M-107 56.5L-100.5 54-102.5 59.5ZM-102.5 59.5C-102 66-110 71-113.5 66M-102.5 59.5C-100 65-93 63-92.5 58' +
      'M-120 60L-139 56M-119 68L-138 71M-85 45L-62 34M-84 53L-61 50',
    4.5,
  ),
];

export const bodyBaby34drawcatfacecopy = clip({
  bounds: [-141.2, -31.4, 82.5, 117.7],
  layers: [{ part: 'catfacecopy5' }, { shape: catFeatures }],
});
