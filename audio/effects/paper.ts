/** Sheets of paper, flat and folded. */
import { effect } from './effect';
import { between, body, type Die, noise, strewn, tap } from './sources';
import { fading, type Layer, type Level, line, mix, swell } from './take';

export const paperDrop = effect('paperDropSound', { lufs: -25, room: 0 }, (chance) => {
  const flutter = (now: number) => swell(4, 7.5)(now) * (0.6 - 0.4 * Math.cos(now * 1.9));
  return [
    [0, rustle(chance, 7, 11).shape(flutter), 0.71],
    [7, landing(chance)],
    [9, landing(chance)],
    [9.5, rustle(chance, 8, line([0, 11], [8, 1])).shape(line([0, 1], [8, 0])), 0.26],
  ];
});

/** Paper crackles because every crease snaps by itself. */
const rustle = (chance: Die, ticks: number, creases: Level) =>
  mix([0, strewn(chance, ticks, creases, () => crease(chance), 5.7)], [0, noise(chance, ticks).band(4500, 0.58), 0.05]);

function crease(chance: Die) {
  const hz = between(chance, 1500, 2800);
  return tap(0.089).ring([hz, 0.048, 1], [hz * 1.6, 0.032, 1], [hz * 2.3, 0.02, 1], [hz * 3.4, 0.038, 1]);
}

const landing = (chance: Die) =>
  mix([0, noise(chance, 1.3).band(1200, 0.73).shape(fading(0.29))], [0, rustle(chance, 1.5, 22), 0.8]);

export const plane = effect('planeSound', { lufs: -23, room: 0 }, (chance) => {
  const air = mix(
    [0, noise(chance, 17).band(line([0, 900], [17, 500]), 4)],
    [0, noise(chance, 17).band(1800, 0.6), 0.13],
  );
  const glide: Layer = [4, air.shape((now) => swell(3, 17)(now) * (0.73 - 0.27 * Math.sin(now * 3.9))), 0.2];
  return [
    [
      0,
      noise(chance, 8)
        .band(line([0, 500], [4, 1500], [8, 700]), 0.9)
        .shape(swell(4, 8)),
    ],
    glide,
    [22, tap(0.4).ring(...body(chance, 1200, 5000, 0.2, 0.2)), 0.3],
  ];
});
