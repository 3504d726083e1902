/** Bimsy at the door, by the chips and by the radio, as she plays on by herself. */
import { expect, test } from 'vitest';
import { carryOut } from '../../../game/controller/change';
import { thing } from '../../../game/controller/find-in-scene';
import type { Change } from '../../../game/levels/rules';
import { enterLevel, limbsOf, nearest, watchHands } from '../level';

/** She stands in one of her places, with Zuli beside her. */
function bimsy(friend: string, pose: string, change: Change = {}) {
  const baby = friend === 'radiofriend' ? 'radiozuli' : 'zuli';
  const level = enterLevel(2);
  level.game.resetHintH();
  // Left by earlier visits and by others who count.
  Object.assign(level.game, { talkCount: 5, danceCount: 7 });
  const stand = (pose: string) =>
    carryOut(level.game, { baby, friend, show: [baby, friend], to: { [baby]: 'normal', [friend]: pose }, ...change });
  stand(pose);
  const [her, zuli] = [thing(level.game, friend), thing(level.game, baby)];
  return { ...level, her, zuli, stand };
}

test.each([
  { place: 'doorfriend', pose: 'come', ticks: 14, next: 'normal', zulis: 'lookfrnd', wants: 'h_friend' },
  { place: 'friend', pose: 'eatchips', ticks: 22, next: 'talk', zulis: 'lookbimsy', says: 'fundiag' },
  { place: 'friend', pose: 'talk', ticks: 93, next: 'sayyes', zulis: 'sayyes' },
  { place: 'radiofriend', pose: 'lookatmusic', ticks: 47, next: 'normal', wants: 'h_radio' },
  { place: 'radiofriend', pose: 'sofatalk', ticks: 6 * 23, next: 'normal', wants: 'h_bimsy' },
])('$pose leads to $next after $ticks ticks', ({ place, pose, ticks, next, zulis = 'normal', wants = '', says }) => {
  const { game, scene, her, zuli, until } = bimsy(place, pose, { say: 'dancediag' });
  expect([until(() => her.currentLabel !== pose), her.currentLabel, zuli.currentLabel]).toEqual([ticks, next, zulis]);
  if (wants) expect([game.nextActionH, game.nextActionF]).toContain(wants);
  const balloon = scene.part('diagBox');
  if (says) expect([balloon.visible, balloon.part('box').currentLabel]).toEqual([true, says]);
  else if (pose !== 'come' && pose !== 'lookatmusic') expect(balloon.visible).toBe(false);
});

test('the door shuts behind her, and her shoes stand beside it', () => {
  const { scene, ticks, heard } = bimsy('doorfriend', 'come', { play: ['appearSND'] });
  scene.part('door').gotoAndStop(1);
  const seen = () => ({ door: scene.part('door').currentFrame, shoes: scene.part('shoes').visible });
  ticks(13);
  expect([seen(), heard.has('appearSound')]).toEqual([{ door: 1, shoes: false }, true]);
  ticks(1);
  expect([seen(), heard.has('appearSound')]).toEqual([{ door: 0, shoes: true }, false]);
});

test('Zuli turns to her dance after two passes, and only once', () => {
  const { zuli, ticks, until } = bimsy('radiofriend', 'dancing');
  expect(until(() => zuli.currentLabel === 'lookatfriend')).toBe(2 * 23);
  zuli.gotoAndStop('normal');
  ticks(10 * 23);
  expect(zuli.currentLabel).toBe('normal');
});

/** What she and Zuli are sent to, and how many ticks they then play on by themselves. */
test.each([
  ['doorfriend', [['come', 'normal', 60]]],
  // Zuli's clip draws her while she takes chips.
  ['friend', [['normal', 'offerchips', 240]]],
  [
    'radiofriend',
    [
      ['lookatmusic', 'normal', 100],
      // Zuli turns to her after two passes, looks for 59 ticks and dances three passes herself.
      ['dancing', 'normal', 5 * 23 + 59],
      ['sofatalk', 'normal', 6 * 23 + 60],
    ],
  ],
] as const)('%s: her hands stay on their wrists, and never jump', (place, scenes) => {
  const { her, zuli, stand, tick } = bimsy(place, 'blank');
  const watch = watchHands(24);
  for (const [pose, zulis, ticks] of scenes) {
    stand(pose);
    zuli.gotoAndStop(zulis);
    for (let passed = 0; passed < ticks; passed++) {
      const [hers, inZulisClip] = [her, zuli].map(limbsOf);
      const wrists = [...hers.wrists, ...inZulisClip.wrists];
      const hands = [...hers.hands, ...inZulisClip.hands];
      const when = `${her.currentLabel}, ${passed}`;
      expect([wrists.length, hands.length], when).toEqual([2, 2]);
      for (const hand of hands) expect(nearest(hand, wrists), when).toBeLessThan(6);
      watch(hands, when);
      tick();
    }
  }
});

test('on the swing her hands never jump, whenever her mood changes', () => {
  const { scene, tick } = bimsy('friend', 'blank');
  const swing = scene.part('swing');
  const watch = watchHands(24);
  for (const mood of ['normal', 'watch', 'tense', 'sobbing', 'tense']) {
    swing.gotoAndStop(mood);
    for (let passed = 0; passed < 90; passed++) {
      tick();
      watch(limbsOf(swing).hands, `${mood}, ${passed}`);
    }
  }
});
