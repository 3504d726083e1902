/** Zuli's eyes on the sofa. */
import { blink, eyeSet } from '../../../craft/eyes';
import { clip } from '../../../craft/symbol';
import { lids, looking, stillBrows } from '../../../rigs/baby/front/eyes';

const bounds = [-48.9, -24.7, 91.4, 47.3] as const;

/** Her eyes on the crib, down at the viewer's left. */
export const Eyefrontblinkfb = eyeSet({
  frames: 40,
  bounds,
  lids: blink([4, 7, 10], lids),
  balls: looking(-33.2, 16.2, 11.2),
  front: stillBrows,
});

/** She looks at the crib, then at the player: that is where it is! Her eyes turn while they are shut. */
export const eyesOnTheCrib = clip({
  frames: 120,
  bounds,
  layers: [
    { part: 'Eyefrontblink', on: [0, 8], synched: 0 },
    { part: 'Eyefrontblinkfb', on: [9, 88], synched: 9 },
    { part: 'Eyefrontblink', on: [89, 119], synched: 9 },
  ],
});

/** Down at the knot that she ties, and up as it is done. */
export const eyesOnTheKnot = clip({
  frames: 32,
  bounds,
  layers: [
    { part: 'Eyefrontblinkpaper', on: [0, 23], play: { 0: { still: 0 }, 17: { synched: 4 } } },
    { part: 'Eyefrontblink', on: [24, 31], synched: 8 },
  ],
});
