/** What the game remembers: for a level, for a game or for good. */
import type { Device } from '../platform/device';
import type { Clip } from './game';
import type { Wish } from './words';

/** Passes that clips count until they hand over. */
const counters = {
  talkCount: 0,
  laughCount: 0,
  girlLaughCount: 0,
  lookCount: 0,
  thinkCount: 0,
  readCount: 0,
  listenCount: 0,
  clapCount: 0,
  danceCount: 0,
  danceCount1: 0,
  eatCount: 0,
  bellCount: 0,
  bubbleCount: 0,
  jumpCount: 0,
  sobCount: 0,
  moveCount: 0,
  moveCount1: 0,
  friesCount: 0,
  juiceCount: 0,
  scareCount: 0,
  grabCount: 0,
  drinkCount: 0,
  ringCount: 0,
  sleepCount: 0,
};
export type Counter = keyof typeof counters;

/**
 * What Zuli (H), her mother (M) and Bimsy (F) want, whether their bubbles are about to open, and how long they have waited.
 */
const demands = {
  nextActionH: '',
  nextActionM: '',
  nextActionF: '',
  showBubbleH: false,
  showBubbleM: false,
  showBubbleF: false,
  bubbleCntH: 0,
  bubbleCntM: 0,
  bubbleCntF: 0,
  isWaitingH: false,
  isWaitingM: false,
  isWaitingF: false,
  waitingTimeH: 0,
  waitingTimeM: 0,
  waitingTimeF: 0,
  /** Her bubble has opened, so that she can grow sad. */
  zuliHintCalled: false,
  friendHintCalled: false,
};

/** How far the level has come. Whatever counts, counts ticks, unless it says otherwise. */
const progress = {
  /** Its first event is still to come. */
  canShow: false,
  showCntr: 0,
  /** It ends happily: soon the panel comes. */
  isHappy: false,
  happyCnt: 0,
  /** Moves over a place that is being rubbed. */
  moveTimer: 0,

  /** The mother has left, and Zuli is about to wake up. */
  wakeup: false,
  hintCount1: 0,
  /** Bimsy laughs at Zuli, whom she has frightened: soon Zuli tells her off. */
  isShout: false,
  /** Zuli has something else to do than to think of her toys; or else how long she still looks about. */
  busy: true,
  orderTime: 0,
  /** Toys and paper planes that have been put away. */
  totalToyCount: 0,
  dropplaneCount: 0,
  /** Both children are in the bathroom. */
  bathAct: false,
  timeCounter3: 0,
};

/** What belongs to the scene that is being played. */
const scene = () => ({
  /** The pose holders of the baby and the friend now in play. */
  currentBaby: undefined as Clip | undefined,
  currentGirl: undefined as Clip | undefined,
  /** The copy being carried. */
  dragObject: undefined as Clip | undefined,
  /** The level-complete panel stands over it. */
  levelupDone: false,
  /** The toys that Zuli hasn't asked for yet. */
  orderArray: [] as Wish<'baby'>[],
});

/** What a new level forgets. */
export const freshLevel = () => ({ ...counters, ...demands, ...progress, ...scene() });
/** What a new game forgets. */
export const freshGame = () => ({ ...freshLevel(), currentLevel: 1, setting_open: false });

/** The device and the player's settings: they outlast every game. */
export const freshHost = () => ({
  isSound: true,
  Paused: false,
  inForeground: true,
  pageVisible: true,
  gameStarted: false,
  /** An advertisement has been asked for or shows. */
  isAdPlaying: false,
  /** It can be seen. */
  adCovers: false,
  isMobile: false,
  /** A mouse points at the stage, and no finger or pen. */
  byMouse: false,
  detectDevice: 'windows' as Device['detectDevice'],
  /** 1 while the device is held upright. */
  lockGame: undefined as 1 | undefined,
  fullScreenMode: false,
  gameMode: undefined as 'portrait' | 'landscape' | undefined,
  showLink: true,
});

/** What stands on the stage: one screen or scene at a time, and the panel over its scene. */
export const screens = [
  'welcome',
  'instruction',
  'creditScreen',
  'levelInstruction',
  'youWin',
  // The live level scene
  'currentStep',
  'levelUp',
] as const;
export type ScreenName = (typeof screens)[number];
type Standing = { [Screen in ScreenName]?: Clip } & {
  /** The screen or scene whose link bar is in use. */
  currentScreen?: Clip;
};

export type GameState = ReturnType<typeof freshGame> & ReturnType<typeof freshHost> & Standing;
