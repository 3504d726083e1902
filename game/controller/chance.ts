/** The game's only die: the same seed throws the same numbers. */
import { seeded } from '../../audio/random';

export function dice(seed: number): (least: number, most: number) => number {
  const chance = seeded(seed);
  return (least, most) => least + Math.floor(chance() * (most - least + 1));
}
