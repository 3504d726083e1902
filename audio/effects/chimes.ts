/** Things that call the player: the doorbell, the alarm clock, the mobile phone. */
import { effect } from './effect';
import { between, tap, tone } from './sources';
import { fading, type Layer } from './take';

/** Pitches in Hz. */
const [c5, e5, e6, g6] = [523.25, 659.26, 1318.51, 1567.98];

/** It may ring for a long time, so its hammer is padded. */
export const bell = effect('bellSound', { lufs: -22, room: 0.2 }, () => [
  [0, bar(e5)],
  [10, bar(c5)],
]);

/** The overtones of a metal bar: those of a string would make a piano of it. */
const bar = (hz: number) => tap(0.7).ring([hz, 6, 1], [hz * 2.756, 4, 0.4], [hz * 5.4, 1.5, 0.2]);

/** The hammer swings between two little gongs, twice a tick. */
export const clock = effect('clockSound', { lufs: -23 }, (chance) =>
  Array.from({ length: 20 }, (_, i): Layer => [i / 2, gong(i % 2 ? 2600 : 2200), between(chance, 0.8, 1)]),
);

const gong = (hz: number) =>
  tap(0.3).ring([hz * 0.52, 0.8, 0.3], [hz, 1.2, 1], [hz * 1.52, 0.7, 0.4], [hz * 2.3, 0.4, 0.2]);

export const ring = effect('ringSound', { lufs: -23, room: 0.35 }, () =>
  [0, 16].flatMap((start) => [0, 2, 4, 6, 8, 10].map((ticks, i): Layer => [start + ticks, note(i % 2 ? g6 : e6)])),
);

const note = (hz: number) => tone(8, hz, [1, 0.45, 0.15]).shape(fading(0.9));
