/** Zuli's lips while she talks. */

/** From that frame on `talkSound` plays. Each of its syllables takes 11 ticks, the first five of them silent. */
export const speaks = (from: number, syllables: number, shut: number, open: number): Record<number, number> =>
  Object.fromEntries(
    Array.from({ length: syllables }, (_, syllable) => from + 11 * syllable).flatMap((start) => [
      [start + 5, open],
      [start + 11, shut],
    ]),
  );
