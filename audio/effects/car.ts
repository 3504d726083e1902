import { effect } from './effect';
import { noise, slips, tone } from './sources';
import { line } from './take';

/** Mother's little car: it comes nearer, greets twice, and drops in pitch as it goes by. */
export const car = effect('carSound', { lufs: -22 }, (chance) => {
  const engine = line([0, 105], [26, 135], [34, 112], [47, 92]);
  const near = line([0, 0.15], [32, 1], [47, 0]);
  const hum = slips(chance, 47, engine, 0.12).ring([95, 0.4, 1], [190, 0.4, 0.8], [420, 0.2, 0.4], [900, 0.1, 0.2]);
  const wheels = noise(chance, 47).band(line([0, 500], [32, 1100], [47, 600]), 0.6);
  const horn = tone(4, 440, [1, 0.7, 0.6, 0.4, 0.25, 0.15]).shape(line([0, 0], [0.4, 1], [3.2, 1], [4, 0]));
  return [
    [0, hum.shape(near)],
    [0, wheels.shape(near), 0.5],
    [4, horn, 0.35],
    [10, horn, 0.35],
  ];
});
