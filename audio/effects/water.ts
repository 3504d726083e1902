/** Everything wet: soap bubbles, drinks, ketchup. */
import { effect } from './effect';
import { between, bubble, type Die, noise, strewn, tone } from './sources';
import { fading, type Layer, line, mix, swell } from './take';

/** Zuli blows through the ring, and twice three bubbles leave it. */
export const bubbles = effect('bubbleSound', { lufs: -25 }, (chance) => {
  const breath = noise(chance, 32).shape(line([0, 0], [4, 1], [26, 1], [32, 0]));
  const blip = (hz: number) => tone(3, (now) => hz * (1 + 0.6 * now)).shape(fading(0.36));
  return [
    [0, mix([0, breath.band(480, 3)], [0, breath.band(1300, 3), 0.3]), 0.2],
    [1, strewn(chance, 20, 5, () => bubble(between(chance, 700, 2500))), 0.25],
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

/** The bottle's neck blurts out air and sauce in turn; what lands goes splat, and the last of it dribbles. */
export const sauce = effect('sauceSound', { lufs: -21, room: 0.075 }, (chance) => {
  const neck = line([0, 500], [7, 200]);
  const blurts = strewn(chance, 6.5, 6, () => noise(chance, 3).shape(fading(0.8)));
  const ketchup = strewn(chance, 6.5, 14, (now) => bubble(neck(now) * between(chance, 1, 4)));
  const squirt = mix(
    [0, blurts.band(neck, 0.81)],
    [0, blurts.band((now) => neck(now) * 2, 3), 1.8],
    [0, ketchup, 0.66],
  );
  return [
    [0, squirt.shape(line([0, 1], [5, 0.94], [7, 0]))],
    [3, noise(chance, 3).band(1700, 0.79).shape(fading(0.45)), 2.4],
    [5.5, strewn(chance, 9, line([0, 4], [9, 1.5]), () => bubble(between(chance, 250, 1200))), 0.5],
  ];
});

export const spit = effect('spitSound', { lufs: -22, room: 0.03 }, (chance) => {
  const flutter = (now: number) => 0.5 - 0.5 * Math.cos(now * 6.3);
  const lips = line([0, 1], [4, 1], [8, 0]);
  const drops = strewn(chance, 11.5, line([0, 7], [3, 7], [11, 2]), () => bubble(between(chance, 675, 4400)));
  return [
    [
      0,
      noise(chance, 8)
        .band(line([0, 2000], [8, 1200]), 1)
        .shape((now) => lips(now) * flutter(now)),
    ],
    [1, drops, 0.35],
  ];
});

/** The fuller the glass, the shorter the air in it, and the higher it sings. */
export const juiceDrop = effect('juiceDropSound', { lufs: -22, room: 0.3 }, (chance) => {
  const air = line([0, 400], [14, 1000]);
  const drops = strewn(chance, 13, 45, (now) => bubble(air(now) * between(chance, 0.3, 7)));
  const splashes = mix([0, drops], [0, noise(chance, 14).band(2900, 0.7), 0.3]);
  const stream = splashes.shape(line([0, 0], [1, 1], [12, 1], [14, 0]));
  return [
    [0, stream],
    [0, stream.band(air, 3), 1.2],
    [14, bubble(1000), 0.7],
    [16, bubble(1200), 0.6],
  ];
});
