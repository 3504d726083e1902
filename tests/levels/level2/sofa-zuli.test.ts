/** Zuli on the sofa, as she plays on by herself and with Bimsy. */
import type { PointData } from 'pixi.js';
import { expect, test } from 'vitest';
import { thing } from '../../../game/controller/find-in-scene';
import type { Clip } from '../../../game/game';
import { shownIn, toStage } from '../../../stage';
import { apart, enterLevel, middle, nearest, seen } from '../level';

function sofa(zulis: string, bimsys: string) {
  const level = enterLevel(2);
  const { game, ticks, looping } = level;
  ticks(5);
  game.resetHintH();
  looping.clear();
  const [zuli, bimsy] = ['sofazuli', 'sofafriend'].map((name) => thing(game, name));
  Object.assign(game, { currentBaby: zuli, currentGirl: bimsy, nextActionH: '', nextActionF: '' });
  // Left by an earlier visit
  Object.assign(game, { jumpCount: 3, thinkCount: 3, moveCount: 1, laughCount: 3, sobCount: 3, talkCount: 3 });
  for (const name of ['zuli', 'doorfriend']) thing(game, name).visible = false;
  for (const [child, label] of [
    [bimsy, bimsys],
    [zuli, zulis],
  ] as const) {
    child.visible = true;
    child.gotoAndStop(label);
  }
  return { ...level, zuli, bimsy };
}

const shown = (clip: Clip, ...symbols: string[]) => shownIn(clip, ({ symbolName }) => symbols.includes(symbolName));
/** Zuli's and Bimsy's hands, from left to right. */
const handsOf = (clip: Clip): PointData[] =>
  shown(clip, 'c_finger', 'bimsyplam')
    .map((hand) => toStage(hand, { x: 0, y: 0 }))
    .sort((a, b) => a.x - b.x);

test.each([
  { from: 'jump', ticks: 64, to: 'think', bimsys: 'normal', wishes: ['', ''], still: [] },
  { from: 'think', ticks: 96, to: 'lookcrib', bimsys: 'jump', wishes: ['h_blanket', 'h_sheet'], still: [] },
  { from: 'blanket', ticks: 31, to: 'Expnormalblanket', bimsys: 'jump', wishes: ['', ''], still: [] },
  { from: 'holdhand', ticks: 73, to: 'bothjump', bimsys: 'jump', wishes: ['', ''], still: [] },
  { from: 'bothjump', ticks: 59, to: 'jumplaugh', bimsys: 'jump', wishes: ['', ''], still: ['laughSound'] },
  { from: 'removecloth', ticks: 18, to: 'tease', bimsys: 'jump', wishes: ['', ''], still: [] },
  { from: 'tease', ticks: 45, to: 'afraid', bimsys: 'jump', wishes: ['', ''], still: ['sobbingSound'] },
  { from: 'afraid', ticks: 90, to: 'offerchocolate', bimsys: 'jump', wishes: ['', ''], still: [] },
  { from: 'offerchocolate', ticks: 18, to: 'givechocolate', bimsys: 'jump', wishes: ['', ''], still: [] },
  { from: 'givechocolate', ticks: 72, to: 'talk', bimsys: 'jump', wishes: ['', ''], still: ['talkSound'] },
  { from: 'talk', ticks: 105, to: 'happy', bimsys: 'jump', wishes: ['', ''], still: [] },
])('after $ticks ticks $from leads to $to', ({ from, ticks, to, bimsys, wishes, still }) => {
  const { game, tick, zuli, bimsy, looping } = sofa(from, 'jump');
  let passed = 0;
  for (; zuli.currentLabel === from && passed < 200; passed++) tick();
  expect([passed, zuli.currentLabel, bimsy.currentLabel]).toEqual([ticks, to, bimsys]);
  expect([game.nextActionH, game.nextActionF]).toEqual(wishes);
  expect([...looping]).toEqual(still);
});

test('wherever Bimsy is in the air, Zuli jumps in step with her and lands four times', () => {
  for (let ahead = 0; ahead < 16; ahead++) {
    const { ticks, tick, zuli, bimsy } = sofa('blank', 'jump');
    ticks(ahead);
    zuli.gotoAndStop('jump');
    const jumps = () => [shown(zuli, 'bodyBabyjumping'), shown(bimsy, 'bimsyfrontjumping')].flat();
    let landings = 0;
    for (let passed = 0; passed < 100 && zuli.currentLabel === 'jump'; passed++, tick()) {
      const [hers, bimsys] = jumps().map(({ currentFrame }) => currentFrame);
      expect(hers).toBe(bimsys);
      if (hers === 15) landings++;
    }
    expect(landings).toBe(4);
  }
});

