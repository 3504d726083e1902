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
  [0.6, creak(chance, 9, line([0, 750], [9, 1200]), hinge), 0.75],
]);

/** In the picture a door is shut on the second tick, and a drawer is open: that is when they strike. */
export const doorClose = effect('doorCloseSound', { lufs: -22, room: 0.5 }, (chance) => [
  [
    0,
    noise(chance, 3)
      .low(line([0, 400], [1.2, 900]))
      .shape(swell(1.2, 3)),
    0.35,
  ],
  [1.2, tap(3).ring(...panel)],
  [4, latch, 0.2],
]);

/** Neither clearly wood nor tin: it also serves as the lid of the dustbin. */
export const drawer = effect('drawerSound', { lufs: -22 }, (chance) => {
  const box = body(chance, 300, 5000, 0.5, 0.3);
  const runners = mix([0, noise(chance, 2.2)], [0, strewn(chance, 2.2, 40, () => tap(0.7))]);
  const rattle = strewn(chance, 4, line([0, 2], [4, 0.2]), () => tap(0.3).ring(...box));
  return [
    [0, runners.band(line([0, 450], [2.2, 900]), 0.6).shape(swell(1.3, 2.2)), 0.15],
    [2, tap(1.7).ring(...box)],
    [2.6, rattle.shape(fading(2)), 0.1],
  ];
});
