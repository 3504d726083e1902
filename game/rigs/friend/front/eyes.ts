/** Bimsy's eyes from the front. */
import open from '../../../../art/friend-front/_310.eye-open.svg?raw';
import half from '../../../../art/friend-front/_311.eye-half-shut.svg?raw';
import narrow from '../../../../art/friend-front/_312.eye-nearly-shut.svg?raw';
import { eyeSet, lid, looksAround, mirrored } from '../../../craft/eyes';
import { type Layer, type Placement, part, type Rect } from '../../../craft/symbol';

export const BimsyEyeBackPatch1 = part('_310', [-17.2, -13.5, 0.154, 0.154]);
export const BimsyEyeBackPatch2 = part('_311', [-17.4, -13.5, 0.154, 0.154]);
export const BimsyEyeBackPatch3 = part('_312', [-17.3, -13.5, 0.154, 0.154]);
export const BimsyEyeBackPatch4 = part('_313', [-17.5, -13.8, 0.154, 0.154]);

const lids = {
  open: lid({ BimsyEyeBackPatch1 }, [[-26.4, 0.6], mirrored(26.5, 0.6)], open),
  half: lid({ BimsyEyeBackPatch2 }, [[-26.7, 0.8], mirrored(26.7, 0.8)], half),
  narrow: lid({ BimsyEyeBackPatch3 }, [[-26.5, 0.7], mirrored(26.6, 0.7)], narrow),
  shut: lid({ BimsyEyeBackPatch4 }, [[-26.7, 1.1], mirrored(26.7, 1.1)]),
};

const extent: Rect = [-43.6, -16.3, 87.3, 30.5];

interface FrontEyes {
  frames?: number;
  bounds?: Rect;
  /** The frame on which lids that stay shut for longer begin to rise, each time. Otherwise she blinks now and then. */
  opens?: number;
  balls?: readonly Layer[];
  brows?: Brows;
  tears?: readonly Layer[];
}

/** Her brows, and how far they have sunk while her eyes are half shut, nearly shut, shut, and opening. */
interface Brows {
  at: readonly Placement[];
  sink: readonly [half: number, narrow: number, shut: number, opening: number];
}

/** They blink once at the beginning. */
export function frontEyes({ frames = 35, bounds = extent, opens, balls = ahead, brows = calm, tears = [] }: FrontEyes) {
  const rising = opens ?? 11;
  const open = rising + 2;
  const [half, narrow, shut, opening] = brows.sink;
  const sinking = (at: Placement): Layer => {
    const sunk = (down: number) => ({ y: at[1] + down });
    return {
      part: 'Baby2Eyebro',
      jumps: true,
      at: { 0: at, 4: sunk(half), 6: sunk(narrow), 8: sunk(shut), [rising]: sunk(opening), [open]: 'rest' },
    };
  };
  return eyeSet({
    frames,
    bounds,
    lids: { 0: lids.open, 4: lids.half, 6: lids.narrow, 8: lids.shut, [rising]: lids.half, [open]: lids.open },
    balls,
    front: [...brows.at.map(sinking), ...tears],
    whose: opens ? undefined : 5,
  });
}

/** Straight ahead; the lids press the eyeballs down a little. */
const ahead: readonly Layer[] = [
  { part: 'BimsyEyeBall2', jumps: true, at: { 0: [-23.5, 7.4], 6: { y: 7.8 }, 11: { y: 8.2 }, 13: 'rest' } },
  { part: 'BimsyEyeBall2', jumps: true, at: { 0: [23.1, 7.4], 6: { y: 7.8 }, 13: 'rest' } },
];

const calm: Brows = {
  at: [
    [-24.7, -10.1, 0.732, 0.759, 0, -11.7, -7.7, -0.7, -0.6],
    [24.8, -10.1, 0.732, 0.759, 0, 11.7, -172.3, -0.7, -0.6],
  ],
  sink: [0.2, 0.4, 1, 0.4],
};

export const bimsyeye = frontEyes({});

/** In a clip during which she looks here and there. */
export const bimsyLooks = looksAround(extent);
