/** The library, made so that a fault in play names the script that is to blame: what it misses may be anybody's. */
import { copy, type GameSymbol, type Script } from '../game/craft/symbol';
import { library } from '../game/library';
import { located } from './sources';

/** The script that runs. */
let running = '';

export const traced = Object.fromEntries(Object.entries(library).map(([name, symbol]) => [name, trace(name, symbol)]));

/** What the stage says is wrong, behind who wrote it and where. */
export const blame = (fault: string) => located(running + fault);

function trace(name: string, symbol: GameSymbol): GameSymbol {
  if (!symbol.scripts) return symbol;
  const scripts = Object.entries(symbol.scripts).map(([frame, script]): [string, Script] => [
    frame,
    (on) => {
      const caller = running;
      running = `${name}, frame ${frame}: `;
      script(on);
      running = caller;
    },
  ]);
  return Object.assign(copy(symbol), { scripts: Object.fromEntries(scripts) });
}
