import { expect, test } from 'vitest';
import { carryOut } from '../../game/controller/change';
import type { Step } from '../../game/levels/rules';
import { type Playroom, playroom } from './playroom';

/** Ticks from the start of a scene to the first open bubble: 10 until she asks, 11 until it opens, 3 while it grows. */
const untilFirstWish = 24;
/** Every later bubble opens on the tenth tick after the wish. */
const untilNextWish = 13;

const spot = { zuli: [100, 200], radiozuli: [300, 200], friend: [500, 200], nowhere: [700, 300] } as const;

/** Plays level 1 on to the moment when this wish can be seen. */
function playTo(room: Playroom, wish: string): void {
  const { game, ticks, tapAt, playLevel } = room;
  playLevel(1);
  ticks(untilFirstWish);
  for (let turn = 0; turn < 30; turn++) {
    const { wishes, taps, drops, rubs } = game.look();
    if (wishes.some(({ picture }) => picture === wish)) return;
    const next = [...drops, ...taps][0]?.at;
    if (next) tapAt(next.x, next.y);
    for (let i = 0; rubs[0]?.at && i < 60; i++) room.stage.move(rubs[0].at.x, rubs[0].at.y);
    ticks(untilNextWish + 1);
  }
  throw new Error(`Nobody ever wished for ${wish}`);
}

test('a wish can be fulfilled from the moment its bubble is open, and not before', () => {
  const { game, ticks, tap, playLevel } = playroom();
  playLevel(1);
  ticks(untilFirstWish - 1);
  tap('chips');
  expect(game.dragObject).toBeUndefined();
  ticks(1);
  expect(game.look()).toMatchObject({ wishes: [{ who: 'baby', picture: 'h_chips' }], taps: [{ name: 'chips' }] });
  tap('chips');
  expect(game.look()).toMatchObject({ carried: 'Dchips', taps: [], drops: [{ name: 'zuli' }] });
});

test('what is carried follows the pointer until it is put down where it is wanted', () => {
  const { game, stage, ticks, tap, tapAt, playLevel, notes } = playroom();
  playLevel(1);
  ticks(untilFirstWish);
  tap('chips');
  expect(notes.played.at(-1)).toBe('clickSound');
  const copy = game.dragObject;
  stage.move(400, 100);
  expect(copy).toMatchObject({ x: 400, y: 100 });
  // Off the stage it waits at the edge, all of it in sight.
  stage.move(-90, 100);
  expect(copy).toMatchObject({ x: 28, y: 100 });
  tapAt(...spot.nowhere);
  tap('sheet');
  expect(game.dragObject).toBe(copy);
  tapAt(...spot.zuli);
  expect(game.dragObject).toBeUndefined();
  expect(copy?.x).toBeLessThan(0);
  expect(game).toMatchObject({ nextActionH: 'h_zuli', zuliHintCalled: false });
});

test('what is carried hovers while nobody moves it, and lies as it always does under a pointer that moves it', () => {
  const { game, stage, ticks, tap, tapAt, playLevel } = playroom();
  playLevel(1);
  ticks(untilFirstWish);
  const [scene, copy] = [game.currentStep!, game.currentStep!.part('Dchips')];
  Object.assign(copy, { scaleX: -0.5, scaleY: 0.5, rotation: 1 });
  const lie = () => [copy.scaleX, copy.scaleY, copy.rotation];
  const [inHand, things] = [lie(), scene.children.length];
  const shadow = () => scene.children[scene.getChildIndex(copy) - 1];
  tap('chips');

  const seen = [inHand];
  const watch = (count: number, moves: boolean) => {
    for (let tick = 0; tick < count; tick++) {
      if (moves) stage.move(copy.x + 1, 200);
      const { x, y } = copy;
      ticks(1);
      expect(copy).toMatchObject({ x, y });
      const last = seen[seen.length - 1];
      const leaps = lie().map((number, i) => Math.abs(number - last[i]));
      expect(Math.max(...leaps)).toBeLessThan(0.07);
      seen.push(lie());
    }
  };
  watch(30, true);
  expect(seen).toEqual(seen.map(() => inHand));
  watch(80, false);
  const rests = seen.slice(-50);
  expect(Math.max(...rests.map(([scaleX]) => scaleX))).toBeLessThan(-0.52);
  expect(Math.min(...rests.map(([, , rotation]) => rotation))).toBeLessThan(0.95);
  expect(Math.max(...rests.map(([, , rotation]) => rotation))).toBeGreaterThan(1.05);
  expect(shadow()).toMatchObject({ symbolName: 'hoverShadow', alpha: 1 });
  watch(5, true);
  expect(lie()).toEqual(inHand);
  expect(shadow().alpha).toBe(0);

  watch(40, false);
  tapAt(...spot.zuli);
  expect(lie()).toEqual(inHand);
  // Her thought shrinks away.
  ticks(4);
  expect(scene.children).toHaveLength(things);
});

