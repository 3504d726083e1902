/**
 * Tells where a picture is drawn and where it is see-through, without decoding it: a tap counts on drawn pixels only.
 * The build lays a grid over each picture and keeps one bit for each cell.
 */
import type { Pictures } from './drawing';

/** By picture: the width of its grid, and the cells row by row, eight to a byte, lowest bit first, in base64. */
export type DrawnCells = Record<string, { columns: number; cells: string }>;

/** Side of a cell in picture pixels. A small finger needs no finer edge. */
export const cellSize = 4;

/** Gives what tells whether a picture draws anything at a point, in its own pixels. An unknown picture never does. */
export function readDrawnCells(data: DrawnCells): Pictures['covers'] {
  const read = new Map<string, Uint8Array>();
  const bytesOf = (id: string) => {
    const bytes = read.get(id) ?? Uint8Array.from(atob(data[id].cells), (char) => char.charCodeAt(0));
    read.set(id, bytes);
    return bytes;
  };
  return (id, x, y) => {
    const column = Math.floor(x / cellSize);
    const row = Math.floor(y / cellSize);
    if (!Object.hasOwn(data, id) || column < 0 || row < 0 || column >= data[id].columns) return false;
    const cell = row * data[id].columns + column;
    return ((bytesOf(id)[cell >> 3] >> (cell & 7)) & 1) === 1;
  };
}
