/** The wooden fish that comes down on its cord when a level is over. It leads on. */
import { clip, type GameSymbol, type Rect } from '../../craft/symbol';

export const batharrowcopy = clip({
  bounds: [-67, -193.6, 140, 243.5],
  layers: [
    { part: '_433', at: [11.8, -193.6, 0.729, 0.689] },
    { part: 'fish', at: [3, -1.3, 1.05, 1.05] },
    {
      words: {
        say: 'What\nhappens\nnext',
        box: [-21, -29, 62, 62],
        size: 15,
        fill: '#fff',
        stroke: { colour: '#000', width: 2 },
        leading: 1.05,
      },
    },
  ],
});

/** Such a sign drops in from above, bounces once, and from then on it can be tapped. */
export const dropsIn = (sign: string, bounds: Rect = [-67, -383.4, 140, 243.5]): GameSymbol => ({
  frames: 16,
  bounds,
  labels: { end: 15 },
  stops: [0, 15],
  whole: true,
  layers: [
    {
      part: sign,
      at: {
        0: { y: -189.8, ease: 'in' },
        9: { y: 46.5, ease: 'out' },
        12: { y: 31.8, ease: 'in' },
        15: { y: 46.5 },
      },
    },
  ],
  scripts: { 15: ({ game }) => game.invite('followArrow') },
});
