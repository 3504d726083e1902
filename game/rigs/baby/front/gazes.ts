/** Zuli's eyes from the front when she looks at something. */
import { type Blink, blink, eyeSet, mirrored } from '../../../craft/eyes';
import { clip, copy, type Layer } from '../../../craft/symbol';
import { calmBrows, extent, lids, looking, lowered, stillBrows, worriedBrows } from './eyes';

const gaze = (frames: number, times: Blink, balls: readonly Layer[], front: readonly Layer[], its = lids) =>
  eyeSet({ frames, bounds: extent, lids: blink(times, its), balls, front });

/** She turns her eyes there, blinks soon and keeps looking. */
const soon: Blink = [6, 9, 12];

/** Down. */
const down = looking(-27.5, 22.1, 14.6);
export const Eyefrontblinkpaper = gaze(44, soon, down, calmBrows(soon), lowered);
export const Eyefrontblinkpapercopy7 = copy(Eyefrontblinkpaper);
/** Down in dismay, with her lids wide open. */
export const dismayedEyes = gaze(44, soon, down, calmBrows(soon));
/** Down to the left. */
export const Eyefrontblinkpapercopy = gaze(44, soon, looking(-33.2, 16.2, 12.2), stillBrows, lowered);
/** To the left, as at the plane behind her ear. */
export const EyefrontblinkbackR = gaze(44, soon, looking(-32.4, 17, 9.2), stillBrows);
/** Up to the left. */
export const EyefrontblinkbackRcopy = gaze(44, soon, looking(-34.5, 14.9, 7), calmBrows(soon));
export const alarmedEyes = gaze(44, soon, looking(-34.5, 14.9, 7), worriedBrows(soon));
/** Down to the right, after what she has thrown. */
export const eyesAfterThrow = gaze(20, [14, 16, 18], looking(-21.8, 27.6, 12.6), stillBrows, lowered);
/** To the right, as at Bimsy. */
export const Eyefrontblinkfriend = gaze(40, soon, looking(-22.2, 27.2, 9.2), stillBrows);
/** Up to the right. */
export const Eyefrontblinkback = gaze(44, soon, looking(-22.1, 27.3, 5.4), stillBrows);

/** Both eyeballs in one piece, to be moved together. */
export const Tween2 = clip({
  bounds: [-34.3, -9.6, 68.7, 19.3],
  layers: [
    { part: 'EyeBall', at: [-24.7, 0] },
    { part: 'EyeBall', at: mirrored(24.7, 0) },
  ],
});
export const Tween18 = copy(Tween2);

/** Along a line of her book, low enough not to look over it, with a blink on the way to the next. */
export const Eyefrontblinkreadbook = gaze(
  40,
  [31, 34, 37],
  [{ part: 'Tween2', at: { 0: [-0.2, 15.5], 33: { x: -4.1 }, 37: 'rest' } }],
  stillBrows,
  lowered,
);
/** After the paper plane, from left to right. */
export const Eyefrontblinkpaper1 = gaze(
  44,
  [37, 40, 43],
  [{ part: 'Tween18', at: { 0: [-8.2, 11.2], 12: { x: -1.5, y: 10.7 } } }],
  calmBrows([37, 40, 43]),
);
