/** Moments of play that rest on the order in which the stage does things. */
import { expect, test } from 'vitest';
import { thing } from '../../game/controller/find-in-scene';
import type { Clip } from '../../game/game';
import { boundsOf, type ClipSymbol, type Layer } from '../../stage';
import { stageWith } from '../../tools/lone-stage';
import { enterLevel } from '../levels/level';
import { framesShown, type Log, stageOf } from './stage';

type Symbols = Record<string, ClipSymbol<Log>>;
const named = (name: string, more: Partial<Layer> = {}): Layer => ({ part: name, name, ...more });
const upTo = (frames: number) => Array.from({ length: frames }, (_, frame) => frame);

test.each([
  { place: 'behind', order: ['shelf', 'zuli'] },
  { place: 'before', order: ['zuli', 'shelf'] },
])('the shelf $place her falls on the tick after her second leap and hits her six ticks later', ({ order }) => {
  let leaps = 0;
  const symbols: Symbols = {
    root: { layers: order.map((name) => named(name)) },
    zuli: {
      frames: 4,
      stops: 0,
      labels: { normal: 0, jumping: 1, hit: 2, floury: 3 },
      layers: [
        { part: 'jump', on: 1 },
        { part: 'landing', on: 2 },
      ],
    },
    jump: {
      frames: 53,
      stops: 52,
      layers: [],
      scripts: {
        51: ({ self }) => ++leaps < 2 && self.gotoAndPlay(0),
        52: () => root.part('shelf').gotoAndStop('falling'),
      },
    },
    landing: { frames: 25, layers: [], scripts: { 24: () => root.part('zuli').gotoAndStop('floury') } },
    shelf: { frames: 2, stops: 0, labels: { falling: 1 }, layers: [{ part: 'fall', on: 1 }] },
    fall: { frames: 60, stops: 59, layers: [], scripts: { 6: () => root.part('zuli').gotoAndStop('hit') } },
  };
  const { stage, root } = stageOf(symbols);
  stage.tick();
  root.part('zuli').gotoAndStop('jumping');
  const reached: Record<string, number> = {};
  for (let tick = 1; tick <= 140; tick++) {
    stage.tick();
    for (const name of order) reached[`${root.part(name).currentLabel}`] ??= tick;
  }
  expect(reached).toMatchObject({ jumping: 1, falling: 103, hit: 109, floury: 133 });
});

test('of two bubbles that open together the upper one asks first', () => {
  const bubble = (name: string): ClipSymbol<Log> => ({
    frames: 5,
    stops: [0, 4],
    layers: [],
    scripts: { 4: ({ game }) => game.seen.push(name) },
  });
  const open = () => {
    for (const name of ['bubbleH', 'bubbleF']) root.part(name).gotoAndPlay(1);
  };
  const { stage, root, seen } = stageOf({
    root: { layers: [named('zuli'), named('bubbleH'), named('bubbleF')] },
    zuli: { frames: 9, layers: [], scripts: { 1: open } },
    bubbleH: bubble('H'),
    bubbleF: bubble('F'),
  });
  expect(framesShown(stage, () => root.part('bubbleF'), 4)).toEqual([0, 1, 2, 3]);
  expect(seen).toEqual([]);
  stage.tick();
  expect(seen).toEqual(['F', 'H']);
});

test('flour that was wiped off stays off when she comes back to that pose', () => {
  const symbols: Symbols = {
    root: { layers: [named('zuli')] },
    zuli: { frames: 2, stops: 0, labels: { floury: 1 }, layers: [named('pose', { on: 1 })] },
    pose: { frames: 9, layers: [named('flour', { at: { 0: [5, 0], 8: { x: 13 } } })] },
    flour: { layers: [{ part: '_flour' }] },
  };
  const { stage, root } = stageOf(symbols);
  const zuli = root.part('zuli');
  const flour = zuli.part('pose').part('flour');
  zuli.gotoAndStop('floury');
  for (let i = 0; i < 3; i++) stage.tick();
  flour.alpha = 0;
  zuli.gotoAndStop(0);
  zuli.gotoAndStop('floury');
  expect(flour).toMatchObject({ x: 5, alpha: 0 });
  stage.tick();
  expect(flour).toMatchObject({ x: 6, alpha: 0 });
});

test('eyes that take turns begin with their own first frame, in every pass', () => {
  const turns = [named('aside', { part: 'eyes', on: [0, 11] }), named('ahead', { part: 'eyes', on: [12, 24] })];
  const { stage, root } = stageOf({ root: { frames: 25, layers: turns }, eyes: { frames: 40, layers: [] } });
  const shown = () => root.part(root.currentFrame < 12 ? 'aside' : 'ahead');
  const pass = [...upTo(12), ...upTo(13)];
  expect(framesShown(stage, shown, 50)).toEqual([...pass, ...pass]);
});

