/** Turns the keyframes of a layer into numbers by frame, once per symbol. */
import { type Ease, eased } from './ease';
import type { ClipSymbol, Key, Layer, Lie, Placement, Play, Shape, Showing, Span, Words } from './symbol';

const numbers = ['x', 'y', 'sx', 'sy', 'r', 'kx', 'ky', 'rx', 'ry', 'alpha'] as const satisfies (keyof Showing)[];

/** A number that the layer moves, with its value on every frame. */
interface Curve {
  number: keyof Showing;
  values: Float64Array;
}

interface PlayKey {
  frame: number;
  play: Play;
}

/** A layer ready to play. */
export interface Track {
  part?: string;
  shapes?: readonly Shape[];
  words?: Words;
  name?: string;
  role?: string;
  mask?: string;
  inside?: string;
  rest: Showing;
  curves: readonly Curve[];
  /** 1 on each frame that shows the child; undefined: all do. */
  shown?: Uint8Array;
  plays: readonly PlayKey[];
  /** By frame: which of `plays` rules, and the frame from which a synched child counts. */
  ruling?: Uint16Array;
  since?: Uint16Array;
}

export function trackOf(layer: Layer, frames: number): Track {
  const { rest, curves } = movement(layer, frames);
  const shown = presence(layer.on, frames);
  const plays = playKeys(layer);
  const changes = plays.length > 1 || plays.some((key) => typeof key.play !== 'string' && 'synched' in key.play);
  return {
    part: layer.part,
    shapes: shapesOf(layer),
    words: layer.words,
    name: layer.name,
    role: layer.role,
    mask: layer.mask,
    inside: layer.inside,
    rest,
    curves,
    shown,
    plays,
    ...(changes ? ruling(plays, shown, frames) : {}),
  };
}

/** How the child of a track lies on a frame, and how faint it is. */
export function showingOn({ rest, curves }: Track, frame: number): Showing {
  const showing = { ...rest };
  for (const { number, values } of curves) showing[number] = values[frame];
  return showing;
}

/** An outline clips by what it fills, whether or not it names a colour. */
function shapesOf({ shape, mask }: Layer): readonly Shape[] | undefined {
  const shapes = shape && ('path' in shape ? [shape] : shape);
  return mask ? shapes?.map((outline) => ({ fill: '#fff', ...outline })) : shapes;
}

function movement(layer: Layer, frames: number): { rest: Showing; curves: Curve[] } {
  const alpha = layer.alpha ?? 1;
  if (!layer.at || isPlacement(layer.at)) return { rest: { ...placed(layer.at ?? [0, 0]), alpha }, curves: [] };

  const keys: { frame: number; lie: Showing; ease?: Ease }[] = [];
  for (const [name, key] of Object.entries(layer.at)) {
    const last = keys.at(-1)?.lie ?? { ...placed([0, 0]), alpha };
    const lie = key === 'rest' ? keys[0].lie : isPlacement(key) ? { ...last, ...placed(key) } : { ...last, ...key };
    keys.push({ frame: Number(name), lie, ease: isKey(key) ? key.ease : undefined });
  }
  const curves: Curve[] = [];
  for (const number of numbers) {
    if (keys.every((key) => key.lie[number] === keys[0].lie[number])) continue;
    const values = new Float64Array(frames);
    let k = 0;
    for (let frame = 0; frame < frames; frame++) {
      while (k + 1 < keys.length && keys[k + 1].frame <= frame) k++;
      const from = keys[k];
      const to = keys[k + 1];
      const start = from.lie[number];
      const way =
        to && frame > from.frame && !layer.jumps ? eased(from.ease, (frame - from.frame) / (to.frame - from.frame)) : 0;
      values[frame] = to ? start + (to.lie[number] - start) * way : start;
    }
    curves.push({ number, values });
  }
  return { rest: keys[0].lie, curves };
}

/** Whether it stays in one place. */
export const isPlacement = (at: unknown): at is Placement => Array.isArray(at);
const isKey = (key: Placement | Key | 'rest'): key is Key => typeof key === 'object' && !Array.isArray(key);

export function placed([x, y, sx = 1, sy = 1, r = 0, kx = 0, ky = 0, rx = 0, ry = 0]: Placement): Lie {
  return { x, y, sx, sy, r, kx, ky, rx, ry };
}

function presence(on: Layer['on'], frames: number): Uint8Array | undefined {
  if (on === undefined) return undefined;
  const spans =
    typeof on === 'number' ? [[on, on]] : typeof on[0] === 'number' ? [on as Span] : (on as readonly Span[]);
  const shown = new Uint8Array(frames);
  for (const [first, last] of spans) shown.fill(1, first, last + 1);
  return shown;
}

function playKeys({ still, synched, play }: Layer): PlayKey[] {
  if (typeof still === 'number') return [{ frame: 0, play: { still } }];
  if (still) return Object.entries(still).map(([frame, pick]) => ({ frame: Number(frame), play: { still: pick } }));
  if (synched !== undefined) return [{ frame: 0, play: { synched } }];
  if (play === undefined || play === 'free') return [{ frame: 0, play: 'free' }];
  if ('still' in play || 'synched' in play) return [{ frame: 0, play: play as Play }];
  return Object.entries(play as Record<number, Play>).map(([frame, key]) => ({ frame: Number(frame), play: key }));
}

function ruling(plays: PlayKey[], shown: Uint8Array | undefined, frames: number) {
  const ruling = new Uint16Array(frames);
  const since = new Uint16Array(frames);
  let key = 0;
  let start = 0;
  for (let frame = 0; frame < frames; frame++) {
    while (key + 1 < plays.length && plays[key + 1].frame <= frame) start = plays[++key].frame;
    if (shown?.[frame] && !shown[frame - 1]) start = frame;
    ruling[frame] = key;
    since[frame] = start;
  }
  return { ruling, since };
}

/** A symbol ready to play, worked out when it is first built. */
export interface Timeline {
  frames: number;
  tracks: readonly Track[];
  stops: ReadonlySet<number>;
  /** The last one first. */
  labels: readonly (readonly [label: string, frame: number])[];
}

const timelines = new WeakMap<object, Timeline>();

export function timelineOf<Game>(symbol: ClipSymbol<Game>): Timeline {
  let timeline = timelines.get(symbol);
  if (!timeline) {
    const frames = symbol.frames ?? 1;
    const { stops = [], labels = {} } = symbol;
    const all = stops === true ? Array.from({ length: frames }, (_, frame) => frame) : [stops].flat();
    timeline = {
      frames,
      tracks: symbol.layers.map((layer) => trackOf(layer, frames)),
      stops: new Set(all as number[]),
      labels: Object.entries(labels).sort(([, a], [, b]) => b - a),
    };
    timelines.set(symbol, timeline);
  }
  return timeline;
}
