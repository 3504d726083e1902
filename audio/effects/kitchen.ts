/** Chips, burgers and a box of flour. */
import { effect } from './effect';
import { between, body, type Die, noise, strewn, tap, tone } from './sources';
import { fading, type Layer, line, mix, swell } from './take';

export const eat = effect('eatSound', { lufs: -22, room: 0.08 }, (chance) => [
  ...[0, 10, 20, 30, 40, 50].map((start, i): Layer => [start, crunch(chance, i / 5), 1 - 0.08 * i]),
  [34, tone(5, line([0, 380], [2, 410], [5, 370]), [1, 0.5, 0.1]).shape(swell(2, 5)), 0.12],
]);

/** From a crisp bite (0) to a wet chew (1): every crumb cracks by itself, and the jaw closes under them. */
function crunch(chance: Die, wet: number) {
  const bite = line([0, 0.3], [0.93, 1], [1.6, 0.48], [4.8, 0]);
  const crumb = () =>
    noise(chance, 0.6)
      .shape(fading(0.11))
      .band(between(chance, 440, 8000 * (1 - wet / 2)), 2.4);
  return mix(
    [0, strewn(chance, 4.5, 4.4, crumb, 1.4).shape(bite)],
    [0, noise(chance, 4.8).band(2000, 0.5).shape(bite), 0.094],
    [0, tap(8.1).ring(...body(chance, 230, 1200, 0.6)), 0.46],
  );
}

export const flour = effect('flourSound', { lufs: -21, room: 0.07 }, (chance) => [
  [
    0,
    mix([0, noise(chance, 6).low(245)], [0, tap(9).ring(...body(chance, 90, 900, 1, 1.3)), 0.35]).shape(fading(1.65)),
  ],
  [
    0,
    noise(chance, 17)
      .band(line([0, 850], [3, 2100], [16, 1300]), 1.2)
      .shape(line([0, 0], [1.5, 1], [16, 0])),
    0.45,
  ],
  [15, carton(chance, 1), 0.3],
  [17, carton(chance, 1.2), 0.25],
]);

const carton = (chance: Die, pitch: number) => tap(2.5).ring(...body(chance, 230 * pitch, 3500, 1, 0.9));
