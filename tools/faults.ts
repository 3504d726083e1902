/** Looks over the whole library for mistakes: what a typing error does to a symbol shows in one of these. */
import { pictures, sizes } from '../game/craft/pictures';
import type { GameSymbol, Layer } from '../game/craft/symbol';
import { library } from '../game/library';
import { boundsOf, type Rect } from '../stage';
import { timelineOf } from '../stage/timeline';
import { alike, show } from './lone-stage';
import { type Fault, motionFaults } from './motion';

/** How far a computed extent may lie from the stated one, in the symbol's own units. */
const tolerance = 1.5;

/** What is wrong with a symbol. */
export function examine(name: string): string[] {
  const symbol = library[name];
  const inLayers = symbol.layers.flatMap((_, layer) => layerFaults(symbol, layer));
  const faults = [...inLayers, ...motionFaults(symbol)].map(
    ({ layer, fault }) => `layer ${layer} (${layerName(symbol.layers[layer])}): ${fault}`,
  );
  const frames = symbol.frames ?? 1;
  for (const [label, frame] of Object.entries(symbol.labels ?? {}))
    if (frame >= frames) faults.push(`label '${label}' is on frame ${frame} of ${frames}`);
  for (const frame of Object.keys(symbol.scripts ?? {}))
    if (Number(frame) >= frames) faults.push(`a script is on frame ${frame} of ${frames}`);
  return [...faults, ...boundsFaults(name)];
}

/** Pictures that no symbol shows. */
export function unshown(): string[] {
  const shown = new Set(Object.values(library).flatMap(({ layers }) => layers.map(({ part }) => part)));
  return Object.keys(pictures).filter((picture) => !shown.has(picture));
}

const layerName = ({ name, part, mask, words }: Layer) => name ?? part ?? mask ?? words?.say ?? 'shape';

function layerFaults(symbol: GameSymbol, layer: number): Fault[] {
  const { part, at, on, still, synched, play, inside, mask, words, shape } = symbol.layers[layer];
  const faults: string[] = [];
  const frames = symbol.frames ?? 1;
  if (part === undefined && !shape && !words) faults.push('shows nothing');
  if (part && !library[part] && !Object.hasOwn(sizes, part)) faults.push(`there is no '${part}'${hintFor(part)}`);
  const keys = at && !Array.isArray(at) ? Object.keys(at).map(Number) : [];
  const spans = typeof on === 'number' ? [on] : (on?.flat() ?? []);
  const late = [...keys, ...spans].find((frame) => frame >= frames);
  if (late !== undefined) faults.push(`names frame ${late} of ${frames}`);
  const child = part === undefined ? undefined : library[part];
  if (child) {
    const drawn = framesDrawn(child);
    const { plays } = timelineOf(symbol).tracks[layer];
    const picks = plays.flatMap(({ play }) => (typeof play === 'object' && 'still' in play ? play.still : []));
    const empty = picks.find((pick) => !drawn.includes(pick));
    if (empty !== undefined) faults.push(`picks frame ${empty}, which draws nothing. There are ${drawn.join(', ')}`);
    if (library[`${part} loop`] && plays.some(({ play }) => play !== 'free'))
      faults.push(`picks a frame in vain: '${part} loop' moves on each. Leave the pick out, or show that loop alone`);
  } else if ((still ?? synched ?? play) !== undefined && part && Object.hasOwn(sizes, part))
    faults.push('a picture has no frames');
  if (inside && !symbol.layers.some((layer) => layer.mask === inside)) faults.push(`no outline '${inside}' to clip it`);
  if (mask && !shape) faults.push('an outline is a shape');
  return faults.map((fault) => ({ layer, fault }));
}

function framesDrawn(symbol: GameSymbol): number[] {
  const { frames, tracks } = timelineOf(symbol);
  const all = Array.from({ length: frames }, (_, frame) => frame);
  return all.filter((frame) => tracks.some(({ mask, shown }) => !mask && (!shown || shown[frame])));
}

function boundsFaults(name: string): string[] {
  const { bounds } = library[name];
  const missing: string[] = [];
  const { stage, clip } = show(name, missing);
  // A pose sheet may begin with empty frames: then its first drawing counts.
  let seen: Rect | undefined;
  for (let frame = 0; frame < clip.totalFrames && !seen; frame++) {
    stage.tick();
    seen = bounds === null && frame ? undefined : boundsOf(clip);
  }
  // Without a part that doesn't exist the extent is too small. Its layer tells of it.
  if (missing.length) return missing.filter((text) => !text.includes('has no part'));
  if (bounds === undefined) return ['states no bounds'];
  if (!bounds || !seen) return bounds || seen ? [`states ${text(bounds)} but shows ${text(seen)}`] : [];
  const off = Math.max(...edges(bounds).map((edge, i) => Math.abs(edge - edges(seen)[i])));
  return off > tolerance ? [`states ${text(bounds)} but shows ${text(seen)}, ${off.toFixed(1)} apart`] : [];
}

const edges = ([x, y, width, height]: Rect) => [x, y, x + width, y + height];
const text = (rect: Rect | null | undefined) =>
  rect ? `[${rect.map((n) => Math.round(n * 10) / 10).join(', ')}]` : 'nothing';

export const hintFor = (part: string) => alike(part, [...Object.keys(library), ...Object.keys(sizes)]);
