/** Bimsy tidies up: what she does by herself in each of her places. */
import { expect, test } from 'vitest';
import { carryOut } from '../../../game/controller/change';
import { thing } from '../../../game/controller/find-in-scene';
import { sizes } from '../../../game/craft/pictures';
import type { Change } from '../../../game/levels/rules';
import { apart, enterLevel, limbsOf, nearest, seen, watchHands } from '../level';

/** The room with Bimsy in that pose, and Zuli by the radio, before anybody wants anything. */
function tidying(place: string, pose: string, change: Change = {}) {
  const level = enterLevel(4);
  const { game, scene } = level;
  // Left by earlier visits and by others who count
  Object.assign(game, { canShow: false, clapCount: 4, laughCount: 3 });
  scene.part('friend').gotoAndStop('blank');
  const stand = (pose: string, more: Change = {}) =>
    carryOut(game, { baby: 'radiozuli', friend: place, show: [place, 'radiozuli'], to: { [place]: pose }, ...more });
  stand(pose, change);
  return { ...level, stand, bimsy: thing(game, place), zuli: thing(game, 'radiozuli') };
}

test.each([
  { place: 'bathroomfriend', pose: 'coming', ticks: 19, next: 'normal' },
  { place: 'dustbinfriend', pose: 'clap', ticks: 5 * 11, next: 'normal', wants: 'h_crib' },
  { place: 'cribfriend', pose: 'placesheet', ticks: 29, next: 'normal', wants: 'h_drawer' },
  { place: 'cribfriend', pose: 'placeblanket', ticks: 29, next: 'laugh' },
  { place: 'cribfriend', pose: 'laugh', ticks: 4 * 12, next: 'normal' },
])('$pose leads to $next after $ticks ticks', ({ place, pose, ticks, next, wants = '' }) => {
  const { game, bimsy, until } = tidying(place, pose);
  expect([until(() => bimsy.currentLabel !== pose), bimsy.currentLabel]).toEqual([ticks, next]);
  expect(game.nextActionF + game.nextActionH).toBe(wants);
});

test('when she has laughed, Zuli thinks of the toy that is left', () => {
  const { game, until } = tidying('cribfriend', 'laugh');
  game.orderArray = ['h_toy2'];
  expect(until(() => game.nextActionH === 'h_toy2')).toBeGreaterThan(4 * 12);
});

test.each([
  { planes: 1, next: 'normal', wants: 'h_plane', lid: 1, claps: false },
  { planes: 2, next: 'clap', wants: '', lid: 0, claps: true },
])('after paper plane $planes the dustbin is there again, and she goes on to $next', (after) => {
  const { game, scene, bimsy, until, looping } = tidying('dustbinfriend', 'dropplane', { hide: ['dustbin'] });
  game.dropplaneCount = after.planes;
  scene.part('dustbin').gotoAndStop(1);
  expect([until(() => bimsy.currentLabel !== 'dropplane'), bimsy.currentLabel]).toEqual([30, after.next]);
  expect([scene.part('dustbin').visible, scene.part('dustbin').currentFrame]).toEqual([true, after.lid]);
  expect([game.nextActionF, looping.has('clapSound')]).toEqual([after.wants, after.claps]);
});

test.each([
  { place: 'bathroomfriend', door: 'door', zulis: 'blank' },
  { place: 'doorfriend', door: 'door1', zulis: 'think' },
])('$place: nobody is left to see when the door shuts behind her', ({ place, door, zulis }) => {
  const { scene, bimsy, zuli, ticks, until, heard } = tidying(place, 'going', { to: { [place]: 'going', [door]: 1 } });
  ticks(3);
  expect(limbsOf(bimsy).hands).toHaveLength(2);
  until(() => scene.part(door).currentFrame === 0);
  expect(limbsOf(bimsy).hands).toEqual([]);
  expect([heard.has('doorCloseSound'), zuli.currentLabel]).toEqual([true, zulis]);
});

test.each([
  { pose: 'placesheet', before: 1, after: 0 },
  { pose: 'placeblanket', before: 0, after: 2 },
])('$pose: the crib and its shadow stay where they are, whoever draws them', ({ pose, before, after }) => {
  const { scene, stand, tick, bimsy } = tidying('cribfriend', 'normal', { to: { crib: before } });
  const corners = () =>
    ['_135', '_134', '_107', '_132', '_137'].flatMap((id) =>
      [
        { x: 0, y: 0 },
        { x: sizes[id][0], y: sizes[id][1] },
      ].flatMap((corner) => seen(scene, id, corner)),
    );
  tick();
  const first = corners();
  stand(pose, { hide: ['crib', 'cribShadow'] });
  for (let passed = 0; passed < 40; passed++, tick()) {
    const now = corners();
    expect(now, `tick ${passed}`).toHaveLength(first.length);
    for (const [i, corner] of now.entries()) expect(apart(corner, first[i]), `tick ${passed}`).toBeLessThan(0.7);
  }
  expect([scene.part('crib').visible, scene.part('crib').currentFrame]).toEqual([true, after]);
  expect(bimsy.currentLabel).not.toBe(pose);
});

test.each([
  ['friend', ['normal', 90], ['watch', 90], ['tense', 90], ['sobbing', 90], ['tense', 10]],
  ['bathroomfriend', ['coming', 40], ['going', 18]],
  ['dustbinfriend', ['normal', 10], ['dropplane', 40], ['clap', 70]],
  ['cribfriend', ['normal', 10], ['placesheet', 40], ['placeblanket', 100]],
  ['doorfriend', ['going', 18]],
] as const)('%s: her hands stay on their wrists and never jump', (place, ...scenes) => {
  const { stand, bimsy, tick } = tidying(place, 'blank');
  const watch = watchHands(24);
  for (const [pose, ticks] of scenes as readonly (readonly [string, number])[]) {
    stand(pose);
    for (let passed = 0; passed < ticks; passed++, tick()) {
      const { wrists, hands } = limbsOf(bimsy);
      const when = `${bimsy.currentLabel}, ${passed}`;
      expect([wrists.length, hands.length], when).toEqual([2, 2]);
      for (const hand of hands) expect(nearest(hand, wrists), when).toBeLessThan(8);
      watch(hands, when);
    }
  }
});
