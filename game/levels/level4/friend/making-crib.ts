/** Bimsy makes the crib: she flings the sheet over the mattress, and later the blanket. Her clips draw the crib too. */
import { skeleton, withMore } from '../../../craft/bones';
import { show } from '../../../craft/scene';
import type { Game } from '../../../game';
import { bends } from '../../../rigs/friend/side/arms';
import { ownDress } from '../../../rigs/friend/side/own-dress';
import { headOverArm, joints, legs, moody, reach } from '../../../rigs/friend/side/rest';
import { unfolds } from './bedding';

/** Her hand comes up from behind the crib, and reaches into it. */
const reaches = skeleton(
  { ...moody, forearmInCrib: moody.leftForearm, handInCrib: moody.leftHand },
  withMore(joints, { leftForearm: ['forearmInCrib'], leftHand: ['handInCrib'] }),
);
const behind = [
  [0, 2],
  [27, 29],
] as const;
const within = [3, 26] as const;
const { leftArm, leftForearm } = bends('left', { 0: 0, 3: 1 });
const leftHand = { part: 'bimsyHand', still: { 0: 0, 4: 12, 13: 0 } } as const;

/** The crib of the room, seen from her place. */
const crib = { at: [-97.4, 138.3, 1.168, 1.168, 0, 0, 180] } as const;

/** The player has let go of the folded cloth above the crib. She catches it and flings it out. Then she tilts her head. */
const makes = (bed: string, cloth: string, head: number, then: (game: Game) => void) =>
  reaches({
    bounds: [-229, -156.9, 320, 470],
    order: [
      ...[...legs, 'hip', 'leftArm', 'leftForearm', 'leftHand', 'backHair', 'dress'],
      ...['bed', 'cloth', 'forearmInCrib', 'handInCrib', 'nearHalf', ...headOverArm],
    ],
    change: {
      ...ownDress,
      bed: { ...crib, part: bed, synched: 0 },
      cloth: {
        part: cloth,
        on: [0, unfolds - 1],
        at: {
          0: [-88, -6, 0.696, 0.666, 0, 4.5, 0, -8.3, -70.2],
          5: { x: -80, y: 10 },
          [unfolds]: { x: -68, y: -6 },
        },
      },
      nearHalf: { ...crib, part: 'cribsNearHalf' },
      leftArm,
      leftForearm: { ...leftForearm, on: behind },
      leftHand: { ...leftHand, on: behind },
      forearmInCrib: { ...leftForearm, on: within },
      handInCrib: { ...leftHand, on: within },
      eyes: { part: 'bimsyWatchesHand', synched: 0 },
    },
    beats: [
      [0, {}],
      [5, { ...reach('left', [-78, 0], 40, 0), head: -2 }],
      [9, { ...reach('left', [-66, -16], 60, 20), head: 2, body: 2 }],
      [13, { ...reach('left', [-86, 8], 40, 20, -3), head: -4, body: -3 }],
      [19, { ...reach('left', [-80, 26], 30, 0, -3), head, body: -3 }],
      [21, { ...reach('left', [-74, 20], 30, 20), head: -2 }],
      // Out over the rail
      [26, reach('left', [-70, -12], 50, 25)],
      [29, reach('left', [-56, 24], 25, 10)],
    ],
    scripts: {
      29: ({ self, game }) => {
        self.stop();
        then(game);
      },
    },
  });

/** The crib of the room comes back as she has left it. */
function showCrib(game: Game, made: number): void {
  show(game, 'crib', 'cribShadow');
  game.currentStep?.part('crib').gotoAndStop(made);
}

export const friendnormalcopy5 = makes('cribGetsSheet', 'Symbol70', -4, (game) => {
  showCrib(game, 0);
  game.showHintH('h_drawer', { scaleX: -0.902, x: 270, y: 120 });
  game.currentGirl?.gotoAndStop('normal');
});

export const friendblanket = makes('cribGetsBlanket', 'blanket11', 8, (game) => {
  showCrib(game, 2);
  game.startSound('girlLaughSND');
  game.currentGirl?.gotoAndStop('laugh');
});