// Her figure is 60 wide and 120 high; while she is away only a small box marks her place.
const drops: [string, number, number, boolean][] = [
  ['in the middle', 0, 0, true],
  ['where her feet will be', 28, 58, true],
  ['a finger’s breadth beside her', 40, 0, true],
  ['well beside her', 45, 0, false],
];
for (const [where, x, y, lands] of drops)
  test(`a child who is put down ${where} ${lands ? 'lands' : 'stays in hand'}`, () => {
    const room = playroom();
    playTo(room, 'h_zuli');
    room.tap('zuli');
    room.tapAt(spot.radiozuli[0] + x, spot.radiozuli[1] + y);
    expect(room.game.dragObject === undefined).toBe(lands);
  });

// Whoever taps on and on must not put a child straight into the next place.
test.each([
  ['at once', 0, 0, false],
  ['within half a second and 30 units', 15, 30, false],
  ['later', 16, 0, true],
  ['further away', 0, 31, true],
])('a second press %s', (_, later, away, drops) => {
  const room = playroom();
  playTo(room, 'h_zuli');
  const { game, ticks, tap, tapAt } = room;
  const [x, y] = spot.zuli;
  game.currentStep?.part('radiozuli').position.set(x, y);
  tap('zuli');
  ticks(later);
  tapAt(x + away, y);
  expect(game.dragObject === undefined).toBe(drops);
});

test('a mouse is seen once: as a drawn hand, as what it carries, or as usual; a finger never has the hand', () => {
  const { game, stage, ticks, tap, tapAt, playLevel, notes } = playroom();
  playLevel(1);
  const hand = game.currentStep?.part('bigHand');
  const shown = () =>
    [hand?.visible && `hand at ${hand.x}`, game.dragObject?.name, notes.arrow && 'arrow'].filter(Boolean).join();
  /** Before and after it moves. */
  const seen = () => {
    const before = shown();
    stage.move(110, 210);
    return [before, shown()];
  };
  game.pointedBy('mouse');
  expect(seen()).toEqual(['arrow', 'hand at 110']);
  game.pointedBy('touch');
  expect(seen()).toEqual(['arrow', 'arrow']);
  game.pointedBy('mouse');
  ticks(untilFirstWish);
  expect(seen()).toEqual(['arrow', 'hand at 110']);
  tap('chips');
  expect(seen()).toEqual(['Dchips', 'Dchips']);
  tapAt(...spot.zuli);
  expect(seen()).toEqual(['arrow', 'hand at 110']);
  game.callPause();
  expect(seen()).toEqual(['arrow', 'arrow']);
  game.callUnpause();
  expect(seen()).toEqual(['arrow', 'hand at 110']);
  game.showLevelup();
  expect(seen()).toEqual(['arrow', 'arrow']);
});

