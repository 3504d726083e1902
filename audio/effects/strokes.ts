/** Hands at work, to and fro: a crayon, a damp cloth, a straw broom. */
import { effect } from './effect';
import { between, body, type Die, noise, slips, strewn, tap } from './sources';
import { fading, type Layer, line, mix, swell } from './take';

/** The arm turns every 11 ticks. */
const turns = [0, 11, 22, 33];

export const paint = effect('paintSound', { lufs: -24, room: 0.1 }, (chance) =>
  turns.map((start): Layer => {
    const wax = strewn(chance, 10, 40, () => noise(chance, 0.15).shape(fading(0.04)));
    return [start, wax.band(line([0, 2200], [5, 3600], [10, 2400]), 0.8).shape(swell(5, 10.5))];
  }),
);

export const wallClean = effect('wallCleanSound', { lufs: -24 }, (chance) =>
  turns.flatMap((start, i): Layer[] => {
    const cloth = mix([0, noise(chance, 10.5)], [0, strewn(chance, 10, 10, () => tap(0.15), 3.5), 0.5]);
    const rub = cloth.band(line([0, 1500], [5, 2600], [10, 1500]), 0.5).shape(swell(7, 10.5));
    return i % 2
      ? [
          [start, rub, 0.9],
          [start + 4, squeak(chance), 0.2],
        ]
      : [[start, rub]];
  }),
);

const squeak = (chance: Die) =>
  slips(chance, 3, line([0, 600], [3, 850]), 0.15)
    .shape(swell(1.5, 3))
    .ring(...body(chance, 600, 4000, 0.2, 0.8));

export const broom = effect('broomSound', { lufs: -23, room: 0.24 }, (chance) => [
  [0, sweep(chance)],
  [8, sweep(chance), 0.76],
]);

/** Hundreds of straws, and the grit they push along. */
function sweep(chance: Die) {
  const straws = strewn(chance, 8, 110, () => noise(chance, 0.13).shape(fading(0.016)));
  const grit = strewn(chance, 7, 1.3, () => tap(0.38).ring([between(chance, 2500, 5000), 0.099, 1]));
  return mix(
    [0, straws.band(line([0, 2200], [4, 3800], [8, 2500]), 0.61).shape(swell(3, 8.2))],
    [0.5, grit.shape(swell(4, 8)), 0.38],
  );
}
