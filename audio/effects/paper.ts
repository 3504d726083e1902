/** Sheets of paper, flat and folded. */
import { effect } from './effect';
import { between, body, type Die, noise, strewn, tap } from './sources';
import { fading, line, swell } from './take';

export const paperDrop = effect('paperDropSound', { lufs: -25, room: 0.05 }, (chance) => [
  [0, rustle(chance, 8, 30).shape(swell(4, 9)), 0.6],
  [0, noise(chance, 8).band(3500, 0.4).shape(swell(4, 8)), 0.25],
  [7, landing(chance), 0.6],
  [9, landing(chance), 0.6],
  [9, rustle(chance, 9, 25).shape(line([0, 1], [9, 0])), 0.5],
]);

/** Paper crackles because every crease snaps by itself. */
function rustle(chance: Die, ticks: number, creases: number) {
  const crease = () =>
    noise(chance, 0.2)
      .shape(fading(0.03))
      .band(between(chance, 2500, 6000), 1.5);
  return strewn(chance, ticks, creases, crease, 3);
}

const landing = (chance: Die) => noise(chance, 2).band(1500, 0.5).shape(fading(0.4));

/** The arm swishes, and the plane whistles away until its nose ticks on the floor. */
export const plane = effect('planeSound', { lufs: -23, room: 0 }, (chance) => {
  const whistle = noise(chance, 17).band(line([0, 900], [17, 500]), 15);
  const flutter = (now: number) => swell(3, 17)(now) * (0.75 - 0.25 * Math.sin(now * 2.6));
  return [
    [
      0,
      noise(chance, 8)
        .band(line([0, 500], [4, 2000], [8, 700]), 0.75)
        .shape(swell(4, 8)),
    ],
    [4, whistle.shape(flutter), 0.32],
    [22, tap(0.4).ring(...body(chance, 1200, 5000, 0.2, 0.2)), 0.2],
  ];
});
