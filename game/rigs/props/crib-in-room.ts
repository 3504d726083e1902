/** The crib in its place in the room, with Zuli between its halves. */
import { clip, type Layer, type Placement } from '../../craft/symbol';
import type { Game } from '../../game';

/** Zuli's place in it. */
export const inCrib = [218.7, 351.2, 0.556, 0.556] as const;

/** There she comes to rest from so far below, or above, with a small bounce that eases her from pose to pose. */
export const bounces = (from: number) => (game: Game) => {
  const zuli = game.currentBaby;
  if (!zuli) return;
  const [, y, , scaleY] = inCrib;
  zuli.y = y + from;
  game.stage.tweens.run(zuli, [
    { to: { y: y - from / 8, scaleY: scaleY * (1 + from / 1000) }, in: 170, ease: 'out' },
    { to: { y, scaleY }, in: 130, ease: 'inOut' },
  ]);
};

/** Corner posts with their tops, as they stand in the nursery. */
export const rearPosts: readonly Layer[] = [
  { part: 'crib02', at: [195.4, 321.4, 0.952, 0.952, 0, 0, 180, 15.3, 84.1] },
  { part: 'crib07', at: [176.5, 289, 0.958, 1.055, 0, 0, 175.6, 25.4, 23.9] },
];
export const nearPosts: readonly Layer[] = [
  { part: 'crib03', at: [236, 541.6, 1.055, 1.055, 0, 0, 180, 89, 30.6] },
  { part: 'crib02', at: [248.1, 485.1, 1.055, 1.055, 0, 0, 180, 15.1, 83.8] },
  { part: 'crib07', at: [249.1, 435.8, 1.235, 1.36, 0, 0, 175.6, 25.2, 24] },
];
export const nearHalf = { part: 'crib0229ani', at: [204.8, 412.4, 0.936, 1.146, 0, 0, 180] } satisfies Layer;
export const floorShadow: Layer = { part: '_137', at: [336.2, 377.8, 0.711, 0.711, 0, 0, 180] };

/** Where its blanket lies. */
const onMattress: Placement = [219.1, 457.4, 1.017, 1.146, 0, 0, 180, -7.1, 0.8];

/** What Zuli lies on: the far half of the crib with pillow and blanket. It stands in its place in the nursery. */
export const cribWithBedding = clip({
  bounds: [103.6, 258.7, 201.5, 252.6],
  layers: [
    { part: 'crb011ani', at: [205.7, 385.1, 0.936, 1.146, 0, 0, 180] },
    { part: 'pillow', at: [214, 300.7, 1.082, 1.007, 0, 0.3, 2.1] },
    { part: 'upcopy', at: onMattress },
  ],
});

const withinIt = (...layers: readonly Layer[]) =>
  clip({
    bounds: [103.6, 240.4, 225.5, 333.1],
    layers: [...rearPosts, { part: 'cribWithBedding' }, ...layers, nearHalf, ...nearPosts],
  });

/** Made and empty: the picture of Zuli's wish when she is tired. */
export const emptyCrib = withinIt();

/** Zuli tucked up in it: the picture of her mother's wish. */
export const tuckedUp = withinIt(
  { part: 'Mc_Babysittingcribstep01', still: 0, at: inCrib },
  { part: 'blanketUp', at: onMattress },
);
