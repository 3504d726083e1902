/** Zuli asks for her toys one after another, in any order, and puts them into the drawer. */
import type { Game } from '../../game';

export const toys = ['h_toy1', 'h_toy2', 'h_toy3'] as const;

/** On each tick: once she has nothing else to do, she looks about for a while before she thinks of the next one. */
export function thinksOfToy(game: Game): void {
  if (game.busy) game.orderTime = game.random(10, 19);
  if (game.busy || game.orderTime-- > 0) return;
  game.busy = true;
  const [toy] = game.orderArray.splice(game.random(0, game.orderArray.length - 1), 1);
  if (toy) game.showHintH(toy);
}

/** One more lies in the drawer. After the second Bimsy wants to finish the crib first; after the third all is tidy. */
export function putToyAway(game: Game): void {
  game.totalToyCount++;
  const isTidy = game.totalToyCount === 3;
  game.currentBaby?.gotoAndStop(isTidy ? 'clap' : 'normal');
  if (game.totalToyCount > 1) game.busy = true;
  if (game.totalToyCount === 2) game.showHintF('h_blanket');
  if (!isTidy) return;
  game.currentStep?.part('drawer').gotoAndStop(0);
  game.startSound('clapSND');
}
