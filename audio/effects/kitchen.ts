/** Chips, burgers and a box of flour. */
import { effect } from './effect';
import { body, type Die, noise, slips, tap, tone } from './sources';
import { fading, type Layer, line, mix, swell, tick } from './take';

export const eat = effect('eatSound', { lufs: -22, room: 0.12 }, (chance) => [
  ...[0, 10, 20, 30, 40, 50].map((start, i): Layer => [start, crunch(chance, i / 5), 1 - 0.08 * i]),
  [34, tone(5, line([0, 380], [2, 410], [5, 370]), [1, 0.5, 0.1]).shape(swell(2, 5)), 0.1],
]);

/** From a crisp bite (0) to a wet chew (1): the jaw closes, and the food gives way in ever weaker cracks. */
function crunch(chance: Die, wet: number) {
  const cracks = slips(chance, 4.8, 31.5, 0.34).samples;
  let open = 0;
  const crumbs = noise(chance, 4.8).shape((now) => {
    open = Math.max(open * 0.998, cracks[Math.floor(now * tick)]);
    return (0.05 + open) * Math.exp(-now / 1.6) * line([3.8, 1], [4.8, 0])(now);
  });
  const mouth = mix([0, crumbs.band(1360, 1.27)], [0, crumbs.band(3090 * (1 - 0.45 * wet), 1.27), 0.575]);
  return mix([0, mouth], [0, tap(7).ring(...body(chance, 180, 1200, 0.4, 1)), 0.17]);
}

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
