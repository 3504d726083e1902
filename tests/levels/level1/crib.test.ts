/** The crib that the player sets rocking. */
import { expect, test } from 'vitest';
import { carryOut } from '../../../game/controller/change';
import { thing } from '../../../game/controller/find-in-scene';
import { rules } from '../../../game/levels/level1/rules';
import { enterLevel } from '../level';

test('it starts from rest, swings six times, and its sounds end with the last swing', () => {
  const { game, tick, ticks, heard } = enterLevel();
  ticks(30);
  const step = rules.steps.find(({ baby }) => baby === 'h_movecrib');
  const movingCrib = thing(game, 'movingcrib');
  const turns: number[] = [];
  carryOut(game, [step?.tap].flat()[0] ?? {});
  for (let frame = movingCrib.currentFrame; movingCrib.currentLabel !== 'blank'; frame = movingCrib.currentFrame) {
    turns.push(frame);
    expect(heard).toContain('cribSound');
    tick();
  }
  expect(turns).toEqual(Array.from({ length: 72 }, (_, i) => i % 12));
  expect(heard).not.toContain('cribSound');
  expect(heard).not.toContain('laughSound');
  expect(thing(game, 'crib')).toMatchObject({ visible: true });
  expect(game.currentBaby?.currentLabel).toBe('holdcrib');
});
