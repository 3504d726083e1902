/** Zuli's eyes in a clip during which they look here and there. */
import { clip, type GameSymbol, type Layer, type Rect } from '../../craft/symbol';
import { left, right } from './quarter/eye';

/** The frame from which on these eyes show, and how they play. */
type Look = readonly [from: number, eyes: string, play?: Layer['play']];

const looksAround =
  (bounds: Rect) =>
  (frames: number, looks: readonly Look[]): GameSymbol =>
    clip({
      frames,
      bounds,
      layers: looks.map(([from, part, play], i) => ({ part, play, on: [from, (looks[i + 1]?.[0] ?? frames) - 1] })),
    });

/** From the front, and in the three-quarter view. */
export const bothEyes = looksAround([-48.9, -24.7, 91.4, 47.3]);
export const leftEyeLooks = looksAround(left.bounds);
export const rightEyeLooks = looksAround(right.bounds);
