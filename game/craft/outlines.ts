import type { PointData } from 'pixi.js';
import { matrixOf } from '../../stage';
import type { Placement } from './symbol';

/** The outlines in a picture, from back to front, so that what the game draws itself is cut from the same cloth. */
export const pathsOf = (svg: string): string[] => [...svg.matchAll(/<path[^>]*? d="([^"]+)"/g)].map(([, path]) => path);

/** The same outline with each of its points, which are all absolute, moved to where it is told. */
export const reshaped = (path: string, move: (x: number, y: number) => PointData): string =>
  path.replace(/(-?\d*\.?\d+)[ ,]?(-?\d*\.?\d+)/g, (_, left, top) => {
    const { x, y } = move(Number(left), Number(top));
    return ` ${x.toFixed(1)} ${y.toFixed(1)}`;
  });

/** The whole outline in another place. */
export const moved = (path: string, to: Placement): string => reshaped(path, (x, y) => matrixOf(to).apply({ x, y }));
