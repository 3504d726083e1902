/** The way of Zuli's crayon on the wall: round the cat's head, then to its eyes and its nose. */
import { catLine } from '../../../rigs/props/cat-drawing';

export interface Point {
  x: number;
  y: number;
}

/** The frames on which the crayon touches the wall, is round the head, and makes the last dot. */
export const start = 21;
export const round = 89;
export const end = 119;

/** A number that changes from frame to frame, evenly between the given ones. */
export type Track = readonly (readonly [frame: number, value: number])[];

export function valueAt(track: Track, frame: number): number {
  const next = track.findIndex(([at]) => at >= frame);
  if (next < 1) return track.at(next)?.[1] ?? 0;
  const [[from, a], [to, b]] = [track[next - 1], track[next]];
  return a + ((b - a) * (frame - from)) / (to - from);
}

/** How much of the line is drawn: up the left side, across the ears, down the right side, along the chin and up again. */
const pace: Track = [
  [start, 0],
  [34, 0.15],
  [46, 0.4],
  [69, 0.72],
  [80, 0.86],
  [round, 1],
];

/** Where it scribbles the two eyes and the nose. */
const dots: readonly (readonly [frame: number, x: number, y: number])[] = [
  ...([[94, -120, 46], [97, -120, 58], [99, -120, 51]] as const),
  ...([[104, -89, 34], [107, -89, 46], [109, -89, 39]] as const),
  ...([[114, -107, 58], [117, -100, 56], [end, -104, 58]] as const),
];

/** Between the points of the line. */
const distance = 2;
const line = pointsOf(catLine, { x: -132, y: 57 });

/** Where its tip is. */
export function tipAt(frame: number): Point {
  if (frame <= round) return line[Math.round(valueAt(pace, frame) * (line.length - 1))];
  const { x, y } = line[line.length - 1];
  const track = (i: 1 | 2, first: number): Track => [[round, first], ...dots.map((dot) => [dot[0], dot[i]] as const)];
  return { x: valueAt(track(1, x), frame), y: valueAt(track(2, y), frame) };
}

/**
 * All of the wall on which the line has been drawn by then: a slice of the head, cut from its middle. Its last edge lies
 * half a line's width ahead of the tip.
 */
export function drawnBy(frame: number): string {
  const last = Math.round(valueAt(pace, frame) * (line.length - 1));
  const corners = line.slice(0, last + 1).map((point, i) => beyond(point, 8 + distance * (last - i)));
  return `M${[middle, ...corners, beyond(line[last], 8, 4)].map(({ x, y }) => `${x.toFixed(1)} ${y.toFixed(1)}`).join('L')}Z`;
}

const middle: Point = { x: -105, y: 35 };

/** A point moved away from the middle, and on around it. */
function beyond({ x, y }: Point, away: number, on = 0): Point {
  const far = Math.hypot(x - middle.x, y - middle.y);
  const [right, down] = [(x - middle.x) / far, (y - middle.y) / far];
  return { x: x + right * away - down * on, y: y + down * away + right * on };
}

/** A closed outline of curves as points at equal distances, beginning with the one next to `first`. */
function pointsOf(path: string, first: Point): Point[] {
  const numbers = (path.match(/-?[\d.]+/g) ?? []).map(Number);
  const knots = numbers.flatMap((x, i) => (i % 2 ? [] : [{ x, y: numbers[i + 1] }]));
  const points = [knots[0]];
  for (let i = 0; i + 3 < knots.length; i += 3) {
    const [a, b, c, d] = knots.slice(i, i + 4);
    for (let t = 0; t <= 1; t += 0.01) {
      const along = (n: 'x' | 'y') =>
        a[n] * (1 - t) ** 3 + 3 * b[n] * t * (1 - t) ** 2 + 3 * c[n] * t * t * (1 - t) + d[n] * t ** 3;
      const point = { x: along('x'), y: along('y') };
      if (apart(point, points[points.length - 1]) >= distance) points.push(point);
    }
  }
  const begin = points.reduce((best, point, i) => (apart(point, first) < apart(points[best], first) ? i : best), 0);
  return [...points.slice(begin), ...points.slice(0, begin + 1)];
}

function apart(a: Point, b: Point): number {
  return Math.hypot(a.x - b.x, a.y - b.y);
}
