/** Friends again: Zuli and Bimsy talk of something to eat, and laugh. */
import { passes } from '../../../craft/passes';
import { hearts } from '../../../rigs/baby/front/joy';
import { standing } from '../../../rigs/baby/front/rest';
import { bimsyMoves, zuli, zuliMoves, zuliReaches } from './on-floor';
import { onFloor, sideBySide } from './together';

const bounds = [-140.4, 54.8, 538.9, 471.4] as const;
const pass = 21;

/** Zuli's hand goes round on her tummy: she is hungry. */
const onTummy = (x: number, y: number) => zuliReaches('right', [x, y], 26, 62);

/** They take turns, and whoever speaks nods. */
export const bodyBabyletseatsomefood = sideBySide({
  frames: pass + 1,
  bounds,
  at: onFloor,
  zuli: zuliMoves({
    bounds: standing,
    change: { mouth: { still: { 0: 1, 5: 3, 11: 1, 16: 3, 21: 1 } } },
    beats: [
      [0, {}],
      [7, { body: { y: -1.5 }, head: { r: 4, y: 2 } }],
      [14, { head: 2 }],
      [20, { body: { y: -1.5 }, head: { r: 5, y: 2 } }],
      [26, { head: 2, ...onTummy(30, 84) }],
      [29, { head: -1, ...onTummy(14, 94) }],
      [32, { head: -2, ...onTummy(24, 104) }],
      [35, { head: -1, ...onTummy(34, 92) }],
      [42, {}],
    ],
  }),
  bimsy: bimsyMoves({
    bounds: standing,
    change: { lips: { still: { 0: 0, 23: 1, 29: 0, 34: 1, 40: 0 } } },
    beats: [
      [0, {}],
      [10, { head: -2 }],
      [22, { head: 1 }],
      [27, { body: { y: -1 }, head: { r: -4, y: 1.5 } }],
      [33, { head: -2 }],
      [38, { body: { y: -1 }, head: { r: -4.5, y: 1.5 }, leftArm: 4, leftForearm: 14 }],
      [42, {}],
    ],
  }),
  scripts: passes('talkCount', 5, pass, ({ game }) => {
    game.endSound('talkSND');
    game.hideTalkHint();
    game.startSound('laughSND');
    game.startSound('girlLaughSND');
    game.isHappy = true;
    game.currentBaby?.gotoAndStop('happy');
  }),
});

export const bodyBabylaugh_1 = sideBySide({
  bounds,
  at: onFloor,
  zuli: zuliMoves({
    bounds: standing,
    order: [...Object.keys(hearts), ...Object.keys(zuli)],
    change: { mouth: { still: 7 }, eyes: { part: 'laughingEyes' }, ...hearts },
    beats: [
      [0, {}],
      [9, { body: { y: -3 }, head: { r: 5, y: -2 }, leftArm: 5, rightArm: -5 }],
      [19, {}],
    ],
  }),
  bimsy: bimsyMoves({
    bounds: standing,
    change: { lips: { still: 1 } },
    beats: [
      [0, {}],
      [9, { body: { y: -2 }, head: { r: -4, y: -1 }, leftArm: 4, rightArm: -4 }],
      [19, {}],
    ],
  }),
});