test('Bimsy looks over once while Zuli wriggles on', () => {
  const { ticks, zuli, bimsy } = sofa('somemove', 'Expnormalblanket');
  ticks(47);
  expect(bimsy.currentLabel).toBe('Expnormalblanket');
  ticks(1);
  expect(bimsy.currentLabel).toBe('lookzuli');
  bimsy.gotoAndStop('Expnormalblanket');
  ticks(200);
  expect([zuli.currentLabel, bimsy.currentLabel]).toEqual(['somemove', 'Expnormalblanket']);
});

test.each([
  ['Expnormalblanket', true],
  ['lookcrib', false],
])('once Zuli has tied her cape while Bimsy is at %s, she waits to be tapped: %s', (bimsys, waits) => {
  const { game, ticks } = sofa('blanket', bimsys);
  ticks(31);
  expect(game.isWaitingH).toBe(waits);
});

test.each([
  ['jump', 'think', 64],
  ['think', 'lookcrib', 96],
  ['lookcrib', 'blanket', 60],
  ['blanket', 'Expnormalblanket', 31],
  ['Expnormalblanket', 'somemove', 60],
  ['holdhand', 'bothjump', 73],
])('no hand jumps from %s to %s', (from, to, ticks) => {
  const { ticks: wait, tick, zuli } = sofa(from, 'blank');
  wait(ticks - 1);
  const before = handsOf(zuli);
  tick();
  zuli.gotoAndStop(to);
  const after = handsOf(zuli);
  expect(after).toHaveLength(before.length);
  for (const [i, hand] of after.entries()) expect(apart(hand, before[i])).toBeLessThan(8);
});

test.each([50, 54, 58, 62])(
  'Zuli has wriggled for %i ticks: as they take hands, Bimsy is there, and only once',
  (since) => {
    const { scene, ticks, tick, zuli, bimsy } = sofa('somemove', 'Expnormalblanket');
    ticks(since);
    bimsy.gotoAndStop('somemove');
    let before = handsOf(scene);
    for (let passed = 0; passed < 64; passed++) {
      before = handsOf(scene);
      tick();
      expect(shown(scene, 'bimsyhead')).toHaveLength(1);
    }
    expect(zuli.currentLabel).toBe('holdhand');
    for (const [i, hand] of handsOf(scene).entries()) expect(apart(hand, before[i])).toBeLessThan(8);
  },
);

test('hand in hand they jump to the floor', () => {
  const { ticks, tick, zuli } = sofa('holdhand', 'blank');
  ticks(9);
  for (let passed = 9; passed <= 73 + 26; passed++, tick()) {
    const [, zulis, bimsys] = handsOf(zuli);
    expect(apart(zulis, bimsys), `after ${passed} ticks`).toBeLessThan(5);
  }
});

test('Zuli laughs four times before Bimsy wants to get out from under the sheet, and goes on laughing', () => {
  const { game, ticks, zuli } = sofa('jumplaugh', 'blank');
  ticks(63);
  expect(game.nextActionF).toBe('');
  ticks(1);
  expect(game.nextActionF).toBe('h_remove');
  game.nextActionF = '';
  ticks(200);
  expect([zuli.currentLabel, game.nextActionF]).toEqual(['jumplaugh', '']);
});

test.each([64, 69, 74])('the sheet is pulled off after %i ticks: until all is well again no hand jumps', (since) => {
  const { tick, ticks, zuli } = sofa('jumplaugh', 'blank');
  ticks(since);
  let before = handsOf(zuli);
  zuli.gotoAndStop('removecloth');
  for (let passed = 0; zuli.currentLabel !== 'happy'; passed++) {
    expect(passed).toBeLessThan(1000);
    tick();
    const hands = handsOf(zuli);
    expect(hands).toHaveLength(4);
    for (const hand of hands)
      expect(Math.min(...before.map((at) => apart(at, hand))), `${zuli.currentLabel}, ${passed}`).toBeLessThan(22);
    before = hands;
  }
});

test('once it is out of her pocket, there is always one bar of chocolate, and it neither leaps nor hides an eye', () => {
  const { scene, ticks, tick, zuli } = sofa('offerchocolate', 'blank');
  scene.part('candy').visible = false;
  const lies = () => seen(scene, '_332', { x: 67, y: 22 });
  ticks(8);
  let [before] = lies();
  for (; zuli.currentLabel !== 'happy'; tick()) {
    const [now, ...more] = lies();
    expect(more).toEqual([]);
    // Zuli's hand takes it to her mouth and back quickly.
    expect(apart(now, before), `${zuli.currentLabel}`).toBeLessThan(15);
    for (const eyeball of ['_33', '_221'])
      expect(nearest(now, middle(scene, eyeball)), `${zuli.currentLabel}`).toBeGreaterThan(15);
    before = now;
  }
});

test('Zuli is heard sobbing until she reaches for the chocolate', () => {
  const { until, looping, zuli } = sofa('tease', 'blank');
  until(() => looping.has('sobbingSound'));
  expect(zuli.currentLabel).toBe('afraid');
  expect(until(() => !looping.has('sobbingSound'))).toBe(90 + 18 + 24);
});
