/** Wood and rope that complain under a weight. */
import { effect } from './effect';
import { body, creak, type Die, noise, slips, tap } from './sources';
import { type Layer, line, mix, swell } from './take';

/** The picture may join at any moment, so both swings weigh the same. */
export const crib = effect('cribSound', { lufs: -24, room: 0.3 }, (chance) => {
  const slats = body(chance, 500, 5000, 0.25, 0.2);
  const bump = mix(
    [0, tap(5).ring(...body(chance, 130, 1500, 0.6, 1.2))],
    [0, tap(1).ring(...body(chance, 400, 3000, 0.3, 0.6)), 0.25],
  );
  return [1, 0.94].flatMap((pitch, i): Layer[] => [
    [12 * i, creak(chance, 5, line([0, 750 * pitch], [5, 1050 * pitch]), slats), 0.4],
    [12 * i + 5, creak(chance, 6, line([0, 1050 * pitch], [6, 750 * pitch]), slats), 0.32],
    [12 * i + 11, bump, 0.8],
  ]);
});

/** It repeats for minutes, so most of it is air: a rush up and a softer one back. The ropes chafe where it turns. */
export const swing = effect('swingSound', { lufs: -27, room: 0.15 }, (chance) => [
  [0, rush(chance, 650)],
  [11, rope(chance, 5, 350, 500), 0.2],
  [13, rush(chance, 500), 0.6],
]);

/** The faster the swing, the more air. */
const rush = (chance: Die, hz: number) =>
  noise(chance, 13)
    .band(line([0, 200], [7, hz], [13, 200]), 0.7)
    .shape((now) => swell(7, 13)(now) ** 1.3);

/** Only its bright part is heard: below that it would growl. */
const rope = (chance: Die, ticks: number, from: number, to: number) =>
  slips(chance, ticks, line([0, from], [ticks, to]), 0.25)
    .ring(...body(chance, 1500, 6000, 0.25, 0.1))
    .high(1500)
    .shape(swell(ticks / 2, ticks));
