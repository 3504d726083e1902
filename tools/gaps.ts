/** Tells whether one sees a gap between a hand and its forearm, by what their pictures draw. */
import type { Matrix, PointData } from 'pixi.js';
import type { Clip } from '../game/game';
import { boundsOf, draws } from '../stage';
import type { Track } from '../stage/timeline';
import { covers } from './drawn-cells';
import { flat, stageWith } from './lone-stage';

const step = 1.5;
/** Parts that meet in less hang together by a corner. */
const corner = 4;

interface Drawing {
  clip: Clip;
  /** Points that it draws, from below, where most wrists are. */
  points: readonly PointData[];
}

const drawings = new Map<string, Drawing>();

/** What the part shows on that frame of its parent. */
function drawingOf({ part = '', plays, ruling }: Track, frame: number): Drawing {
  const { play } = plays[ruling?.[frame] ?? 0];
  const still = typeof play === 'object' && 'still' in play ? play.still : 0;
  const known = drawings.get(`${part} ${still}`) ?? draw(part, still);
  drawings.set(`${part} ${still}`, known);
  return known;
}

function draw(part: string, still: number): Drawing {
  const { root } = stageWith({ easel: { layers: [{ part, name: 'it', still }] } }, 'easel', {
    pictures: { ...flat, covers },
  });
  const clip = root.part('it');
  const [x, y, width, height] = boundsOf(clip) ?? [0, 0, 0, 0];
  const along = (start: number, length: number) =>
    Array.from({ length: Math.ceil(length / step) }, (_, i) => start + i * step);
  const grid = along(y, height).flatMap((y) => along(x, width).map((x) => ({ x, y })));
  return { clip, points: grid.filter((point) => draws(clip, point)).reverse() };
}

export interface Seen {
  track: Track;
  lie: Matrix;
}

/** Whether they meet in more than a corner. */
export function areJoined(hand: Seen, forearm: Seen, frame: number): boolean {
  const { clip } = drawingOf(hand.track, frame);
  const { points } = drawingOf(forearm.track, frame);
  const toHand = hand.lie.clone().invert().append(forearm.lie);
  const meets = (point: PointData) => {
    const { x, y } = toHand.apply(point);
    return [-step, 0, step].some((right) => draws(clip, { x: x + right, y }) || draws(clip, { x, y: y + right }));
  };
  const first = points.find(meets);
  return points.some((point) => first && Math.hypot(point.x - first.x, point.y - first.y) > corner && meets(point));
}
