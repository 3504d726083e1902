import { rate } from '../sound';

type Filter = [b0: number, b1: number, b2: number, a1: number, a2: number];

/** Sends a loop through filters as if it had been playing for ever: its end colours its start. */
export function filtered(loop: Float32Array, ...filters: Filter[]): Float32Array {
  return filters.reduce((samples, [b0, b1, b2, a1, a2]) => {
    const out = new Float32Array(samples.length);
    let [x1, x2, y1, y2] = [0, 0, 0, 0];
    for (let i = -Math.min(rate, samples.length); i < samples.length; i++) {
      const x = samples[(i + samples.length) % samples.length];
      const y = b0 * x + b1 * x1 + b2 * x2 - a1 * y1 - a2 * y2;
      [x2, x1, y2, y1] = [x1, x, y1, y];
      if (i >= 0) out[i] = y;
    }
    return out;
  }, loop);
}

/** Lets pass what lies above or below a frequency in Hz; 12 dB an octave. */
export const highPass = (frequency: number): Filter => {
  const { cos, alpha } = turn(frequency, Math.SQRT1_2);
  return scaled([(1 + cos) / 2, -1 - cos, (1 + cos) / 2], cos, alpha);
};
export const lowPass = (frequency: number): Filter => {
  const { cos, alpha } = turn(frequency, Math.SQRT1_2);
  return scaled([(1 - cos) / 2, 1 - cos, (1 - cos) / 2], cos, alpha);
};
/** Lets pass a band around a frequency; the higher `sharp`, the narrower. */
export const band = (frequency: number, sharp: number): Filter => {
  const { cos, alpha } = turn(frequency, sharp);
  return scaled([alpha, 0, -alpha], cos, alpha);
};

function turn(frequency: number, sharp: number) {
  const angle = (2 * Math.PI * frequency) / rate;
  return { cos: Math.cos(angle), alpha: Math.sin(angle) / (2 * sharp) };
}

const scaled = ([b0, b1, b2]: number[], cos: number, alpha: number): Filter =>
  [b0, b1, b2, -2 * cos, 1 - alpha].map((part) => part / (1 + alpha)) as Filter;
