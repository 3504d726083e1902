/** How a level's rules are written: a table of its steps in playing order. The controller plays any such table. */
import type { Game, SoundSlot } from '../game';
import type { Caption, Character, Cue, Mood, Way, Wish } from '../words';

export interface Rules {
  tune: Tune;
  /**
   * The frame of the introduction page. A level without one goes on where the level before it ends, without a
   * level-complete panel in between, and is played again from there.
   */
  page?: number;
  /** How the scene looks before the first tick. */
  setUp: Change;
  /** What happens ten ticks later. */
  opening?: Change;
  timers?: readonly Timer[];
  /** Poses of this level that turn sad like the usual ones: which pose follows. */
  moods?: Readonly<Record<string, string>>;
  /** Poses of this level that a mood sound belongs to, besides those named after the mood. */
  sounding?: Readonly<Record<string, Mood>>;
  steps: readonly Step[];
  /** Whatever else this level does on each tick. */
  eachTick?: (game: Game) => void;
  /** Another thing has been put away. */
  checkComplete?: (game: Game) => void;
}

export type Tune = readonly [slot: Extract<SoundSlot, `${string}MSC`>, loudness: number];

/**
 * One thing that the player does for somebody: a tap, or a tap that takes something and a drop that hands it over.
 * It is open to the player from the moment the wish can be seen until it is fulfilled.
 */
export interface Step {
  /** Who wants it, and what. Several may wait at the same time. */
  baby?: Wish<'baby'> | Cue;
  mother?: Wish<'mother'>;
  friend?: Wish<'friend'> | Cue;
  /** Or nobody: it leads on. */
  way?: Way;
  /** Grows sad along with her, without a wish of her own. */
  waitsToo?: Character;
  /** What is tapped, or several things of which any will do. The hand points at one that is still there. */
  tap?: Tap | readonly Tap[];
  /** Frame of the pointing hand that shows all of several things, while none of them is gone. */
  hands?: number;
  /** Where the thing taken is wanted. Without it the player keeps it in hand. */
  drop?: Drop;
  /** Fulfilled by rubbing with the thing in hand. */
  rub?: Rub;
}

interface Shown {
  /** Frame of the pointing hand meanwhile; away, if left out. */
  hand?: number | ((game: Game) => number);
}

export interface Tap extends Change, Shown {
  on: string;
  /** The copy of a thing that the player now carries. Who wants it goes on waiting until it is dropped. */
  takes?: string;
  /** The copy of a character who is carried, silently. Her wish is granted at once, unless someone else `waits` for her. */
  lifts?: string;
  waits?: true;
}

export interface Drop extends Change, Shown {
  on: string | readonly string[];
}

interface Rub extends Change, Shown {
  on: string;
  /** Pointer moves that it takes. */
  moves: number;
  /** Happens at every one of them. */
  meanwhile?: Change;
}

/** While the flag is set, ticks are counted; then the flag goes down and it happens. */
type Timer = ({ flag: 'wakeup'; count: 'hintCount1' } | { flag: 'bathAct'; count: 'timeCounter3' }) & {
  ticks: number;
  then: Change;
};

/**
 * What happens in the scene, in this order. Things are named as in the scene, parts of them by a path:
 * 'sleepzuli.paper1'.
 */
export interface Change {
  /** Ends carrying. A drop does so by itself. */
  park?: true;
  stop?: readonly SoundSlot[];
  show?: readonly string[];
  hide?: readonly string[];
  move?: Readonly<Record<string, readonly [x: number, y: number, scaleX?: number]>>;
  /** The pose holder in which the baby or the friend is now in play. */
  baby?: string;
  friend?: string;
  /** Frames and labels that things are sent to. */
  to?: Readonly<Record<string, string | number>>;
  play?: readonly SoundSlot[];
  loop?: readonly SoundSlot[];
  /** It sounds like a button, to the end, even if the scene goes. */
  click?: true;
  also?: (game: Game) => void;
  /** What the dialogue balloon says. */
  say?: Caption;
  /** What is wanted next. */
  ask?: { readonly [Who in Character]?: Wish<Who> };
  invite?: Cue | Way;
  /** The next scene follows at once. */
  goOn?: true;
}
