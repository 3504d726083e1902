/** Eyes that blink: lids that take turns, and eyeballs that show only inside the opening the lids leave. */
import type { Span } from '../../stage';
import type { Clip } from '../game';
import { pathsOf } from './outlines';
import type { GameSymbol, Key, Layer, Placement, Rect, Scripts, Shape } from './symbol';

interface Lid {
  /** The lid patch, a symbol that shows one picture. */
  part: string;
  /** Where that symbol places its picture. */
  picture: Placement;
  /** The eye opening in the picture; none while the eye is shut. */
  opening?: string;
  /** Where the patch stands, an entry for each eye. */
  at: readonly Placement[];
}

/** The lid of a patch, `lid({ EyeBack1 }, at, drawing)`. Its drawing tells where the eye is open; a shut one needs none. */
export function lid(patch: Readonly<Record<string, GameSymbol>>, at: Lid['at'], drawing?: string): Lid {
  const [[part, { layers }]] = Object.entries(patch);
  return { part, picture: layers[0].at as Placement, opening: drawing && openingOf(drawing), at };
}

/** The first path of a lid picture is its eye opening; the picture and the mask are cut from the same outline. */
function openingOf(svg: string): string {
  const [opening] = pathsOf(svg);
  if (!opening) throw new Error('This lid picture has no eye opening');
  return opening;
}

interface EyeSet {
  frames: number;
  bounds: Rect;
  /** The course of a blink: which lids stand from which frame on. */
  lids: Readonly<Record<number, Lid>>;
  /** The eyeballs, which hide while the eyes are shut; those that take turns say when they show. */
  balls: readonly Layer[];
  /** Brows, tears and whatever else lies in front. */
  front: readonly Layer[];
  /** Eyes on their own clock then blink now and then. Each child has a number of her own, so that two don't blink in step. */
  whose?: number;
}

export function eyeSet({ frames, bounds, lids, balls, front, whose }: EyeSet): GameSymbol {
  const stages = stagesOf(lids, frames);
  const open = stages.filter(({ lid }) => lid.opening);
  const patches = stages.flatMap(({ lid, on }) => lid.at.map((at): Layer => ({ part: lid.part, at, on })));
  const masks = open.map(
    ({ lid, on }): Layer => ({ mask: 'opening', shape: lid.at.map((at) => outline(lid, at)), on }),
  );
  const shown = open.flatMap(({ on }) => on);
  const eyeballs = balls.map((ball): Layer => ({ ...ball, inside: 'opening', on: ball.on ?? shown }));
  const scripts = whose ? nowAndThen(whose, Math.max(...Object.keys(lids).map(Number)), frames - 1) : undefined;
  return { frames, bounds, layers: [...patches, ...masks, ...eyeballs, ...front], scripts };
}

/**
 * Eyes come into view at some moment after the blink, and leave out every other one, more or less. Nothing but the tick
 * decides, so that both eyes of a face agree.
 */
function nowAndThen(whose: number, open: number, last: number): Scripts {
  const pick = (eyes: Clip, sides: number) => Math.floor(Math.abs(Math.sin(eyes.world.now * whose)) * 1e4) % sides;
  return {
    0: ({ self }) => self.gotoAndPlay(open + pick(self, last - open)),
    [last]: ({ self }) => self.gotoAndPlay(pick(self, 2) ? 1 : open),
  };
}

/** Each lid with the spans of frames on which it stands. */
function stagesOf(lids: EyeSet['lids'], frames: number): { lid: Lid; on: readonly Span[] }[] {
  const starts = Object.keys(lids).map(Number);
  const spans = starts.map((first, i) => ({ lid: lids[first], span: [first, (starts[i + 1] ?? frames) - 1] as const }));
  return [...new Set(Object.values(lids))].map((lid) => ({
    lid,
    on: spans.flatMap((turn) => (turn.lid === lid ? [turn.span] : [])),
  }));
}

const outline = (lid: Lid, at: Placement): Shape => ({
  path: lid.opening as string,
  at: [at, lid.picture],
});

/** The frame from which on these eyes show, and how they play. */
export type Look<Eyes = string> = readonly [from: number, eyes: Eyes, play?: Layer['play']];

/** Eyes that look here and there during a clip. They had better turn while they are shut. */
export const looksAround =
  (bounds: Rect) =>
  (frames: number, looks: readonly Look[]): GameSymbol => ({
    frames,
    bounds,
    layers: looks.map(([from, part, play], i) => ({ part, play, on: [from, (looks[i + 1]?.[0] ?? frames) - 1] })),
  });

/** When the eyes are half shut, shut, and open again. */
export type Blink = readonly [half: number, shut: number, open: number];

export interface Lids {
  open: Lid;
  half: Lid;
  shut: Lid;
}

/** The usual blink. */
export const blink = ([half, shut, open]: Blink, lids: Lids): EyeSet['lids'] => ({
  0: lids.open,
  [half]: lids.half,
  [shut]: lids.shut,
  [open]: lids.open,
});

/** Brows sink with the lids, by jumps: what changes when the eyes are half shut, and when they are shut. */
export const brow = (part: string, at: Placement, [half, shut, open]: Blink, lowered: readonly [Key, Key]): Layer => ({
  part,
  at: { 0: at, [half]: lowered[0], [shut]: lowered[1], [open]: 'rest' },
  jumps: true,
});

/** The other eye: the same thing mirrored. */
export const mirrored = (x: number, y: number, sx = 1, sy = 1): Placement => [x, y, sx, sy, 0, 0, 180];
