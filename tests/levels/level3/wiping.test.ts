/** Two white faces and a cloth. */
import { expect, test } from 'vitest';
import { thing } from '../../../game/controller/find-in-scene';
import type { Clip } from '../../../game/game';
import { picturesIn } from '../../../stage';
import { enterLevel } from '../level';

const flourOn = (child: Clip) => picturesIn(child).find(({ id }) => id === '_391');

test('a face that is wiped keeps still and white, and once it is clean nobody complains', () => {
  const { game, scene, stage, ticks, until } = enterLevel(3);
  const [zuli, bimsy] = [thing(game, 'zuli1'), thing(game, 'friend1')];
  Object.assign(game, { canShow: false, currentBaby: zuli, currentGirl: bimsy });
  for (const child of [zuli, bimsy]) {
    child.visible = true;
    child.gotoAndStop('Expnormalflour');
  }
  game.showHintH('h_cloth');
  until(() => game.look().taps.length > 0);
  ticks(250);
  expect(zuli.currentLabel).toBe('Expsobbingflour');
  stage.press(thing(game, 'cloth').x, thing(game, 'cloth').y);

  const wipe = (face: string, times: number) => {
    const { x, y } = scene.part(face);
    for (let i = 0; i < times; i++) stage.move(x + (i % 2), y);
  };
  for (const [child, face] of [
    [zuli, 'flourhit'],
    [bimsy, 'flourhit1'],
  ] as const) {
    until(() => game.look().rubs.length > 0);
    wipe(face, 30);
    expect(child.currentLabel).toBe('Expnormalflour');
    ticks(250);
    expect(flourOn(child)?.getGlobalAlpha(false)).toBe(1);
    wipe(face, 29);
    expect(child.currentLabel).toBe('Expnormalflour');
    if (child === bimsy) wipe('flourhit', 100);
    expect(zuli.currentLabel).toBe(child === zuli ? 'Expnormalflour' : 'normal');
    wipe(face, 1);
    expect(child.currentLabel).toBe(child === zuli ? 'normal' : 'laugh');
    expect(flourOn(child)).toBeUndefined();
  }

  const poses = new Set<string>();
  for (let passed = 0; passed < 900; passed++) {
    ticks(1);
    poses.add(`${zuli.currentLabel}`).add(`${bimsy.currentLabel}`);
  }
  expect([...poses]).toEqual(['laugh', 'normal', 'lookclock', 'lookzuli', 'talk']);
});
