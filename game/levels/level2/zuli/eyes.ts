/** Eyes that look to something else from some frames of a clip on. */
import { clip, type GameSymbol, type Layer, type Rect } from '../../../craft/symbol';
import { left, right } from '../../../rigs/baby/quarter/eye';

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

export const bothEyes = looksAround([-48.9, -24.7, 91.4, 47.3]);
export const leftEyeLooks = looksAround(left.bounds);
export const rightEyeLooks = looksAround(right.bounds);
