/** Zuli at the table and under the shelf: what plays on by itself until somebody wants something. */
import { expect, test } from 'vitest';
import { thing } from '../../../game/controller/find-in-scene';
import { draws } from '../../../stage';
import { enterLevel, middle, seen } from '../level';

/** The kitchen with Zuli in that pose, before anybody wants anything. */
function kitchen(pose: string, place: 'zuli' | 'zuli1' = 'zuli') {
  const level = enterLevel(3);
  const zuli = thing(level.game, place);
  // Whatever an earlier level has counted
  Object.assign(level.game, { canShow: false, currentBaby: zuli, laughCount: 5 });
  zuli.visible = true;
  zuli.gotoAndStop(pose);
  const effects = () => [...level.heard].filter((sound) => !sound.startsWith('ingame'));
  return { ...level, zuli, effects };
}

test.each([
  ['zuli', 'grabsauce', 34 + 70, 'squeeze', []],
  ['zuli', 'squeeze', 26, 'saucelaugh', ['laughSound', 'girlLaughSound']],
  ['zuli', 'saucelaugh', 4 * 12, 'normalsauce', []],
  ['zuli', 'scare', 20, 'sobbingsauce', ['sobbingSound']],
  ['zuli', 'askcookie', 9 + 3 * 31 + 10, 'normalsauce', []],
  ['zuli1', 'jumping', 103 + 6, 'flooranim', ['flourSound']],
  ['zuli1', 'flooranim', 24, 'Expnormalflour', []],
  ['zuli1', 'laugh', 6 * 12, 'normal', ['clockSound']],
  ['zuli1', 'lookclock', 39 + 2 * 62, 'talk', ['talkSound']],
  ['zuli1', 'talk', 2 * 62, 'normal', []],
] as const)('%s, %s: after %i ticks comes %s', (place, pose, ticks, next, sounds) => {
  const { zuli, tick, ticks: wait, effects } = kitchen(pose, place);
  wait(ticks - 1);
  expect(zuli.currentLabel).toBe(pose);
  tick();
  expect(zuli.currentLabel).toBe(next);
  expect(effects()).toEqual(sounds);
});

test('when both have laughed enough, Bimsy wants her juice', () => {
  const { game, ticks } = kitchen('saucelaugh');
  ticks(48);
  expect(game.nextActionF).toBe('h_juice');
});

const tableEdge = 295;
test.each(['burger', 'Expnormalburger', 'Exptenseburger', 'Expsobbingburger', 'grabsauce', 'drink'])(
  '%s: the table never hides what she holds',
  (pose) => {
    const { zuli, tick } = kitchen(pose);
    for (let passed = 0; passed < 104; passed++) {
      tick();
      const held = ['_358', '_359', '_363', '_375'].flatMap((id) => middle(zuli, id));
      expect(held.length).toBeGreaterThan(0);
      for (const { y } of held) expect(y, `tick ${passed}`).toBeLessThan(tableEdge);
    }
  },
);

test('a burger that has been bitten stays so', () => {
  const { zuli, ticks } = kitchen('burger');
  const isWhole = () => seen(zuli, '_358').length > 0;
  expect(isWhole()).toBe(true);
  ticks(12);
  for (let bite = 0; bite < 3; bite++) {
    expect(isWhole()).toBe(false);
    ticks(45);
  }
});

test('she chews after each bite, and not while she bites', () => {
  const { tick, effects } = kitchen('burger');
  const chewed = Array.from({ length: 90 }, () => {
    tick();
    return effects().includes('eatSound');
  });
  expect(chewed.filter(Boolean)).toHaveLength(2 * 24);
  expect(chewed[60]).toBe(false);
});

test('the ketchup goes from hand to hand and never jumps', () => {
  const { zuli, tick } = kitchen('grabsauce');
  let [last] = middle(zuli, '_363');
  let farthest = 0;
  while (zuli.currentLabel === 'grabsauce') {
    tick();
    const [bottle, another] = middle(zuli, '_363');
    expect(another).toBeUndefined();
    farthest = Math.max(farthest, Math.hypot(bottle.x - last.x, bottle.y - last.y));
    last = bottle;
  }
  expect(farthest).toBeLessThan(30);
});

test('the burger that slips out of her hand lands on its plate', () => {
  const { game, ticks } = kitchen('squeeze');
  const burger = thing(game, 'burger');
  const { x, y, scaleX } = burger;
  burger.visible = false;
  ticks(30);
  expect([burger.x, burger.y, burger.scaleX, burger.currentFrame]).toEqual([x, y, scaleX, 1]);
});

test.each([
  ['burger', '_359'],
  ['sauce', '_363'],
])('%s: from her hand to the table, always in sight', (name, picture) => {
  const { game, scene, tick } = kitchen('squeeze');
  thing(game, 'burger').visible = false;
  thing(game, 'friend').gotoAndStop('blank');
  let [last] = middle(scene, picture);
  for (let passed = 0; passed < 40; passed++) {
    tick();
    const [it, another] = middle(scene, picture);
    expect(another, `tick ${passed}`).toBeUndefined();
    expect(Math.hypot(it.x - last.x, it.y - last.y), `tick ${passed}`).toBeLessThan(40);
    last = it;
  }
  expect(draws(thing(game, name), last)).toBe(true);
});

test('she is only heard to jump while she is in the air', () => {
  const { game, zuli, tick, effects } = kitchen('jumping', 'zuli1');
  const feet = () => Math.max(...seen(zuli, '_75').map(({ y }) => y));
  const ground = feet();
  let leaps = 0;
  for (let wasHeard = false; !thing(game, 'flour').visible; ) {
    tick();
    const isHeard = effects().includes('jumpSound');
    if (feet() < ground - 10) expect(isHeard).toBe(true);
    if (isHeard && !wasHeard) leaps++;
    wasHeard = isHeard;
  }
  expect(leaps).toBe(4);
  expect(effects()).toEqual([]);
});

test('where the shelf stands still, the clip and the scene draw it alike', () => {
  const { game, zuli, tick } = kitchen('jumping', 'zuli1');
  const shelf = thing(game, 'flour');
  shelf.visible = true;
  tick();
  for (const id of ['_386', '_387', '_388']) {
    const [[inClip], [inScene]] = [seen(zuli, id), seen(shelf, id)];
    expect(Math.hypot(inClip.x - inScene.x, inClip.y - inScene.y), id).toBeLessThan(2);
  }
});
