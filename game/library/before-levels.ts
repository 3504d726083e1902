/** The library without the clips of levels. The page shows its title by it, and only then works out the others. */
import type { Library } from '../../stage';
import type { GameSymbol } from '../craft/symbol';
import type { Game } from '../game';

const symbols: Record<string, GameSymbol> = {};
/** By name. Whoever has it also finds what is added later. */
export const library: Library<Game> = symbols;

export const isSymbol = (value: unknown): value is GameSymbol =>
  typeof value === 'object' && value !== null && 'layers' in value;

export function add(files: Readonly<Record<string, object>>): void {
  const added: Record<string, GameSymbol> = {};
  for (const [file, names] of Object.entries(files)) {
    for (const [name, value] of Object.entries(names)) {
      if (!isSymbol(value)) continue;
      const other = symbols[name] ?? added[name];
      if (other && other !== value) throw new Error(`${file} declares '${name}', which exists already`);
      added[name] = value;
    }
  }
  Object.assign(symbols, added);
  // A clip with a loop of its own shows that, under a name for itself.
  for (const [name, symbol] of Object.entries(added)) {
    if (!symbol.loop) continue;
    symbols[`${name} loop`] = symbol.loop;
    symbols[name] = { ...symbol, loop: undefined, layers: [{ part: `${name} loop` }] };
  }
}

add(import.meta.glob<object>(['../{library,screens,rigs}/**/*.ts', '!./{index,before-levels}.ts'], { eager: true }));
