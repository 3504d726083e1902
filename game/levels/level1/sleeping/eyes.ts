/** Zuli's eyes as they slowly fall shut and open again: drawn from the lids of her usual blink. */
import open from '../../../../art/baby-front/_30.baby-eye-open.svg?raw';
import shut from '../../../../art/baby-front/_32.baby-eye-shut.svg?raw';
import { clip, type Course, type Layer, type Placement, type Shape } from '../../../library/symbol';
import { mirrored } from '../../../rigs/eyes';
import { pathsOf } from '../../../rigs/outlines';

const [opening, shade, openLid, openLashes] = pathsOf(open);
const [shutLid, shutLashes] = pathsOf(shut);

/** Frames in which they fall shut. They stay so for one more and open the same way. */
const closing = 20;

/** The outline that lies so far on the way from one to the other; both are drawn with the same strokes. */
function between(from: string, to: string, way: number): string {
  const ends = to.match(/[\d.]+/g) ?? [];
  let i = 0;
  return from.replace(/[\d.]+/g, (start) => String(Number(start) + (Number(ends[i++]) - Number(start)) * way));
}

const eyes: readonly Placement[] = [[-30, 4.5], mirrored(23.8, 4.5)];
export const picture: Placement = [-17.7, -18.6, 0.196, 0.196];
const both = (path: string, look: Partial<Shape>): Shape[] => eyes.map((eye) => ({ path, at: [eye, picture], ...look }));

const lids = Array.from({ length: closing + 1 }, (_, frame): Layer => {
  const way = frame / closing;
  return {
    shape: [
      ...both(between(openLid, shutLid, way), { fill: '#330000' }),
      ...both(between(openLashes, shutLashes, way), { fill: '#330000', stroke: '#330000', width: 1.8 }),
    ],
    on: [
      [frame, frame],
      [2 * closing + 1 - frame, 2 * closing + 1 - frame],
    ],
  };
});

export const Eyefrontsleeping2 = clip({ frames: 42, bounds: [-47.9, -22.6, 89.6, 44.8], layers: [...lids] });
