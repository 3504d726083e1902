/** The crib that the player sets rocking. */
import { expect, test } from 'vitest';
import { createGame } from '../game/controller';
import { carryOut } from '../game/controller/change';
import { thing } from '../game/controller/scene';
import { silentHost } from '../game/host';
import { rules } from '../game/levels/level1/rules';
import { library } from '../game/library';

const noPictures = { size: () => [1, 1] as const, texture: () => undefined, covers: () => false };

test('it starts from rest, swings six times, and its sounds end with the last swing', () => {
  const heard = new Set<string>();
  const host = {
    ...silentHost,
    playSound: (id: string) => {
      heard.add(id);
      return { stop: () => heard.delete(id), volume: 1 };
    },
  };
  const { game, tick } = createGame(host, { library, pictures: noPictures, fault: () => {} });
  game.startGame();
  for (let i = 0; i < 30; i++) tick();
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
