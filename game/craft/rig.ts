/** A rig says once how a character's parts lie at rest; her poses say only what they do differently. */
import { placed } from '../../stage';
import { comeAndGo, type Gesture, gesturing } from './gestures';
import {
  type Course,
  type GameSymbol,
  type Key,
  type Layer,
  later,
  type Placement,
  type Rect,
  type Scripts,
} from './symbol';

/** The parts at rest, from back to front. */
export type Rig = Readonly<Record<string, Layer & { at: Placement }>>;

/**
 * How a part lies otherwise than at rest: by a placement of its own, by the numbers that differ (`{ x: 3 }`), or by
 * keyframes, which start from rest if they leave out frame 0 (`{ 8: { r: 2 }, 16: 'rest' }`).
 */
export type Shift = Placement | Key | Course;

type Drawing = Partial<Omit<Layer, 'at'>>;

/** How a pose shows a part otherwise than the rig. */
export type Variation = Drawing & {
  at?: Shift;
  /** Several drawings that take turns in this place. */
  turns?: readonly Drawing[];
};

export interface Difference {
  bounds: Rect;
  /** How she holds herself: by which numbers parts lie otherwise than at rest. */
  stance?: Readonly<Record<string, Key>>;
  /** Parts that this pose shows otherwise, and parts of its own. */
  change?: Readonly<Record<string, Variation>>;
  /** The order of all layers from back to front, where it isn't the rig's. Parts left out aren't shown. */
  order?: readonly string[];
  /**
   * The movement that most poses make: at the peak on the first of these frames, at rest on the second, and so on. With the
   * last one the clip begins anew.
   */
  beat?: readonly number[];
  peak?: Readonly<Record<string, Key>>;
  /** The same for a mood in which she only waits: slow and uneven. If there is a beat too, that counts. */
  pace?: readonly number[];
  /** What empty hands do at that pace. */
  gestures?: readonly Gesture[];
  scripts?: Scripts;
  whole?: boolean;
}

export function pose(rig: Rig, difference: Difference): GameSymbol {
  const { gestures = [], ...idle } = difference;
  const { bounds, beat, pace = [], scripts, whole } = idle;
  const joined = (beat ? [] : gestures).reduce<Difference>((so, gesture) => gesturing(rig, so, gesture), idle);
  const { stance = {}, change = {}, peak = {} } = joined;
  const times = beat ?? pace;
  const names = partsOf(rig, joined);
  return later({ frames: (times.at(-1) ?? 0) + 1, bounds, scripts, whole }, () => {
    const lying = names.map((name): Layer => {
      const { turns, ...otherwise } = change[name] ?? {};
      const held = shifted(rig[name]?.at, stance[name]) as Placement;
      return { ...rig[name], ...otherwise, role: name, at: shifted(held, otherwise.at) };
    });
    const moving = lying.map((layer, i) => {
      const high = peak[names[i]];
      // A mood comes from the figure at rest and returns there, so that the next one takes over without a jump.
      const home = beat ? undefined : rig[names[i]]?.at;
      return high ? { ...layer, at: upAndBack(layer.at as Placement, high, times, home) } : layer;
    });
    const hands = gestures
      .flatMap(({ hanging }) => Object.keys(hanging))
      .filter((name) => change[name] !== idle.change?.[name]);
    const named = (layers: readonly Layer[]) => Object.fromEntries(layers.map((layer, i) => [names[i], layer]));
    const shown = hands.length ? comeAndGo(rig, partsOf(rig, idle), hands, named(lying), named(moving)) : moving;
    return shown.flatMap((layer) => {
      const { turns = [{}], role = layer.role } = change[layer.role ?? ''] ?? {};
      return turns.map((turn) => ({ ...layer, role, ...turn }));
    });
  });
}

/** Turns parts as one: the first comes to a place at an angle, the others keep their places on it. */
export function together<Name extends string>(rig: Rig, names: readonly Name[]) {
  const [lead, ...others] = names.map((name) => placed(rig[name].at));
  return (r: number, x: number, y: number): Record<Name, Key> => {
    const turn = ((r - lead.r) * Math.PI) / 180;
    const [cos, sin] = [Math.cos(turn), Math.sin(turn)];
    const keys = [lead, ...others].map((part): Key => {
      const [right, down] = [part.x - lead.x, part.y - lead.y];
      return { r: part.r + r - lead.r, x: x + right * cos - down * sin, y: y + right * sin + down * cos };
    });
    return Object.fromEntries(names.map((name, i) => [name, keys[i]])) as Record<Name, Key>;
  };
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

/** Where a part that rests at `rest` lies when it is shifted. */
export function shifted(rest: Placement = [0, 0], shift: Shift = rest): Placement | Course {
  if (0 in shift) return shift as Placement | Course;
  if (Object.keys(shift).every(Number)) return { 0: rest, ...(shift as Course) };
  const { x, y, sx, sy, r, kx, ky, rx, ry } = { ...placed(rest), ...(shift as Key) };
  return [x, y, sx, sy, r, kx, ky, rx, ry];
}

/** It starts from home, and ends there with the last beat. */
const upAndBack = (rest: Placement, high: Key, beat: readonly number[], home = rest): Course =>
  Object.fromEntries([
    [0, { ...placed(home), ease: 'inOut' }],
    ...beat.map((frame, turn) => {
      const low = turn === beat.length - 1 ? home : rest;
      return [frame, { ...(turn % 2 === 0 ? high : placed(low)), ease: 'inOut' }] as const;
    }),
  ]);
