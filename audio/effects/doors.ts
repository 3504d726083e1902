/** The doors and drawers of the house. */
import { effect } from './effect';
import { body, creak, die, noise, strewn, tap } from './sources';
import { fading, line, mix, swell } from './take';

/** A light inside door: a thin panel, the tin plate of its latch, and a hinge that wants oil. */
const panel = body(die(4), 118, 2500, 1.15, 0.7);
const plate = body(die(5), 700, 6000, 0.5, 0.4);
const hinge = body(die(10), 900, 7000, 0.2, 0);

const latch = mix([0, tap(0.4).ring(...plate)], [0, tap(2).ring(...panel), 0.5]);

export const doorOpen = effect('doorOpenSound', { lufs: -24, room: 0.18 }, (chance) => [
  [0, latch],
  [0.6, creak(chance, 9, line([0, 1000], [9, 1600]), hinge), 0.75],
]);

export const doorClose = effect('doorCloseSound', { lufs: -22, room: 0.5 }, (chance) => [
  [
    0,
    noise(chance, 4)
      .low(line([0, 300], [3, 900]))
      .shape(swell(2.8, 4)),
    0.35,
  ],
  [3, tap(3).ring(...panel)],
  [6, latch, 0.2],
]);

/** Neither clearly wood nor tin: it also serves as the lid of the dustbin. */
export const drawer = effect('drawerSound', { lufs: -22 }, (chance) => {
  const box = body(chance, 300, 5000, 0.5, 0.3);
  const runners = mix([0, noise(chance, 5)], [0, strewn(chance, 5, 40, () => tap(0.7))]);
  const rattle = strewn(chance, 4, line([0, 2], [4, 0.2]), () => tap(0.3).ring(...box));
  return [
    [0, runners.band(line([0, 450], [5, 900]), 0.6).shape(swell(3, 5)), 0.15],
    [5, tap(1.7).ring(...box)],
    [5.6, rattle.shape(fading(2)), 0.1],
  ];
});
