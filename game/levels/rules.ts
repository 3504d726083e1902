/** How a level's rules are written: a table of its steps in playing order. The controller plays any such table. */
import type { Game, SoundSlot } from '../game';

export type Character = 'baby' | 'mother' | 'friend';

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
export type Mood = 'watch' | 'tense' | 'sobbing';

/**
 * One thing that the player does for somebody: a tap, or a tap that takes something and a drop that hands it over.
 * It is open to the player from the moment the wish can be seen until it is fulfilled.
 */
export interface Step {
  /** Who wants it, and what. Several may wait at the same time. */
  baby?: Wish<'baby'> | Cue;
  mother?: Wish<'mother'>;
  friend?: Wish<'friend'> | Cue;
  /** Grows sad along with her, without a wish of her own. */
  waitsToo?: Character;
  /** What is tapped, or several things of which any will do. */
  tap?: Tap | readonly Tap[];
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

interface Rub extends Change {
  on: string;
  /** Pointer moves that it takes. */
  moves: number;
  /** Happens at every one of them. */
  meanwhile?: Change;
}

/** While the flag is set, ticks are counted; then the flag goes down and it happens. */
interface Timer {
  flag: 'wakeup' | 'bathAct';
  count: 'hintCount1' | 'timeCounter3';
  ticks: number;
  then: Change;
}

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
  also?: (game: Game) => void;
  /** What the dialogue balloon says. */
  say?: Caption;
  /** What is wanted next. */
  ask?: { readonly [Who in Character]?: Wish<Who> };
  invite?: Cue;
  /** The next scene follows at once. */
  goOn?: true;
}

/** What each character can ask for by a picture in her thought bubble, level by level. */
interface Wishes {
  baby: Words<
    | 'h_zuli h_movecrib h_drawer h_magzine h_specs h_paper1 h_paper2 h_specs1 h_zuli1 h_crayon h_zuli2 h_plane h_phone'
    | 'h_chips h_door h_friend h_drawer h_zuli h_zuli1 h_blanket'
    | 'h_burger h_sauce h_water h_glass h_zuli h_spoon h_cloth h_move'
    | 'h_door h_zuli h_cloth h_zuli1 h_drawer h_toy1 h_toy2 h_toy3'
    | 'h_sauce h_glass h_cloth h_zuli h_broom'
    | 'h_crib h_blanket'
  >;
  mother: Words<'h_zuli h_blanket h_bag h_door h_mom'>;
  friend: Words<
    | 'h_swing h_zuli h_radio h_bimsy h_sheet h_remove'
    | 'h_fries h_sauce h_juice h_bimsy h_rub'
    | 'h_door h_dustbin h_plane h_crib h_sheet h_blanket h_door1 h_bimsy1'
  >;
}
export type Wish<Who extends Character = Character> = Wishes[Who];

/** Steps that no bubble asks for: `game.invite` opens them, and only the pointing hand shows them. */
export type Cue = Words<'blowBubbles wriggle wriggleToo openCupboard answerPhone followArrow'>;

/** What the dialogue balloon can say. */
export type Caption = Words<
  | 'shopdiag hurray whatdiag magzinediag planediag clockdiag callbimsy talkbimsy talkbimsy1'
  | 'fundiag dancediag flydiag sorrydiag itsok fooddiag'
  | 'shout cookiediag okdiag ohno needdiag byediag kitchendiag momcome momdiag'
>;

type Words<Text extends string> = Text extends `${infer Word} ${infer More}` ? Word | Words<More> : Text;
