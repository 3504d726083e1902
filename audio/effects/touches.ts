/** Light touches: a bead, a toy on a rug, small hands, feet on the floor. */
import { effect } from './effect';
import { between, body, type Die, noise, tap, tone } from './sources';
import { fading, type Layer, line, mix } from './take';

/** A wooden bead: heard more than anything else in the game, so it stays small and dry. */
export const click = effect('clickSound', { lufs: -29, room: 0 }, () => [
  [0, tone(4, line([0, 700], [2, 1000])).shape(fading(0.3)), 0.6],
  [0, tap(0.6).ring([820, 0.3, 1], [2100, 0.15, 0.6], [3700, 0.08, 0.3])],
]);

export const drop = effect('dropSound', { lufs: -24 }, (chance) => [
  [0, tone(5, line([0, 300], [3, 180])).shape(fading(0.9))],
  [0, noise(chance, 1.5).low(700).shape(fading(0.4)), 0.3],
]);

export const clap = effect('clapSound', { lufs: -22, room: 0.07 }, (chance) =>
  [5, 16, 27, 38].map((ticks): Layer => [ticks, hands(chance), between(chance, 0.8, 1)]),
);

/** Two palms never meet at once: a few fingers first, then the hollow between the hands. */
function hands(chance: Die) {
  const hollow = between(chance, 1400, 1900);
  const finger = () => noise(chance, 0.9).shape(fading(0.03));
  const palms = mix(
    [0, finger(), 0.7],
    [0.2, finger(), 0.2],
    [0.45, finger(), 0.35],
    [0.6, noise(chance, 3).shape(fading(0.6))],
  );
  return mix([0, palms.band(hollow, 0.95)], [0, palms.band(600, 1.7), 0.07]);
}

/** Every step is about as loud as the last, since the picture may cut them off at any moment. */
export const appear = effect('appearSound', { lufs: -23, room: 0.2 }, (chance) =>
  [0, 4, 8, 12, 16].map((ticks, i): Layer => [ticks, step(chance, i % 2 ? 260 : 220), between(chance, 0.93, 1)]),
);

/** Heel, then toe, on a floor board, each with a breath of sole. */
function step(chance: Die, board: number) {
  const sole = (pitch: number) => noise(chance, 1.5).band(pitch, 0.7).shape(fading(0.25));
  return mix([0, tap(2).ring(...body(chance, board, 3000, 0.2, 0.6))], [0.1, sole(1200), 0.3], [1.4, sole(2200), 0.2]);
}
