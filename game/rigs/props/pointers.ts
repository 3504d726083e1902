/** The hand that shows where to tap, and the hand that follows the mouse. */
import { matrixOf, placed, rectAround } from '../../../stage';
import { clip, type GameSymbol, type Key, type Layer, type Placement, type Rect } from '../../craft/symbol';

/** Hand and finger, with the fingertip on the origin. */
export const pointingGlove = clip({
  bounds: [-6.7, -9, 56, 76],
  layers: [
    { part: 'mc_finger', at: [12.1, 8.2] },
    { part: 'mc_hand', at: [21.2, 42.2] },
  ],
});

/** Where the finger touches, and how everything here is turned. */
const fingertip = [-8.9, -20] as const;
const turn = 138.3;
const gloveLies: Placement = [...fingertip, 1, 1, turn];
const ring = (size: number): Key => ({ ...placed([...fingertip, size, size, turn]), ease: 'out' });
const grown = (size: number, alpha = 1): Key => ({ sx: size, sy: size, alpha });

/** The whole hand draws back and taps; rays and a ring spread from the fingertip. */
export const handCursor = clip({
  frames: 20,
  bounds: [-90.3, -74.5, 92.2, 82.2],
  whole: true,
  layers: [
    { part: 'mc_wave_handcursor', on: [9, 18], at: { 9: ring(0.9), 14: grown(2.1), 19: grown(2.6, 0) } },
    { part: 'mc_wave_2_handcursor', on: [9, 19], at: { 9: ring(0.4), 15: grown(1.2), 19: grown(1.5, 0.2) } },
    {
      part: 'pointingGlove',
      at: {
        0: { ...placed(gloveLies), ease: 'inOut' },
        6: { x: -21, y: -23, r: turn - 7, ease: 'in' },
        9: 'rest',
      },
    },
  ],
  // It lies over what is to be tapped.
  scripts: {
    0: ({ self }) => {
      self.mouseEnabled = false;
    },
  },
});

/**
 * Where its fingertip lies on the stage, how far the hand is turned, and whether it lies on its back: that shows it from
 * the other side.
 *
 * A child is touched on her shoulder, her tummy or the edge of her hair, never across eyes or mouth. The hand comes from
 * outside and from below: `-25, 'flipped'` from the left, `215` from the right. From above, `95, 'flipped'`, it comes only
 * where something that is carried would hide it.
 */
type Tip = readonly [x: number, y: number, turn: number, flipped?: 'flipped'];

/**
 * A level's pointing hand: a frame for each thing that it points at, or for two things at once, with a hand for each.
 * The scene places it at the origin.
 */
export function pointsAt(tips: readonly (Tip | readonly [Tip, Tip])[]): GameSymbol {
  const pairs = tips.map((tip) => (typeof tip[0] === 'number' ? [tip as Tip] : (tip as readonly [Tip, Tip])));
  const second = pairs.flatMap(([, tip], frame) => (tip ? [[frame, pointing(tip)] as const] : []));
  const hand = { part: 'handCursor', jumps: true } as const;
  return {
    frames: tips.length,
    bounds: extentOf(pairs[0][0]),
    stops: true,
    layers: [
      { ...hand, name: 'hand2', at: Object.fromEntries(pairs.map(([tip], frame) => [frame, pointing(tip)])) },
      ...second.map(([frame, at], i): Layer => ({ ...hand, name: `hand2_${i + 1}`, at, on: frame })),
    ],
  };
}

/** Large enough to be seen on a phone. */
const size = 0.8;
const pointing = ([x, y, turn, flipped]: Tip): Placement => [
  ...([x, y, size, size, 0] as const),
  ...([flipped ? turn + 180 : turn, turn, ...fingertip] as const),
];

/** Its finger and its fist. */
const extentOf = (tip: Tip): Rect =>
  rectAround(
    [
      [-6.5, -9, 38, 34.5],
      [-6.7, 17.5, 56, 49.5],
    ],
    matrixOf(pointing(tip)).append(matrixOf(gloveLies)),
  );

/** The hand that follows the mouse. */
export const bighandprog = clip({
  bounds: [-15.7, -13.6, 33, 30.3],
  whole: true,
  layers: [{ part: '_241', at: [-15.7, -13.6, 0.185, 0.185] }],
});
