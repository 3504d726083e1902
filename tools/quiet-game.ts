/** A game in which nothing happens, for clips that are only looked at. */
import type { Game } from '../game/game';
import { silentHost } from '../game/host';
import { freshGame, freshHost } from '../game/state';

const nothing = () => {};

export function quietGame(): Game {
  const state: Record<string, unknown> = {
    ...freshGame(),
    ...freshHost(),
    ...silentHost,
    random: (least: number) => least,
  };
  // Whatever else a clip calls does nothing; scenes and characters are simply not there.
  const calls = /^invite$|^(show|hide|reset|act|start|end|stop|check|create|call|levelup|Set)[A-Z]/;
  return new Proxy(state, {
    get: (all, name) => (name in all || !calls.test(String(name)) ? all[String(name)] : nothing),
  }) as unknown as Game;
}
