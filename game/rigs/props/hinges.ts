/** Doors that turn on their hinges, drawn in perspective. */
import { reshaped } from '../../craft/outlines';
import type { Point } from '../../craft/places';
import type { Shape } from '../../craft/symbol';

export interface Hinges {
  /** Where they are, from left to right. */
  x: number;
  /** The point at which lines into the depth of the room meet. */
  eye: Point;
  /** How much larger things look for each unit that they are nearer than the hinges. */
  grows: number;
}

/**
 * A door as it is drawn flat to the viewer, turned towards him by so many degrees. Its paths consist of lines and curves
 * between absolute points.
 */
export const turnedTo =
  (degrees: number, { x: hinge, eye: [across, up], grows }: Hinges) =>
  (shape: Shape): Shape => {
    const angle = (degrees * Math.PI) / 180;
    const turn = (x: number, y: number) => {
      const larger = 1 / (1 - grows * Math.abs(x - hinge) * Math.sin(angle));
      return { x: across + (hinge + (x - hinge) * Math.cos(angle) - across) * larger, y: up + (y - up) * larger };
    };
    return { ...shape, path: reshaped(shape.path, turn) };
  };
