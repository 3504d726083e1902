/** Hand in hand Zuli and Bimsy jump from the sofa to the floor, and their capes fly. */
import { skeleton, withMore } from '../../../craft/bones';
import { type Course, type Layer, once, type Placement } from '../../../craft/symbol';
import { standing } from '../../../rigs/baby/front/rest';
import { waves } from '../../../rigs/friend/front/waving';
import { handInHand } from './holding-hands';
import { groping, laughing, sheet, underTheSheet } from './landed';
import { onFloor, onSofa, sideBySide } from './together';
import { bones, up, waver } from './waving';

/** On the sofa, and on the floor as soon as they come near it. */
const shadows: readonly Layer[] = [
  { part: 'JumpingShadow', on: [0, 13], at: { 0: [11.7, 235.3], 9: {}, 13: { x: 11.8, sx: 0.83, sy: 0.8 } } },
  {
    part: 'JumpingShadow',
    on: [0, 13],
    at: { 0: [244.1, 238.3, 0.966, 1.162, 0, 0, 0, 0.2, 0.1], 9: {}, 13: { x: 243.8, sx: 0.77, sy: 0.88 } },
  },
  {
    part: 'JumpingShadow2',
    on: [22, 59],
    at: { 22: [22.2, 485.2, 0.8, 0.8], 26: { x: 22.3, y: 485.3, sx: 1, sy: 1 } },
  },
  {
    part: 'JumpingShadow2',
    on: [22, 59],
    at: { 22: [247.3, 510.5, 0.882, 0.8, 0, 0, 0, 0.3, 0.1], 26: { sx: 1.09, sy: 0.99, ry: 0.2 } },
  },
];

/** They take off, are highest half-way, and land. */
const [off, high, down] = [9, 17, 26];
const flight = (from: Placement, [x, y]: readonly [number, number], to: Placement): Course => ({
  0: from,
  [off]: { ease: 'out' },
  [high]: { x, y, sx: to[2], sy: to[3], ease: 'in' },
  [down]: to,
});

// In the air her skirt takes another shape, and keeps it.
const jumper = { ...waver, skirt: { ...waver.dress, part: 'swimdress01copy' } };
const jumps = skeleton(jumper, withMore(bones, { body: ['skirt'] }));

const zuli = jumps({
  bounds: standing,
  order: Object.keys(waver).flatMap((name) => (name === 'dress' ? [name, 'skirt'] : name)),
  change: {
    dress: { on: [0, high - 1] },
    skirt: { on: [high, 59] },
    leftPalm: { on: [0, 39] },
    leftHand: { on: [40, 59] },
    mouth: { still: 7 },
    collar: {
      part: 'Symbol46copy3',
      play: { 0: { still: 11 }, [high]: once(11), [down]: { still: 0 } },
    },
    // It flies up behind her head and comes down again.
    cape: {
      still: undefined,
      play: { 0: { still: 0 }, [high]: once(0), 35: { still: 0 } },
      at: {
        [off]: {},
        [high]: { sy: 0.39 },
        19: { sy: 0.1 },
        23: { sx: 1.4, sy: -1.1 },
        28: { sx: 1.7, sy: -1.45, ease: 'in' },
        33: { sx: 0.8, sy: 0.1 },
        37: 'rest',
      },
    },
  },
  beats: [
    [0, handInHand.zuli, 'in'],
    [off, { ...handInHand.zuli, body: { y: 4, sy: 0.96 }, head: { r: 2, y: 9 } }, 'out'],
    [
      high,
      {
        ...handInHand.zuli,
        ...{ body: { y: -6, sy: 1.03 }, head: 5, leftArm: 74, leftForearm: 80 },
        ...{ leftLeg: { r: 14, y: -8 }, leftFoot: -16, rightLeg: { r: -14, y: -8 }, rightFoot: 16 },
      },
      'in',
    ],
    [
      down,
      { ...handInHand.zuli, body: { y: 6, sy: 0.95 }, head: { r: -1, y: 12 }, leftArm: 70, leftForearm: 70 },
      'out',
    ],
    [35, { ...laughing(0), ...up }],
    [43, laughing(1)],
    [51, laughing(0)],
    [59, laughing(1)],
  ],
});

/** On the floor the sheet sways three times. */
const swaying = (sway: (much: number) => Placement): Course => ({
  ...{ 35: sway(0), 43: sway(1), 51: sway(0), 59: sway(1) },
});

const bimsy = waves({
  bounds: standing,
  order: underTheSheet,
  change: {
    leftLeg: { still: { 0: 0, [high]: 1 } },
    rightLeg: { still: { 0: 0, [high]: 1 } },
    cape: {
      still: undefined,
      play: { 0: { still: 0 }, [high]: once(0) },
      at: {
        [off]: {},
        [high]: { sy: 0.7 },
        21: { sy: 1 },
        ...swaying(sheet.back),
      },
    },
    sheet: {
      part: 'apron6copy',
      on: [down, 59],
      play: { [down]: once(9) },
      at: {
        [down]: [1.2, -4.4, 1, 0.659, 0, 0, 0, 0, -61],
        ...swaying(sheet.front),
      },
    },
  },
  beats: [
    [0, handInHand.bimsy, 'in'],
    [off, { ...handInHand.bimsy, body: { y: 3, sy: 0.96 }, head: { r: 3.2, y: 7 } }, 'out'],
    [
      high,
      {
        ...handInHand.bimsy,
        ...{ body: { y: -4, sy: 1.03 }, leftThigh: { r: 12, y: -6 }, rightThigh: { r: -12, y: -6 } },
      },
      'in',
    ],
    [down, { ...handInHand.bimsy, ...groping(0), body: { y: 4, sy: 0.95 }, head: { r: 5.7, y: 9 } }, 'out'],
    [35, groping(0)],
    [43, groping(1)],
    [51, groping(0)],
    [59, groping(1)],
  ],
});

export const bodyBabyjump = sideBySide({
  bounds: [-112, -214.2, 519.2, 469.3],
  at: {
    zuli: flight(onSofa.zuli, [-3.1, -23.4], onFloor.zuli),
    bimsy: flight(onSofa.bimsy, [226.6, 29.6], onFloor.bimsy),
  },
  behind: shadows,
  zuli,
  bimsy,
  scripts: {
    [off]: ({ game }) => {
      game.startSound('jumpSND');
    },
    [down]: ({ game }) => game.endSound('jumpSND'),
    59: ({ self, game }) => {
      self.stop();
      game.startSound('laughSND', true);
      game.currentBaby?.gotoAndStop('jumplaugh');
    },
  },
});
