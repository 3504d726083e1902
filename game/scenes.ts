/** The screens and scenes of the game, and the pictures that each of them needs. */
import { timelineOf } from '../stage/timeline';
import { library } from './library';

const levels = Object.keys(library).filter((name) => /^Level\d+$/.test(name));

/** In the order in which a game comes to them. */
export const scenes: readonly string[] = [
  'Welcome',
  'LevelInstruction',
  ...levels.sort((a, b) => a.localeCompare(b, 'en', { numeric: true })),
  'YouWinScreen',
  'InstructionScreen',
  'CreditScreen',
];

/**
 * All that the scene can show, whatever its clips and scripts do: the parts of its parts, on each of their frames. No script
 * reaches for a part without a name: where the timeline picks its frame, it shows no other.
 */
export function picturesOf(scene: string): ReadonlySet<string> {
  const met = new Set<string>();
  const meet = (symbol: string, frame?: number) => {
    const onFrame = `${symbol} ${frame}`;
    if (met.has(onFrame)) return;
    met.add(onFrame).add(symbol);
    const { tracks } = timelineOf(library[symbol] ?? { layers: [] });
    for (const { part, name, shown, plays } of tracks) {
      if (!part || (frame !== undefined && shown?.[frame] === 0)) continue;
      for (const { play } of plays) meet(part, !name && play !== 'free' && 'still' in play ? play.still : undefined);
    }
  };
  meet(scene);
  // The panel drops in over every level.
  if (levels.includes(scene)) meet('Levelup');
  return met;
}
