/** Bimsy makes the crib: she flings the sheet over the mattress, and later the blanket. Her clips draw the crib too. */
import mattressWithSheet from '../../../../art/crib/_131.mattress-with-sheet.svg?raw';
import { skeleton } from '../../../craft/bones';
import { pathsOf } from '../../../craft/outlines';
import { clip, copy, type Placement } from '../../../craft/symbol';
import type { Game } from '../../../game';
import { bends } from '../../../rigs/friend/side/arms';
import { headOverArm, joints, legs, moody, reach } from '../../../rigs/friend/side/rest';
import { ownDress } from '../../../rigs/friend/side/standing';
import { blanketUp } from '../../../rigs/props/blanket-over-zuli';
import { beforeBedding, behindBedding, blanket, mattress, pillow } from '../../../rigs/props/crib';

/** When the cloth unfolds, is spread in the air, and has come down. */
const [unfolds, aloft, landed] = [9, 13, 18];
const inAir = [unfolds, landed - 1] as const;

const [cloth, , dots] = pathsOf(mattressWithSheet);
/** Folded it is of a deeper pink. The light comes through as it sinks. */
export const sheetInAir = clip({
  frames: landed - unfolds,
  bounds: [-107.6, -94.7, 215.3, 189],
  layers: [
    { part: 'Symbol123' },
    {
      shape: [
        {
          path: cloth,
          fill: {
            from: [282, 7],
            to: [38, 257],
            stops: [
              [0, '#FF9BE6'],
              [0.5, '#FF79C4'],
              [1, '#FA5A6E'],
            ],
          },
          stroke: '#C93A63',
          width: 1.6,
        },
        { path: dots, stroke: '#FFE0F3', width: 6 },
      ],
      at: { 0: [-107.6, -94.3, 0.699, 0.696], 2: {}, [landed - unfolds - 1]: { alpha: 0.1 } },
    },
  ],
});
export const blanketcopy = copy(blanketUp);

/** The pillow hops out of the way. */
export const cribGetsSheet = clip({
  frames: 30,
  bounds: [-64.7, -140.1, 177.1, 238.2],
  layers: [
    ...behindBedding,
    { ...mattress, still: { 0: 1, [landed]: 0 } },
    {
      part: 'sheetInAir',
      synched: 0,
      on: inAir,
      at: {
        0: [-27, -85, 0.2, 0.52],
        [unfolds]: { ease: 'out' },
        [aloft]: { x: 22, y: -48, sx: 0.86, sy: 0.7, ease: 'inOut' },
        [landed]: { x: 23.8, y: 3.3, sx: 0.817, sy: 1 },
      },
    },
    {
      ...pillow,
      at: { 0: pillow.at as Placement, 10: { ease: 'out' }, 14: { y: -122, ky: 168, kx: -10, ease: 'in' }, 19: 'rest' },
    },
  ],
});
export const cribGetsBlanket = clip({
  frames: 30,
  bounds: [-64.7, -140.1, 177.1, 238.2],
  layers: [
    ...behindBedding,
    { ...mattress, still: 0 },
    pillow,
    {
      ...blanket,
      part: 'blanketcopy',
      on: [unfolds, 29],
      at: {
        0: [-27, -85, 0.23, 0.65, 0, 0, 0, -7.1, 0.8],
        [unfolds]: { ease: 'out' },
        [aloft]: { x: 14, y: -36, sx: 0.92, sy: 0.7, ease: 'inOut' },
        [landed]: blanket.at as Placement,
      },
    },
  ],
});
export const cribsNearHalf = clip({ bounds: [-84, -93.9, 191.4, 244.5], layers: beforeBedding });

/** Her hand comes up from behind the crib, and reaches into it. */
const reaches = skeleton(
  { ...moody, forearmInCrib: moody.leftForearm, handInCrib: moody.leftHand },
  {
    ...joints,
    leftForearm: { ...joints.leftForearm, parts: ['leftForearm', 'forearmInCrib'] },
    leftHand: { ...joints.leftHand, parts: ['leftHand', 'handInCrib'] },
  },
);
const behind = [
  [0, 2],
  [27, 29],
] as const;
const within = [3, 26] as const;
const { leftArm, leftForearm } = bends('left', { 0: 0, 3: 1, 27: 0 });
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
      [22, { ...reach('left', [-74, 20], 30, 20), head: -2 }],
      [29, {}],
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
  for (const name of ['crib', 'cribShadow']) {
    const thing = game.currentStep?.part(name);
    if (thing) thing.visible = true;
  }
  game.currentStep?.part('crib').gotoAndStop(made);
}

export const friendnormalcopy5 = makes('cribGetsSheet', 'Symbol70', -4, (game) => {
  showCrib(game, 0);
  const bubble = game.currentStep?.part('bubbleH');
  if (bubble) Object.assign(bubble, { scaleX: -0.902, x: 270, y: 120 });
  game.showHintH('h_drawer');
  game.currentGirl?.gotoAndStop('normal');
});

export const friendblanket = makes('cribGetsBlanket', 'blanket11', 8, (game) => {
  showCrib(game, 2);
  game.startSound('girlLaughSND');
  game.currentGirl?.gotoAndStop('laugh');
});
