/** A rig says once how a character's parts lie at rest; her poses say only what they do differently. */
import { placed } from '../../stage';
import type { Course, GameSymbol, Key, Layer, Placement, Rect, Scripts } from './symbol';

/** The parts at rest, from back to front. */
export type Rig = Readonly<Record<string, Layer & { at: Placement }>>;

/**
 * How a part lies otherwise than at rest: by a placement of its own, by the numbers that differ (`{ x: 3 }`), or by
 * keyframes, which start from rest if they leave out frame 0 (`{ 8: { r: 2 }, 16: 'rest' }`).
 */
export type Shift = Placement | Key | Course;

export interface Difference {
  frames: number;
  bounds: Rect;
  /** Parts that this pose shows otherwise, and parts of its own. */
  change?: Readonly<Record<string, Partial<Omit<Layer, 'at'>> & { at?: Shift }>>;
  /** The order of all layers from back to front, where it isn't the rig's. Parts left out aren't shown. */
  order?: readonly string[];
  /** The movement that most poses make: at the peak on the first of these frames, at rest on the second, and so on. */
  beat?: readonly number[];
  peak?: Readonly<Record<string, Key>>;
  scripts?: Scripts;
  whole?: boolean;
}

export function pose(rig: Rig, difference: Difference): GameSymbol {
  const { frames, bounds, change = {}, order, beat, peak = {}, scripts, whole } = difference;
  const known = new Set([...Object.keys(rig), ...Object.keys(change)]);
  const names = order ?? [...known];
  const stray =
    names.find((name) => !known.has(name)) ??
    [...Object.keys(change), ...Object.keys(peak)].find((name) => !names.includes(name));
  if (stray) throw new Error(`A pose speaks of '${stray}', which it doesn't show`);
  const layers = names.map((name): Layer => {
    const at = shifted(rig[name]?.at, change[name]?.at);
    const moving = beat && peak[name] ? upAndBack(at as Placement, peak[name], beat) : at;
    return { ...rig[name], ...change[name], at: moving };
  });
  return { frames, bounds, layers, scripts, whole };
}

/** Where a part that rests at `rest` lies when it is shifted. */
export function shifted(rest: Placement = [0, 0], shift: Shift = rest): Placement | Course {
  if (0 in shift) return shift as Placement | Course;
  if (Object.keys(shift).every(Number)) return { 0: rest, ...(shift as Course) };
  const { x, y, sx, sy, r, kx, ky, rx, ry } = { ...placed(rest), ...(shift as Key) };
  return [x, y, sx, sy, r, kx, ky, rx, ry];
}

const upAndBack = (rest: Placement, high: Key, beat: readonly number[]): Course =>
  Object.fromEntries([
    [0, { ...placed(rest), ease: 'inOut' }],
    ...beat.map((frame, turn) => [frame, { ...(turn % 2 === 0 ? high : placed(rest)), ease: 'inOut' }] as const),
  ]);
