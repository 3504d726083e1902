/** The hand that shows where to tap, and the hand that follows the mouse. */
import { clip, type GameSymbol, type Layer, type Placement, type Rect } from '../../craft/symbol';

/** Where the finger touches, and how everything here is turned. */
const fingertip = [-8.9, -20] as const;
const turn = 138.3;
const ring = (size: number): Placement => [...fingertip, size, size, turn];

/** The finger presses; two rings spread from its tip, one after the other; then the hand rests. */
export const handCursor = clip({
  frames: 20,
  bounds: [-84.8, -60.9, 92.2, 82.2],
  whole: true,
  layers: [
    { part: 'mc_wave_handcursor', on: [7, 13], at: { 7: ring(0.8), 14: { sx: 1.44, sy: 1.44, alpha: 0 } } },
    { part: 'mc_wave_2_handcursor', on: [9, 15], at: { 9: ring(0.512), 16: { sx: 0.92, sy: 0.92, alpha: 0 } } },
    {
      part: 'mc_finger',
      at: { 0: [-38.7, 0.6, 1, 1, turn, 0, 0, 18.9, 10], 1: 'rest', 7: { x: -37.3, y: -1.1, r: 118 }, 13: 'rest' },
    },
    {
      part: 'mc_hand',
      at: { 0: [-59.1, -6.9, 1, 1, turn, 0, 0, 20, -4.8], 1: 'rest', 7: { x: -59.2, r: 133.8 }, 13: 'rest' },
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
 */
type Tip = readonly [x: number, y: number, turn: number, flipped?: 'flipped'];

/**
 * A level's pointing hand: a frame for each thing that it points at, or for two things at once, with a hand for each.
 * The scene places it at the origin.
 */
export function pointsAt(tips: readonly (Tip | readonly [Tip, Tip])[], bounds: Rect): GameSymbol {
  const pairs = tips.map((tip) => (typeof tip[0] === 'number' ? [tip as Tip] : (tip as readonly [Tip, Tip])));
  const second = pairs.flatMap(([, tip], frame) => (tip ? [[frame, placed(tip)] as const] : []));
  const hand = { part: 'handCursor', jumps: true } as const;
  return {
    frames: tips.length,
    bounds,
    stops: true,
    layers: [
      { ...hand, name: 'hand2', at: Object.fromEntries(pairs.map(([tip], frame) => [frame, placed(tip)])) },
      ...second.map(([frame, at], i): Layer => ({ ...hand, name: `hand2_${i + 1}`, at, on: frame })),
    ],
  };
}

const placed = ([x, y, turn, flipped]: Tip): Placement => [
  ...([x, y, 0.605, 0.605, 0] as const),
  ...([flipped ? turn + 180 : turn, turn, ...fingertip] as const),
];

/** The hand that follows the mouse. */
export const bighandprog = clip({
  bounds: [-15.7, -13.6, 33, 30.3],
  whole: true,
  layers: [{ part: '_241', at: [-15.7, -13.6, 0.185, 0.185] }],
});
