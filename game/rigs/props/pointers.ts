/** The hand that shows where to tap, and the hand that follows the mouse. */
import { clip, type GameSymbol, type Placement, type Rect } from '../../library/symbol';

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

/** A level's pointing hand: a frame for each thing that it points at. The scene places it at the origin. */
export const pointsAt = (tips: readonly Tip[], bounds: Rect): GameSymbol => ({
  frames: tips.length,
  bounds,
  stops: true,
  layers: [
    {
      name: 'hand2',
      part: 'handCursor',
      jumps: true,
      at: Object.fromEntries(
        tips.map(([x, y, turn, flipped], frame) => [
          frame,
          [x, y, 0.605, 0.605, 0, flipped ? turn + 180 : turn, turn, ...fingertip] as const,
        ]),
      ),
    },
  ],
});

/** The hand that follows the mouse. */
export const bighandprog = clip({
  bounds: [-15.7, -13.6, 33, 30.3],
  whole: true,
  layers: [{ part: '_241', at: [-15.7, -13.6, 0.185, 0.185] }],
});
