/** Zuli tidies the table: her hands come up from behind it, lie on it and go back, and she leans to where they reach. */
import { act, type Beat, type Change, type Pose } from '../../../craft/acting';
import type { Point } from '../../../craft/places';
import type { Course, Key, Layer, Placement, Scripts } from '../../../craft/symbol';
import { armFollows } from '../../../rigs/baby/front/follows-hand';
import { head, lowerBody, rest } from '../../../rigs/baby/front/rest';

interface Tidying {
  last: number;
  /** When her shoulders are where. */
  leans: readonly (readonly [frame: number, to: Point, ease?: Key['ease']])[];
  left: Arm;
  right: Arm;
  eyes: Change['turns'];
  /** How the stain fades. */
  stain?: Course;
  scripts: Scripts;
}
type Side = 'left' | 'right';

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
const table: Placement = [-120.7, 291, 1.712, 1.712, 0, 0, 0, 176.3, 128.2];
const stained: Course = { 0: { x: -1.7, y: 138.7, sx: 1.01, sy: 1.01 } };

export function tidying({ last, leans, left, right, eyes, stain, scripts }: Tidying) {
  const shoulders = Object.fromEntries(leans.map(([frame, [x, y], ease]) => [frame, { x, y, ease }]));
  const arm = (side: Side, { wrist, still, over: [first, until] }: Arm): Record<string, Change> => {
    const {
      [`${side}Forearm`]: forearm,
      [`${side}Hand`]: hand,
      ...upper
    } = armFollows(side, wrist, last + 1, shoulders);
    const lower = {
      forearm: { ...rest[`${side}Forearm`], ...forearm },
      hand: { ...rest[`${side}Hand`], ...hand, still },
    };
    const behind = [
      [0, first - 1],
      [until + 1, last],
    ] as const;
    return {
      ...upper,
      [`${side}Forearm`]: { ...lower.forearm, on: behind },
      [`${side}Hand`]: { ...lower.hand, on: behind },
      [`${side}ForearmOver`]: { ...lower.forearm, on: [first, until] },
      [`${side}HandOver`]: { ...lower.hand, on: [first, until] },
    };
  };
  return act(rest, {
    bounds: withTable,
    order: [
      ...[...lowerBody, 'leftArm', 'rightArm', 'dress', 'rightForearm', 'leftForearm', 'rightHand', 'leftHand'],
      ...['head', 'mouth', 'eyes', 'table', 'stain'],
      ...['rightForearmOver', 'rightHandOver', 'leftForearmOver', 'leftHandOver'],
    ],
    change: {
      ...arm('left', left),
      ...arm('right', right),
      eyes: { turns: eyes },
      table: { part: 'table21', at: table },
      stain: { part: 'Symbol76', at: { ...stained, ...stain } },
    },
    beats: leans.map(([frame, to, ease]): Beat => [frame, leaning(to), ease]),
    scripts,
  });
}

/** Her wrists behind the table, before her dress and on the table, and as she begins to clap. */
export const wrists = {
  left: {
    behind: { x: -57, y: 118.1, r: -14.1 },
    up: { x: -50, y: 54 },
    lying: { x: -57, y: 112 },
    clapping: { x: -15.1, y: 54.8, r: -150 },
  },
  right: {
    behind: { x: 55.3, y: 112.9, r: 0 },
    up: { x: 42, y: 62 },
    lying: { x: 55.3, y: 112.9 },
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

/** Her head goes farther than her shoulders. */
const leaning = ([x, y]: Point): Pose => ({
  body: { x: -4.1 + 0.9 * x, y: 41.4 + y, kx: 0.13 * x },
  dress: { x: -0.1 + 0.86 * x, y: 64.4 + y, kx: 0.18 * x },
  ...head(0.4 * x, 1.6 * x, -81.5 + 1.3 * y),
});
