import { effect } from './effect';
import { body, noise, slips, tone } from './sources';
import { line, swell } from './take';

/** A mattress spring: a creak as it is pushed, up with a boing, and down again on the cushion. */
export const jump = effect('jumpSound', { lufs: -23, room: 0.35 }, (chance) => {
  const height = line([0, 180], [5, 420], [12, 200]);
  const wobble = (now: number) => Math.sin(now * 5);
  const spring = tone(12, (now) => height(now) * (1 + 0.08 * wobble(now)), [1, 0.07, 0.3, 1.3]);
  return [
    [0, slips(chance, 2, 90, 0.6).ring(...body(chance, 210, 2000, 0.2, 1)), 0.03],
    [2, spring.low((now) => 590 * (1 + 0.55 * wobble(now)), 2.5).shape(line([0, 0], [0.6, 1], [7, 0.3], [12, 0]))],
    [13.7, noise(chance, 2.2).low(850).shape(swell(0.5, 2.2)), 0.25],
  ];
});
