import { rate } from '../sound';

/** Half the time in which the limiter gives way to a peak and comes back, in samples. */
const reach = Math.round(0.003 * rate);

/** Presses single peaks under the ceiling, so that a pluck or a clap can be as loud as a voice. A loop stays a loop. */
export function limited(samples: Float32Array, ceiling: number): Float32Array {
  const { length } = samples;
  const around = (i: number) => (i + length) % length;
  const lowest = new Float32Array(length).fill(1);
  samples.forEach((sample, i) => {
    const gain = ceiling / Math.abs(sample);
    if (gain < 1) for (let k = i - reach; k <= i + reach; k++) lowest[around(k)] = Math.min(lowest[around(k)], gain);
  });
  // The mean over the same reach turns the steps into slopes, and is nowhere above what a peak allows.
  let sum = 0;
  for (let k = -reach; k <= reach; k++) sum += lowest[around(k)];
  return samples.map((sample, i) => {
    const gain = sum / (2 * reach + 1);
    sum += lowest[around(i + reach + 1)] - lowest[around(i - reach)];
    return sample * Math.min(1, gain);
  });
}
