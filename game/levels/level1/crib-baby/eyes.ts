/** Where Zuli's eyes go while she sits in her crib. */
import { clip, copy } from '../../../library/symbol';
import { calmBrows, lids, looking, stillBrows } from '../../../rigs/baby/front/eyes';
import { blink, eyeSet, mirrored } from '../../../rigs/eyes';

const bounds = [-48.9, -24.7, 91.4, 47.3] as const;

/** Up to the right. */
export const Eyefrontblinkback = eyeSet({
  frames: 44,
  bounds,
  stages: blink(44, [6, 9, 12], lids),
  balls: looking(-22.1, 27.3, 5.4),
  front: stillBrows,
});

/** After the paper plane, from left to right. */
export const Eyefrontblinkpaper1 = eyeSet({
  frames: 44,
  bounds,
  stages: blink(44, [37, 40, 43], lids),
  balls: [{ part: 'Tween18', at: { 0: [-8.2, 11.2], 12: { x: -1.5, y: 10.7 } } }],
  front: calmBrows([37, 40, 43]),
});

/** Both eyeballs in one piece, to be moved together. */
export const Tween19 = clip({
  bounds: [-34.3, -9.6, 68.7, 19.3],
  layers: [
    { part: 'EyeBall', at: [-24.7, 0] },
    { part: 'EyeBall', at: mirrored(24.7, 0) },
  ],
});
export const Tween18 = copy(Tween19);
export const Tween2 = copy(Tween19);
export const Tween3 = copy(Tween19);
