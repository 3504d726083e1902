/** A game in which nothing happens, for clips that are only looked at. */
import { callsOf } from '../game/controller';
import type { Game } from '../game/game';
import { silentHost } from '../game/host';
import { freshGame, freshHost } from '../game/state';

// Only the names of the calls are wanted.
const calls = Object.fromEntries(Object.keys(callsOf({} as never)).map((name) => [name, () => {}]));

/** Whatever clips call does nothing; scenes and characters are simply not there. */
export function quietGame(): Game {
  const random = (least: number) => least;
  return { ...freshGame(), ...freshHost(), ...silentHost, ...calls, random } as unknown as Game;
}
