/** The steps that wait for the player, and the hand that points at them. It shows what is open and never decides it. */
import type { Game } from '../game';
import type { Character, Cue, Rules, Step, Tap } from '../levels/rules';

export const rulesOf = (game: Game): Rules => game.levels[game.currentLevel - 1];

export const stepFor = (game: Game, who: Character, wish: string): Step | undefined =>
  rulesOf(game).steps.find((step) => step[who] === wish);

export const tapsOf = ({ tap }: Step): readonly Tap[] => (tap ? [tap].flat() : []);

export function openStep(game: Game, opened: Step): void {
  if (opened === game.carriedFor) return;
  game.open = rulesOf(game).steps.filter((step) => step === opened || game.open.includes(step));
  setHand(game);
}

export function invite(game: Game, cue: Cue): void {
  const step = stepFor(game, 'baby', cue) ?? stepFor(game, 'friend', cue);
  if (step) openStep(game, step);
}

/** Points to where the thing in hand belongs, or else at the first open step that has something to point at. */
export function setHand(game: Game): void {
  const { carriedFor, dragObject, open } = game;
  const shown = dragObject ? [carriedFor?.drop] : open.map((step) => tapsOf(step)[0]);
  const frames = shown.map((what) => (typeof what?.hand === 'function' ? what.hand(game) : what?.hand));
  pointAt(game, frames.find((frame) => frame) ?? 0);
}

/** Frame 0 stands outside the stage. */
export const pointAt = (game: Game, frame: number): void => game.currentStep?.part('hand').gotoAndStop(frame);
