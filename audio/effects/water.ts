/** Everything wet: soap bubbles, drinks, ketchup. */
import { effect } from './effect';
import { between, bubble, type Die, noise, snap, strewn, tone } from './sources';
import { fading, type Layer, line, mix, swell } from './take';

/** Zuli blows through the ring, and twice three bubbles leave it. */
export const bubbles = effect('bubbleSound', { lufs: -25 }, (chance) => {
  const breath = noise(chance, 32).band(900, 0.8);
  const blip = (hz: number) => mix([0, bubble(hz, 0.5)], [0, snap(chance, hz * 1.5, hz * 3), 0.4]);
  return [
    [0, breath.shape(line([0, 0], [4, 1], [26, 1], [32, 0])), 0.6],
    [0, strewn(chance, 30, 2, () => bubble(between(chance, 600, 2000), 0.4)), 0.6],
    ...[0, 9].flatMap((start): Layer[] => [
      [start, blip(800)],
      [start + 2, blip(1000)],
      [start + 3, blip(1250)],
    ]),
  ];
});

export const poke = effect('pokeSound', { lufs: -23, room: 0.05 }, (chance) => [
  [0, tone(3, line([0, 900], [1, 2000])).shape(fading(0.16))],
  [0, noise(chance, 1).band(700, 0.7).shape(fading(0.17)), 0.1],
  [0.5, strewn(chance, 2, 12, () => bubble(between(chance, 2000, 5000))).shape(fading(0.8)), 0.06],
]);

/** Both children may drink at once, so one alone stays modest. */
export const drink = effect('drinkSound', { lufs: -24, room: 0.3 }, (chance) => [
  ...sip(chance, 0, 1),
  ...sip(chance, 18, 1.12),
]);

/** Air and juice are drawn through the lips together; then it all goes down in one gulp. */
function sip(chance: Die, start: number, pitch: number): Layer[] {
  const mouth = line([0, 600 * pitch], [9, 1200 * pitch]);
  const juice = strewn(chance, 8.5, 15, (now) => bubble(mouth(now) * between(chance, 0.36, 4)));
  const slurp = mix([0, noise(chance, 9).band(mouth, 2), 0.18], [0, juice]);
  return [
    [start, slurp.shape((now) => swell(6, 9)(now) * (0.55 - 0.45 * Math.sin(now * 5.3))), 0.8],
    [start + 11, bubble(230 * pitch), 0.7],
    [start + 12.3, bubble(330 * pitch), 0.42],
    [start + 13.3, bubble(420 * pitch), 0.28],
  ];
}

/** The bottle's neck blurts out air and sauce; what lands goes splat, and the last of it dribbles. */
export const sauce = effect('sauceSound', { lufs: -21, room: 0.075 }, (chance) => {
  const neck = line([0, 500], [7, 200]);
  const blurts = strewn(chance, 6.5, 6, () => noise(chance, 3).shape(fading(0.8)));
  const air = mix([0, blurts.band(neck, 0.81)], [0, blurts.band((now) => neck(now) * 2, 3), 1.8]);
  const drop = () => mix([0, bubble(between(chance, 300, 1300))], [0, snap(chance, 600, 2500), 0.6]);
  const ketchup = strewn(chance, 15, line([0, 12], [6, 12], [7.5, 3], [15, 1.5]), drop, 1);
  return [
    [0, air.shape(line([0, 1], [5, 0.94], [7, 0])), 0.5],
    [0, ketchup.shape(line([0, 1], [6, 0.9], [8, 0.35], [15, 0.2]))],
    [3, noise(chance, 3).band(1400, 0.8).shape(fading(0.5)), 0.7],
  ];
});

/** The lips flutter, and drops fly. */
export const spit = effect('spitSound', { lufs: -22, room: 0.03 }, (chance) => {
  const lips = line([0, 1], [5, 1], [9, 0]);
  const spray = noise(chance, 9).band(line([0, 2800], [9, 1500]), 0.5);
  const drops = strewn(chance, 11, line([0, 10], [11, 2.5]), () => bubble(between(chance, 700, 3000)));
  return [
    [0, spray.shape((now) => lips(now) * (0.75 - 0.25 * Math.cos(now * 6.3)))],
    [1, drops, 0.4],
  ];
});

/** The fuller the glass, the shorter the air in it, and the higher it sings. */
export const juiceDrop = effect('juiceDropSound', { lufs: -22, room: 0.3 }, (chance) => {
  const air = line([0, 450], [14, 1100]);
  const bubbles = strewn(chance, 13.5, 25, (now) => bubble(air(now) * between(chance, 1, 4)), 2);
  const splashes = strewn(chance, 13.5, 30, (now) => snap(chance, air(now) * 2, air(now) * 6), 2);
  const stream = mix([0, bubbles], [0, splashes, 0.6]);
  return [
    [0, stream.shape(line([0, 0.2], [1, 1], [12, 1], [14, 0.2]))],
    [14, bubble(1000), 0.5],
    [16, bubble(1200), 0.4],
  ];
});
