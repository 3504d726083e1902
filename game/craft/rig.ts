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
  /** How she holds herself: by which numbers parts lie otherwise than at rest. */
  stance?: Readonly<Record<string, Key>>;
  /** Parts that this pose shows otherwise, and parts of its own. */
  change?: Readonly<Record<string, Partial<Omit<Layer, 'at'>> & { at?: Shift }>>;
  /** The order of all layers from back to front, where it isn't the rig's. Parts left out aren't shown. */
  order?: readonly string[];
  /** The movement that most poses make: at the peak on the first of these frames, at rest on the second, and so on. */
  beat?: readonly number[];
  peak?: Readonly<Record<string, Key>>;
  /**
   * The same movement, but slow and uneven, for a clip in which she only waits. It runs on however short the clip is. Clips
   * with scripts or keyframes of their own keep to their beat.
   */
  pace?: readonly number[];
  /** What empty hands do meanwhile. */
  gestures?: readonly Gesture[];
  scripts?: Scripts;
  whole?: boolean;
}

/** What arms do that hang at rest, such as fists that rub eyes. A hand that lies elsewhere holds something, and stays. */
export interface Gesture {
  /** Forearms and hands as they hang. Unless all of them are free, nothing of the gesture happens; else they come to the front. */
  hanging: Rig;
  change: NonNullable<Difference['change']>;
  peak: NonNullable<Difference['peak']>;
}

export function pose(rig: Rig, difference: Difference): GameSymbol {
  const { gestures = [], ...mood } = difference;
  const joined = gestures.reduce<Difference>((so, gesture) => gesturing(rig, so, gesture), mood);
  const { frames, bounds, stance = {}, change = {}, order, beat, peak = {}, pace, scripts, whole } = joined;
  const names = partsOf(rig, { change, order, peak });
  const lying = names.map((name): Layer => {
    const held = shifted(rig[name]?.at, stance[name]) as Placement;
    return { ...rig[name], ...change[name], at: shifted(held, change[name]?.at) };
  });
  const moving = (to: readonly number[] = []) =>
    lying.map((layer, i) => {
      const high = peak[names[i]];
      return to.length && high ? { ...layer, at: upAndBack(layer.at as Placement, high, to) } : layer;
    });
  const waits = pace && !scripts && lying.every(isSteady);
  const loop = waits ? { frames: pace[pace.length - 1] + 1, bounds, layers: moving(pace) } : undefined;
  return { frames, bounds, layers: moving(beat), scripts, whole, loop };
}

/** What the pose shows, from back to front. */
export function partsOf(
  rig: Rig,
  { change = {}, order, peak = {} }: Pick<Difference, 'change' | 'order' | 'peak'>,
): readonly string[] {
  const known = new Set([...Object.keys(rig), ...Object.keys(change)]);
  const names = order ?? [...known];
  const stray =
    names.find((name) => !known.has(name)) ??
    [...Object.keys(change), ...Object.keys(peak)].find((name) => !names.includes(name));
  if (stray) throw new Error(`A pose speaks of '${stray}', which it doesn't show`);
  return names;
}

/** Whether it is the same on every frame. */
const isSteady = ({ at, on, still, play }: Layer): boolean =>
  Array.isArray(at) && on === undefined && play === undefined && typeof still !== 'object';

/** The difference with a gesture, if its hands are free. */
function gesturing(rig: Rig, difference: Difference, { hanging, change: moves, peak }: Gesture): Difference {
  const { change = {}, order = Object.keys({ ...rig, ...change }) } = difference;
  const isFree = ([name, hand]: [string, Layer]) => rig[name] === hand && !change[name] && order.includes(name);
  if (!Object.entries(hanging).every(isFree)) return difference;
  const moved = Object.entries(moves).map(([name, move]) => [name, { ...change[name], ...move }]);
  return {
    ...difference,
    change: { ...change, ...Object.fromEntries(moved) },
    peak: { ...difference.peak, ...peak },
    order: [...order.filter((name) => !(name in hanging)), ...Object.keys(hanging)],
  };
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
