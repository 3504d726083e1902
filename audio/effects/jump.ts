import { effect } from './effect';
import { body, noise, slips, tone } from './sources';
import { line, swell } from './take';

/** A mattress spring: a creak as it is pushed, up with a boing, and down again on the cushion. */
export const jump = effect('jumpSound', { lufs: -21, room: 0.41 }, (chance) => {
  const height = line([0, 180], [5, 420], [12, 200]);
  const wobble = (now: number) => Math.sin(now * 5);
  const spring = tone(12, (now) => height(now) * (1 + 0.086 * wobble(now)), [1, 0.072, 0.31, 2.1]);
  const swing = line([0, 0], [0.6, 1], [7, 0.53], [12, 0]);
  return [
    [0, slips(chance, 2, 90, 0.62).ring(...body(chance, 210, 2000, 0.18, 1)), 0.026],
    [2, spring.low((now) => 590 * (1 + 0.56 * wobble(now)), 2.5).shape((now) => swing(now) * Math.exp(-now / 7.4))],
    [13.7, noise(chance, 2.2).low(850).shape(swell(0.5, 2.2)), 0.26],
  ];
});
