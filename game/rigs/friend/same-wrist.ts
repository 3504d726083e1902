/** Bimsy's hands are drawn on sheets, each with its wrist in another place. */
import type { GameSymbol, Layer, Rect } from '../../craft/symbol';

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
