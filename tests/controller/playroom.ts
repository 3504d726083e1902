/** A small game of two levels with every kind of step, plain boxes for pictures, and a device that keeps notes. */
import { createGame } from '../../game/controller';
import type { GameSymbol, Scripts } from '../../game/craft/symbol';
import type { Game } from '../../game/game';
import { type Host, silentHost } from '../../game/host';
import type { Rules } from '../../game/levels/rules';
import type { Layer } from '../../stage';

const box = (width: number, height = width): Layer => ({
  shape: { path: `M${-width / 2} ${-height / 2}h${width}v${height}h${-width}z`, fill: '#000', alpha: 0.008 },
});
const symbol = (layers: readonly Layer[], more: Partial<GameSymbol> = {}): GameSymbol => ({ layers, ...more });
const at = (name: string, part: string, x: number, y: number): Layer => ({ name, part, at: [x, y] });
const labelled = (...labels: string[]) => Object.fromEntries(labels.map((label, frame) => [label, frame]));

/** A figure 60 wide and 120 high; 'blank' leaves only a small box in the middle. */
const poses = ['normal', 'watch', 'tense', 'sobbing', 'eat', 'happy', 'Expnormal', 'Exptense', 'Expsobbing', 'blank'];
const holder = symbol(
  [
    { ...box(60, 120), on: [0, 8] },
    { ...box(10), on: 9 },
  ],
  {
    frames: 10,
    stops: true,
    labels: labelled(...poses),
    bounds: [-30, -60, 60, 120],
  },
);
const thing = symbol([{ ...box(40), on: 0 }], { frames: 2, stops: true });
const bubble = (scripts: Scripts) =>
  symbol([{ name: 'hint', part: 'pictures' }], { frames: 5, stops: [0, 4], labels: { canAct: 4 }, scripts });
const pictures = [
  'blank',
  'h_chips',
  'h_zuli',
  'h_blanket',
  'h_sheet',
  'h_cloth',
  'h_move',
  'h_rub',
  'h_crib',
  'think',
];
const button = symbol([box(40)], { whole: true });
const buttons = (...names: string[]) => names.map((name, i) => at(name, 'button', 100 + 100 * i, 400));

const scene = [
  box(1600, 960),
  ...['chips', 'sheet', 'blanket', 'cloth', 'arrow'].map((name, i) => at(name, 'thing', 100 + 100 * i, 400)),
  at('zuli', 'holder', 100, 200),
  at('radiozuli', 'holder', 300, 200),
  at('friend', 'holder', 500, 200),
  { part: 'scenery', at: [400, 240] } as const,
  ...['Dchips', 'Dsheet', 'Dblanket', 'Dcloth', 'Dbaby'].map((name) => at(name, 'thing', 1000, 0)),
  at('bubbleH', 'bubbleH', 600, 100),
  at('bubbleF', 'bubbleF', 700, 100),
  at('diagBox', 'balloon', 600, 300),
  at('BtnBrand', 'button', 700, 40),
  at('hand', 'hand', 0, 0),
  at('bigHand', 'thing', 900, 0),
];

const library: Record<string, GameSymbol> = {
  tumblewick: symbol([]),
  holder,
  thing,
  button,
  pictures: symbol([], { frames: pictures.length, stops: true, labels: labelled(...pictures) }),
  bubbleH: bubble({ 4: ({ game }) => game.actHintH() }),
  bubbleF: bubble({ 4: ({ game }) => game.actHintF() }),
  balloon: symbol([{ name: 'box', part: 'pictures' }], { frames: 10, stops: [0, 9] }),
  scenery: symbol([box(800, 480)]),
  hoverShadow: symbol([box(100)]),
  hand: symbol([{ part: 'thing' }], { frames: 30, stops: true }),
  Level1: symbol(scene),
  Level2: symbol(scene),
  sound: symbol([at('s1', 'thing', 0, 0), at('s2', 'thing', 0, 0)], { whole: true }),
  Welcome: symbol([
    box(1600, 960),
    ...buttons('BtnPlay', 'BtnInstruction', 'BtnCredit', 'BtnBrand'),
    at('BtnSound', 'sound', 600, 300),
    at('BtnSetting', 'button', 600, 400),
  ]),
  InstructionScreen: symbol(buttons('BtnBack')),
  CreditScreen: symbol(buttons('BtnBack', 'quilloURL')),
  LevelInstruction: symbol(buttons('BtnStart'), { frames: 4 }),
  YouWinScreen: symbol(buttons('BtnPlayAgain')),
  panel: symbol([...buttons('BtnHome', 'BtnReplay', 'BtnNext'), at('lockMC', 'padlock', 320, 380)]),
  padlock: symbol([{ ...box(10), on: 0 }], { frames: 2, stops: true, labels: { lock: 0, unlock: 1 } }),
  Levelup: symbol([{ name: 'alphaPatch', part: 'scenery', at: [400, 240], alpha: 0 }, at('mc', 'panel', 0, -490)]),
};

/** Both children must have theirs before the game goes on. */
const countGift = (game: Game) => {
  game.eatCount++;
  if (game.eatCount === 2) game.showHintH('h_cloth');
};

