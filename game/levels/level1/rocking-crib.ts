/** The crib that rocks with Zuli in it. */
import { passes } from '../../craft/passes';
import { type Course, clip, type Layer } from '../../craft/symbol';
import type { Clip } from '../../game';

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
