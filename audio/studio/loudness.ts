import { rate } from '../sound';

/** Integrated loudness in LUFS (ITU-R BS.1770-4). A sound under 400 ms counts as one block of that length. */
export function loudness(channels: Float32Array[]): number {
  const blocks = blockPowers(channels.map(weighted));
  const mean = (powers: number[]) => powers.reduce((sum, power) => sum + power, 0) / (powers.length || 1);
  const audible = blocks.filter((power) => toLufs(power) > -70);
  const relativeGate = toLufs(mean(audible)) - 10;
  return toLufs(mean(audible.filter((power) => toLufs(power) > relativeGate)));
}

export function peak(channels: Float32Array[]): number {
  let top = 0;
  for (const channel of channels) for (const sample of channel) if (Math.abs(sample) > top) top = Math.abs(sample);
  return top;
}

export const toDecibels = (amplitude: number) => 20 * Math.log10(amplitude);
export const fromDecibels = (decibels: number) => 10 ** (decibels / 20);

const toLufs = (power: number) => -0.691 + 10 * Math.log10(power);

/** Powers of 400 ms blocks, one every 100 ms, summed over the channels. */
function blockPowers(channels: Float32Array[]): number[] {
  const step = rate / 10;
  const steps = Array.from({ length: Math.ceil(channels[0].length / step) }, (_, i) => {
    const energy = (samples: Float32Array) => {
      let sum = 0;
      for (const sample of samples.subarray(i * step, (i + 1) * step)) sum += sample * sample;
      return sum;
    };
    return channels.reduce((sum, samples) => sum + energy(samples), 0);
  });
  const count = Math.max(1, Math.floor(channels[0].length / step) - 3);
  return Array.from(
    { length: count },
    (_, block) => steps.slice(block, block + 4).reduce((sum, energy) => sum + energy, 0) / (4 * step),
  );
}

/** The K weighting: a shelf for the treble that the head itself lifts, then a high pass. Made for 44.1 kHz. */
function weighted(samples: Float32Array): Float32Array {
  const shelf = biquad(
    samples,
    [1.5308412300498355, -2.6509799951536985, 1.1690790799210682],
    [-1.6636551132560204, 0.7125954280732254],
  );
  return biquad(shelf, [1, -2, 1], [-1.9891696736297957, 0.9891990357870394]);
}

function biquad(samples: Float32Array, [b0, b1, b2]: number[], [a1, a2]: number[]): Float32Array {
  const out = new Float32Array(samples.length);
  let [x1, x2, y1, y2] = [0, 0, 0, 0];
  for (let i = 0; i < samples.length; i++) {
    const x = samples[i];
    const y = b0 * x + b1 * x1 + b2 * x2 - a1 * y1 - a2 * y2;
    [x2, x1, y2, y1] = [x1, x, y1, y];
    out[i] = y;
  }
  return out;
}
