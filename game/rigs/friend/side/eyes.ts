/** Bimsy's eyes from the side. Sets with the same blink can take over from one another while the lids are shut. */
import open from '../../../../art/friend-side/_222.eye-white-open.svg?raw';
import half from '../../../../art/friend-side/_223.eye-half-shut.svg?raw';
import { eyeSet, lid, looksAround } from '../../../craft/eyes';
import { type Course, centred, type Layer, type Placement, type Rect } from '../../../craft/symbol';

export const Baby2Eye11 = centred('_222', 0.354);
export const Baby2Eye12 = centred('_223', 0.354);
export const Baby2Eye13 = centred('_224', 0.354);

const lids = {
  open: lid(
    { Baby2Eye11 },
    [
      [-32.8, 7.6],
      [34.7, 12.7, 0.894, 0.948, 0, 7.8, -172.4, -0.4, 0.1],
    ],
    open,
  ),
  half: lid(
    { Baby2Eye12 },
    [
      [-32.9, 8.8],
      [34.5, 13.9, 0.894, 0.947, 0, 7, -173.1, -0.4, 0.1],
    ],
    half,
  ),
  shut: lid({ Baby2Eye13 }, [
    [-32.1, 9.5],
    [34, 14.8, 0.894, 0.947, 0, 8.3, -171.9, -0.4, 0.1],
  ]),
};

const extent: Rect = [-55, -23.4, 110.7, 51.5];

/** Where a brow stands while the eyes are open, half shut and shut. */
type Brow = readonly [open: Placement, half: Placement, shut: Placement];
type Brows = readonly [left: Brow, right: Brow];
/** How far both eyeballs have moved from rest, by frame. */
type Glance = Readonly<Record<number, readonly [x: number, y: number]>>;

interface SideEyes {
  frames?: number;
  bounds?: Rect;
  /** The frame on which the lids begin to sink. */
  blink?: number;
  glance?: Glance;
  /** Or eyeballs of their own. */
  balls?: readonly Layer[];
  brows?: Brows;
  tears?: readonly Layer[];
}

const calm: Brows = [
  [
    [-27, -16.5],
    [-27.5, -14.4, 1, 1, -1.2],
    [-28.2, -11.2, 1, 1, -1.5, 0, 0, -0.1, -0.1],
  ],
  [
    [33.3, -9.7, 0.869, 0.87, 0, 13.9, -166.1, -0.1, -0.3],
    [33, -7.2, 0.869, 0.87, 0, 12.8, -167.2, -0.2, -0.4],
    [32.3, -3.7, 0.869, 0.87, 0, 11.5, -168.5, -0.1, -0.4],
  ],
];

export function sideEyes({
  frames = 46,
  bounds = extent,
  blink = 4,
  glance = { 0: [0, 0] },
  balls = [
    { part: 'EyeBallBaby2', jumps: true, at: glancing([-23.1, 10.9], glance) },
    { part: 'EyeBallBaby2', jumps: true, at: glancing([32.1, 15.5, 0.903, 0.922, 0, 0, 0, 0.1, 0.3], glance) },
  ],
  brows = calm,
  tears = [],
}: SideEyes) {
  const [sinking, shut, rising, open] = [blink, blink + 3, blink + 6, blink + 9];
  return eyeSet({
    frames,
    bounds,
    whose: 5,
    lids: { 0: lids.open, [sinking]: lids.half, [shut]: lids.shut, [rising]: lids.half, [open]: lids.open },
    balls,
    front: [
      ...brows.map(
        (brow): Layer => ({
          part: 'Baby2Eyebro',
          jumps: true,
          at: { 0: brow[0], [sinking]: brow[1], [shut]: brow[2], [rising]: brow[1], [open]: 'rest' },
        }),
      ),
      ...tears,
    ],
  });
}

const glancing = ([x, y, ...lie]: Placement, glance: Glance): Course =>
  Object.fromEntries(Object.entries(glance).map(([frame, [right, down]]) => [frame, [x + right, y + down, ...lie]]));

export const friendgirleyes = sideEyes({});

/** In a clip during which she looks here and there. */
export const bimsyLooks = looksAround(extent);

/** Up to Zuli, who blows soap bubbles. */
export const friendgirleyeszulicopy = sideEyes({ glance: { 0: [2.7, -4.5] } });

/** She waits, and glances to both sides by small jumps. */
export const friendgirleyeswatch = sideEyes({
  frames: 94,
  blink: 9,
  glance: {
    0: [0, 0],
    ...{ 31: [-2.7, 0.2], 34: [-5.9, -0.2], 46: [-2.7, 0.2], 49: [0, 0] },
    ...{ 63: [1.8, 0.2], 66: [2.8, -0.2], 78: [1.9, -0.3], 81: [0, 0] },
  },
});

export const friendgirleyeswatchtense = sideEyes({
  frames: 94,
  bounds: [-55, -25.9, 110.7, 54],
  blink: 9,
  glance: {
    0: [0, 0],
    ...{ 31: [-2.7, -0.3], 34: [-5.9, -0.2], 46: [-2.7, -0.3], 49: [0, 0] },
    ...{ 63: [1.8, 0.2], 66: [3.2, -0.2], 78: [1.8, 0.2], 81: [0, 0] },
  },
  brows: [
    [
      [-27, -19, 1, 1, 0, 180, 0],
      [-27.3, -15.5, 1, 1, 0, 180, 0],
      [-26.9, -12.6, 1, 1, 0, -173.5, 6.5],
    ],
    [
      [33.3, -14.8, 0.869, 0.87, -167.7, 0, 0, -0.1, -0.3],
      [33, -11.3, 0.869, 0.87, -167.7, 0, 0, -0.1, -0.3],
      [33.6, -8.3, 0.869, 0.87, -174.7, 0, 0, -0.2, -0.2],
    ],
  ],
});

export const friendgirleyessobbing = sideEyes({
  bounds: [-55, -25.6, 110.7, 63.9],
  brows: [
    [
      [-27.4, -18.7, 1, 1, 0, 180, 0],
      [-27.7, -15.2, 1, 1, 0, 180, 0],
      [-27.3, -12.3, 1, 1, 0, -173, 7, -0.1, -0.1],
    ],
    [
      [33.8, -14.2, 0.869, 0.87, -168.5, 0, 0, -0.1, -0.3],
      [33.9, -10.6, 0.869, 0.87, -168.5, 0, 0, -0.1, -0.3],
      [34.7, -7.9, 0.869, 0.87, -176.4, 0, 0, -0.3, -0.2],
    ],
  ],
  tears: [
    { part: 'sobingdrop', at: [-24.7, 23.4, 0.788, 0.764, 0, 5.5, 0] },
    { part: 'sobingdrop', at: [28.2, 26.6, 0.71, 0.868, 0, -6.7, -169] },
  ],
});
