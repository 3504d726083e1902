/** Chips, burgers and a box of flour. */
import { effect } from './effect';
import { body, type Die, noise, snap, strewn, tap, tone } from './sources';
import { fading, type Layer, line, mix, swell } from './take';

export const eat = effect('eatSound', { lufs: -23, room: 0.12 }, (chance) => [
  ...[0, 10, 20, 30, 40, 50].map((start, i): Layer => [start, crunch(chance, i / 5), 1 - 0.08 * i]),
  [34, tone(5, line([0, 380], [2, 410], [5, 370]), [1, 0.5, 0.1]).shape(swell(2, 5)), 0.1],
]);

/** From a crisp bite (0) to a soft chew (1): the jaw closes slowly, and piece after piece snaps. */
const crunch = (chance: Die, soft: number) =>
  strewn(chance, 5, line([0, 14], [5, 4]), () => snap(chance, 1200, 6500 - 2500 * soft)).shape(
    line([0, 0.4], [0.7, 1], [2.5, 0.7], [5, 0]),
  );

/** The powder lands with a soft blow, hangs in the air, and the empty boxes follow. */
export const flour = effect('flourSound', { lufs: -21, room: 0.07 }, (chance) => {
  const blow = mix([0, noise(chance, 6).low(245)], [0, tap(9).ring(...body(chance, 90, 900, 1, 1.3)), 0.35]);
  const carton = (pitch: number) => tap(2.5).ring(...body(chance, 230 * pitch, 3500, 1, 0.9));
  const cloud = noise(chance, 17).band(line([0, 850], [3, 2100], [16, 1300]), 1.2);
  return [
    [0, blow.shape(fading(1.65))],
    [0, cloud.shape(line([0, 0], [1.5, 1], [16, 0])), 0.45],
    [15, carton(1), 0.3],
    [17, carton(1.2), 0.25],
  ];
});
