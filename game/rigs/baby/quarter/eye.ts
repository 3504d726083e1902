/** One eye of Zuli's in the three-quarter view, ready to look about and to blink. Left and right are the viewer's. */
import leftOpen from '../../../../art/baby-quarter/_56.left-eye-open.svg?raw';
import leftHalf from '../../../../art/baby-quarter/_57.left-eye-half-shut.svg?raw';
import rightOpen from '../../../../art/baby-quarter/_61.right-eye-open.svg?raw';
import rightHalf from '../../../../art/baby-quarter/_62.right-eye-half-shut.svg?raw';
import { type Blink, blink, brow, eyeSet, type Lids, lid } from '../../../craft/eyes';
import { type Shift, shifted } from '../../../craft/rig';
import { centred, type GameSymbol, type Key, type Layer, type Placement, type Rect } from '../../../craft/symbol';

export const EyePatch3411 = centred('_56', 0.279);
export const EyePatch3412 = centred('_57', 0.279);
export const EyePatch3413 = centred('_59', 0.279);
export const EyePatch3421 = centred('_61', 0.336);
export const EyePatch3422 = centred('_62', 0.336);
export const EyePatch3423 = centred('_63', 0.336);

/** How a brow rests, and how it sinks with the lids. */
type Brow = readonly [rest: Placement, half: Key, shut: Key];

interface Eye {
  lids: Lids;
  ball: Placement;
  calm: Brow;
  frown: Brow;
  angry: Brow;
  bounds: Rect;
}

export const left: Eye = {
  lids: {
    open: lid({ EyePatch3411 }, [[0.5, -1.4]], leftOpen),
    half: lid({ EyePatch3412 }, [[1.1, -1.3]], leftHalf),
    shut: lid({ EyePatch3413 }, [[2.7, -1]]),
  },
  ball: [3.6, 6.9],
  calm: [[3, -38.4], { x: 2.9, y: -37.2 }, { x: 2.4, y: -34.5 }],
  // Low enough to show below her fringe.
  frown: [
    [4.2, -34.5, 1, 1, 0, 176.3, -3.7],
    { x: 4, y: -33.4, kx: 175.5, ky: -4.5 },
    { x: 3.7, y: -31.6, kx: 175.8, ky: -4.2, rx: 0.1 },
  ],
  angry: [[4, -33, 0.386, 0.386, 14, 0, 0, 47, 12], { y: -32 }, { y: -30 }],
  bounds: [-25.8, -42.4, 52.7, 67.4],
};

/** The poses mirror it, so that its numbers run the other way. */
export const right: Eye = {
  lids: {
    open: lid({ EyePatch3421 }, [[0, 0]], rightOpen),
    half: lid({ EyePatch3422 }, [[0.8, 0]], rightHalf),
    shut: lid({ EyePatch3423 }, [[0.8, 0.2]]),
  },
  ball: [7, 8.1, 0.981, 1, 0, 13.7, -168.7, -0.3, 0.1],
  calm: [[3, -38.4], { x: 3.1, y: -37.2, sx: 0.99 }, { x: 3, y: -35, sx: 0.99, r: -0.7 }],
  frown: [[3.7, -36.7, 1, 1, 0, 172.3, -7.7], { y: -36.3 }, { y: -33.5 }],
  angry: [[4, -34, 0.386, 0.386, 14, 0, 0, 47, 12], { y: -33 }, { y: -31 }],
  bounds: [-26.6, -42.4, 53.1, 68.8],
};

interface Look {
  /** Where the eyeball goes; ahead, if left out. It jumps from place to place. */
  ball?: Shift;
  eyeball?: string;
  brow?: 'calm' | 'frown' | 'angry';
  frames?: number;
  times?: Blink;
  bounds?: Rect;
  /** What lies over the eye. */
  front?: readonly Layer[];
}

export function eye(
  side: Eye,
  {
    ball,
    eyeball = 'EyeBall2',
    brow: mood = 'calm',
    frames = 40,
    times = [4, 7, 10],
    bounds = side.bounds,
    front = [],
  }: Look = {},
): GameSymbol {
  const [rest, ...lowered] = side[mood];
  return eyeSet({
    whose: 1,
    frames,
    bounds,
    lids: blink(times, side.lids),
    balls: [{ part: eyeball, at: shifted(side.ball, ball), jumps: true }],
    front: [brow(mood === 'angry' ? '_360' : 'Eyebrow2', rest, times, lowered), ...front],
  });
}

/** Squeezed to an arch with laughter; now and then she peeps out. */
export function laughingEye(side: Eye, size: number, bounds: Rect): GameSymbol {
  const { open, half } = side.lids;
  const [[x, y]] = open.at;
  return eyeSet({
    frames: 56,
    bounds,
    lids: { 0: { part: 'laughingLid', picture: open.picture, at: [[x, y, size, size]] }, 38: open, 54: half },
    balls: [{ part: 'EyeBall2', at: side.ball }],
    front: [{ part: 'Eyebrow2', at: side.calm[0] }],
  });
}
