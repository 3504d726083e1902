/** The alarm clock rings for two seconds before Zuli knows what that means. Both children hear it at once. */
import type { GameSymbol, Rect } from '../../craft/symbol';

/** How long it rings, in ticks. */
export const rings = 60;

/** A child who stands there calmly, or listens if it rings as she comes into view. */
export const unlessItRings = (frames: number, bounds: Rect, calm: string, listens: string): GameSymbol => ({
  frames,
  bounds,
  layers: [],
  loop: {
    frames: 2,
    bounds,
    stops: true,
    layers: [
      { part: calm, on: 0 },
      { part: listens, on: 1 },
    ],
    scripts: {
      0: ({ self, game }) => {
        if (game.currentStep?.find('alarm')?.currentFrame === 1) self.gotoAndStop(1);
      },
    },
  },
});