const twoLevels: Rules[] = [
  {
    tune: ['ingame1MSC', 0.6],
    page: 0,
    setUp: { baby: 'zuli', friend: 'friend', hide: ['radiozuli'], to: { radiozuli: 'blank' }, loop: ['sleepSND'] },
    opening: { ask: { baby: 'h_chips' } },
    steps: [
      {
        baby: 'h_chips',
        tap: { on: 'chips', hand: 1, takes: 'Dchips', to: { chips: 1 } },
        drop: { on: 'zuli', hand: 2, to: { zuli: 'eat' }, ask: { baby: 'h_zuli' } },
      },
      {
        baby: 'h_zuli',
        tap: { on: 'zuli', lifts: 'Dbaby', to: { zuli: 'blank' } },
        drop: {
          on: 'radiozuli',
          hand: 3,
          baby: 'radiozuli',
          show: ['radiozuli'],
          to: { radiozuli: 'normal' },
          ask: { baby: 'h_blanket', friend: 'h_sheet' },
        },
      },
      {
        friend: 'h_sheet',
        tap: { on: 'sheet', hand: 4, takes: 'Dsheet', to: { sheet: 1 } },
        drop: { on: 'friend', to: { friend: 'eat' }, also: countGift },
      },
      {
        baby: 'h_blanket',
        tap: { on: 'blanket', hand: 5, takes: 'Dblanket', to: { blanket: 1 } },
        drop: { on: 'radiozuli', to: { radiozuli: 'eat' }, also: countGift },
      },
      { baby: 'h_cloth', tap: { on: 'cloth', hand: 6, takes: 'Dcloth', ask: { baby: 'h_move' } } },
      { baby: 'h_move', rub: { on: 'radiozuli', hand: 8, moves: 60, ask: { friend: 'h_rub' } } },
      { friend: 'h_rub', rub: { on: 'friend', moves: 60, park: true, invite: 'followArrow' } },
      { way: 'followArrow', tap: { on: 'arrow', hand: 7, goOn: true } },
    ],
  },
  {
    tune: ['ingame2MSC', 0.6],
    setUp: { baby: 'zuli', ask: { baby: 'h_crib' } },
    steps: [
      {
        baby: 'h_crib',
        tap: {
          on: 'zuli',
          to: { zuli: 'happy' },
          loop: ['laughSND'],
          also: (game) => {
            game.isHappy = true;
          },
        },
      },
    ],
  },
];

const complain = (message: string) => {
  throw new Error(message);
};

/** What can be heard and what was asked of the device. */
interface Notes {
  /** Sounds that have been started and neither ended nor run out. */
  heard: Set<string>;
  /** Everything that was played, in order. */
  played: string[];
  volume: number;
  muted: boolean;
  held: boolean;
  overlay: boolean;
  /** The mouse has the system's own pointer. */
  arrow: boolean;
  ads: string[];
  links: string[];
}

interface Options {
  seed?: number;
  /** In place of the two levels above. */
  levels?: readonly Rules[];
  fault?: (message: string) => void;
}

export function playroom({ seed, levels = twoLevels, fault = complain }: Options = {}) {
  const notes: Notes = {
    heard: new Set(),
    played: [],
    volume: 1,
    muted: false,
    held: false,
    overlay: false,
    arrow: true,
    ads: [],
    links: [],
  };
  const host: Host = {
    ...silentHost,
    playSound(id, loop) {
      notes.played.push(id);
      const playing = `${id}${notes.played.length}`;
      if (loop) notes.heard.add(playing);
      return { stop: () => notes.heard.delete(playing), volume: 1 };
    },
    setVolume: (volume) => {
      notes.volume = volume;
    },
    setMute: (muted) => {
      notes.muted = muted;
    },
    holdEffects: (held) => {
      notes.held = held;
    },
    showBlackPatch: (value) => {
      notes.overlay = value !== 1;
    },
    showMouse: () => {
      notes.arrow = true;
    },
    hideMouse: () => {
      notes.arrow = false;
    },
    playAd: (type) => notes.ads.push(type),
    allBtnLinks: (name) => notes.links.push(name),
  };
  const noPictures = { size: () => undefined, texture: () => undefined, covers: () => false };
  const { game, stage, tick } = createGame(host, { library, pictures: noPictures, fault }, { seed, levels });

  const ticks = (count: number) => {
    for (let i = 0; i < count; i++) tick();
  };
  /** A whole tap on a thing: in the scene, or on the screen or panel that stands. */
  const tap = (name: string) => {
    const screen = game.levelUp?.part('mc') ?? game.currentScreen;
    const part = screen?.part(name);
    if (!part) throw new Error(`nothing stands`);
    tapAt(part.x, part.y + (game.levelUp ? (screen?.y ?? 0) : 0));
  };
  const tapAt = (x: number, y: number) => {
    stage.press(x, y);
    stage.release(x, y);
  };
  /** Goes straight to a level, past title and page. */
  const playLevel = (level: number) => {
    game.start();
    game.currentLevel = level;
    game.startGame();
  };
  return { game, stage, tick, ticks, tap, tapAt, playLevel, notes };
}

export type Playroom = ReturnType<typeof playroom>;
