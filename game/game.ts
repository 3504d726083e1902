/**
 * The one object through which clips, controller and page talk. The page shows it as `window.game`, for the native
 * shell, for tests and for the curious.
 */
import type { SoundId } from '../audio/sound-ids';
import type { Stage, Clip as StageClip } from '../stage';
import type { Host, Playing } from './host';
import type { GameState } from './state';
import type { Caption, Cue, View, Way, Wish } from './words';

export type Clip = StageClip<Game>;

/**
 * Where a bubble or a balloon stands in the scene. A negative scaleX lets it point to the other side, a negative scaleY hang
 * down.
 */
export interface Place {
  x: number;
  y: number;
  scaleX?: number;
  scaleY?: number;
}

export interface Game extends GameState, Slots, Host, Events {
  readonly stage: Stage<Game>;
  /** Parent of every screen and scene. */
  readonly root: Clip;
  readonly maxLevel: number;
  /** The app is in the foreground and the page can be seen. */
  readonly active: boolean;

  stopSound(sound: Playing | undefined): void;
  /** Plays the sound that belongs to the slot and keeps its handle there, ending what the slot held. */
  startSound(slot: SoundSlot, loop?: number | boolean): Playing;
  /** Ends the sound in the slot and empties it. */
  endSound(slot: SoundSlot): void;

  /** Ask for the next demand of the baby, the mother or the friend: a picture in her thought bubble, which moves there. */
  showHintH(key: Wish<'baby'>, place?: Place): void;
  showHintM(key: Wish<'mother'>, place?: Place): void;
  showHintF(key: Wish<'friend'>, place?: Place): void;
  /** Close a demand that has been answered. */
  resetHintH(): void;
  resetHintM(): void;
  resetHintF(): void;
  /** Called by a thought bubble that has fully opened. */
  actHintH(): void;
  actHintM(): void;
  actHintF(): void;
  /**
   * Opens a step that no bubble asks for. The hand then points there by itself; sending the hand somewhere opens
   * nothing. Whoever asks by a cue waits from now on.
   */
  invite(step: Cue | Way): void;
  /** Points the hand at what is wanted now. */
  SetHand(): void;
  /** The dialogue balloon pops up, in another place if one is told. */
  showTalkHint(caption: Caption, place?: Place): void;
  /** Hides the dialogue balloon. */
  hideTalkHint(): void;
  /** Level 4: counts a toy that has been put away. */
  checkComplete(): void;
  stopZuliLoopSounds(): void;

  /** The title, and with it a new game. */
  createWelcome(): void;
  /** The scene of the current level. */
  startGame(): void;
  showLevelup(): void;

  /** A whole number from `least` to `most`. The only source of chance, so that a seed repeats a game. */
  random(least: number, most: number): number;
  /** What a child sees and can do now. */
  look(): View;
}

/** What the page and the device report. Sound, pause and overlay follow from it; nobody else sets them. */
export interface Events {
  /** Everything is loaded: shows the title and plays its tune. */
  start(): void;
  appPaused(): void;
  appResumed(): void;
  pageHidden(): void;
  pageShown(): void;
  /** How the device is held. Telling it twice is harmless. */
  turned(upright: boolean): void;
  /** What points at the stage, by the browser's name for it, if anything does. Telling it twice is harmless. */
  pointedBy(pointer: string | undefined): void;
  /** An advertisement has been asked to show: the game falls silent. */
  adComes(): void;
  /** It shows, or will in a moment: the game stands still. */
  adShows(): void;
  /** It was closed, or never came. */
  adEnds(): void;
  /** A rewarded video has started: opens the panel's padlock. */
  levelupLockUnlock(): void;
  /** Holds a running level behind the pause overlay; `appPaused` and `pageHidden` do so by themselves. */
  callPause(): void;
  /** The overlay was tapped. */
  callUnpause(): void;
}

/** Where playing sounds are kept, so that whoever ends an effect can stop one that another part started. */
export type SoundSlot = keyof typeof soundSlots;
type Slots = { [Slot in SoundSlot]?: Playing };

const sameName = <Stem extends string>(...stems: Stem[]) =>
  Object.fromEntries(stems.map((stem) => [`${stem}SND`, `${stem}Sound`])) as { [S in Stem as `${S}SND`]: `${S}Sound` };

export const soundSlots = {
  welcomeMSC: 'welcomeSound',
  winMSC: 'winSound',
  ingame1MSC: 'ingameSound1',
  ingame2MSC: 'ingameSound2',
  ingame3MSC: 'ingameSound3',
  ingame4MSC: 'ingameSound4',
  ingame5MSC: 'ingameSound5',
  levelupSND: 'levelUpSound',
  ...sameName('doorOpen', 'drawer', 'watch', 'tense', 'sobbing', 'cry', 'laugh', 'clap', 'talk', 'appear', 'sleep'),
  ...sameName('ring', 'eat', 'paperDrop', 'yes', 'paint', 'monkey', 'radio', 'doorClose', 'bell', 'click', 'hurray'),
  ...sameName('flour', 'crib', 'plane', 'swing', 'girlWatch', 'afraid', 'girlTensed', 'girlSobbing', 'girlLaugh'),
  ...sameName('bubble', 'poke', 'jump', 'scare', 'sorry', 'ok', 'bimsyCheer', 'drink', 'sauce', 'spit', 'juiceDrop'),
  ...sameName('clock', 'wallClean', 'girlBye', 'car', 'shock', 'bye', 'broom'),
  /** Bimsy sips while Zuli still drinks. */
  girlDrinkSND: 'drinkSound',
} as const satisfies Record<string, SoundId>;
