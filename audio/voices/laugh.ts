import type { PhoneName } from './phones';
import type { Syllable } from './score';

/** How a child's belly shakes. */
interface Belly {
  /** Ticks that one small laugh lasts. */
  ticks: number;
  /** Where its pitch starts and ends, as a part of the top. */
  dip: number;
  /** Loudness of the second laugh against the first. */
  echo: number;
}

/** Each bounce of the belly shakes out two small laughs, the second lower and fainter. */
export const laughing =
  ({ ticks, dip, echo }: Belly) =>
  (at: number, vowel: PhoneName, top: number, loud = 0.9): Syllable[] => {
    const laugh = (start: number, length: number, peak: number, strength: number): Syllable => ({
      at: start,
      ticks: length,
      say: `h ${vowel}`,
      pitch: [dip * peak, peak, dip * peak],
      loud: strength,
      breath: 0.19,
      strain: 0.45,
    });
    return [laugh(at, ticks, top, loud), laugh(at + 6, ticks - 0.4, 0.9 * top, echo * loud)];
  };
