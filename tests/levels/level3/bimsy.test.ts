/** Bimsy at the table and under the shelf, as she plays on by herself. */
import type { PointData } from 'pixi.js';
import { expect, test } from 'vitest';
import { thing } from '../../../game/controller/find-in-scene';
import { apart, enterLevel, limbsOf, middle, nearest, watchHands } from '../level';

/** The kitchen with Bimsy in that pose, before anybody wants anything. */
function kitchen(pose: string, place: 'friend' | 'friend1' = 'friend') {
  const level = enterLevel(3);
  const bimsy = thing(level.game, place);
  // Whatever an earlier level has counted
  const counted = { laughCount: 3, girlLaughCount: 5, sobCount: 2, scareCount: 7, juiceCount: 4 };
  Object.assign(level.game, { ...counted, canShow: false, currentGirl: bimsy });
  bimsy.visible = true;
  bimsy.gotoAndStop(pose);
  return { ...level, bimsy, zuli: thing(level.game, 'zuli') };
}

test.each([
  { pose: 'juice', ticks: 6 * 19, next: 'endjuice' },
  { pose: 'endjuice', ticks: 19, next: 'normalsauce' },
  { pose: 'monster', ticks: 39, next: 'scare', zulis: 'scare' },
  { pose: 'scare', ticks: 4 * 20, next: 'removemask' },
  { pose: 'removemask', ticks: 19, next: 'saucelaugh' },
  { pose: 'sayok', ticks: 64, next: 'normalsauce', wants: 'h_zuli' },
  { pose: 'flooranim', place: 'friend1', ticks: 24, next: 'Expnormalflour' },
] as const)('$pose leads to $next after $ticks ticks', ({ pose, ticks, next, ...others }) => {
  const { zulis, wants, place } = { zulis: 'normal', wants: '', place: 'friend' as const, ...others };
  const { game, bimsy, zuli, until } = kitchen(pose, place);
  expect([until(() => bimsy.currentLabel !== pose), bimsy.currentLabel]).toEqual([ticks, next]);
  expect([zuli.currentLabel, game.nextActionH]).toEqual([zulis, wants]);
});

test.each([
  { pose: 'fries', after: 2 * 60 - 1, zulis: 'Expnormalburger' },
  { pose: 'shoutsobbing', after: 3 * 19, zulis: 'askcookie' },
  { pose: 'saucelaugh', after: 4 * 12, zulis: 'shout', isShout: true },
])('$pose goes on, and sends Zuli to $zulis once', ({ pose, after, zulis, isShout = false }) => {
  const { game, bimsy, zuli, ticks, until } = kitchen(pose);
  game.isShout = isShout;
  expect(until(() => zuli.currentLabel === zulis)).toBe(after);
  zuli.gotoAndStop('blank');
  ticks(5 * after);
  expect([bimsy.currentLabel, zuli.currentLabel]).toEqual([pose, 'blank']);
});

test('as long as she laughs along with Zuli, nobody tells her off', () => {
  const { zuli, ticks } = kitchen('saucelaugh');
  ticks(200);
  expect(zuli.currentLabel).toBe('normal');
});

test('her last sip leaves Zuli drinking', () => {
  const { game, ticks } = kitchen('juice');
  game.startSound('girlDrinkSND', true);
  game.startSound('drinkSND', true);
  ticks(6 * 19 - 1);
  expect(game.girlDrinkSND).toBeDefined();
  ticks(1);
  expect([game.girlDrinkSND, game.drinkSND !== undefined]).toEqual([undefined, true]);
});

test('the juice goes from her hand to its place on the table, before the edge', () => {
  const { game, scene, bimsy, tick, ticks } = kitchen('endjuice');
  const juice = scene.part('juice');
  const { x, y, scaleX } = juice;
  juice.gotoAndStop(1);
  const box = () => [...middle(bimsy, '_392'), ...middle(juice, '_394')];
  for (let last = box()[0]; game.currentGirl?.currentLabel === 'endjuice'; tick()) {
    const [now, another] = box();
    expect(another).toBeUndefined();
    expect(apart(now, last)).toBeLessThan(25);
    last = now;
  }
  ticks(1);
  expect([juice.x, juice.y, juice.scaleX, juice.currentFrame]).toEqual([x, y, scaleX, 0]);
});

const edge = 300;
const fry = '_368_';
test.each([
  ['Expnormalfries', fry],
  ['Exptensefries', fry],
  ['Expsobbingfries', fry],
  ['fries', '_363'],
  ['juice', '_392'],
])('%s: the table never hides what she holds, nor what the player gives her', (pose, id) => {
  const { bimsy, tick } = kitchen(pose);
  for (let passed = 0; passed < 97; passed++, tick())
    expect(middle(bimsy, id)[0]?.y, `tick ${passed}`).toBeLessThan(edge);
});

test('Zuli finds the ketchup in her hand wherever she is with her fries', () => {
  const { bimsy, scene, ticks, tick } = kitchen('fries');
  ticks(10);
  for (let passed = 0; passed < 120; passed++, tick())
    expect(apart(middle(bimsy, '_363')[0], scene.part('fhit2')), `tick ${passed}`).toBeLessThan(20);
});

test.each([
  ['friend', ['normal', 10], ['Expnormalfries', 40], ['fries', 130]],
  [
    'friend',
    ['normalsauce', 10],
    ['juice', 6 * 19 + 19 + 10],
    ['monster', 39 + 80 + 19 + 48],
    ['shoutsobbing', 169],
    ['sayok', 100],
  ],
  ['friend', ['Expnormalfries', 90], ['Exptensefries', 90], ['Expsobbingfries', 90], ['Exptensefries', 10]],
  ['friend', ['normalsauce', 90], ['watchsauce', 90], ['tensesauce', 90], ['sobbingsauce', 90], ['tensesauce', 10]],
  ['friend1', ['normal', 10], ['flooranim', 60]],
  ['friend1', ['normal', 10], ['lookzuli', 163 + 124], ['normal', 10]],
  ['friend1', ['Expnormalflour', 90], ['Exptenseflour', 90], ['Expsobbingflour', 90], ['Exptenseflour', 10]],
] as const)('%s: from %s on, her hands stay on their wrists and never jump', (place, ...scenes) => {
  const { game, bimsy, tick } = kitchen('blank', place);
  const hides = place === 'friend' ? edge : Infinity;
  const inView = ({ y }: PointData) => y < hides;
  const watch = watchHands(24, inView);
  for (const [pose, ticks] of scenes as readonly (readonly [string, number])[]) {
    bimsy.gotoAndStop(pose);
    for (let passed = 0; passed < ticks; passed++, tick()) {
      const { wrists, hands } = limbsOf(bimsy);
      const when = `${game.currentGirl?.currentLabel}, ${passed}`;
      expect([wrists.length, hands.length], when).toEqual([2, 2]);
      for (const hand of hands.filter(inView)) expect(nearest(hand, wrists), when).toBeLessThan(8);
      watch(hands, when);
    }
  }
});
