/** The game as the controller knows it: what clips see, and the rules in play. */
import type { Game as Seen } from '../game';
import type { Rules, Step } from '../levels/rules';
import type { Hovering } from './hover';
import type { Taps } from './taps';

export interface Game extends Seen {
  /** The rules of all levels, from the first on. */
  readonly levels: readonly Rules[];
  /** The steps that wait for a tap, in playing order. Nothing else takes one. */
  open: readonly Step[];
  /** What is in hand: the step for which it was taken, and the taps that did it. */
  taken: Taken | undefined;
  /** The latest ones at one place. */
  taps: Taps | undefined;
}

interface Taken {
  step: Step;
  by: Taps | undefined;
  hovering: Hovering;
}

/** No step of an earlier level is left. */
export const freshRules = () => ({ open: [] as readonly Step[], taken: undefined as Taken | undefined });
