import type { PhoneName } from './phones';

/** One value that holds, or several that a syllable moves through at an even pace. */
type Path = number | readonly number[];

/** A syllable: what the mouth says, and how it feels. Times are in ticks of 1/30 s, as in the pictures' timelines. */
export interface Syllable {
  at: number;
  ticks: number;
  /** The sounds in turn, separated by spaces: 'b a'. */
  say: PhoneName | `${PhoneName} ${string}`;
  /** In Hz. */
  pitch?: Path;
  /** 0 is silent, 1 a clear call. */
  loud?: Path;
  /** Air in the voice: 0 clear, 1 nearly whispered. */
  breath?: Path;
  /** Effort in the throat: 0 at ease, 1 pressed and hoarse. */
  strain?: Path;
  /** A trembling voice: ticks of one tremble, and its depth (0.1 is strong). */
  tremble?: readonly [number, number];
}

export function along(path: Path, part: number): number {
  if (typeof path === 'number') return path;
  const place = Math.min(Math.max(part, 0), 1) * (path.length - 1);
  const i = Math.min(Math.floor(place), path.length - 2);
  return path.length === 1 ? path[0] : path[i] + (path[i + 1] - path[i]) * (place - i);
}
