/** The whole library: every symbol that a file below `game/` exports, under its own name. */
import type { Library } from '../../stage';
import type { GameSymbol } from '../craft/symbol';
import type { Game } from '../game';

const files = import.meta.glob<Record<string, unknown>>(['../{library,screens,rigs,levels}/**/*.ts', '!./index.ts'], {
  eager: true,
});

export const isSymbol = (value: unknown): value is GameSymbol =>
  typeof value === 'object' && value !== null && 'layers' in value;

function gather(): Library<Game> {
  const symbols: Record<string, GameSymbol> = {};
  for (const [file, names] of Object.entries(files)) {
    for (const [name, value] of Object.entries(names)) {
      if (!isSymbol(value)) continue;
      if (symbols[name] && symbols[name] !== value) throw new Error(`${file} declares '${name}', which exists already`);
      symbols[name] = value;
    }
  }
  // A clip with a loop of its own shows that, under a name for itself.
  for (const [name, symbol] of Object.entries(symbols)) {
    if (!symbol.loop) continue;
    symbols[`${name} loop`] = symbol.loop;
    symbols[name] = { ...symbol, loop: undefined, layers: [{ part: `${name} loop` }] };
  }
  return symbols;
}

export const library = gather();
