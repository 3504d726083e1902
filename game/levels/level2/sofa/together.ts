/** Zuli and Bimsy in one clip: side by side on the sofa, and on the floor before it once they have jumped down. */
import { eachFrame } from '../../../craft/places';
import type { Rig } from '../../../craft/rig';
import {
  bimsys,
  type Course,
  type GameSymbol,
  type Layer,
  later,
  type Placement,
  type Rect,
  type Scripts,
} from '../../../craft/symbol';

/** Where their figures stand, and how many times as large. */
export const onSofa = { zuli: [0, 0, 1, 1], bimsy: [221.8, 49.8, 1.511, 1.511] } as const;
export const onFloor = { zuli: [-3.1, 261.2, 1.046, 1.046], bimsy: [226.6, 316.3, 1.579, 1.579] } as const;

/** Her layers without her shadow, for clips on the floor: there the holder draws the shadows of both. */
export const unshadowed = (bimsy: Rig) => Object.keys(bimsy).filter((name) => name !== 'shadow');

interface Both {
  bounds: Rect;
  /** `onSofa`, `onFloor`, or the way from one to the other. */
  at: Readonly<Record<'zuli' | 'bimsy', Placement | Course>>;
  /** Two clips of the same length, in which each moves as if she were alone. Bimsy is in front. */
  zuli: GameSymbol;
  bimsy: GameSymbol;
  behind?: readonly Layer[];
  front?: readonly Layer[];
  scripts?: Scripts;
  /** The length of the clip, if it isn't that of their movements, which then run on however often the clip begins anew. */
  frames?: number;
  /** They make these movements only once. */
  once?: true;
}

export function sideBySide({
  bounds,
  at,
  zuli,
  bimsy,
  behind = [],
  front = [],
  scripts,
  frames,
  once,
}: Both): GameSymbol {
  const { frames: length = 1 } = zuli;
  const moving = (scripts?: Scripts) =>
    later({ frames: length, bounds, stops: once && length - 1, scripts }, () => [
      ...behind,
      ...standing(zuli, at.zuli),
      ...standing(bimsy, at.bimsy).map((layer) => ({ ...layer, role: layer.role && bimsys(layer.role) })),
      ...front,
    ]);
  return frames ? { frames, bounds, scripts, loop: moving(), layers: [] } : moving(scripts);
}

/** All that a figure is made of, brought to its place. */
function standing({ frames = 1, layers }: GameSymbol, at: Placement | Course): Layer[] {
  const places = eachFrame(at, frames);
  return layers.map((layer) => {
    const parts = eachFrame(layer.at, frames).map((part, frame) => {
      const { x, y, sx: size } = places[frame];
      return { ...part, x: x + size * part.x, y: y + size * part.y, sx: size * part.sx, sy: size * part.sy };
    });
    return { ...layer, at: { ...parts } };
  });
}