// The sheet ends at 220, and the blanket begins 30 units further on.
test.each([
  ['beside a thing takes it', 197, 438, 'Dsheet'],
  ['between two takes the nearer one', 239, 400, 'Dblanket'],
  ['well beside all things takes none', 200, 445, undefined],
])('a tap %s', (_, x, y, taken) => {
  const room = playroom();
  playTo(room, 'h_sheet');
  room.game.currentStep?.part('blanket').position.set(270, 400);
  room.tapAt(x, y);
  expect(room.game.dragObject?.name).toBe(taken);
});

test('one press does one thing', () => {
  const room = playroom();
  playTo(room, 'h_sheet');
  const { game, tap, tapAt } = room;
  tap('sheet');
  // Under the finger lies the place of the drop, and on it something that another open step wants.
  game.currentStep?.part('blanket').position.set(...spot.friend);
  tapAt(...spot.friend);
  expect(game.dragObject).toBeUndefined();
  tapAt(...spot.friend);
  expect(game.dragObject?.name).toBe('Dblanket');
});

test('when two wait, the hand shows the other one as soon as one has her wish', () => {
  const room = playroom();
  playTo(room, 'h_sheet');
  const { game, tap, tapAt } = room;
  const hand = game.currentStep?.part('hand');
  expect(game.look().taps.map(({ name }) => name)).toEqual(['sheet', 'blanket']);
  expect(hand?.currentFrame).toBe(4);
  tap('sheet');
  expect(hand?.currentFrame).toBe(0);
  tapAt(...spot.friend);
  expect(hand?.currentFrame).toBe(5);
  expect(game).toMatchObject({ isWaitingF: false, isWaitingH: true });
});

/** A level that consists of these steps, from its first tick on. */
function play(...steps: Step[]): Playroom {
  const room = playroom({ levels: [{ tune: ['ingame1MSC', 1], setUp: { baby: 'zuli', friend: 'friend' }, steps }] });
  room.playLevel(1);
  return room;
}

test.each([
  { gone: [], frame: 9 },
  { gone: ['chips'], frame: 2 },
  { gone: ['sheet'], frame: 1 },
])('of several things the hand shows all, then one that is left: without $gone frame $frame', ({ gone, frame }) => {
  const tap = [
    { on: 'chips', hand: 1 },
    { on: 'sheet', hand: 2 },
  ];
  const { game } = play({ friend: 'wriggle', hands: 9, tap });
  for (const name of gone) game.currentStep?.part(name).gotoAndStop(1);
  game.invite('wriggle');
  expect(game.currentStep?.part('hand').currentFrame).toBe(frame);
});

test('whoever is invited waits, and who waits along waits no longer than she does', () => {
  const { game, tap } = play({ friend: 'wriggle', waitsToo: 'baby', tap: { on: 'chips' } });
  game.invite('wriggle');
  expect(game).toMatchObject({ isWaitingF: true, isWaitingH: true, friendHintCalled: true });
  tap('chips');
  expect(game).toMatchObject({ isWaitingF: false, isWaitingH: false, friendHintCalled: false });
});

test('for the way on nobody waits', () => {
  const { game } = play({ way: 'followArrow', tap: { on: 'arrow' } });
  game.invite('followArrow');
  expect(game).toMatchObject({ isWaitingF: false, isWaitingH: false, open: [{ way: 'followArrow' }] });
});

test('what a change misspells is reported, and the rest of it happens', () => {
  const faults: string[] = [];
  const { game, playLevel } = playroom({ fault: (message) => faults.push(message) });
  playLevel(1);
  carryOut(game, { hide: ['zulli', 'zuli.hat'], to: { 'bubbleH.hnt': 1, zuli: 'hapy', friend: 'happy' } });
  expect(game.currentGirl?.currentLabel).toBe('happy');
  expect(faults).toEqual([
    expect.stringContaining("no part 'zulli'"),
    expect.stringContaining("no part 'hat'"),
    expect.stringContaining("no part 'hnt'"),
    expect.stringContaining("no label 'hapy'"),
  ]);
});

