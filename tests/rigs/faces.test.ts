import { expect, test } from 'vitest';
import { library } from '../../game/library';
import { showingOn, timelineOf } from '../../stage/timeline';
import { stageWith } from '../../tools/lone-stage';
import { quietGame } from '../../tools/quiet-game';

const tracks = (name: string) => timelineOf(library[name]).tracks;

test('an eyeball never shows without the opening that clips it', () => {
  const naked = Object.entries(library).flatMap(([name, { frames = 1 }]) => {
    const shown = (frame: number, which: 'inside' | 'mask') =>
      tracks(name).some((track) => track[which] === 'opening' && (track.shown?.[frame] ?? 1));
    const bare = Array.from({ length: frames }, (_, frame) => frame).filter(
      (frame) => shown(frame, 'inside') && !shown(frame, 'mask'),
    );
    return bare.map((frame) => `${name} on frame ${frame}`);
  });
  expect(naked).toEqual([]);
});

// The look over the library sees to all figures that start over by themselves. These are sent back by scripts, or small.
test.each([
  ...['bodyBabylaugh', 'bodyBabyclaping', 'bodyBabydance', 'bodyBabythink1', 'bodyBabyphonetalkinglooplisd'],
  ...['bodyBaby34laugh', 'bodyBaby34think', 'teardropcopy', 'starwin'],
])('%s ends as it begins, so that its loop has no seam', (name) => {
  const last = (library[name].frames ?? 1) - 1;
  for (const track of tracks(name)) expect(showingOn(track, last)).toEqual(showingOn(track, 0));
});

test('the sleep letter that two passes share goes on rising', () => {
  const [, letter] = tracks('zzzzzzzz');
  const [end, start] = [showingOn(letter, 49), showingOn(letter, 0)];
  expect(end.y - start.y).toBeGreaterThan(0);
  expect(Math.hypot(end.x - start.x, end.y - start.y)).toBeLessThan(3);
  expect(end.sy).toBeCloseTo(start.sy, 1);
});

test.each([
  ['bodyBabylaugh', 'laughCount', ['end laughSND', 'say callbimsy', 'think']],
  ['bodyBabyclaping', 'clapCount', ['start carSND', 'car drives', 'say momcome', 'lookatwindow']],
] as const)('%s repeats four times, whatever was counted before, and hands over once', (pose, counter, then) => {
  const log: string[] = [];
  const note = (text: string) => () => void log.push(text);
  const game = Object.assign(quietGame(), {
    [counter]: 3,
    startSound: (slot: string) => log.push(`start ${slot}`),
    endSound: (slot: string) => slot === 'clapSND' || log.push(`end ${slot}`),
    showTalkHint: (caption: string) => log.push(`say ${caption}`),
  });
  const root = {
    frames: 3,
    stops: true,
    labels: { think: 1, lookatwindow: 2 },
    layers: [{ part: pose, on: 0 }],
  } as const;
  const scene = { layers: [{ part: 'drive', name: 'car' }] };
  const drive = { frames: 2, stops: 0, layers: [], scripts: { 1: note('car drives') } };
  const stage = stageWith({ root, scene, drive }, 'root', { game, fault: note });
  game.currentBaby = stage.root;
  game.currentStep = stage.build('scene');

  for (let tick = 0; tick < 40; tick++) stage.tick();
  expect(log).toEqual([]);
  for (let tick = 0; tick < 60; tick++) stage.tick();
  expect([...log, stage.root.currentLabel]).toEqual(then);
});

test.each([
  ['bimsysSmile', 'currentBaby'],
  ['bimsysOpenSmile', 'currentBaby'],
  ['zulisSmile', 'currentGirl'],
] as const)('%s fades while the other child is sad or afraid', (smile, other) => {
  const game = quietGame();
  const friend = { frames: 3, stops: true, labels: { normal: 0, afraid: 1, sobbing: 2 }, layers: [] } as const;
  const stage = stageWith({ friend, root: { layers: [{ part: smile, name: 'mouth' }] } }, 'root', { game });
  game[other] = stage.build('friend');

  const faces = ['normal', 'afraid', 'sobbing', 'normal'].map((mood) => {
    game[other]?.gotoAndStop(mood);
    stage.tick();
    return stage.root.part('mouth').currentFrame;
  });
  expect(faces).toEqual([0, 1, 1, 0]);
});
