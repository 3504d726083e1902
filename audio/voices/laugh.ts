import type { PhoneName } from './phones';
import type { Syllable } from './score';

/** How a child's belly shakes. */
interface Belly {
  /** Ticks that one small laugh lasts. */
  ticks: number;
  /** Where its pitch starts and ends, as a part of the top. */
  dip: number;
  /** Effort in the throat. */
  strain: number;
}

/** A smaller laugh that a bounce shakes out after its first: how many ticks later, and how loud against it. */
type Shake = [after: number, loud: number];

/** Each bounce of the belly shakes out one laugh and some smaller ones, never twice at the same pace. */
export const laughing =
  ({ ticks, dip, strain }: Belly) =>
  (at: number, vowel: PhoneName, top: number, loud: number, ...shakes: Shake[]): Syllable[] =>
    [[0, 1] as Shake, ...shakes].map(([after, strength], i) => {
      const peak = top * (1 - 0.15 * i);
      return {
        at: at + after,
        ticks: i ? ticks - 0.3 : ticks,
        say: `h ${vowel}`,
        pitch: [dip * peak, peak, dip * peak],
        loud: loud * strength,
        // More air than voice: that is what tells a laugh from 'ha ha'.
        breath: 0.5,
        strain,
      };
    });
