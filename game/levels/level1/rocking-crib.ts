/** The crib that rocks with Zuli in it. */
import { skeleton } from '../../craft/bones';
import { passes } from '../../craft/passes';
import type { Rig } from '../../craft/rig';
import { show } from '../../craft/scene';
import { clip } from '../../craft/symbol';

const basket = {
  farHalf: { part: 'crb011ani', at: [23.6, -13.8, 0.817, 1] },
  pillow: { part: 'pillow', at: [16.4, -87.5, 0.945, 0.879, 0, -0.3, 177.9] },
  blanket: { part: 'blanket', at: [12, 49.3, 0.887, 1, 0, 0, 0, 0, -3.3] },
  zuli: { part: 'Mc_Babysittingcribani', at: [12.3, -43.5, 0.485, 0.485, 0, 0, 180] },
  nearHalf: { part: 'crib0229ani', at: [24.4, 10, 0.817, 1] },
} satisfies Rig;

/** It hangs from the knob of the near post. Zuli is always a little late. */
const swings = skeleton(basket, {
  basket: { joint: [-14, 30], parts: ['farHalf', 'pillow', 'blanket', 'nearHalf'] },
  zuli: { joint: [12, 50], parts: ['zuli'], on: 'basket' },
});

/** It takes three swings to and fro. */
export const rockingBasket = swings({
  bounds: [-63.2, -159.9, 175.9, 264.3],
  beats: [
    [0, {}, 'out'],
    [6, { basket: 4, zuli: -4 }],
    [18, { basket: -5, zuli: 5 }],
    [30, { basket: 5, zuli: -5 }],
    [42, { basket: -5, zuli: 5 }],
    [54, { basket: 5, zuli: -5 }],
    [65, { basket: -2.5, zuli: 3 }],
    [72, {}],
  ],
});

/**
 * All that sways; the posts stand still and stay. It waits at 'blank'. Sent to its first frame, it plays six times and
 * gives way to the crib at rest.
 */
export const cribanimation = clip({
  frames: 14,
  bounds: [-63.2, -159.9, 175.9, 264.3],
  labels: { blank: 13 },
  layers: [{ part: 'rockingBasket', on: [0, 12] }],
  scripts: passes('moveCount', 6, 12, ({ self, game }) => {
    game.endSound('cribSND');
    game.endSound('laughSND');
    show(game, 'crib', 'crib1');
    game.currentBaby?.gotoAndStop('holdcrib');
    self.gotoAndStop('blank');
  }),
});
