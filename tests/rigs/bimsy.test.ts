import { expect, test } from 'vitest';
import type { Clip } from '../../game/game';
import { isOnFrame } from '../../stage';
import { stageWith } from '../../tools/lone-stage';
import { quietGame } from '../../tools/quiet-game';

test('on the swing she turns to Zuli, her eyes while they are shut, and then asks to be carried to her', () => {
  const asked: unknown[] = [];
  const game = Object.assign(quietGame(), { showHintF: (...wish: unknown[]) => asked.push(wish) });
  const swing = {
    frames: 2,
    stops: true,
    labels: { normal: 1 },
    layers: [{ part: 'friendnormalswinglookzuli', name: 'bimsy', on: 0 }],
  } as const;
  const root = { layers: [{ part: 'swing', name: 'swing' }] } as const;
  const stage = stageWith({ root, swing }, 'root', { game });
  game.currentStep = stage.root;
  const bimsy = stage.root.part('swing').part('bimsy');
  const eyes = () => {
    const both = bimsy.children.find((child) => (child as Clip).symbolName === 'bimsyLooksUpAtZuli');
    return (both?.children ?? []).filter((set) => isOnFrame(set));
  };

  const seen = Array.from({ length: 56 }, () => {
    stage.tick();
    return eyes().map((set) => [(set as Clip).symbolName, (set as Clip).currentFrame] as const);
  });
  expect(seen.every((sets) => sets.length === 1)).toBe(true);
  const changes = seen.flatMap(([[set, frame]], tick) => {
    const [before, lids] = seen[tick - 1]?.[0] ?? [set];
    return before === set ? [] : [[set, lids, frame]];
  });
  expect(changes).toEqual([
    ['friendgirleyeszulicopy', 7, 8],
    ['friendgirleyes', 8, 8],
  ]);
  expect(asked).toEqual([]);

  stage.tick();
  expect(asked).toEqual([['h_zuli', { x: 420, y: 320, scaleX: -1 }]]);
  expect(stage.root.part('swing').currentLabel).toBe('normal');
});
