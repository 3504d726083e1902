/** The game as the controller knows it: what clips see, and the rules in play. */
import type { Game as Seen } from '../game';
import type { Rules, Step } from '../levels/rules';
import type { Limits } from './carry';
import type { Hovering } from './hover';
import type { Taps } from './taps';

export interface Game extends Seen {
  /** The rules of all levels, from the first on. */
  readonly levels: readonly Rules[];
  /** The steps that wait for a tap, in playing order. Nothing else takes one. */
  open: readonly Step[];
  /** What is in hand: the step for which it was taken, the taps that did it, where it may go and how it hovers. */
  taken: Taken | undefined;
  /** The latest ones, by their places; first those that the last one belongs to. */
  taps: readonly Taps[];
}

interface Taken {
  step: Step;
  by: Taps | undefined;
  limits: Limits;
  hovering: Hovering;
}

/** Nothing that the player has done in an earlier level is left. */
export const freshRules = (): Pick<Game, 'open' | 'taken' | 'taps'> => ({ open: [], taken: undefined, taps: [] });
