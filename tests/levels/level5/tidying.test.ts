/** Zuli tidies the kitchen: what she does with each thing that she is given, and where it is taken and put. */
import { expect, test } from 'vitest';
import type { Wish } from '../../../game/words';
import { enterLevel, handsOf, seen } from '../level';

/** The kitchen as it is when Zuli can be given this. */
function when(wish: Wish<'baby'>) {
  const level = enterLevel(5);
  const { game, stage, tick, scene } = level;
  const touch = () => {
    const { taps, drops } = game.look();
    const at = [...drops, ...taps][0]?.at;
    if (at) stage.press(at.x, at.y);
  };
  const isAskedFor = () => game.nextActionH === wish && game.look().taps.length > 0;
  for (let ticks = 0; ticks < 1000 && !isAskedFor(); ticks++) {
    touch();
    tick();
  }
  expect(isAskedFor()).toBe(true);
  const give = () => {
    touch();
    touch();
  };
  const zuli = () => game.currentBaby ?? scene;
  return { ...level, touch, give, zuli, pose: () => zuli().currentLabel };
}

test.each([
  { wish: 'h_sauce', poses: 'placeketchup normal', took: [30], then: 'h_glass' },
  { wish: 'h_glass', poses: 'placeglass normal', took: [27], then: 'h_cloth' },
  { wish: 'h_cloth', poses: 'clean clap lookatwindow normal', took: [65, 40, 172], then: 'h_zuli' },
  { wish: 'h_broom', poses: 'broom laugh normal', took: [88, 40], then: 'h_broom' },
] as const)('given what $wish shows, she goes through $poses', ({ wish, poses, took, then }) => {
  const { game, until, give, pose, looping } = when(wish);
  // Left by an earlier evening
  Object.assign(game, { clapCount: 4, talkCount: 1, laughCount: 3 });
  give();
  const [first, ...others] = poses.split(' ');
  expect(pose()).toBe(first);
  expect(others.map((next) => until(() => pose() === next))).toEqual(took);
  expect(game.nextActionH).toBe(then);
  expect([...looping]).toEqual(['ingameSound5']);
});

test.each([
  { wish: 'h_sauce', from: 'placeketchup' },
  { wish: 'h_glass', from: 'placeglass' },
  { wish: 'h_cloth', from: 'clean' },
  { wish: 'h_cloth', from: 'clap' },
  { wish: 'h_cloth', from: 'lookatwindow' },
  { wish: 'h_broom', from: 'broom' },
] as const)('no hand jumps at the end of $from', ({ wish, from }) => {
  const { until, tick, give, zuli, pose } = when(wish);
  give();
  until(() => pose() === from);
  let before = handsOf(zuli());
  while (pose() === from) {
    before = handsOf(zuli());
    tick();
  }
  const after = handsOf(zuli());
  expect([before.length, after.length]).toEqual([2, 2]);
  for (const [i, { x, y }] of after.entries()) expect(Math.hypot(x - before[i].x, y - before[i].y)).toBeLessThan(8);
});

test.each([
  { wish: 'h_sauce', place: 'rightketchup', picture: '_419' },
  { wish: 'h_glass', place: 'rightglass', picture: '_371' },
] as const)('what she puts down stays there as $place', ({ wish, place, picture }) => {
  const { tick, give, scene, zuli } = when(wish);
  give();
  let [held] = seen(zuli(), picture);
  while (!scene.part(place).visible) {
    [held] = seen(zuli(), picture);
    tick();
  }
  expect(seen(zuli(), picture)).toEqual([]);
  const [standing] = seen(scene.part(place), picture);
  expect(Math.hypot(standing.x - held.x, standing.y - held.y)).toBeLessThan(2);
});

test('there is one table all the time, and once its stain is wiped off it stays clean', () => {
  const { game, tick, touch, scene } = when('h_sauce');
  const stains: number[] = [];
  for (let ticks = 0; ticks < 900 && game.currentLevel === 5; ticks++) {
    if (ticks % 15 === 0 && game.nextActionH !== 'h_broom') touch();
    tick();
    expect(seen(scene, '_401'), `tick ${ticks}`).toHaveLength(1);
    stains.push(seen(scene, '_403').length);
  }
  expect(stains.join('')).toMatch(/^1+0+$/);
});

test('she is heard clapping until her last clap', () => {
  const { until, ticks, give, pose, heard } = when('h_cloth');
  give();
  until(() => pose() === 'clap');
  ticks(39);
  expect([pose(), heard.has('clapSound')]).toEqual(['clap', true]);
  ticks(1);
  expect([pose(), heard.has('clapSound'), heard.has('carSound')]).toEqual(['lookatwindow', false, true]);
});

test.each([
  { wish: 'h_sauce', thing: 'ketchup', x: 409, y: 403 },
  { wish: 'h_glass', thing: 'glass', x: 668, y: 404 },
  { wish: 'h_cloth', thing: 'cloth', x: 452, y: 433 },
] as const)('a small finger that comes down beside the $thing takes it all the same', ({ wish, x, y }) => {
  for (const [right, down] of [
    [-44, -39],
    [44, -39],
    [-44, 39],
    [44, 39],
  ]) {
    const { game, stage } = when(wish);
    stage.press(x + right, y + down);
    expect(game.dragObject, `${right}, ${down}`).toBeDefined();
  }
});

test.each<{ wish: Wish<'baby'>; where: string; at: readonly [x: number, y: number]; then: string }>([
  { wish: 'h_sauce', where: 'where the bottle belongs', at: [475, 318], then: 'placeketchup' },
  { wish: 'h_glass', where: 'where the glass belongs', at: [584, 346], then: 'placeglass' },
  { wish: 'h_cloth', where: 'on the stain', at: [541, 338], then: 'clean' },
  { wish: 'h_broom', where: 'beside her feet', at: [350, 330], then: 'broom' },
  { wish: 'h_broom', where: 'on her nose', at: [410, 175], then: 'broom' },
])('what $wish shows can be put down $where', ({ wish, at, then }) => {
  const { stage, touch, pose } = when(wish);
  touch();
  stage.press(...at);
  expect(pose()).toBe(then);
});

test('the sign leads on once it hangs still, and the tap is heard to its end', () => {
  const { game, stage, until, ticks, give, pose, heard, played } = when('h_broom');
  give();
  until(() => pose() === 'laugh');
  until(() => pose() === 'normal');
  const tunes = played.filter((id) => id.startsWith('ingame')).length;
  ticks(12);
  stage.press(705, 130);
  expect(game.currentLevel).toBe(5);
  ticks(3);
  const [{ x, y }] = game.look().fingertips;
  heard.delete('clickSound');
  stage.press(x, y);
  expect(game.currentLevel).toBe(6);
  expect(heard).toContain('clickSound');
  expect(played.filter((id) => id.startsWith('ingame'))).toHaveLength(tunes);
});
