import { rate } from '../sound';

/** Reflections from floor, cot and walls: seconds after the voice, and strength. */
const reflections = [
  [0.0047, 0.16],
  [0.0083, -0.12],
  [0.0131, 0.1],
  [0.0179, 0.08],
  [0.0237, -0.06],
] as const;

/** Seconds round the four paths that the sound then takes between carpets and curtains. */
const paths = [0.0297, 0.0371, 0.0411, 0.0437];

/** A small furnished nursery, so that nobody speaks from inside a machine. */
export function inRoom(voice: Float32Array): Float32Array {
  const lines = paths.map((seconds) => new Float32Array(Math.round(seconds * rate)));
  const dull = paths.map(() => 0);
  const early = reflections.map(([seconds, strength]) => [Math.round(seconds * rate), strength] as const);
  return voice.map((sample, i) => {
    const ends = lines.map((line, n) => {
      dull[n] += (line[i % line.length] - dull[n]) * 0.45;
      return dull[n];
    });
    const half = ends.reduce((sum, end) => sum + end, 0) / 2;
    lines.forEach((line, n) => {
      line[i % line.length] = sample + (ends[n] - half) * 0.5;
    });
    return early.reduce((sum, [delay, strength]) => sum + strength * (voice[i - delay] ?? 0), sample) + 0.05 * half;
  });
}
