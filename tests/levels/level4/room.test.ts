/** The room that Zuli and Bimsy tidy up: where its things can be taken and put, and in which order they are asked for. */
import { expect, test } from 'vitest';
import { isThere, thing } from '../../../game/controller/find-in-scene';
import { draws } from '../../../stage';
import { enterLevel } from '../level';

/** A child who does what the hand shows. */
function room() {
  const level = enterLevel(4);
  const { game, stage, tick } = level;
  const wishes = () => game.look().wishes.map(({ picture }) => picture);
  const touch = () => {
    const [at] = game.look().fingertips;
    if (at) stage.press(at.x, at.y);
  };
  const playUntil = (isSo: () => boolean) => {
    for (let ticks = 0; ticks < 5000 && !isSo(); ticks++) {
      touch();
      tick();
    }
    expect(isSo()).toBe(true);
  };
  /** Until a bubble shows this, and somebody can do something about it. */
  const when = (wish: string) => playUntil(() => wishes().includes(wish) && game.look().taps.length > 0);
  return { ...level, wishes, touch, playUntil, when };
}

test.each([
  { wish: 'h_sheet', takes: 'Dsheet', x: 386, y: 174 },
  { wish: 'h_blanket', takes: 'Dblanket', x: 456, y: 173 },
])('a small finger that comes down beside it still takes $takes', ({ wish, takes, x, y }) => {
  for (const [right, down] of [
    [-34, -34],
    [34, 34],
  ]) {
    const { game, stage, when } = room();
    when(wish);
    stage.press(x + right, y + down);
    expect(game.look().carried).toBe(takes);
  }
});

test.each([
  { wish: 'h_dustbin', where: 'where Bimsy will stand', at: [661, 190], then: 'normal' },
  { wish: 'h_dustbin', where: 'in the dustbin', at: [745, 395], then: 'normal' },
  { wish: 'h_plane', where: 'on her', at: [661, 250], then: 'dropplane' },
  { wish: 'h_plane', where: 'in the dustbin', at: [745, 395], then: 'dropplane' },
  { wish: 'h_crib', where: 'beside the crib', at: [330, 380], then: 'normal' },
  { wish: 'h_crib', where: 'on the crib', at: [150, 420], then: 'normal' },
  { wish: 'h_sheet', where: 'on her', at: [290, 240], then: 'placesheet' },
  { wish: 'h_sheet', where: 'on the crib', at: [150, 420], then: 'placesheet' },
  { wish: 'h_drawer', where: 'beside the drawer', at: [600, 330], then: 'normal' },
  { wish: 'h_drawer', where: 'on the drawer', at: [740, 330], then: 'normal' },
  { wish: 'h_blanket', where: 'on the crib', at: [150, 420], then: 'placeblanket' },
])('what $wish shows can be put down $where', ({ wish, at: [x, y], then }) => {
  const { game, stage, when, touch } = room();
  when(wish);
  touch();
  expect(game.look().carried).toBeDefined();
  stage.press(x, y);
  expect(game.look().carried).toBeUndefined();
  const child = wish === 'h_drawer' ? game.currentBaby : game.currentGirl;
  expect([child?.visible, child?.currentLabel]).toEqual([true, then]);
});

test('toys come in any order, each of them once, and Bimsy finishes the crib before the last one', () => {
  const orders = new Set<string>();
  for (let dice = 0; dice < 6; dice++) {
    const { game, playUntil, wishes } = room();
    const throws = [dice % 3, Math.floor(dice / 3), 0];
    game.random = (least, most) => (most < 3 ? Math.min(most, throws.shift() ?? least) : most);
    const asked: (string | undefined)[] = [];
    playUntil(() => {
      const wish = wishes().find((shown) => /toy|blanket/.test(`${shown}`));
      if (wish && wish !== asked.at(-1)) asked.push(wish);
      return game.currentLevel === 5;
    });
    expect(asked[2]).toBe('h_blanket');
    expect(asked.filter((wish) => wish !== 'h_blanket').sort()).toEqual(['h_toy1', 'h_toy2', 'h_toy3']);
    orders.add(asked.join());
  }
  expect(orders.size).toBe(6);
});

test('the second paper plane is still there, and the hand shows it, whichever went first', () => {
  for (const first of [0, 1]) {
    const { game, stage, when, touch, playUntil } = room();
    when('h_plane');
    const tips = game.look().fingertips;
    expect(tips).toHaveLength(2);
    stage.press(tips[first].x, tips[first].y);
    touch();
    playUntil(() => game.look().taps.length > 0);
    expect(game.look().fingertips).toEqual([tips[1 - first]]);
  }
});

test('in the end the room is tidy: nothing of two days of fun lies about or shows on the wall', () => {
  const { game, scene, playUntil } = room();
  const mess = ['painting', 'cloth', 'plane1', 'plane2', 'sheet', 'blanket', 'toy1', 'toy2', 'toy3', 'shoes'];
  const left = () => mess.filter((name) => isThere(scene.part(name)));
  expect(left()).toEqual(mess);
  playUntil(() => game.open.some(({ way }) => way === 'followArrow'));
  expect(left()).toEqual([]);
  expect(['drawer', 'door', 'door1'].map((name) => scene.part(name).currentFrame)).toEqual([0, 0, 0]);
});

test('no thought hides what the hand shows', () => {
  const { game, playUntil } = room();
  const hidden = new Set<string>();
  playUntil(() => {
    const { fingertips, wishes } = game.look();
    for (const { who, picture } of wishes) {
      const bubble = thing(game, who === 'baby' ? 'bubbleH' : 'bubbleF');
      if (fingertips.some((tip) => draws(bubble, tip))) hidden.add(`${picture}`);
    }
    return game.currentLevel === 5;
  });
  expect([...hidden]).toEqual([]);
});
