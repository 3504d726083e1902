/** The game's symbols on a stage of their own, without a browser: to draw, measure and check them. */
import { sizes } from '../game/craft/pictures';
import type { Clip, Game } from '../game/game';
import { library } from '../game/library';
import { type ClipSymbol, type Library, type Pictures, Stage } from '../stage';
import { Refusal } from './asked';
import { quietGame } from './quiet-game';

/** Pictures as plain boxes of their size: all that a stage without a page needs. */
export const flat: Pictures = {
  size: (id) => (Object.hasOwn(sizes, id) ? sizes[id] : undefined),
  texture: () => undefined,
  covers: (id, x, y) => x >= 0 && y >= 0 && x < sizes[id][0] && y < sizes[id][1],
};

interface Around {
  game?: Game;
  pictures?: Pictures;
  fault?: (message: string) => void;
}

/** A stage for the library and for symbols of one's own. Unless a game is given, nothing else happens there. */
export function stageWith(
  symbols: Library<Game>,
  root: string,
  { game = quietGame(), pictures = flat, fault = () => {} }: Around = {},
): Stage<Game> {
  return new Stage<Game>({ library: { ...library, ...symbols }, pictures, game, fault }, root);
}

/** Shows a symbol, its frames in step with the stage's ticks, so that its own scripts don't interfere. */
export function show(name: string, faults: string[] = []): { stage: Stage<Game>; clip: Clip } {
  const symbol = library[name] as ClipSymbol<Game> | undefined;
  if (!symbol) throw new Refusal(`No symbol '${name}'${alike(name, Object.keys(library))}`);
  const frames = Math.max(2, symbol.frames ?? 1);
  const easel: ClipSymbol<Game> = { frames, layers: [{ part: name, name: 'it', synched: 0 }] };
  const stage = stageWith({ easel }, 'easel', { fault: (text) => faults.push(text) });
  return { stage, clip: stage.root.part('it') };
}

/** A hint at what may have been meant. */
export function alike(name: string, names: readonly string[]): string {
  const near = names
    .map((other) => [distance(name.toLowerCase(), other.toLowerCase()), other] as const)
    .filter(([steps]) => steps <= Math.max(2, name.length / 4))
    .sort(([a], [b]) => a - b)[0];
  return near ? `. Did you mean '${near[1]}'?` : '';
}

function distance(a: string, b: string): number {
  let row = Array.from({ length: b.length + 1 }, (_, i) => i);
  for (let i = 1; i <= a.length; i++) {
    const next = [i];
    for (let j = 1; j <= b.length; j++)
      next.push(Math.min(row[j] + 1, next[j - 1] + 1, row[j - 1] + (a[i - 1] === b[j - 1] ? 0 : 1)));
    row = next;
  }
  return row[b.length];
}
