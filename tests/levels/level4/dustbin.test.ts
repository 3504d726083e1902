/** Bimsy throws two paper planes away. */
import { expect, test } from 'vitest';
import { holder } from '../../../game/craft/symbol';
import type { Game } from '../../../game/game';
import { library } from '../../../game/library';
import { Stage } from '../../../stage';
import { quietGame } from '../../../tools/quiet-game';

test.each([
  { planes: 1, then: 'normal', lid: 'open', log: ['ask h_plane'] },
  { planes: 2, then: 'clap', lid: 'shut', log: ['drawerSND', 'clapSND again and again'] },
])('after plane $planes the dustbin is there again, its lid $lid, and she goes on to $then', (plane) => {
  const log: string[] = [];
  const game = Object.assign(quietGame(), {
    dropplaneCount: plane.planes,
    showHintF: (key: string) => log.push(`ask ${key}`),
    startSound: (slot: string, loop?: boolean) => log.push(loop ? `${slot} again and again` : slot),
  });
  const bimsy = holder({
    bounds: null,
    at: [0, 0],
    poses: [['normal'], ['clap'], ['dropplane', 'frienddropin']],
  });
  const root = { layers: ['bimsy', 'dustbin'].map((part) => ({ part, name: part })) };
  const pictures = { size: () => [1, 1] as const, texture: () => undefined, covers: () => false };
  const stage = new Stage<Game>({ library: { ...library, root, bimsy }, pictures, game, fault: () => {} }, 'root');
  const dustbin = stage.root.part('dustbin');
  game.currentStep = stage.root;
  game.currentGirl = stage.root.part('bimsy');

  dustbin.visible = false;
  dustbin.gotoAndStop(1);
  game.currentGirl.gotoAndStop('dropplane');
  for (let tick = 0; tick < 40; tick++) stage.tick();

  expect(game.currentGirl.currentLabel).toBe(plane.then);
  expect([dustbin.visible, dustbin.currentFrame]).toEqual([true, plane.lid === 'open' ? 1 : 0]);
  expect(log).toEqual(plane.log);
});
