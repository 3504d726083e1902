/** Where things lie: points and angles, and where keyframes lead. */
import { type Lie, showingOn, trackOf } from '../../stage';
import type { Layer } from './symbol';

export type Point = readonly [x: number, y: number];

/** Where something lies or a course leads, frame by frame. */
export function eachFrame(at: Layer['at'], frames: number): Lie[] {
  const track = trackOf({ at }, frames);
  return Array.from({ length: frames }, (_, frame) => showingOn(track, frame));
}

const degree = Math.PI / 180;

/** The point after a turn about another one. */
export function turned([x, y]: Point, [left, top]: Point, by: number): Point {
  const [cos, sin] = [Math.cos(by * degree), Math.sin(by * degree)];
  return [left + (x - left) * cos - (y - top) * sin, top + (x - left) * sin + (y - top) * cos];
}

/** The way from one point to another. */
export function between([left, top]: Point, [x, y]: Point) {
  return { angle: Math.atan2(y - top, x - left) / degree, length: Math.hypot(x - left, y - top) };
}

/** The same angle within the turn that starts at `least`. */
export const within = (angle: number, least: number) => ((((angle - least) % 360) + 360) % 360) + least;
