/** Zuli's eyes on the sofa and before it, and Bimsy's as she makes a face at her. */
import { blink, eyeSet, looksAround } from '../../../craft/eyes';
import { extent, lids, looking, stillBrows } from '../../../rigs/baby/front/eyes';
import { bothEyes } from '../../../rigs/baby/looks';
import { bimsyLooks } from '../../../rigs/friend/front/eyes';

/** Her eyes on the crib, down at the viewer's left. */
export const Eyefrontblinkfb = eyeSet({
  frames: 40,
  bounds: extent,
  lids: blink([4, 7, 10], lids),
  balls: looking(-33.2, 16.2, 11.2),
  front: stillBrows,
});

/** She looks at the crib, then at the player: that is where it is! Her eyes turn while they are shut. */
export const eyesOnTheCrib = bothEyes(120, [
  [0, 'Eyefrontblink', { synched: 0 }],
  [9, 'Eyefrontblinkfb', { synched: 9 }],
  [89, 'Eyefrontblink', { synched: 9 }],
]);

/** Down at the knot that she ties, and up as it is done. */
export const eyesOnTheKnot = bothEyes(32, [
  [0, 'Eyefrontblinkpaper', { 0: { still: 0 }, 17: { synched: 4 } }],
  [24, 'Eyefrontblink', { synched: 8 }],
]);

/** In the middle of her laughter she looks at Bimsy, and there is that face. */
export const eyesOnBimsysFace = bothEyes(46, [
  [0, 'Eyefrontblink', { 0: { still: 0 }, 9: { synched: 0 } }],
  [18, 'Eyefrontblinkfriend', { 18: { synched: 10 }, 27: { still: 0 } }],
]);

/** She squints, looks at Zuli and sees that it was too much, and then down at her pocket. */
export const bimsyRepents = bimsyLooks(91, [
  [0, 'bimsyeyeexpression', { 0: { still: 0 }, 36: { synched: 0 } }],
  [45, 'bimsyeyeR', { 45: { synched: 8 }, 61: { synched: 0 } }],
  [70, 'bimsyeyetensecopy', { synched: 8 }],
]);

/** Her brows stay raised until Zuli takes the chocolate. */
export const bimsyIsForgiven = bimsyLooks(73, [
  [0, 'bimsyIsSorry', { synched: 8 }],
  [35, 'bimsyeyeR', { synched: 8 }],
]);

/** Her tears dry as she sees what Bimsy holds out to her. */
export const eyesOnTheChocolate = looksAround([-48.8, -23.8, 91.4, 50.6])(73, [
  [0, 'Babycrysobing', { 0: { still: 0 }, 17: { synched: 0 } }],
  [24, 'Eyefrontblinkfriend', { synched: 10 }],
]);
