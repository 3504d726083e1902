/** Hands that never leave their wrists, and arms that run on through all the passes of a clip. */
import { placed } from '../../stage';
import { eachFrame, matrixAt } from './places';
import type { Course, GameSymbol, Layer, Placement, Rect } from './symbol';

/** How often a clip repeats. */
export interface Passes {
  times: number;
  /** Frames from the start of a pass to its peak, and to the start of the next pass. */
  half: number;
  length: number;
}

interface Sway {
  base: Placement;
  peak: Placement;
  /** Where the part comes from and goes to in the end, in place of its base. */
  from?: Placement;
  to: Placement;
}

/**
 * Such an arm is a clip of its own, so that it can go up in the first pass and come down in the last. In each pass it goes
 * from its base to a peak and back.
 */
export const throughPasses = ({ times, half, length }: Passes, { base, peak, from = base, to }: Sway): Course => ({
  0: { ...placed(from), ease: 'inOut' },
  ...Object.fromEntries(
    Array.from({ length: times }, (_, pass) => [
      [pass * length + half, peak],
      [(pass + 1) * length, base],
    ]).flat(),
  ),
  [(times - 1) * length + half]: { ...placed(peak), ease: 'inOut' },
  [times * length]: to,
});

/**
 * The way of a hand that never leaves its forearm: between its keyframes it swings with it. A keyframe that names no
 * place only turns the hand on its wrist.
 */
export function onWrist(hand: Course, forearm: Course, frames: number): Course {
  const lies = eachFrame(forearm, frames).map(matrixAt);
  const places = eachFrame(hand, frames);
  const wrists = Object.entries(hand).flatMap(([frame, key]) => {
    if (!(key === 'rest' || 0 in key || 'x' in key || 'y' in key)) return [];
    const { x, y } = lies[Number(frame)].applyInverse(places[Number(frame)]);
    return [[frame, { x, y }]];
  });
  const joined = eachFrame(Object.fromEntries(wrists), frames).map((wrist, frame) => lies[frame].apply(wrist));
  return { ...places.map((place, frame) => ({ ...place, x: joined[frame].x, y: joined[frame].y })) };
}

/**
 * The hands of a sheet, all on the wrist of its first one, so that they can take turns on the same arm: by frame, where the
 * wrist lies in the drawing, and by how many degrees it turns to go on from the forearm.
 */
export function onSameWrist(
  hands: string,
  bounds: Rect,
  [x, y]: readonly [x: number, y: number],
  others: Readonly<Record<number, readonly [x: number, y: number, r: number]>>,
): GameSymbol {
  const picks = Object.keys(others).map(Number);
  const turned = picks.map((pick): Layer => {
    const [left, top, r] = others[pick];
    return { part: hands, still: pick, on: pick, at: [x, y, 1, 1, r, 0, 0, left, top] };
  });
  return {
    frames: Math.max(...picks) + 1,
    bounds,
    layers: [{ part: hands, still: 0, on: [0, picks[0] - 1] }, ...turned],
  };
}
