import { matrixOf } from '../../stage';
import type { Placement } from './symbol';

/** The outlines in a picture, from back to front, so that what the game draws itself is cut from the same cloth. */
export const pathsOf = (svg: string): string[] => [...svg.matchAll(/<path[^>]*? d="([^"]+)"/g)].map(([, path]) => path);

/** The same outline, whose points are all absolute, in another place. */
export function moved(path: string, to: Placement): string {
  const matrix = matrixOf(to);
  return path.replace(/(-?\d*\.?\d+) ?(-?\d*\.?\d+)/g, (_, x, y) => {
    const point = matrix.apply({ x: Number(x), y: Number(y) });
    return ` ${point.x.toFixed(1)} ${point.y.toFixed(1)}`;
  });
}
