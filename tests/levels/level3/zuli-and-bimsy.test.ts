/** From the glass of water to the cookies Zuli and Bimsy play on by themselves, and each answers the other. */
import { expect, test } from 'vitest';
import { thing } from '../../../game/controller/find-in-scene';
import { shownIn } from '../../../stage';
import { apart, enterLevel, handsOf, middle, watchHands } from '../level';

function atTheTable(zulis: string, bimsys = 'normalsauce') {
  const level = enterLevel(3);
  const [zuli, bimsy] = [thing(level.game, 'zuli'), thing(level.game, 'friend')];
  level.game.canShow = false;
  zuli.gotoAndStop(zulis);
  bimsy.gotoAndStop(bimsys);
  return { ...level, zuli, bimsy };
}

test('a sip, a fright, a quarrel: each thing happens once, and in the end nothing is left to hear', () => {
  const { game, scene, zuli, bimsy, tick, heard, looping } = atTheTable('drink');
  game.startSound('drinkSND', true);
  const balloon = scene.part('diagBox');
  const says = () => (balloon.visible && balloon.currentFrame > 0 ? balloon.part('box').currentLabel : '');
  const events: string[] = [];
  let last = '';
  for (let passed = 0; !game.nextActionH; passed++) {
    const now = `Zuli ${zuli.currentLabel}, Bimsy ${bimsy.currentLabel}${says() && `: ${says()}`}`;
    if (now !== last) events.push(`${passed}: ${now}`);
    if (zuli.currentLabel === 'drink') expect(heard).toContain('drinkSound');
    if (bimsy.currentLabel === 'shoutsobbing') expect(heard).toContain('girlSobbingSound');
    last = now;
    tick();
  }
  expect(events).toEqual([
    '0: Zuli drink, Bimsy normalsauce',
    '64: Zuli drink, Bimsy monster',
    '103: Zuli scare, Bimsy scare',
    '123: Zuli sobbingsauce, Bimsy scare',
    '183: Zuli sobbingsauce, Bimsy removemask',
    '202: Zuli sobbingsauce, Bimsy saucelaugh',
    '250: Zuli shout, Bimsy saucelaugh: shout',
    '315: Zuli shout, Bimsy shoutsobbing',
    '372: Zuli askcookie, Bimsy shoutsobbing: cookiediag',
    '484: Zuli normalsauce, Bimsy sayok: okdiag',
  ]);
  expect(game.nextActionH).toBe('h_zuli');
  expect([...looping]).toEqual(['ingameSound3']);
});

/** Where on the stage the table begins to hide things, and where it ends. */
const table = { top: 300, right: 650 };

test('her glass flies from her mouth past the table to the floor, and lies there as it fell', () => {
  const { scene, tick } = atTheTable('drink');
  const glasses = () => middle(scene, '_375');
  for (let passed = 0; passed < 8; passed++) tick();
  let [last] = glasses();
  for (let passed = 8; passed < 140; passed++, tick()) {
    const [glass, another] = glasses();
    expect(another, `tick ${passed}`).toBeUndefined();
    expect(glass.y > table.top && glass.x < table.right, `tick ${passed}`).toBe(false);
    expect(apart(glass, last), `tick ${passed}`).toBeLessThan(32);
    last = glass;
  }
  expect(last.y).toBeGreaterThan(380);
  expect(scene.part('fallglass').visible).toBe(true);
});

test.each([
  ['zuli', 'drink', 600],
  ['zuli1', 'laugh', 600],
])('%s, from %s on: her hands never jump', (place, first, end) => {
  const { game, tick } = atTheTable('normalsauce');
  const zuli = thing(game, place);
  Object.assign(game, { currentBaby: zuli, currentGirl: thing(game, place === 'zuli' ? 'friend' : 'friend1') });
  zuli.visible = true;
  zuli.gotoAndStop(place === 'zuli' ? 'normalsauce' : 'normal');
  const watch = watchHands(26, ({ y }) => y < table.top);
  for (let passed = 0; passed < end; passed++, tick()) {
    if (passed === 10) zuli.gotoAndStop(first);
    const hands = handsOf(zuli);
    expect(hands).toHaveLength(2);
    watch(hands, `${zuli.currentLabel}, ${passed}`);
  }
});

test('both listen as soon as the alarm clock rings', () => {
  const { game, until } = atTheTable('blank', 'blank');
  const [zuli, bimsy] = [thing(game, 'zuli1'), thing(game, 'friend1')];
  Object.assign(game, { currentBaby: zuli, currentGirl: bimsy });
  for (const child of [zuli, bimsy]) child.gotoAndStop('laugh');
  until(() => game.clockSND !== undefined);
  const listening = [zuli, bimsy].flatMap((child) =>
    shownIn(child, ({ symbolName }) => /HearsRinging$/.test(symbolName)),
  );
  expect(listening.map(({ symbolName }) => symbolName)).toEqual(['zuliHearsRinging', 'bimsyHearsRinging']);
});
