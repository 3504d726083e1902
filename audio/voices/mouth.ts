/** Throat and mouth: air and folds make a sound, the mouth's resonances give it a vowel and a face. */
import { seeded } from '../random';
import { rate } from '../sound';
import { pulse } from './glottis';
import { type Moves, moment } from './moves';

/** What makes one child sound unlike another. */
export interface Timbre {
  /** Pitch of all resonances against those of the smallest head, Zuli's. */
  formants: number;
  /** Air that always escapes with the voice. */
  breath: number;
  /** How loose the folds are, from -1 (bright) to 1 (velvety). */
  looseness: number;
}

/** The resonances that stay put while the mouth moves, in Hz. */
const upper = [4900, 6300, 7900, 9600, 11300, 13000, 14700, 16400];

/** Widths of the resonances in Hz, lowest first. */
const widths = [130, 190, 280, 350, 450, 600, 750, 900, 1100, 1300, 1500];

export function sing(timbre: Timbre, moves: Moves, length: number, seed: number): Float32Array {
  const chance = seeded(seed);
  const white = () => chance() * 2 - 1;
  const out = new Float32Array(length);
  const resonances = widths.map(() => new Resonance());
  const [nose, noseGap, teeth] = [new Resonance(), new Gap(), new Resonance()];
  const [drift, flutter, tongue] = [wander(chance, 2.5), wander(chance, 11), wander(chance, 4)];

  let [phase, wobble, haste, strength, odd, lastNoise, dull, edge, lastHiss] = [0, 1, 1, 1, false, 0, 0, 0, 0];
  for (let i = 0; i < length; i++) {
    const k = Math.floor(i / moment);
    const way = (i % moment) / moment;
    const level = (track: Float32Array) => track[k] + (track[k + 1] - track[k]) * way;
    // Effort first makes a voice bright, and only then hoarse.
    const hoarse = moves.strain[k] ** 2;
    const pitch = moves.pitch[k];

    if (i % moment === 0) {
      const damp = moves.damp[k];
      const stray = 1 + 0.02 * tongue();
      // A child opens its mouth further as it goes up, so that the first resonance never falls under the pitch.
      const first = Math.max(moves.first[k], (pitch * 1.06) / timbre.formants);
      [first, moves.second[k] * stray, moves.third[k] * stray, ...upper].forEach((hz, n) => {
        resonances[n].tune(hz * timbre.formants, widths[n] * (n ? damp : 0.5 + 0.5 * damp));
      });
      nose.tune(430 * timbre.formants, 160);
      noseGap.tune((430 + 1100 * moves.nose[k]) * timbre.formants, 160 + 100 * moves.nose[k]);
      teeth.tune(moves.hissPitch[k], 500 + moves.hissPitch[k] * 0.25);
      edge = rate / (2 * Math.PI * moves.hissPitch[k]);
      wobble = 1 + 0.012 * drift() + 0.008 * flutter();
    }

    phase += (pitch * wobble * haste) / rate;
    if (phase >= 1) {
      phase -= 1;
      odd = !odd;
      // No two pulses are alike; a strained voice limps, every second one weaker.
      haste = 1 + (0.02 + 0.08 * hoarse) * white() - (odd ? 0.04 * hoarse : 0);
      strength = 1 + (0.1 + 0.35 * hoarse) * white() - (odd ? 0.4 * hoarse : 0);
    }
    const voice = level(moves.voice);
    const folds = pulse(phase, moves.looseness[k] + 0.3 * timbre.looseness) * voice * strength;
    // Air rushes while the folds are open, so the breath in a voice pulses along with it.
    const open = voice > 0.02 ? 0.35 + 0.65 * Math.max(0, Math.sin(2 * Math.PI * (phase - 0.1))) : 0.7;
    const noise = white();
    const air = (noise - 0.7 * lastNoise) * (level(moves.breath) + timbre.breath * voice) * open * 0.3;
    lastNoise = noise;

    let sound = nose.pass(noseGap.pass(folds + air));
    for (const resonance of resonances) sound = resonance.pass(sound);
    const bright = sound + 1.5 * (sound - dull);
    dull += (sound - dull) * 0.35;
    // Only the edge of the noise is heard at the teeth: a hiss has no bass.
    const hiss = teeth.pass(noise);
    out[i] = bright + (hiss - lastHiss) * edge * level(moves.hiss) * 0.6;
    lastHiss = hiss;
  }
  return out;
}

/** A resonance of the mouth; it leaves the lowest tones as they are. */
class Resonance {
  #a = 1;
  #b = 0;
  #c = 0;
  #last = 0;
  #older = 0;

  tune(hz: number, width: number) {
    const keep = Math.exp((-Math.PI * width) / rate);
    this.#c = -keep * keep;
    this.#b = 2 * keep * Math.cos((2 * Math.PI * Math.min(hz, rate * 0.45)) / rate);
    this.#a = 1 - this.#b - this.#c;
  }

  pass(sample: number) {
    const now = this.#a * sample + this.#b * this.#last + this.#c * this.#older;
    this.#older = this.#last;
    this.#last = now;
    return now;
  }
}

/** The opposite: a tone that the nose swallows. */
class Gap {
  #a = 1;
  #b = 0;
  #c = 0;
  #last = 0;
  #older = 0;

  tune(hz: number, width: number) {
    const keep = Math.exp((-Math.PI * width) / rate);
    const c = -keep * keep;
    const b = 2 * keep * Math.cos((2 * Math.PI * hz) / rate);
    this.#a = 1 / (1 - b - c);
    this.#b = -b * this.#a;
    this.#c = -c * this.#a;
  }

  pass(sample: number) {
    const now = this.#a * sample + this.#b * this.#last + this.#c * this.#older;
    this.#older = this.#last;
    this.#last = sample;
    return now;
  }
}

/** A value that strays around 0 at about so many turns a second, asked once a moment. */
function wander(chance: () => number, hz: number) {
  const ease = 1 - Math.exp((-2 * Math.PI * hz * moment) / rate);
  // Smoothing takes strength away; this gives it back.
  const gain = Math.sqrt(6 / ease);
  let [value, smooth] = [0, 0];
  return () => {
    value += ((chance() * 2 - 1) * gain - value) * ease;
    smooth += (value - smooth) * ease;
    return smooth;
  };
}
