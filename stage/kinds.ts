/** Short forms for the kinds of symbol that come by the dozen. */
import type { ClipSymbol, Course, Layer, Placement, Rect } from './symbol';

/** One picture or part, placed once. */
export function part<Game>(name: string, at: Placement, bounds: Rect): ClipSymbol<Game> {
  return { bounds, layers: [{ part: name, at }] };
}

/** What a frame of a sheet or holder shows, back to front: a part and its place. */
export type Shown = readonly [part: string, at: Placement];

/**
 * A pose sheet: each frame is another drawing of the same thing, picked by whoever places it.
 * Frames that are not named draw nothing.
 */
export function sheet<Game>(
  frames: number,
  bounds: Rect,
  drawings: Readonly<Record<number, Shown | readonly Shown[]>>,
): ClipSymbol<Game> {
  const layers: Layer[] = [];
  for (const [frame, drawing] of Object.entries(drawings)) {
    const shown = (typeof drawing[0] === 'string' ? [drawing] : drawing) as readonly Shown[];
    for (const [name, at] of shown) layers.push({ part: name, at, on: Number(frame) });
  }
  return { frames, bounds, layers };
}

/** Poses and returns to the first keyframe on `back`, as breathing, nodding and swaying do. */
export function sway(rest: Placement, peak: number, there: Course[number], back: number): Course {
  return { 0: rest, [peak]: there, [back]: 'rest' };
}
