/** The cloud in which thoughts are shown. What is too large for it is cut off at its inner edge. */
import bubble from '../../../art/bubble/_259.thought-bubble.svg?raw';
import type { Layer, Rect, Shape } from '../../library/symbol';
import { pathsOf } from '../../rigs/outlines';

// The picture's first path is the little clouds that lead to it. Its line stays whole: the outline is a bit smaller.
const inside: Shape = {
  path: pathsOf(bubble)[1],
  at: [
    [-100.8, -82.9, 0.691, 0.691],
    [147, 99, 0.975, 0.965, 0, 0, 0, 147, 99],
  ],
  fill: '#fff',
};

/** The cloud itself, and the outline that cuts off what lies `inCloud` on the given frames. */
export const cloud = (on: Layer['on']): readonly Layer[] => [
  { part: 'hintshapecopy', at: [0.2, -1.3, 1, 1, 0, 0, 0, -0.3, 0.3] },
  { mask: 'cloud', shape: inside, on },
];

export const inCloud = (layer: Layer): Layer => ({ ...layer, inside: 'cloud' });

/** Lines of text, to be read in a mirrored bubble. */
export const lettering = (say: string, on: number, box: Rect = [-75, -58, 150, 96], x = 0): Layer => ({
  words: { say, box, size: 17, fill: '#000', leading: 1 },
  at: [x, 0, -1],
  on,
});
