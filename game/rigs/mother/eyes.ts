/** The mother's eyes. Her right one on the screen is turned away and therefore narrower. */
import open from '../../../art/mother/_99.eye-open.svg?raw';
import sinking from '../../../art/mother/_100.eye-quarter-shut.svg?raw';
import narrow from '../../../art/mother/_101.eye-nearly-shut.svg?raw';
import { eyeSet, lid } from '../../craft/eyes';
import { centred, type Layer, type Placement, type Rect } from '../../craft/symbol';

export const EyeBackPatch1 = centred('_99', 0.224);
export const EyeBackPatch2 = centred('_100', 0.224);
export const EyeBackPatch3 = centred('_101', 0.224);
export const EyeBackPatch4 = centred('_102', 0.224);

const bothAt = (left: Placement, rightX: number): readonly Placement[] => [
  left,
  [rightX, 2.1, 0.821, 0.989, 0, 0, 180, -0.1, 0.1],
];

const lids = {
  open: lid({ EyeBackPatch1 }, bothAt([-27.6, 1.2], 31.7), open),
  sinking: lid({ EyeBackPatch2 }, bothAt([-27.5, 1.2], 31.6), sinking),
  narrow: lid({ EyeBackPatch3 }, bothAt([-27.9, 1.1], 31.8), narrow),
  shut: lid({ EyeBackPatch4 }, bothAt([-27, 1.2], 31.1)),
};

/** A brow that sinks with the lids. */
const brow = (at: Placement, ...[half, low, shut, rising]: readonly (readonly [x: number, y: number])[]): Layer => ({
  part: 'MomEyebrow',
  jumps: true,
  at: { 0: at, 3: to(half), 4: to(low), 6: to(shut), 9: to(rising), 10: 'rest' },
});
const to = ([x, y]: readonly [x: number, y: number]) => ({ x, y });

const calm = [
  brow([-25.1, -15.5], [-25.2, -15.2], [-25.3, -14.6], [-25.4, -14], [-25.2, -14.9]),
  brow([29.4, -14.6, 0.823, 1, 0, 0, 180, -0.1, -0.1], [29.3, -14.3], [29.2, -13.7], [29.1, -13.1], [29.3, -14]),
];

interface MotherEyes {
  bounds?: Rect;
  /** Where her eyeballs are: x and y of each. */
  left?: readonly [x: number, y: number];
  right?: readonly [x: number, y: number];
  brows?: readonly Layer[];
}

/** They blink once at the beginning. The lids follow a look downwards. */
export function motherEyes({
  bounds = [-49.7, -21.6, 99.4, 43.1],
  left = [-26, 5],
  right = [30.1, 6.1],
  brows = calm,
}: MotherEyes) {
  const open = left[1] > 8 ? lids.sinking : lids.open;
  return eyeSet({
    frames: 35,
    bounds,
    whose: 3,
    lids: { 0: open, 3: lids.sinking, 4: lids.narrow, 6: lids.shut, 9: lids.sinking, 10: open },
    balls: [
      { part: 'EyeBallMom', at: left },
      { part: 'EyeBallMom', at: [...right, 0.859, 1, 0, 0, 180, -0.1] },
    ],
    front: brows,
  });
}

export const mom_eye_01 = motherEyes({});
