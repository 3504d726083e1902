/** Sheets of paper, flat and folded. */
import { effect } from './effect';
import { between, body, type Die, noise, strewn, tap } from './sources';
import { line, swell } from './take';

export const paperDrop = effect('paperDropSound', { lufs: -25, room: 0.05 }, (chance) => {
  const flutter = (now: number) => swell(4, 8.5)(now) * (0.6 - 0.4 * Math.cos(now * 1.5));
  return [
    [0, rustle(chance, 8).shape(flutter), 0.6],
    [0, noise(chance, 8).band(3000, 0.5).shape(flutter), 0.35],
    [6.8, landing(chance), 0.42],
    [8.8, landing(chance), 0.42],
    [9, rustle(chance, 9).shape(line([0, 1], [9, 0])), 0.6],
  ];
});

/** Every crease bends by itself, and none so hard that it would crack. */
const rustle = (chance: Die, ticks: number) =>
  strewn(
    chance,
    ticks,
    50,
    () =>
      noise(chance, 0.6)
        .shape(swell(0.08, 0.32))
        .band(between(chance, 2200, 6000), 1.2),
    2,
  );

const landing = (chance: Die) => noise(chance, 2.5).band(1700, 0.5).shape(swell(0.3, 2));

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
