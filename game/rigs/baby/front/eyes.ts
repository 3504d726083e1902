/** Zuli's eyes from the front in all her moods. All blink, except when she cries. */
import open from '../../../../art/baby-front/_30.baby-eye-open.svg?raw';
import half from '../../../../art/baby-front/_31.baby-eye-half-shut.svg?raw';
import { type Blink, blink, brow, eyeSet, type Lids, lid, mirrored } from '../../../craft/eyes';
import { centred, clip, copy, type Key, type Layer } from '../../../craft/symbol';

export const EyeBack1 = centred('_30', 0.196);
export const EyeBack2 = centred('_31', 0.196);
export const EyeBack3 = centred('_32', 0.196);

export const lids: Lids = {
  open: lid({ EyeBack1 }, [[-30.6, 4.3], mirrored(24.3, 4.3)], open),
  half: lid({ EyeBack2 }, [[-30.1, 4.4], mirrored(23.7, 4.2)], half),
  shut: lid({ EyeBack3 }, [[-30, 4.5], mirrored(23.8, 4.5)]),
};

/** Her upper lids follow when she looks down. Wide open they tell of dismay. */
export const lowered: Lids = {
  ...lids,
  open: { ...lids.open, at: [[-30.6, 7.3, 1, 0.8], mirrored(24.3, 7.3, 1, 0.8)] },
};

/** Eyes and brows. */
export const extent = [-48.9, -24.7, 91.4, 47.3] as const;

export const looking = (leftX: number, rightX: number, y: number): Layer[] => [
  { part: 'EyeBall', at: [leftX, y] },
  { part: 'EyeBall', at: mirrored(rightX, y) },
];
const ahead = looking(-27.9, 21.5, 9.2);

export const calmBrows = (times: Blink, lowered: readonly [Key, Key] = [{ y: -20.1 }, { y: -17.8 }]): Layer[] => [
  brow('Eyebrow', [-29.4, -21.9], times, lowered),
  brow('Eyebrow', mirrored(22.8, -21.9), times, lowered),
];
export const stillBrows: Layer[] = [
  { part: 'Eyebrow', at: [-29.4, -21.9] },
  { part: 'Eyebrow', at: mirrored(22.8, -21.9) },
];
export const worriedBrows = (times: Blink): Layer[] => [
  brow('Eyebro2', [-29.2, -19.4], times, [{ y: -18.7 }, { y: -18.1 }]),
  brow('Eyebro2', [24.7, -18.5, 1, 1, 0, -7.7, 172.3], times, [{ y: -17.9 }, { y: -17.3 }]),
];

/** She looks straight ahead. */
export const Eyefrontblink = eyeSet({
  whose: 1,
  frames: 40,
  bounds: extent,
  lids: blink([4, 7, 10], lids),
  balls: ahead,
  front: calmBrows([4, 7, 10]),
});
export const Eyefrontblinkcopy4 = copy(Eyefrontblink);

/** She waits: glances to the left, then to the right, by small jumps. */
const glancing: readonly Layer[] = [
  {
    part: 'EyeBall',
    jumps: true,
    at: {
      0: [-27.9, 9.2],
      ...{ 16: { x: -29.3 }, 19: { x: -31.9 }, 29: { x: -29.3 }, 32: 'rest' },
      ...{ 42: { x: -25.9 }, 46: { x: -24.5 }, 57: { x: -25.7 }, 60: 'rest' },
    },
  },
  {
    part: 'EyeBall',
    jumps: true,
    at: {
      0: mirrored(21.5, 9.2),
      ...{ 16: { x: 19.3 }, 19: { x: 17.9 }, 29: { x: 19.1 }, 32: 'rest' },
      ...{ 42: { x: 22.7 }, 46: { x: 25.7 }, 57: { x: 22.7 }, 60: 'rest' },
    },
  },
];

export const Babyst4happy = eyeSet({
  whose: 1,
  frames: 73,
  bounds: extent,
  lids: blink([4, 7, 10], lids),
  balls: glancing,
  front: calmBrows([4, 7, 10], [{ y: -21.5 }, { y: -21.1 }]),
});

/** On the level-complete panel she looks only at the player. */
export const Babyst4happycopy = eyeSet({
  whose: 1,
  frames: 40,
  bounds: extent,
  lids: blink([4, 7, 10], lids),
  balls: ahead,
  front: calmBrows([4, 7, 10], [{ y: -21.5 }, { y: -21.1 }]),
});

export const Babyst4tense = eyeSet({
  whose: 1,
  frames: 73,
  bounds: [-48.9, -23.8, 91.4, 46.4],
  lids: blink([4, 7, 10], lids),
  balls: glancing,
  front: worriedBrows([4, 7, 10]),
});

export const Babycrysobing = eyeSet({
  whose: 1,
  frames: 25,
  bounds: [-48.9, -23.8, 91.4, 50.6],
  lids: blink([3, 5, 8], lids),
  balls: ahead,
  front: [
    ...worriedBrows([3, 5, 8]),
    { part: 'teardropcopy', at: [-27.2, 20.5, 0.57, 0.57] },
    { part: 'teardropcopy', at: mirrored(21.1, 20.4, 0.57, 0.57) },
  ],
});

/** Laughing, she squeezes her eyes to arches and peeps out between. */
const arch =
  'M34 148C40 106 70 84 104 84 140 84 168 106 174 146 175 152 166 154 164 147 156 114 132 97 104 97 74 97 52 114 44 149' +
  ' 42 156 34 154 34 148ZM50 123C36 123 22 117 14 106 26 110 40 110 58 106ZM62 106C49 101 40 92 37 80 46 89 56 93 74 93Z';
export const laughingLid = clip({
  bounds: [-15.5, -2.6, 32, 14.7],
  layers: [{ shape: { path: arch, at: [lids.open.picture], fill: '#330000' } }],
});
export const laughingEyes = eyeSet({
  frames: 56,
  bounds: [-46.1, -24.7, 85.8, 40.7],
  lids: { 0: { ...lids.open, part: 'laughingLid', opening: undefined }, 38: lids.open, 54: lids.half },
  balls: ahead,
  front: stillBrows,
});

/** Tears spray from screwed-up eyes. Her brows stay nearly level: steeper, they would look angry. */
export const Babycryexpression = clip({
  bounds: [-68.9, -20.8, 132.6, 46],
  layers: [
    { part: 'Symbol115', at: [-30, 3.6] },
    { part: 'Symbol115', at: mirrored(24.5, 3.6) },
    ...looking(-27.9, 22.7, 9.2),
    { part: '_44', at: [-37.5, 17.6, 0.201, 0.201] },
    { part: '_44', at: mirrored(32.6, 17.6, 0.201, 0.201) },
    { part: 'Eyelid', still: 3, at: [-30.4, 4.5, 0.678, 0.678, 0, 0.8, 0.2] },
    { part: 'Eyelid', still: 3, at: [25.1, 4.6, 0.678, 0.678, 0, -0.8, 179.8] },
    { part: 'Eyebro2', at: [-26.6, -16, 1, 1, 4, 0, 0, -0.1, -0.1] },
    { part: 'Eyebro2', at: [21.3, -16, 1, 1, 0, -4, 176, -0.1, -0.1] },
  ],
});
