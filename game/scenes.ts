/** The screens and scenes of the game, and the pictures that each of them needs. */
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

/** All that the scene can show, whatever its clips and scripts do: the parts of its parts, on each of their frames. */
export function picturesOf(scene: string): ReadonlySet<string> {
  const met = new Set<string>();
  const meet = (part: string) => {
    if (met.has(part)) return;
    met.add(part);
    for (const layer of library[part]?.layers ?? []) if (layer.part) meet(layer.part);
  };
  meet(scene);
  // The panel drops in over every level.
  if (levels.includes(scene)) meet('Levelup');
  return met;
}
