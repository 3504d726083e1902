/** Whoever is seen in a new place comes there from the old one, and grows or shrinks on her way. Things turn, too. */
import { Matrix, type PointData } from 'pixi.js';
import type { Clip } from './clip';
import { Picture } from './drawing';
import { eased } from './ease';
import type { Way } from './flow';
import { toLocal, toStage } from './hits';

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

export class Journey implements Way {
  readonly lie = new Matrix();
  private ticks = 0;
  /** The mark within the figure, how far away it was, and how much larger. */
  private readonly mark: PointData;
  private readonly gap: PointData;
  private readonly growth: number;
  private readonly turn: number;

  constructor(
    private readonly figure: Clip,
    from: Mark,
    to: Mark,
  ) {
    const { parent } = figure;
    const [start, end] = [from.at, to.at].map((at) => (parent ? toLocal(parent, at) : at));
    this.mark = toLocal(figure, to.at);
    this.gap = { x: start.x - end.x, y: start.y - end.y };
    this.growth = from.size / to.size - 1;
    // By the shorter way round
    const turn = (from.turn ?? 0) - (to.turn ?? 0);
    this.turn = Math.atan2(Math.sin(turn), Math.cos(turn));
  }

  next(): boolean {
    const { figure, gap, growth, mark, turn } = this;
    const left = 1 - eased('inOut', ++this.ticks / duration);
    figure.updateLocalTransform();
    const { x, y } = figure.localTransform.apply(mark);
    const size = 1 + left * growth;
    this.lie
      .copyFrom(figure.localTransform)
      .translate(-x, -y)
      .scale(size, size)
      .rotate(left * turn)
      .translate(x + left * gap.x, y + left * gap.y);
    return this.ticks < duration;
  }
}
