/** Thought bubbles: each grows out of somebody's head and shows her wish in a cloud. */
import bubble from '../../art/bubble/_259.thought-bubble.svg?raw';
import { moved, pathsOf } from './outlines';
import { clip, type GameSymbol, type Layer, type Rect, type Shape } from './symbol';

// The cloud's inner edge. The picture's first path is the little clouds that lead to it. Its line stays whole: this
// outline is a bit smaller.
const inside: Shape = {
  path: pathsOf(bubble)[1],
  at: [
    [-100.8, -82.9, 0.691, 0.691],
    [147, 99, 0.975, 0.965, 0, 0, 0, 147, 99],
  ],
};

/** The cloud itself, and the outline that cuts off what lies `inCloud` and is too large for it on the given frames. */
export const cloud = (on: Layer['on']): readonly Layer[] => [
  { part: 'hintshapecopy', at: [0.2, -1.3, 1, 1, 0, 0, 0, -0.3, 0.3] },
  { mask: 'cloud', shape: inside, on },
];

/** A cloud that is wide enough for words. Its lines stay as thin as those of the picture. */
const [trail, body] = pathsOf(bubble).map((path) => moved(path, [-100.8, -82.9, 0.691, 0.691]));
const line = { stroke: '#6F8DBB', width: 2.1 };
export const wideCloud: readonly Shape[] = [
  { ...line, path: trail, fill: '#fff' },
  {
    ...line,
    path: moved(body, [95, 52, 1.84, 1.2, 0, 0, 0, 95, 48]),
    fill: {
      centre: [-76, -26],
      radius: 190,
      stops: [
        [0, '#fff'],
        [0.75, '#fff'],
        [1, '#D3E6F7'],
      ],
    },
  },
];

export const inCloud = (layer: Layer): Layer => ({ ...layer, inside: 'cloud' });

/** Lines of text, to be read in a mirrored bubble. */
export const lettering = (say: string, on: number): Layer => ({
  words: { say, box: [-75, -58, 150, 96], size: 17, fill: '#000', leading: 1 },
  at: [0, 0, -1],
  on,
});
/** The same for a bubble that isn't. */
export const upright = (say: string, on: number): Layer => ({ ...lettering(say, on), at: [0, 0] });

/** What somebody thinks of, a frame for each thing. On the first one it is nothing. */
export const thoughts = (pictures: Pick<GameSymbol, 'frames' | 'labels' | 'layers' | 'stops'>): GameSymbol => ({
  bounds: [-100.8, -82.9, 205.4, 166],
  stops: 0,
  ...pictures,
});

/** The bubble that shows them. It grows out of her head, from that size on. Once it is open, her wish can be met. */
export const thoughtBubble = (
  pictures: string,
  opened: 'actHintH' | 'actHintM' | 'actHintF',
  smallest: number,
  bounds: Rect,
) =>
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
    scripts: { 4: ({ game }) => game[opened]() },
  });
