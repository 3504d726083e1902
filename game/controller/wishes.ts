/** Wishes: asked for, shown in a thought bubble, withdrawn. */
import type { Clip } from '../game';
import type { Step } from '../levels/rules';
import type { Caption, Character, Cue, Way, Wish } from '../words';
import { characters, everyone, seen } from './characters';
import type { Game } from './game';
import { openStep, pointAt, rulesOf, stepFor } from './open-steps';
import { shrinkAway } from './shrink-away';

/** Ticks from asking to the opening of the bubble. */
const pause = 10;

/** The bubble opens a little later, in another place if one is told, as soon as it has closed over an earlier wish. */
export function ask(game: Game, who: Character, wish: Wish, place = {}): void {
  const her = characters[who];
  game[her.wish] = wish;
  game[her.pending] = true;
  startWait(game, who);
  const bubble = game.currentStep?.find(her.bubble);
  // A picture that only told something is no wish: nobody will answer it.
  if (bubble?.currentFrame && !stepFor(game, who, `${bubble.part('hint').currentLabel}`)) close(game, bubble);
  if (bubble) Object.assign(bubble, place);
  // The cloth is in hand already: every stroke counts.
  const step = stepFor(game, who, wish);
  if (step?.rub) openStep(game, step);
}

function close(game: Game, bubble: Clip): void {
  shrinkAway(game, bubble, bubble.part('hint'));
  bubble.gotoAndStop(0);
}

function startWait(game: Game, who: Character): void {
  game[characters[who].waits] = true;
  game[characters[who].waited] = 0;
}

export function endWait(game: Game, who: Character): void {
  game[characters[who].waits] = false;
  game[characters[who].waited] = 0;
}

export function openBubbles(game: Game): void {
  for (const who of everyone) {
    const her = characters[who];
    const bubble = game[her.pending] && game.currentStep?.part(her.bubble);
    if (!bubble || bubble.currentFrame) continue;
    if (game[her.count] === pause) {
      bubble.visible = true;
      bubble.part('hint').gotoAndStop(game[her.wish]);
      bubble.gotoAndPlay(1);
      game[her.pending] = false;
      game[her.count] = 0;
    }
    game[her.count]++;
  }
}

/** Her bubble has opened. Its picture decides what opens with it; one that only tells something asks for nothing. */
export function act(game: Game, who: Character): void {
  const picture = game.currentStep?.part(characters[who].bubble).part('hint').currentLabel;
  const step = picture && stepFor(game, who, picture);
  if (step) wantsNow(game, who, step);
}

/** Opens a step that no bubble asks for. */
export function invite(game: Game, asked: Cue | Way): void {
  const step = rulesOf(game).steps.find(({ baby, friend, way }) => [baby, friend, way].includes(asked));
  if (!step) return;
  if (step.way) openStep(game, step);
  else wantsNow(game, step.baby ? 'baby' : 'friend', step);
}

function wantsNow(game: Game, who: Character, step: Step): void {
  startWait(game, who);
  if (step.waitsToo) startWait(game, step.waitsToo);
  if (who !== 'mother') game[seen[who]] = true;
  openStep(game, step);
}

/** She waits no longer, her bubble closes and the hand goes away. Her last wish can still be read. */
export function withdraw(game: Game, who: Character): void {
  const her = characters[who];
  endWait(game, who);
  game[her.pending] = false;
  game.open = game.open.filter((step) => !step[who]);
  const bubble = game.currentStep?.find(her.bubble);
  if (bubble) close(game, bubble);
  pointAt(game, 0);
}

export function showTalkHint(game: Game, caption: Caption, place = {}): void {
  const balloon = game.currentStep?.part('diagBox');
  if (!balloon) return;
  Object.assign(balloon, place);
  balloon.visible = true;
  balloon.part('box').gotoAndStop(caption);
  balloon.gotoAndPlay(1);
}

export function hideTalkHint(game: Game): void {
  const balloon = game.currentStep?.part('diagBox');
  if (!balloon) return;
  shrinkAway(game, balloon, balloon.part('box'));
  balloon.visible = false;
}
