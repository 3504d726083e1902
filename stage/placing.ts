/** The nine numbers of a placement as the display list knows them. */
import { type Container, Matrix } from 'pixi.js';
import type { Lie, Placement, Showing } from './symbol';
import { isPlacement, placed } from './timeline';

const radians = Math.PI / 180;

/** Writes one number. Skews keep their own field, so that a script can cancel a mirror by a negative scale. */
export function put(child: Container, number: keyof Showing, value: number): void {
  switch (number) {
    case 'x':
      child.x = value;
      break;
    case 'y':
      child.y = value;
      break;
    case 'sx':
      child.scale.x = value;
      break;
    case 'sy':
      child.scale.y = value;
      break;
    case 'r':
      child.rotation = value * radians;
      break;
    case 'kx':
      child.skew.x = -value * radians;
      break;
    case 'ky':
      child.skew.y = value * radians;
      break;
    case 'rx':
      child.pivot.x = value;
      break;
    case 'ry':
      child.pivot.y = value;
      break;
    case 'alpha':
      child.alpha = value;
      break;
  }
}

export function matrixOf(at: Placement | Lie): Matrix {
  const { x, y, sx, sy, r, kx, ky, rx, ry } = isPlacement(at) ? placed(at) : at;
  return new Matrix().setTransform(x, y, rx, ry, sx, sy, r * radians, -kx * radians, ky * radians);
}
