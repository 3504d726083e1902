/** The way of a clip to where its numbers already say that it is. */
import { Matrix } from 'pixi.js';
import { eased } from './ease';

export class Way {
  /** Where it is drawn now. */
  lie = new Matrix();
  private gone = 0;

  /** It takes so many ticks. `lieOn` tells where the clip is drawn, by the part of its way that is left. */
  constructor(
    private readonly ticks: number,
    private readonly lieOn: (left: number) => Matrix,
  ) {}

  /** Goes on by a tick. Returns whether it is still on its way. */
  next(): boolean {
    this.gone++;
    this.lie = this.lieOn(1 - eased('inOut', this.gone / this.ticks));
    return this.gone < this.ticks;
  }
}
