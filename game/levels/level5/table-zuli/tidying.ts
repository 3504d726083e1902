/** Zuli tidies the table: her hands come up from behind it, lie on it and go back, and she leans to where they reach. */
import { skeleton, withMore } from '../../../craft/bones';
import type { Point } from '../../../craft/places';
import type { Side } from '../../../craft/reach';
import type { Rig, Variation } from '../../../craft/rig';
import type { Course, Key, Layer, Scripts } from '../../../craft/symbol';
import { atSides, bones } from '../../../rigs/baby/front/joints';
import { lowerBody, rest } from '../../../rigs/baby/front/rest';

interface Tidying {
  last: number;
  /** When her shoulders are where. */
  leans: readonly (readonly [frame: number, to: Point, ease?: Key['ease']])[];
  left: Arm;
  right: Arm;
  eyes: Variation['turns'];
  /** How the stain fades. */
  stain?: Course;
  scripts: Scripts;
}

interface Arm {
  /** Where its wrist goes, and how its hand is turned. */
  wrist: Course;
  /** What the hand holds. */
  still: Layer['still'];
  /** First and last frame on which it is over the table. Otherwise it is behind it. */
  over: readonly [first: number, last: number];
}

/** She and all of the table. */
const withTable = [-473.9, -184.7, 703.7, 725.1] as const;

/** Below and behind the table, and over it. */
const tidier = {
  ...rest,
  table: { part: 'table21', at: [-120.7, 291, 1.712, 1.712, 0, 0, 0, 176.3, 128.2] },
  stain: { part: 'Symbol76', at: [-1.7, 138.7, 1.01, 1.01] },
  leftForearmOver: rest.leftForearm,
  leftHandOver: rest.leftHand,
  rightForearmOver: rest.rightForearm,
  rightHandOver: rest.rightHand,
} satisfies Rig;
const order = [
  ...[...lowerBody, 'leftArm', 'rightArm', 'dress', 'rightForearm', 'leftForearm', 'rightHand', 'leftHand'],
  ...['head', 'mouth', 'eyes', 'table', 'stain'],
  ...['rightForearmOver', 'rightHandOver', 'leftForearmOver', 'leftHandOver'],
];
const tidies = skeleton(
  tidier,
  withMore(bones, {
    leftForearm: ['leftForearmOver'],
    leftHand: ['leftHandOver'],
    rightForearm: ['rightForearmOver'],
    rightHand: ['rightHandOver'],
  }),
);

export function tidying({ last, leans, left, right, eyes, stain = {}, scripts }: Tidying) {
  const arm = (side: Side, { still, over: [first, until] }: Arm): Record<string, Variation> => {
    const behind = [
      [0, first - 1],
      [until + 1, last],
    ] as const;
    return {
      [`${side}Forearm`]: { on: behind },
      [`${side}Hand`]: { still, on: behind },
      [`${side}ForearmOver`]: { on: [first, until] },
      [`${side}HandOver`]: { still, on: [first, until] },
    };
  };
  return tidies({
    bounds: withTable,
    order,
    wrists: { left: left.wrist, right: right.wrist },
    change: { ...arm('left', left), ...arm('right', right), eyes: { turns: eyes }, stain: { at: stain } },
    beats: leans.map(([frame, to, ease]) => [frame, leaning(to), ease]),
    scripts,
  });
}

/** Her wrists behind the table, before her dress and on the table, and as she begins to clap. */
export const wrists = {
  left: {
    behind: { ...atSides.left, r: 0 },
    up: { x: -50, y: 54 },
    lying: { x: -57, y: 112 },
    clapping: { x: -15.1, y: 54.8, r: -135.9 },
  },
  right: {
    behind: { ...atSides.right, r: 0 },
    up: { x: 42, y: 62 },
    lying: atSides.right,
    clapping: { x: 23.3, y: 63.1, r: 127.3 },
  },
} as const;

/** From that frame on a hand goes back over the edge of the table, in eight frames. For the first four it is over it. */
export const goesBack = (side: Side, from: number): Course => ({
  [from + 5]: { ...wrists[side].up, ease: 'out' },
  [from + 8]: { ...wrists[side].behind, ease: 'out' },
});

/** The free hand comes up, lies on the table until that frame and goes back. */
export const leansOn = (side: Side, until: number, meanwhile: Course = {}): Arm => ({
  wrist: {
    0: { ...wrists[side].behind, ease: 'inOut' },
    7: { ...wrists[side].up, ease: 'inOut' },
    14: wrists[side].lying,
    ...meanwhile,
    [until]: { ...wrists[side].lying, ease: 'inOut' },
    ...goesBack(side, until),
  },
  still: 0,
  over: [8, until + 4],
});

/** Where her shoulders go, her head goes farther. */
const leaning = ([x, y]: Point) => ({
  body: { r: 0.25 * x, x: 0.64 * x, y },
  head: { r: 0.15 * x, x: 0.2 * x, y: 0.3 * y },
});