test('rubbing counts moves over the place, from the first one on, and the hand alone shows the way on', () => {
  const room = playroom();
  playTo(room, 'h_move');
  const { game, stage, tap } = room;
  const rub = (moves: number, [x, y]: readonly [number, number]) => {
    for (let i = 0; i < moves; i++) stage.move(x, y);
  };
  const hand = game.currentStep?.part('hand');
  expect(hand?.currentFrame).toBe(8);
  rub(59, spot.radiozuli);
  rub(10, spot.nowhere);
  expect(game.nextActionF).toBe('h_sheet');
  rub(1, spot.radiozuli);
  expect(game.nextActionF).toBe('h_rub');
  rub(60, spot.radiozuli);
  rub(60, spot.friend);
  expect(game.look()).toMatchObject({ carried: undefined, wishes: [], taps: [{ name: 'arrow' }] });
  tap('arrow');
  expect(game.currentLevel).toBe(2);
});

test('a picture that only tells something asks for nothing and gives way to the next wish', () => {
  const { game, ticks, playLevel } = playroom();
  playLevel(1);
  ticks(5);
  const bubble = game.currentStep?.part('bubbleH');
  bubble?.part('hint').gotoAndStop('think');
  bubble?.gotoAndPlay(1);
  ticks(4);
  expect(game).toMatchObject({ isWaitingH: false, open: [] });
  ticks(untilFirstWish);
  expect(game.look().wishes).toEqual([{ who: 'baby', picture: 'h_chips' }]);
});

test('closing a bubble while it opens withdraws the wish', () => {
  const { game, ticks, playLevel } = playroom();
  playLevel(1);
  ticks(untilFirstWish - 2);
  game.resetHintH();
  ticks(200);
  expect(game).toMatchObject({ isWaitingH: false, open: [], nextActionH: 'h_chips' });
  expect(game.currentBaby?.currentLabel).toBe('normal');
});

test('every level starts clean', () => {
  const room = playroom();
  playTo(room, 'h_sheet');
  const { game, tap, playLevel } = room;
  tap('sheet');
  Object.assign(game, { clapCount: 3, busy: false, isHappy: true, happyCnt: 40, waitingTimeH: 90 });
  playLevel(2);
  expect(game).toMatchObject({ clapCount: 0, busy: true, isHappy: false, happyCnt: 0, waitingTimeH: 0, open: [] });
  expect(game).toMatchObject({ dragObject: undefined, currentGirl: undefined, isWaitingF: false, nextActionF: '' });
});

test('a child who waits grows sadder step by step, with one sound at a time', () => {
  const { game, ticks, playLevel, notes } = playroom();
  playLevel(1);
  const moods = (every: number, steps: number) =>
    Array.from({ length: steps }, () => {
      ticks(every);
      return game.currentBaby?.currentLabel;
    });
  ticks(untilFirstWish);
  expect(moods(1, 1)).toEqual(['normal']);
  expect(moods(100, 5)).toEqual(['watch', 'tense', 'sobbing', 'tense', 'sobbing']);
  expect(game).toMatchObject({ watchSND: undefined, tenseSND: undefined });
  expect(game.sobbingSND).toBeDefined();
  expect(notes.played.slice(-5)).toEqual(['watchSound', 'tenseSound', 'sobbingSound', 'tenseSound', 'sobbingSound']);

  game.currentBaby?.gotoAndStop('Expnormal');
  expect(moods(100, 4)).toEqual(['Exptense', 'Expsobbing', 'Exptense', 'Expsobbing']);
  game.currentBaby?.gotoAndStop('eat');
  ticks(1);
  expect(game.sobbingSND).toBeUndefined();
});

test('before her wish can be seen she only looks about', () => {
  const { game, ticks, playLevel } = playroom();
  playLevel(1);
  Object.assign(game, { isWaitingF: true });
  const moods = [91, 90, 90].map((time) => {
    ticks(time);
    return game.currentGirl?.currentLabel;
  });
  expect(moods).toEqual(['watch', 'normal', 'watch']);
  game.currentGirl?.gotoAndStop('eat');
  ticks(1);
  expect(game.girlWatchSND).toBeUndefined();
});
