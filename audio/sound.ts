/** What every sound of the game is: a length, a loudness and a way to render it. */

/** Samples per second. */
export const rate = 44100;

/** The game runs at 30 ticks a second, and every sound lasts a whole number of them. */
export const ticksPerSecond = 30;

/** One channel, or left and right; `seconds * rate` samples long. */
type Samples = Float32Array | [Float32Array, Float32Array];

export interface Sound {
  /** Length of the file, or of one round of a loop. */
  seconds: number;
  /** Whether the game may play it in a loop: the end must then run into the start. */
  loop: boolean;
  /**
   * How loud it is among the others: its integrated loudness in LUFS before the whole mix gets its headroom; -20 unless
   * stated. Peaks may keep a very short sound below it.
   */
  lufs?: number;
  /** Gives the same samples each time: chance comes from a seed of the sound's own, never from Math.random. */
  render(): Samples | Promise<Samples>;
}
