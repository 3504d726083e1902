/** Zuli's eyes as they slowly fall shut and open again, drawn from the pictures of her usual blink. */
import open from '../../../../art/baby-front/_30.baby-eye-open.svg?raw';
import shut from '../../../../art/baby-front/_32.baby-eye-shut.svg?raw';
import { mirrored } from '../../../craft/eyes';
import { pathsOf } from '../../../craft/outlines';
import { type Course, clip, type Key, type Layer, type Placement, type Rect } from '../../../craft/symbol';
import { lids } from '../front/eyes';

/** They are shut from this frame on, stay so for one more, and open the same way. */
const closed = 20;
const last = 2 * closed + 1;

const [opening, shade, openLid, openLashes] = pathsOf(open);
const [shutLid, shutLashes] = pathsOf(shut);
const dark = '#330000';

/** Lashes grow from their symbol's origin. */
const lashes = (path: string, root: readonly [x: number, y: number], bounds: Rect) =>
  clip({ bounds, layers: [{ shape: { path, at: [[0, 0, 0.196, 0.196, 0, 0, 0, ...root]], fill: dark } }] });
export const eyelead = lashes(openLashes, [50, 90], [-6.3, -6.5, 9.4, 7.7]);
export const eyeled2 = lashes(shutLashes, [48, 148], [-7.1, -2.2, 9.8, 7.8]);

const {
  picture,
  at: [left, right],
} = lids.open;
const ajar = [
  [0, closed - 1],
  [closed + 2, last],
] as const;

/** The eye at the viewer's left. */
export const sleepyEye = clip({
  frames: last + 1,
  bounds: [-14.7, -7.9, 29.8, 23.1],
  layers: [
    {
      shape: [
        { path: opening, at: [picture], fill: '#fff' },
        { path: shade, at: [picture], fill: '#BFD5EA' },
      ],
      on: ajar,
    },
    { mask: 'opening', shape: { path: opening, at: [picture] } },
    { part: 'EyeBall', at: [2.7, 4.9], inside: 'opening', on: ajar },
    ...Array.from({ length: closed + 1 }, (_, frame) => lid(frame)),
    {
      part: 'eyelead',
      at: thereAndBack(0, [-8.4, -0.7], 8, { y: 3.9, sy: 0.3 }),
      on: [
        [0, 8],
        [last - 8, last],
      ],
    },
    { part: 'eyeled2', at: thereAndBack(9, [-8.8, 4.5, 1, 0.3], closed, { y: 10.7, sy: 1 }), on: [9, last - 9] },
  ],
});

export const Eyefrontsleeping2 = clip({
  frames: last + 1,
  bounds: [-45.3, -22.7, 84.2, 42.2],
  layers: [
    { part: 'sleepyEye', synched: 0, at: left },
    { part: 'sleepyEye', synched: 0, at: right },
    { part: 'Eyebrow', at: thereAndBack(0, [-29.4, -19.9], closed, { y: -18.3 }) },
    { part: 'Eyebrow', at: thereAndBack(0, mirrored(22.8, -19.9), closed, { y: -18.3 }) },
  ],
});

/** She can hardly keep them open: her lids sink, and she lifts them again. */
export const drowsyEyes = clip({
  frames: 80,
  bounds: [-45.3, -22.7, 84.2, 42.2],
  layers: [
    {
      part: 'Eyefrontsleeping2',
      still: { 0: 5, 30: 6, 34: 7, 38: 8, 41: 9, 44: 10, 47: 11, 50: 12, 58: 10, 60: 8, 62: 6, 64: 4, 70: 5 },
    },
  ],
});

function thereAndBack(from: number, rest: Placement, to: number, there: Key): Course {
  return { [from]: rest, [to]: there, [last - to]: there, [last - from]: 'rest' };
}

/**
 * The lid on its way down: the skin from where it was, and its edge. Both pictures draw the edge with the same strokes,
 * the upper line first.
 */
function lid(frame: number): Layer {
  const [up, down] = [openLid, shutLid].map((path) => (path.match(/[\d.]+/g) ?? []).map(Number));
  const edge = up.map((start, i) => start + ((down[i] - start) * frame) / closed);
  // The skin ends beneath the edge, or it would peep out below.
  const skin = [...up.slice(0, 14), ...edge.slice(14).map((n, i) => (i % 2 ? n - 5 : n))];
  return {
    shape: [
      { path: curve(skin), at: [picture], fill: '#FDE7DA' },
      { path: curve(edge), at: [picture], fill: dark },
    ],
    on: [
      [frame, frame],
      [last - frame, last - frame],
    ],
  };
}

function curve([x, y, ...others]: number[]): string {
  return `M${x} ${y}C${others.join(' ')}Z`;
}
