/** How a character goes from pose to pose in clips that are more than a sway. */
import { type Ease, placed } from '../../stage';
import { isPlacement } from './places';
import { type Rig, type Shift, shifted } from './rig';
import type { Course, GameSymbol, Key, Layer, Placement, Rect, Scripts } from './symbol';

/** What differs from the first pose, part by part. */
export type Pose = Readonly<Record<string, Key>>;

/** The frame on which she has reached a pose, and how her way to the next one eases. */
export type Beat = readonly [frame: number, pose: Pose, ease?: Ease];

type Drawing = Partial<Omit<Layer, 'at'>>;

/** Parts that the clip shows otherwise than the rig, and parts of its own. */
export type Change = Drawing & {
  /** The part's first place. With keyframes, it follows them instead of the beats. */
  at?: Shift;
  /** Several drawings that take turns in this place. */
  turns?: readonly Drawing[];
};

interface Scene {
  bounds: Rect;
  change?: Readonly<Record<string, Change>>;
  /** The last beat is the last frame. */
  beats: readonly Beat[];
  /** The order of all layers from back to front, where it isn't the rig's. */
  order?: readonly string[];
  labels?: GameSymbol['labels'];
  scripts?: Scripts;
}

export function act(rig: Rig, { bounds, change = {}, beats, order, labels, scripts }: Scene): GameSymbol {
  const names = order ?? [...new Set([...Object.keys(rig), ...Object.keys(change)])];
  const layers = names.flatMap((name): Layer[] => {
    const { at: shift, turns = [{}], ...drawing } = change[name] ?? {};
    const first = shifted(rig[name]?.at, shift);
    const moves = beats.some(([, pose]) => name in pose);
    const at = isPlacement(first) && moves ? course(first, name, beats) : first;
    return turns.map((turn) => ({ ...rig[name], ...drawing, ...turn, at }));
  });
  return { frames: beats[beats.length - 1][0] + 1, bounds, layers, labels, scripts };
}

function course(first: Placement, name: string, beats: readonly Beat[]): Course {
  const rest = placed(first);
  return Object.fromEntries(beats.map(([frame, pose, ease]) => [frame, { ...rest, ...pose[name], ease }]));
}
