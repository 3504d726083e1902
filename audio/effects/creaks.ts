/** Wood and rope that complain under a weight. */
import { effect } from './effect';
import { body, creak, noise, tap } from './sources';
import { type Layer, line, swell } from './take';

/** The picture may join at any moment, so both swings weigh the same. */
export const crib = effect('cribSound', { lufs: -23, room: 0.4 }, (chance) => {
  const slats = body(chance, 450, 5000, 0.17, 0.33);
  const frame = body(chance, 130, 1500, 0.6, 1.2);
  const joints = { uneven: 0.7, catches: 0.8 };
  return [1, 0.94].flatMap((pitch, i): Layer[] => [
    [12 * i, creak(chance, 5, line([0, 250 * pitch], [5, 480 * pitch]), slats, joints)],
    [12 * i + 5, creak(chance, 6, line([0, 500 * pitch], [6, 280 * pitch]), slats, joints), 0.8],
    [12 * i + 11, tap(5).ring(...frame), 0.45],
  ]);
});

export const swing = effect('swingSound', { lufs: -26, room: 0.15 }, (chance) => {
  const branch = body(chance, 200, 5000, 0.2, 0.1);
  const rope = { uneven: 0.12, catches: 0.4, dry: 0.3 };
  return [
    [0, creak(chance, 13, line([0, 350], [13, 550]), branch, rope)],
    [
      8,
      noise(chance, 12)
        .band(line([0, 500], [6, 900], [12, 500]), 0.4)
        .shape(swell(6, 12)),
      0.4,
    ],
    [14, creak(chance, 11, line([0, 440], [11, 300]), branch, rope)],
  ];
});
