/** Zuli's eyes on the sofa and before it, and Bimsy's as she makes a face at her. */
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

/** In the middle of her laughter she looks at Bimsy, and there is that face. */
export const eyesOnBimsysFace = clip({
  frames: 46,
  bounds,
  layers: [
    { part: 'Eyefrontblink', on: [0, 17], play: { 0: { still: 0 }, 9: { synched: 0 } } },
    { part: 'Eyefrontblinkfriend', on: [18, 45], play: { 18: { synched: 10 }, 27: { still: 0 } } },
  ],
});

/** She squints, looks at Zuli and sees that it was too much, and then down at her pocket. */
export const bimsyRepents = clip({
  frames: 91,
  bounds: [-43.6, -16.3, 87.3, 30.5],
  layers: [
    { part: 'bimsyeyeexpression', on: [0, 44], play: { 0: { still: 0 }, 36: { synched: 0 } } },
    { part: 'bimsyeyeR', on: [45, 69], play: { 45: { synched: 8 }, 61: { synched: 0 } } },
    { part: 'bimsyeyetensecopy', on: [70, 90], synched: 8 },
  ],
});

/** Her tears dry as she sees what Bimsy holds out to her. */
export const eyesOnTheChocolate = clip({
  frames: 73,
  bounds: [-48.8, -23.8, 91.4, 50.6],
  layers: [
    { part: 'Babycrysobing', on: [0, 23], play: { 0: { still: 0 }, 17: { synched: 0 } } },
    { part: 'Eyefrontblinkfriend', on: [24, 72], synched: 10 },
  ],
});
