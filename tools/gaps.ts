/** Tells whether one sees a gap between two parts of a figure, by what their pictures draw. */
import type { Matrix, PointData } from 'pixi.js';
import { boundsOf, draws } from '../stage';
import type { Track } from '../stage/timeline';
import { covers } from './drawn-cells';
import { flat, stageWith } from './lone-stage';

const step = 3;

const known = new Map<string, readonly PointData[]>();

/** Points that the part draws on that frame of its parent, a few units apart. */
function drawn({ part = '', plays, ruling }: Track, frame: number): readonly PointData[] {
  const { play } = plays[ruling?.[frame] ?? 0];
  const still = typeof play === 'object' && 'still' in play ? play.still : 0;
  const points = known.get(`${part} ${still}`) ?? pointsOf(part, still);
  known.set(`${part} ${still}`, points);
  return points;
}

function pointsOf(part: string, still: number): PointData[] {
  const { root } = stageWith({ easel: { layers: [{ part, name: 'it', still }] } }, 'easel', {
    pictures: { ...flat, covers },
  });
  const clip = root.part('it');
  const [x, y, width, height] = boundsOf(clip) ?? [0, 0, 0, 0];
  const along = (start: number, length: number) =>
    Array.from({ length: Math.ceil(length / step) }, (_, i) => start + i * step);
  return along(x, width).flatMap((x) => along(y, height).flatMap((y) => (draws(clip, { x, y }) ? { x, y } : [])));
}

interface Seen {
  track: Track;
  lie: Matrix;
}

/** Whether the part touches any of the others, more or less. */
export function touches(part: Seen, others: readonly Seen[], frame: number): boolean {
  const points = drawn(part.track, frame).map((point) => part.lie.apply(point));
  return others.some(({ track, lie }) =>
    drawn(track, frame).some((point) => {
      const { x, y } = lie.apply(point);
      return points.some((other) => Math.hypot(x - other.x, y - other.y) < 2 * step);
    }),
  );
}