const again: ClipSymbol<Log>['scripts'] = { 5: ({ self }) => self.gotoAndPlay(0) };
const strokes = { 0: { synched: 0 }, 17: { synched: 17 }, 25: { synched: 1 }, 41: { synched: 17 } };
test.each<[string, Partial<ClipSymbol<Log>>, Partial<Layer>, number[]]>([
  ['goes back with it in the same tick', { scripts: again }, { synched: 0 }, [...upTo(5), ...upTo(5)]],
  ['wipes on evenly over new start keys', { frames: 50 }, { play: strokes }, upTo(50).map((frame) => frame % 24)],
  ['goes on from its pick', { frames: 5 }, { play: { 0: { still: 7 }, 3: 'free' } }, [7, 7, 7, 7, 8, 7, 7, 7, 7, 8]],
])('a part led by its parent %s', (_, parent, layer, frames) => {
  const symbols: Symbols = {
    root: { frames: 9, layers: [named('part', layer)], ...parent },
    part: { frames: 24, layers: [] },
  };
  const { stage, root } = stageOf(symbols);
  expect(framesShown(stage, () => root.part('part'), frames.length)).toEqual(frames);
});

test('somebody who is sent away before the first tick has never been there', () => {
  const snores: ClipSymbol<Log>['scripts'] = { 0: ({ game }) => game.seen.push('snores') };
  const { stage, root, seen } = stageOf({
    root: { layers: [named('bimsy')] },
    bimsy: { frames: 2, stops: 0, labels: { blank: 1 }, layers: [{ part: 'pose', on: 0 }], scripts: snores },
    pose: { layers: [], scripts: snores },
  });
  root.part('bimsy').gotoAndStop('blank');
  stage.tick();
  expect(seen).toEqual([]);
});

test('a car told to drive from where it stands starts with the next tick, above or below', () => {
  const start = () => {
    for (const name of ['below', 'above']) root.part(name).gotoAndPlay(0);
  };
  const { stage, root } = stageOf({
    root: { layers: [named('below', { part: 'car' }), named('zuli'), named('above', { part: 'car' })] },
    car: { frames: 9, stops: 0, layers: [] },
    zuli: { frames: 9, layers: [], scripts: { 1: start } },
  });
  expect(framesShown(stage, () => root.part('below'), 3)).toEqual([0, 0, 1]);
  expect(root.part('above').currentFrame).toBe(1);
});

test('a scene that one of its own clips puts away rests at once, and all else plays on evenly', () => {
  const { stage, root, seen } = stageOf({
    root: { layers: [] },
    screen: { frames: 9, layers: [] },
    scene: { layers: [{ part: 'lower' }, { part: 'leaver' }] },
    lower: { frames: 2, layers: [], scripts: { 1: ({ game }) => game.seen.push('still here') } },
    leaver: { frames: 2, layers: [], scripts: { 1: () => leave() } },
  });
  const [screen, scene, panel] = ['screen', 'scene', 'screen'].map((name) => stage.build(name));
  for (const clip of [screen, scene, panel]) root.add(clip);
  const leave = () => {
    for (const clip of [scene, screen]) root.remove(clip);
  };
  expect(framesShown(stage, () => panel, 4)).toEqual([0, 1, 2, 3]);
  expect(seen).toEqual([]);
});

test('a balloon that one script shuts and opens again opens from the start', () => {
  const { game, stage, scene, ticks } = enterLevel();
  const balloon = thing(game, 'diagBox');
  game.showTalkHint('hurray');
  ticks(20);
  let isDone = false;
  stage.onTick(scene, () => {
    if (isDone) return;
    isDone = true;
    game.hideTalkHint();
    game.showTalkHint('shopdiag');
  });
  const seen = upTo(10).map(() => {
    ticks(1);
    return balloon.visible && balloon.currentFrame;
  });
  expect(seen).toEqual([1, 2, 3, 4, 5, 6, 7, 8, 9, 9]);
});

test('a sheet of paper that was taken stays away while she folds, and after', () => {
  const { game, tick } = enterLevel();
  const zuli = thing(game, 'sleepzuli');
  const paper = zuli.part('paper1');
  const poses = ['Expnormalpaper', 'makeplane1', 'Expnormalpaper', 'Exptensepaper'];
  zuli.gotoAndStop(poses[0]);
  paper.gotoAndStop(1);
  paper.visible = false;
  for (const pose of poses) {
    zuli.gotoAndStop(pose);
    tick();
    expect(paper).toMatchObject({ currentFrame: 1, visible: false });
  }
});

test('a pose without a label goes by the last one before it', () => {
  const zuli = thing(enterLevel().game, 'wallzuli');
  zuli.gotoAndStop(10);
  expect(zuli.currentLabel).toBe('think');
  zuli.gotoAndStop('blank');
  expect(zuli.currentFrame).toBe(15);
});

test('the cloth in her hand stays there, though a cloth can be taken', () => {
  const root = { layers: [named('bpaw', { still: 27 })] };
  const stage = stageWith({ root }, 'root');
  const extents = upTo(3).map(() => {
    stage.tick();
    return boundsOf(stage.root.part('bpaw'));
  });
  expect(extents).toEqual(upTo(3).map(() => extents[0]));
});

test('the veil under the panel takes presses as soon as it can be seen', () => {
  const { game, stage, tick } = enterLevel();
  game.showLevelup();
  const { levelUp } = game;
  const met = () => stage.targetAt(60, 200) as Clip;
  expect(met()).toBe(game.currentStep);
  tick();
  expect(met()).toBe(levelUp?.part('alphaPatch'));
});
