/** How a symbol is written: a timeline as data, layers from back to front. */
import type { Clip } from './clip';
import type { Ease } from './ease';

/**
 * Where a child stands in its parent: x, y, scale x, scale y, rotation, skew x, skew y, and the point of the child
 * that lands on (x, y). Degrees turn clockwise. Left out at the end: scales 1, all else 0.
 */
export type Placement = readonly [
  x: number,
  y: number,
  sx?: number,
  sy?: number,
  r?: number,
  kx?: number,
  ky?: number,
  rx?: number,
  ry?: number,
];

/** The same by name: how a child lies in its parent. */
export interface Lie {
  x: number;
  y: number;
  sx: number;
  sy: number;
  r: number;
  kx: number;
  ky: number;
  rx: number;
  ry: number;
}

/** All the numbers that a timeline can change. */
export interface Showing extends Lie {
  alpha: number;
}

/** A keyframe names only what changes; the ease shapes the way to the next keyframe. */
export type Key = Partial<Showing> & { ease?: Ease };

/** Keyframes by frame. A placement sets all nine numbers, 'rest' returns to those of the first keyframe. */
export type Course = Readonly<Record<number, Placement | Key | 'rest'>>;

/** x, y, width, height */
export type Rect = readonly [x: number, y: number, width: number, height: number];

/** First and last frame on which something shows. */
export type Span = readonly [first: number, last: number];

/**
 * What decides the frame that a child clip shows:
 * 'free' its own clock, `still` always that frame, `synched` its parent's clock, counted from that frame
 * (`once`: it holds its last frame instead of starting over).
 */
export type Play = 'free' | { still: number } | { synched: number; once?: boolean };

type Stop = readonly [offset: number, colour: string, alpha?: number];
export type Paint =
  | string
  | { from: readonly [number, number]; to: readonly [number, number]; stops: readonly Stop[] }
  | { centre: readonly [number, number]; radius: number; stops: readonly Stop[] };

/** A vector outline that the game draws itself; `path` is SVG path data. An alpha of 0.004 still takes taps, 0 doesn't. */
export interface Shape {
  path: string;
  /**
   * Where this outline lies in the drawing, outermost first, so that one path can serve twice (a mirrored eye). A gradient
   * doesn't move along.
   */
  at?: readonly Placement[];
  fill?: Paint;
  stroke?: string;
  /** Line width in the symbol's own units; ends and corners are round. */
  width?: number;
  alpha?: number;
}

/** Live lettering, shrunk to fit its box and centred in it. */
export interface Words {
  say: string;
  box: Rect;
  size: number;
  fill?: string;
  font?: string;
  weight?: 'normal' | 'bold';
  /** Outline around the letters. */
  stroke?: { colour: string; width: number };
  /** Distance between lines, in parts of the size. */
  leading?: number;
}

export interface Layer {
  /** A symbol or a picture, by name. */
  part?: string;
  /** Or a drawing of its own. */
  shape?: Shape | readonly Shape[];
  /** Or lettering. */
  words?: Words;
  /** The instance name by which scripts reach it. */
  name?: string;
  /** What it is of a figure, such as 'leftHand': see `flows`. */
  role?: string;
  at?: Placement | Course;
  /** It jumps from keyframe to keyframe instead of gliding. */
  jumps?: boolean;
  alpha?: number;
  /** The frames on which it shows; always, if left out. */
  on?: Span | readonly Span[] | number;
  /** Shorthand for `play: { still }`; by frame where the pick changes. */
  still?: number | Readonly<Record<number, number>>;
  /** Shorthand for `play: { synched }`. */
  synched?: number;
  play?: Play | Readonly<Record<number, Play>>;
  /**
   * This shape is an outline of that name: never drawn, it clips the layers that stand `inside` it. Several layers may
   * take turns; on frames without an outline all shows.
   */
  mask?: string;
  inside?: string;
}

export type Script<Game> = (on: { self: Clip<Game>; game: Game }) => void;

/** What of a figure flows from one pose into the next. Its parts are told by their roles. */
export interface Flows {
  readonly arms: readonly (readonly [shoulder: string, elbow: string, hand: string])[];
  /** Each with all that may be on it. */
  readonly heads: readonly (readonly [head: string, ...onIt: string[]])[];
}

export interface ClipSymbol<Game = unknown> {
  /** 1, if left out. */
  frames?: number;
  /** Extent of the first frame, as `npm run symbols -- --check` tells it. null where the first frame shows nothing. */
  bounds?: Rect | null;
  layers: readonly Layer[];
  labels?: Readonly<Record<string, number>>;
  /** Frames on which it stops by itself; true for each. */
  stops?: number | readonly number[] | true;
  /** A press on any of its parts counts as a press on the whole. */
  whole?: boolean;
  /** Its frames show a figure in one pose or another: when it is sent to one, these parts flow there from the last. */
  flows?: Flows;
  /** Frame 0 shows it at rest, 1 under the mouse, 2 pressed. Frame 3 is never seen: the pointer meets what it draws. */
  button?: boolean;
  /** Run whenever their frame is entered, after `stops`. */
  scripts?: Readonly<Record<number, Script<Game>>>;
}

export type Library<Game = unknown> = Readonly<Record<string, ClipSymbol<Game>>>;
