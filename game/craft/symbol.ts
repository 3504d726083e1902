/** The words in which this game's symbols are written. */
import { type ClipSymbol, type Flows, type Layer, matrixOf, type Placement, type Rect, rectAround } from '../../stage';
import type { Game } from '../game';
import { type PictureId, pictures } from './pictures';

export type { Course, Key, Layer, Placement, Rect, Shape } from '../../stage';

/** How a picture lies, in the order of a placement; a single scale serves both ways. */
type SizeAndTurn = [sx: number, sy?: number, r?: number, kx?: number, ky?: number];

export type GameSymbol = ClipSymbol<Game> & {
  /** What the library shows in place of its layers: it runs on, however often the clip itself begins anew. */
  loop?: ClipSymbol<Game>;
};
export type Scripts = NonNullable<GameSymbol['scripts']>;
export type Script = Scripts[number];

/** A timeline of its own. */
export const clip = (symbol: GameSymbol): GameSymbol => symbol;

/**
 * A clip whose layers are worked out when they are first asked for: there are hundreds of clips, and the title shows ten.
 * Once the stage has made a timeline of them, the memory may have them back.
 */
export function later(symbol: Omit<GameSymbol, 'layers'>, work: () => GameSymbol['layers']): GameSymbol {
  let known: WeakRef<GameSymbol['layers']> | undefined;
  return {
    ...symbol,
    get layers() {
      const layers = known?.deref() ?? work();
      known = new WeakRef(layers);
      return layers;
    },
  };
}

/** One picture or part, placed once. The extent of a picture follows from its size, if not stated. */
export const part = (name: string, at: Placement, bounds = extentOf(name, at)): GameSymbol => ({
  bounds,
  layers: [{ part: name, at }],
});

/** How a part plays that shows this frame first, runs on with its parent and then holds its last one. */
export const once = (synched: number) => ({ synched, once: true });

type Drawn = readonly [part: string, at: Placement];

/**
 * A pose sheet: each frame another drawing of the same thing, of one part or of several from back to front. Frames left
 * out draw nothing.
 */
export function sheet(
  frames: number,
  bounds: Rect,
  drawings: Readonly<Record<number, Drawn | readonly Drawn[]>>,
): GameSymbol {
  const layers = Object.entries(drawings).flatMap(([frame, drawing]) => {
    const drawn = (typeof drawing[0] === 'string' ? [drawing] : drawing) as readonly Drawn[];
    return drawn.map(([part, at]): Layer => ({ part, at, on: Number(frame) }));
  });
  return { frames, bounds, layers };
}

/** One picture, hung up at the point that lies so many per cent across and down it: the symbol's origin. */
export function hung(
  picture: PictureId,
  across: number,
  down: number,
  ...[sx, sy = sx, r = 0, kx = 0, ky = 0]: SizeAndTurn
): GameSymbol {
  const [width, height] = pictures[picture];
  return part(picture, [0, 0, sx, sy, r, kx, ky, (width * across) / 100, (height * down) / 100]);
}

/** One picture with its middle on the symbol's origin. */
export const centred = (picture: PictureId, ...lie: SizeAndTurn): GameSymbol => hung(picture, 50, 50, ...lie);

/** One picture with its top left corner on the symbol's origin. */
export const atCorner = (picture: PictureId, ...lie: SizeAndTurn): GameSymbol => hung(picture, 0, 0, ...lie);

/** The same symbol under a second name. What is worked out later stays so. */
export const copy = (symbol: GameSymbol): GameSymbol =>
  Object.defineProperties({} as GameSymbol, Object.getOwnPropertyDescriptors(symbol));

interface Holder {
  bounds: Rect | null;
  /** What each frame shows, in order: its label and the clip of the pose; either may be missing. */
  poses: readonly (readonly [label?: string, pose?: string])[];
  /** Where every pose stands. */
  at: Placement;
  /** Behind and in front of the poses. */
  behind?: readonly Layer[];
  front?: readonly Layer[];
}

/** What is on a head and isn't named here comes off it as her pose changes. */
const onHead = [
  ...['hair', 'backHair', 'frontHair', 'mouth', 'lips', 'yawn', 'nose', 'specs', 'mask', 'flour'],
  ...['eyes', 'wetEyes', 'eyesAtDoor', 'leftEye', 'rightEye', 'angryLeftEye', 'angryRightEye'],
] as const;

/** What Bimsy's parts are called where Zuli is in the same clip. */
export const bimsys = <Part extends string>(part: Part) => `bimsys ${part}` as const;

/** Arms and heads by their names in the rigs. */
const flows: Flows = {
  arms: [
    ['leftArm', 'leftForearm', 'leftHand'],
    ['rightArm', 'rightForearm', 'rightHand'],
    [bimsys('leftArm'), bimsys('leftForearm'), bimsys('leftHand')],
    [bimsys('rightArm'), bimsys('rightForearm'), bimsys('rightHand')],
  ],
  heads: [
    ['head', ...onHead],
    ['face', ...onHead],
    [bimsys('head'), ...onHead.map(bimsys)],
  ],
};

/** A pose holder: rests on one frame at a time, each showing the character in another pose. Sent about by label. */
export function holder({ bounds, poses, at, behind = [], front = [] }: Holder): GameSymbol {
  const shown = poses.flatMap(([, pose], frame) => (pose ? [{ part: pose, at, on: frame }] : []));
  const labels = poses.flatMap(([label], frame) => (label ? [[label, frame] as const] : []));
  return {
    frames: poses.length,
    bounds,
    labels: Object.fromEntries(labels),
    stops: 0,
    whole: true,
    flows,
    layers: [...behind, ...shown, ...front],
  };
}

function extentOf(picture: string, at: Placement): Rect {
  if (!Object.hasOwn(pictures, picture)) throw new Error(`'${picture}' is no picture: its bounds must be stated`);
  const [width, height] = pictures[picture as PictureId];
  return rectAround([[0, 0, width, height]], matrixOf(at));
}
