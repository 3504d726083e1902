/**
 * The source of every voice: the pulses of air between the vocal folds, one cycle as a table (its rate of change, as
 * it leaves the mouth). Folds pressed together snap shut and sound bright; loose ones close softly and sound airy.
 */
const size = 1024;
const steps = 32;

/** Looseness of the folds at both ends of the tables: pressed, then almost whispering. */
const pressed = 0.5;
const loose = 2.7;

const tables = Array.from({ length: steps }, (_, i) => cycle(pressed + ((loose - pressed) * i) / (steps - 1)));

/** The pulse at `phase` (0 to 1) of a cycle; `looseness` runs from 0 (pressed) to 1 (airy). */
export function pulse(phase: number, looseness: number): number {
  const place = Math.min(Math.max(looseness, 0), 0.9999) * (steps - 1);
  const lower = Math.floor(place);
  const low = at(tables[lower], phase);
  return low + (at(tables[lower + 1], phase) - low) * (place - lower);
}

function at(table: Float32Array, phase: number): number {
  const place = phase * size;
  const i = Math.floor(place);
  return table[i] + (table[i + 1] - table[i]) * (place - i);
}

/** A growing sine while the folds part and meet, then an exponential return; no air is left over after a cycle. */
function cycle(looseness: number): Float32Array {
  const returning = (4.8 * looseness - 1) / 100;
  const skew = (22.4 + 11.8 * looseness) / 100;
  const speed = skew / (4 * ((0.11 * looseness) / (0.5 + 1.2 * skew) - returning));
  const peak = 1 / (2 * speed);
  const shut = Math.min(peak * (1 + skew), 0.97);
  const turn = Math.PI / peak;

  const rest = 1 - shut;
  let decay = 1 / returning;
  for (let i = 0; i < 50; i++) decay = (1 - Math.exp(-decay * rest)) / returning;
  const back = (t: number) => -(Math.exp(-decay * (t - shut)) - Math.exp(-decay * rest)) / (decay * returning);

  const wave = (growth: number) =>
    Float32Array.from({ length: size + 1 }, (_, i) => {
      const t = i / size;
      if (t > shut) return back(t);
      return -(Math.exp(growth * (t - shut)) * Math.sin(turn * t)) / Math.sin(turn * shut);
    });
  let [low, high] = [-20, 200];
  for (let i = 0; i < 40; i++) {
    const middle = (low + high) / 2;
    if (wave(middle).reduce((sum, s) => sum + s, 0) > 0) low = middle;
    else high = middle;
  }
  return wave(low);
}
