/**
 * Doors, drawers and lids that open and shut. Each place in which such a thing rests is a part with a name, which also
 * shows the way there. In pictures of it, and when a scene begins, nothing moves.
 */
import { clip, type Layer, type Rect, type Script } from '../../craft/symbol';
import type { Clip } from '../../game';

/** Once it has been seen it rests on the second frame. The way there follows. */
const [seen, way] = [1, 2];

/** What is drawn at rest, if anything, and on each tick of the way there. */
export const comesToRest = (bounds: Rect | null, rest: readonly Layer[], ...ticks: readonly (readonly Layer[])[]) =>
  clip({
    frames: way + ticks.length,
    bounds,
    stops: seen,
    layers: [
      ...rest.map((layer) => ({ ...layer, on: [0, seen] as const })),
      ...ticks.flatMap((layers, tick) => layers.map((layer) => ({ ...layer, on: way + tick }))),
    ],
  });

/** It sets out for there. */
export const getsThere = (place: Clip): void => place.gotoAndPlay(way);

/** It does so if it has just been seen to rest in the other place. */
export const goes =
  (from: string, to: string): Script =>
  ({ self }) => {
    if (self.part(from).currentFrame) getsThere(self.part(to));
  };
