import { rate, ticksPerSecond } from '../sound';

/** One tick of the game's clock in samples. */
export const tick = rate / ticksPerSecond;

/** A value that holds, or one that moves with the ticks since its take began. */
export type Level = number | ((ticks: number) => number);

/** A way a struck thing rings: pitch in Hz, ticks until it has faded to a third, and strength. */
export type Mode = [hz: number, ticks: number, strength: number];

/** A piece of sound on the workbench. Every step returns a new take, so recipes read from the source to the ear. */
export class Take {
  constructor(readonly samples: Float32Array) {}

  /** Makes a take sample by sample. */
  static of(ticks: number, sampleAt: (ticks: number) => number) {
    const samples = new Float32Array(Math.round(ticks * tick));
    for (let i = 0; i < samples.length; i++) samples[i] = sampleAt(i / tick);
    return new Take(samples);
  }

  /** Lets its loudness follow a level. */
  shape(level: Level) {
    return new Take(this.samples.map((sample, i) => sample * at(level, i / tick)));
  }

  /** The low, high or middle part of the sound; the higher q, the more it sings at that pitch. */
  low = (hz: Level, q = 0.7) => this.#filter(hz, q, (low) => low);
  high = (hz: Level, q = 0.7) => this.#filter(hz, q, (low, band, all) => all - band - low);
  band = (hz: Level, q = 1) => this.#filter(hz, q, (_, band) => band);

  /** Sends the take through a body that rings in these modes, for as long as it rings. */
  ring(...modes: Mode[]) {
    const tail = Math.max(...modes.map(([, ticks]) => ticks)) * 7;
    const out = new Float32Array(this.samples.length + Math.round(tail * tick));
    for (const [hz, ticks, strength] of modes) {
      const turn = (2 * Math.PI * hz) / rate;
      const keep = Math.exp(-1 / (ticks * tick));
      const [a, b, push] = [2 * keep * Math.cos(turn), keep * keep, strength * Math.sin(turn)];
      for (let i = 0, last = 0, older = 0; i < out.length; i++) {
        const now = a * last - b * older + push * (this.samples[i] ?? 0);
        out[i] += now;
        older = last;
        last = now;
      }
    }
    return new Take(out);
  }

  get peak() {
    let peak = 0;
    for (const sample of this.samples) peak = Math.max(peak, Math.abs(sample));
    return peak;
  }

  /** A state-variable filter: it stays calm while its pitch moves. */
  #filter(hz: Level, q: number, pick: (low: number, band: number, all: number) => number) {
    const damping = 1 / q;
    let [g, scale, first, second] = [0, 0, 0, 0];
    return new Take(
      this.samples.map((sample, i) => {
        if (i % 16 === 0) {
          g = Math.tan(Math.PI * Math.min(at(hz, i / tick) / rate, 0.45));
          scale = 1 / (1 + g * (g + damping));
        }
        const band = scale * (first + g * (sample - second));
        const low = second + g * band;
        first = 2 * band - first;
        second = 2 * low - second;
        return pick(low, band * damping, sample);
      }),
    );
  }
}

/** A take, the tick it starts on, and the peak it is brought to. */
export type Layer = [ticks: number, take: Take, strength?: number];

export function mix(...layers: Layer[]) {
  const starts = layers.map(([ticks]) => Math.round(ticks * tick));
  const out = new Float32Array(Math.max(0, ...layers.map(([, take], i) => starts[i] + take.samples.length)));
  layers.forEach(([, { samples, peak }, strength = 1], layer) => {
    const gain = strength / (peak || 1);
    for (let i = 0; i < samples.length; i++) out[starts[layer] + i] += samples[i] * gain;
  });
  return new Take(out);
}

export const at = (level: Level, ticks: number) => (typeof level === 'number' ? level : level(ticks));

/** A soft line through points of [tick, value]; it holds before the first and after the last. */
export function line(...points: [ticks: number, value: number][]) {
  return (ticks: number) => {
    const next = points.findIndex(([start]) => start > ticks);
    if (next === 0) return points[0][1];
    if (next < 0) return points[points.length - 1][1];
    const [[from, a], [to, b]] = [points[next - 1], points[next]];
    const way = (ticks - from) / (to - from);
    return a + (b - a) * way * way * (3 - 2 * way);
  };
}

/** Loud at once, then dying away to a third in every so many ticks. */
export const fading = (every: number) => (ticks: number) => Math.min(1, ticks * 30) * Math.exp(-ticks / every);

/** Swells to its fullest at the peak and is gone at the end. */
export const swell = (peak: number, end: number) => line([0, 0], [peak, 1], [end, 0]);
