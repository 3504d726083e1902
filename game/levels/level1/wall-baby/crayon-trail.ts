/** The way of Zuli's crayon on the wall: round the cat's head, then to its eyes and its nose. */
import { catLine } from '../../../rigs/props/cat-drawing';

interface Point {
  x: number;
  y: number;
}

/**
 * By frame: how much of the head is drawn, and by how much her hand is turned from how it hangs. Left side, ears, right
 * side, chin, left side.
 */
const head = [
  ...[
    [21, 0, 64.3],
    [34, 0.15, 93],
    [46, 0.4, 127.7],
    [57, 0.55, 119.4],
    [61, 0.61, 127],
    [65, 0.66, 125.3],
  ],
  ...[
    [69, 0.72, 77.7],
    [73, 0.77, 59.7],
    [80, 0.86, 59],
    [89, 1, 64.3],
  ],
];
/** By frame: where it scribbles an eye, the other eye and the nose, and how her hand is turned. */
const features = [
  ...[
    [89, -132, 57, 64.3],
    [94, -120, 46, 72],
    [97, -120, 58, 76],
    [99, -120, 51, 78.7],
  ],
  ...[
    [104, -89, 34, 95],
    [107, -89, 46, 103.3],
    [109, -89, 39, 109.7],
  ],
  ...[
    [114, -107, 58, 99],
    [117, -100, 56, 92],
    [119, -104, 58, 87.4],
  ],
];
/** The frames on which the crayon touches the wall, and on which the head is done. */
export const [[firstTouch], [headDone], [lastTouch]] = [head[0], features[0], features[features.length - 1]];

/** Distance between the points of the line. */
const step = 2;
const line = pointsOf(catLine, { x: -132, y: 57 });
const drawn = (share: number) => Math.round(share * (line.length - 1));

/** Where the tip of the crayon is, and how the hand is turned that holds it. */
export function crayonAt(frame: number): Point & { turn: number } {
  if (frame > headDone) {
    const [x, y, turn] = between(features, frame);
    return { x, y, turn };
  }
  const [share, turn] = between(head, frame);
  return { ...line[drawn(share)], turn };
}

/**
 * The part of the wall where the head is drawn by then: a slice, cut from its middle. The cut lies half a line's width
 * ahead of the crayon.
 */
export function sliceAt(frame: number): string {
  const last = drawn(between(head, frame)[0]);
  const rim = line.slice(0, last + 1).flatMap((point, i) => (i % 4 ? [] : outwards(point, 8 + step * (last - i))));
  const corners = [middle, ...rim, outwards(line[last], 8, 4)];
  return `M${corners.map(({ x, y }) => `${x.toFixed(1)} ${y.toFixed(1)}`).join('L')}Z`;
}

const middle: Point = { x: -105, y: 35 };

/** A point moved away from the middle, and onwards around it. */
function outwards({ x, y }: Point, away: number, onwards = 0): Point {
  const far = apart({ x, y }, middle);
  const [right, down] = [(x - middle.x) / far, (y - middle.y) / far];
  return { x: x + right * away - down * onwards, y: y + down * away + right * onwards };
}

/** Numbers that glide from one frame of a table to the next. */
function between(table: readonly (readonly number[])[], frame: number): number[] {
  const next = Math.max(
    1,
    table.findIndex(([key]) => key >= frame),
  );
  const [[from, ...start], [to, ...end]] = [table[next - 1], table[next]];
  return start.map((value, i) => value + ((end[i] - value) * (frame - from)) / (to - from));
}

/** A closed outline of curves as points at equal distances, from the one next to `first` all the way round. */
function pointsOf(path: string, first: Point): Point[] {
  const numbers = (path.match(/-?[\d.]+/g) ?? []).map(Number);
  const knots = numbers.flatMap((x, i) => (i % 2 ? [] : [{ x, y: numbers[i + 1] }]));
  const points = [knots[0]];
  for (let i = 0; i + 3 < knots.length; i += 3) {
    const [a, b, c, d] = knots.slice(i, i + 4);
    for (let t = 0; t <= 1; t += 0.01) {
      const along = (n: 'x' | 'y') =>
        a[n] * (1 - t) ** 3 + 3 * b[n] * t * (1 - t) ** 2 + 3 * c[n] * t ** 2 * (1 - t) + d[n] * t ** 3;
      const point = { x: along('x'), y: along('y') };
      if (apart(point, points[points.length - 1]) >= step) points.push(point);
    }
  }
  const nearest = points.reduce((best, point) => (apart(point, first) < apart(best, first) ? point : best));
  const begin = points.indexOf(nearest);
  return [...points.slice(begin), ...points.slice(0, begin + 1)];
}

function apart(a: Point, b: Point): number {
  return Math.hypot(a.x - b.x, a.y - b.y);
}
