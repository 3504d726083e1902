/** Zuli by her chips and by the radio, as she plays on by herself and with Bimsy. */
import { expect, test } from 'vitest';
import { carryOut } from '../../../game/controller/change';
import { thing } from '../../../game/controller/find-in-scene';
import { stageWith } from '../../../tools/lone-stage';
import { apart, enterLevel, middle, seen, watchZuli } from '../level';

/** She stands in one of her places, with Bimsy beside her. */
function zuli(baby: 'zuli' | 'radiozuli', pose: string) {
  const friend = baby === 'zuli' ? 'friend' : 'radiofriend';
  const level = enterLevel(2);
  level.game.resetHintH();
  carryOut(level.game, { baby, friend, show: [baby, friend], to: { [baby]: 'normal', [friend]: 'normal' } });
  level.ticks(3);
  // Left by earlier visits and by others who count.
  Object.assign(level.game, { eatCount: 7, bubbleCount: 7, laughCount: 7, danceCount1: 7 });
  const [her, bimsy] = [thing(level.game, baby), thing(level.game, friend)];
  her.gotoAndStop(pose);
  return { ...level, her, bimsy };
}

test.each([
  { place: 'zuli', pose: 'offerchips', ticks: 21, next: 'takechips', bimsys: 'blank' },
  { place: 'zuli', pose: 'takechips', ticks: 73, next: 'normal', bimsys: 'eatchips' },
  { place: 'zuli', pose: 'sayyes', ticks: 24, next: 'normal', bimsys: 'normal', wants: 'h_swing' },
  { place: 'radiozuli', pose: 'removetoys', ticks: 75, next: 'Expnormalbubble', bimsys: 'normal' },
  { place: 'radiozuli', pose: 'pokebubble', ticks: 148, next: 'laugh', bimsys: 'laugh' },
  { place: 'radiozuli', pose: 'laugh', ticks: 60, next: 'normal', bimsys: 'lookatmusic' },
  { place: 'radiozuli', pose: 'radio', ticks: 44, next: 'normal', bimsys: 'dancing', sounds: 'radioSound' },
  { place: 'radiozuli', pose: 'lookatfriend', ticks: 59, next: 'dancing', bimsys: 'normal' },
] as const)('$pose leads to $next after $ticks ticks', ({ place, pose, ticks, next, bimsys, ...then }) => {
  const { game, until, her, bimsy, looping } = zuli(place, pose);
  looping.clear();
  expect(until(() => her.currentLabel !== pose)).toBe(ticks);
  expect([her.currentLabel, bimsy.currentLabel]).toEqual([next, bimsys]);
  expect(game.nextActionF).toBe('wants' in then ? then.wants : '');
  expect([...looping]).toEqual('sounds' in then ? [then.sounds] : []);
});

test('two bites after she has got her chips the bell rings, and she wants the door opened', () => {
  const { game, scene, ticks, until, her, heard } = zuli('zuli', 'eatchips');
  const munches = () => heard.has('eatSound');
  expect([until(munches), until(() => !munches()), until(munches)]).toEqual([42, 61, 43]);
  expect(until(() => heard.has('bellSound'))).toBe(62);
  expect([scene.part('bell').currentFrame, munches(), her.currentLabel]).toEqual([1, false, 'eatchips']);
  ticks(21);
  expect([her.currentLabel, game.nextActionH]).toEqual(['Expnormalchips', 'h_door']);
});

test.each([
  ['bubble', 2 * 55, 'swing', 'lookzuli'],
  ['dancing', 3 * 23, 'radiofriend', 'sofatalk'],
] as const)('%s: after %i ticks Bimsy notices, once, and Zuli plays on', (pose, after, place, label) => {
  const { game, ticks, until, her } = zuli('radiozuli', pose);
  const bimsy = thing(game, place);
  expect(until(() => bimsy.currentLabel === label)).toBe(after);
  bimsy.gotoAndStop('normal');
  ticks(300);
  expect([her.currentLabel, bimsy.currentLabel]).toEqual([pose, 'normal']);
});

test('her soap bubbles fly on when Bimsy joins her', () => {
  const { her, tick, ticks } = zuli('radiozuli', 'bubble');
  ticks(40);
  const before = middle(her, '_343');
  her.gotoAndStop('pokebubble');
  tick();
  const now = middle(her, '_343');
  expect(now.length).toBeGreaterThan(0);
  expect(now).toHaveLength(before.length);
  expect(Math.max(...now.map((at, i) => apart(at, before[i])))).toBeLessThan(15);
});

test('Bimsy thinks of her with soap bubbles', () => {
  const { root } = stageWith({}, 'hint01thinkingbimsy02');
  root.gotoAndStop('h_zuli');
  expect(seen(root, '_343')).not.toEqual([]);
});

/** How she stands, what she is sent to, and for how many ticks she then plays on by herself. */
test.each([
  ['zuli', 'normal', { eatchips: 250, offerchips: 260 }],
  ['radiozuli', 'normal', { removetoys: 80, bubble: 165, pokebubble: 230, radio: 250, stopdancing: 30 }],
] as const)('%s, %s: her hands never jump', (place, stance, scenes) => {
  const { her, tick } = zuli(place, stance);
  tick();
  watchZuli(her, tick, scenes, 16);
});

/** The middle of each toy's picture. */
const toys = {
  star: ['_195', { x: 70, y: 70 }],
  ball: ['_194', { x: 51, y: 51 }],
  tube: ['_196', { x: 17, y: 47 }],
  wand: ['_197', { x: 5, y: 44 }],
} as const;

test.each(Object.entries(toys))('the %s is always in one place, and never leaps', (_, [picture, middle]) => {
  const { scene, her, tick } = zuli('radiozuli', 'removetoys');
  const places = ['radiozuli', 'toy1', 'toy2', 'toy3'].map((name) => scene.part(name));
  const lies = () => places.flatMap((place) => seen(place, picture, middle));
  tick();
  let before = lies();
  for (const [pose, ticks] of [
    ['removetoys', 80],
    ['pokebubble', 160],
  ] as const) {
    her.gotoAndStop(pose);
    for (let passed = 0; passed < ticks; passed++) {
      tick();
      const now = lies();
      const when = `${her.currentLabel}, ${passed}`;
      expect(now, when).toHaveLength(1);
      // As fast as it falls.
      expect(apart(now[0], before[0]), when).toBeLessThan(40);
      before = now;
    }
  }
});
