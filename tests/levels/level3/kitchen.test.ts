/** The kitchen by itself: what pours, falls and rings there without anybody's help. */
import { expect, test } from 'vitest';
import type { Clip } from '../../../game/game';
import { draws, toStage } from '../../../stage';
import { stageWith } from '../../../tools/lone-stage';
import { quietGame } from '../../../tools/quiet-game';
import { seen } from '../level';

/** The scene at a table where nobody sits, and notes of what its things do to the rest of the game. */
function kitchen() {
  const log: string[] = [];
  const child = (who: string) => ({ gotoAndStop: (pose: string) => log.push(`${who} ${pose}`) }) as unknown as Clip;
  const game = Object.assign(quietGame(), {
    startSound: (slot: string) => log.push(slot),
    endSound: (slot: string) => log.push(`end ${slot}`),
    showHintH: (wish: string) => log.push(`ask ${wish}`),
    currentBaby: child('zuli'),
    currentGirl: child('bimsy'),
  });
  const blank = { bounds: null, layers: [] };
  const holders = ['Mc_Babystanding34step2', 'Mc_Babystanding34step2copy', 'Mc_friendstep3', 'Mc_friendstep3copy'];
  const stubs = Object.fromEntries(holders.map((name) => [name, blank]));
  const stage = stageWith(stubs, 'Level3', { game, fault: (text) => log.push(text) });
  game.currentStep = stage.root;
  stage.tick();
  log.length = 0;
  /** Ticks until something happens, and tells when and what. */
  const next = () => {
    log.length = 0;
    for (let ticks = 1; ticks < 100; ticks++) {
      stage.tick();
      if (log.length) return `${ticks}: ${log.join(', ')}`;
    }
    return 'nothing';
  };
  return { stage, scene: stage.root, log, next };
}

test('a glass is poured where the glass stands, and then Zuli wants it', () => {
  const { scene, next } = kitchen();
  const rim = '_372';
  const [empty] = seen(scene.part('glass'), rim);
  scene.part('glass').visible = false;
  scene.part('water').gotoAndStop(1);
  expect(next()).toBe('10: juiceDropSND');
  const [filling] = seen(scene.part('water'), rim);
  expect(next()).toBe('17: end juiceDropSND');
  expect(next()).toBe('24: ask h_glass');
  expect(seen(scene.part('water'), rim)).toEqual([]);
  const [full] = seen(scene.part('glass'), rim);
  for (const { x, y } of [filling, full]) expect(Math.hypot(x - empty.x, y - empty.y)).toBeLessThan(1);
  expect(scene.part('glass').currentFrame).toBe(2);
});

test('both faces are hidden in the flour while they turn white, and the cupboard shuts', () => {
  const { scene, next } = kitchen();
  const flour = scene.part('flour');
  scene.part('door').gotoAndStop(1);
  scene.part('spoon').gotoAndStop(1);
  flour.gotoAndStop(1);
  expect(next()).toBe('3: flourSND');
  expect(next()).toBe('3: zuli flooranim, bimsy flooranim');
  for (const face of ['flourhit', 'flourhit1'])
    for (const x of [-100, 100])
      for (const y of [-100, 100]) expect(draws(flour, toStage(scene.part(face), { x, y })), face).toBe(true);
  const order = ['friend1', 'zuli1', 'flour', 'burger'].map((name) => scene.getChildIndex(scene.part(name)));
  expect(order).toEqual([...order].sort((a, b) => a - b));
  expect(next()).toBe('17: end flourSND');
  expect(next()).toBe('3: ask h_cloth');
  expect([scene.part('door').currentFrame, scene.part('spoon').currentFrame]).toEqual([0, 0]);
});

test('the alarm clock rings five times, whatever has rung before', () => {
  const { scene, next } = kitchen();
  for (let times = 0; times < 2; times++) {
    scene.part('alarm').gotoAndStop(1);
    expect(next()).toBe('60: end clockSND, bimsy lookzuli, zuli lookclock');
    expect(scene.part('alarm').currentFrame).toBe(2);
  }
});

test.each([
  ['sauce', 0],
  ['glass', 0],
  ['glass', 2],
])('small fingers find %s on frame %i, and nothing there once it is taken', (name, frame) => {
  const { scene } = kitchen();
  const thing = scene.part(name);
  const around = [-25, 0, 25].flatMap((x) => [-35, 0, 35].map((y) => ({ x: thing.x + x, y: thing.y + y })));
  thing.gotoAndStop(frame);
  expect(around.filter((point) => draws(thing, point))).toEqual(around);
  thing.gotoAndStop(1);
  expect(around.filter((point) => draws(thing, point))).toEqual([]);
});
