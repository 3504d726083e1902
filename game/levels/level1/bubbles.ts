/** The thought bubbles of Zuli and her mother: each grows out of her head, and once it is open her wish can be met. */
import type { Game } from '../../game';
import { clip, type Rect } from '../../library/symbol';

const thoughtBubble = (pictures: string, bounds: Rect, smallest: number, opened: (game: Game) => void) =>
  clip({
    frames: 5,
    bounds,
    labels: { canAct: 4 },
    stops: [0, 4],
    layers: [
      {
        name: 'hint',
        part: pictures,
        at: {
          0: { x: 0.1, y: 0.4, sx: smallest, sy: smallest, rx: 95.7, ry: 73.4, alpha: 0 },
          4: { x: 0, sx: 0.8, sy: 0.8, rx: 95.5, ry: 73.3, alpha: 1 },
        },
      },
    ],
    scripts: { 4: ({ game }) => opened(game) },
  });

export const hintanimationthinkingzuliste01a = thoughtBubble(
  'hint01thinkingzulis01a',
  [-34.7, -27.2, 36.4, 29.4],
  0.177,
  (game) => game.actHintH(),
);
export const hintanimationthinkingmom01 = thoughtBubble(
  'hint01thinkingmom01',
  [-40, -31.4, 41.9, 33.9],
  0.204,
  (game) => game.actHintM(),
);
