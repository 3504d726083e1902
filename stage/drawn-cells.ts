/**
 * Tells where a picture is drawn and where it is see-through, without decoding it: a tap counts on drawn pixels only.
 * The build lays a grid over each picture and notes in which cells anything is drawn.
 */
import type { Pictures } from './drawing';

/** By picture: the width of its grid, and row by row how many cells are empty, drawn, empty again and so on. */
export type DrawnCells = Record<string, { columns: number; cells: readonly number[] }>;

/** Side of a cell in picture pixels. A small finger needs no finer edge. */
export const cellSize = 4;

/** Gives what tells whether a picture draws anything at a point, in its own pixels. An unknown picture never does. */
export const readDrawnCells =
  (data: DrawnCells): Pictures['covers'] =>
  (id, x, y) => {
    if (!Object.hasOwn(data, id)) return false;
    const { columns, cells } = data[id];
    const column = Math.floor(x / cellSize);
    const row = Math.floor(y / cellSize);
    if (column < 0 || row < 0 || column >= columns) return false;
    let before = row * columns + column;
    let run = 0;
    while (before >= cells[run]) before -= cells[run++];
    return run % 2 === 1;
  };
