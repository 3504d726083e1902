import { expect, test } from 'vitest';
import type { Clip } from '../../game/game';
import { toStage } from '../../stage';
import { enterLevel } from '../levels/level';

test('a thought that shrinks away is in nobody’s way and leaves nothing behind', () => {
  const { game, stage, tick, until } = enterLevel(6);
  until(() => game.look().wishes.length > 0);
  const scene = game.currentStep;
  const things = [...(scene?.children ?? [])];
  const { x, y } = toStage(scene?.part('bubbleH').part('hint') as Clip, { x: 0, y: 0 });
  const met = stage.targetAt(x, y);
  game.resetHintH();
  tick();
  const cloud = scene?.children.filter((child) => !things.includes(child));
  expect(cloud).toMatchObject([{ children: [{ id: '_259' }] }]);
  expect(stage.targetAt(x, y)).toBe(met);
  for (let i = 0; i < 3; i++) tick();
  expect(scene?.children).toEqual(things);
});
