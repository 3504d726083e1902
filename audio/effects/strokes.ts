/** Hands at work, to and fro: a crayon, a damp cloth, a straw broom. */
import { effect } from './effect';
import { between, body, type Die, noise, slips, strewn, tap } from './sources';
import { fading, type Layer, line, mix, swell } from './take';

/** The arm turns every 11 ticks. */
const turns = [0, 11, 22, 33];

/** Crumbs of wax break off against the rough wall, the more the faster the hand. */
export const paint = effect('paintSound', { lufs: -24, room: 0.35 }, (chance) =>
  turns.map((start): Layer => {
    const wax = strewn(chance, 10, 40, () => noise(chance, 0.1).shape(fading(0.03)));
    return [start, wax.band(line([0, 2200], [5, 3600], [10, 2400]), 1.3).shape(swell(5, 10.5))];
  }),
);

export const wallClean = effect('wallCleanSound', { lufs: -24 }, (chance) =>
  turns.flatMap((start, i): Layer[] => {
    const cloth = noise(chance, 10.5)
      .band(line([0, 1000], [5, 2200], [10, 1000]), 0.6)
      .shape(swell(7, 10.5));
    return i % 2
      ? [
          [start, cloth, 0.9],
          [start + 4, squeak(chance), 0.35],
        ]
      : [[start, cloth]];
  }),
);

const squeak = (chance: Die) =>
  slips(chance, 3, line([0, 600], [3, 850]), 0.15)
    .shape(swell(1.5, 3))
    .ring(...body(chance, 600, 4000, 0.15, 1.2));

export const broom = effect('broomSound', { lufs: -23 }, (chance) => [
  [0, sweep(chance)],
  [8, sweep(chance), 0.7],
]);

/** Hundreds of straws, and the grit they push along. */
function sweep(chance: Die) {
  const straws = strewn(chance, 8, 110, () => noise(chance, 0.15).shape(fading(0.017)));
  const grit = strewn(chance, 7, 7.4, () => tap(0.4).ring([between(chance, 2500, 5000), 0.1, 1]));
  return mix(
    [0, straws.band(line([0, 2200], [4, 3800], [8, 2500]), 0.57).shape(swell(3, 8.2))],
    [0.5, grit.shape(swell(4, 8)), 0.27],
  );
}
