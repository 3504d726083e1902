/** The steps that wait for the player, and the hand that points at them. It shows what is open and never decides it. */
import type { Rules, Step, Tap } from '../levels/rules';
import type { Character } from '../words';
import { isThere, thing } from './find-in-scene';
import type { Game } from './game';

export const rulesOf = (game: Game): Rules => game.levels[game.currentLevel - 1];

export const stepFor = (game: Game, who: Character, wish: string): Step | undefined =>
  rulesOf(game).steps.find((step) => step[who] === wish);

export const tapsOf = ({ tap }: Step): readonly Tap[] => (tap ? [tap].flat() : []);

export function openStep(game: Game, opened: Step): void {
  if (opened === game.taken?.step) return;
  game.open = rulesOf(game).steps.filter((step) => step === opened || game.open.includes(step));
  setHand(game);
}

/** Points to where the thing in hand belongs or is needed, or else at the first open step that has something to show. */
export function setHand(game: Game): void {
  const { taken, dragObject, open } = game;
  const shown = dragObject ? [taken?.step.drop?.hand, ...open.map(({ rub }) => rub?.hand)] : open.map(handFor(game));
  const frames = shown.map((hand) => (typeof hand === 'function' ? hand(game) : hand));
  pointAt(game, frames.find((frame) => frame) ?? 0);
}

/** Of several things that serve the same, one that is still there is shown, or all while none is gone. */
const handFor = (game: Game) => (step: Step) => {
  const taps = tapsOf(step);
  const there = taps.filter(({ on }) => isThere(thing(game, on)));
  return there.length && there.length < taps.length ? there[0].hand : (step.hands ?? taps[0]?.hand);
};

/** Frame 0 stands outside the stage. */
export const pointAt = (game: Game, frame: number): void => game.currentStep?.part('hand').gotoAndStop(frame);
