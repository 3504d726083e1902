/** Sheets of paper, flat and folded. */
import { effect } from './effect';
import { between, body, type Die, noise, strewn, tap } from './sources';
import { fading, type Level, line, mix, swell } from './take';

export const paperDrop = effect('paperDropSound', { lufs: -25, room: 0 }, (chance) => {
  const flutter = (now: number) => swell(4, 9.7)(now) * (0.52 - 0.39 * Math.cos(now * 1.5));
  return [
    [0, rustle(chance, 7, 11).shape(flutter), 0.7],
    [7, landing(chance)],
    [9, landing(chance)],
    [9.5, rustle(chance, 8, line([0, 11], [8, 1])).shape(line([0, 1], [8, 0])), 0.45],
  ];
});

/** Paper crackles because every crease snaps by itself. */
function rustle(chance: Die, ticks: number, creases: Level) {
  const snap = () => tap(0.053).ring(...body(chance, between(chance, 1500, 2800), 7000, 0.019, 0));
  return mix([0, strewn(chance, ticks, creases, snap, 6.2)], [0, noise(chance, ticks).band(4300, 0.27), 0.049]);
}

const landing = (chance: Die) =>
  mix([0, noise(chance, 1.3).band(780, 0.72).shape(fading(0.24))], [0, rustle(chance, 1.5, 27), 1]);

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
