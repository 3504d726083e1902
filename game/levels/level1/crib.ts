/** The nursery's crib, with room for Zuli between its halves, and the crib that rocks with her in it. */
import type { Clip, Game } from '../../game';
import { passes } from '../../library/passes';
import { type Course, clip, type Layer } from '../../library/symbol';

/** Zuli's place in it. */
export const inCrib = [218.7, 351.2, 0.556, 0.556] as const;

/** There she comes to rest from so far below, or above, with a small bounce that eases her from pose to pose. */
export const bounces = (from: number) => (game: Game) => {
  const zuli = game.currentStep?.part('sleepzuli');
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

/** What Zuli lies on: the far half of the crib with pillow and blanket. It stands in its place in the nursery. */
export const cribWithBedding = clip({
  bounds: [103.6, 258.7, 201.5, 252.6],
  layers: [
    { part: 'crb011ani', at: [205.7, 385.1, 0.936, 1.146, 0, 0, 180] },
    { part: 'pillow', at: [214, 300.7, 1.082, 1.007, 0, 0.3, 2.1] },
    { part: 'blanket', at: [219.1, 457.4, 1.017, 1.146, 0, 0, 180, 0, -3.3] },
  ],
});

/** Zuli tucked up in it: the picture of her mother's wish. */
export const tuckedUp = clip({
  bounds: [103.6, 240.4, 225.5, 333.1],
  layers: [
    ...rearPosts,
    { part: 'cribWithBedding' },
    { part: 'Mc_Babysittingcribstep01', still: 0, at: inCrib },
    { part: 'blanketUp', at: [219.1, 457.4, 1.017, 1.146, 0, 0, 180, -7.1, 0.8] },
    { part: 'crib0229ani', at: [204.8, 412.4, 0.936, 1.146, 0, 0, 180] },
    ...nearPosts,
  ],
});

/**
 * All that sways, with Zuli in it; the posts stand still and stay. It waits at 'blank'. Sent to its first frame, it
 * swings six times and gives way to the crib at rest.
 */
export const cribanimation = clip({
  frames: 14,
  bounds: [-63.2, -159.9, 175.9, 264.3],
  labels: { blank: 13 },
  layers: [
    sways('crb011ani', { 0: [23.6, -13.8, 0.817, 1], 5: { kx: 2.9, ky: 4.5, x: 16.7, y: -13.4 }, 12: 'rest' }),
    sways('pillow', { 0: [16.4, -87.5, 0.945, 0.879, 0, -0.3, 177.9], 5: { kx: 4.4, ky: 182.6, x: 12.9 }, 12: 'rest' }),
    sways('blanket', { 0: [12, 49.3, 0.887, 1, 0, 0, 0, 0, -3.3], 5: { x: 4.4, y: 47.7 }, 12: 'rest' }),
    sways('Mc_Babysittingcribani', {
      0: [12.3, -43.5, 0.485, 0.485, 0, 0, 180],
      5: { kx: -1.5, ky: 178.5, x: 6.1 },
      12: 'rest',
    }),
    sways('crib0229ani', { 0: [24.4, 10, 0.817, 1], 5: { kx: 2.9, ky: 4.5, x: 16.6, y: 10.4 }, 12: 'rest' }),
  ],
  scripts: passes('moveCount', 6, 12, ({ self, game }) => {
    game.endSound('cribSND');
    game.endSound('laughSND');
    for (const half of ['crib', 'crib1']) (game.currentStep as Clip).part(half).visible = true;
    game.currentBaby?.gotoAndStop('holdcrib');
    self.gotoAndStop('blank');
  }),
});

/** Out and back in one swing; gone on the last frame. */
function sways(part: string, at: Course): Layer {
  return { part, at, on: [0, 12] };
}
