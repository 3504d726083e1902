/** Whoever is seen in a new place comes there from the old one, and grows or shrinks on her way. Things turn, too. */
import type { PointData } from 'pixi.js';
import type { Clip } from './clip';
import { Picture } from './drawing';
import { toLocal, toStage } from './hits';
import { Way } from './way';

/** Ticks until she is there. */
const duration = 8;

/** A mark on a figure, such as her face, as it is seen on the stage. */
export interface Mark {
  at: PointData;
  size: number;
  /** In radians. */
  turn?: number;
}

/** A clip's origin, or the middle of a picture, as a mark. */
export function markOf(node: Clip | Picture): Mark {
  const [x, y, width, height] = node instanceof Picture ? node.extent : [0, 0, 0, 0];
  const [at, below] = [0, 1].map((down) => toStage(node, { x: x + width / 2, y: y + height / 2 + down }));
  const [across, down] = [below.x - at.x, below.y - at.y];
  return { at, size: Math.hypot(across, down), turn: Math.atan2(down, across) };
}

/** From the place of one mark on the figure to that of the other, where it is now. */
export function journey(figure: Clip, from: Mark, to: Mark): Way {
  const { parent } = figure;
  const [start, end] = [from.at, to.at].map((at) => (parent ? toLocal(parent, at) : at));
  const mark = toLocal(figure, to.at);
  const growth = from.size / to.size - 1;
  // By the shorter way round
  const angle = (from.turn ?? 0) - (to.turn ?? 0);
  const turn = Math.atan2(Math.sin(angle), Math.cos(angle));
  return new Way(duration, (left) => {
    figure.updateLocalTransform();
    const { x, y } = figure.localTransform.apply(mark);
    const size = 1 + left * growth;
    return figure.localTransform
      .clone()
      .translate(-x, -y)
      .scale(size, size)
      .rotate(left * turn)
      .translate(x + left * (start.x - end.x), y + left * (start.y - end.y));
  });
}
