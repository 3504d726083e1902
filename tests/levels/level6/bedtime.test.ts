/** Zuli is put to bed and falls asleep, and her mother comes home. */
import { expect, test } from 'vitest';
import { thing } from '../../../game/controller/find-in-scene';
import type { Clip } from '../../../game/game';
import { isOnFrame } from '../../../stage';
import { enterLevel } from '../level';

type Point = readonly [x: number, y: number];

/** What the player does, in order. */
const deeds = [
  'lifts Zuli',
  'lays her in her crib',
  'covers her',
  'lifts her asleep',
  'gives her to her mother',
] as const;

/** Bedtime as it is when the player has done all that comes before this, and may do it now. */
function before(deed: (typeof deeds)[number]) {
  const level = enterLevel(6);
  const { game, stage, until } = level;
  const ready = () => until(() => game.look().fingertips.length > 0);
  /** Touches this place, or the one where the hand points. */
  const touch = (at?: Point) => {
    const [{ x, y }] = game.look().fingertips;
    stage.press(...(at ?? [x, y]));
  };
  for (const _ of deeds.slice(0, deeds.indexOf(deed))) {
    ready();
    touch();
  }
  ready();
  const pose = (name: string) => thing(game, name).currentLabel;
  const reaches = (name: string, label: string) => until(() => pose(name) === label);
  return { ...level, touch, pose, reaches };
}

test('covered, she falls asleep, and her mother comes in at the end of the second breath', () => {
  const { game, touch, reaches, played, looping } = before('covers her');
  game.sleepCount = 2; // left by another bedtime
  touch();
  const ticks = [
    reaches('zuli1', 'closeeye'),
    reaches('zuli1', 'sleep'),
    reaches('mom', 'coming'),
    reaches('mom', 'normal'),
  ];
  expect(ticks).toEqual([19, 25, 52, 29]);
  expect(game.nextActionM).toBe('h_zuli');
  expect(looping).toContain('sleepSound');
  expect(played.filter((id) => id.startsWith('door'))).toEqual(['doorOpenSound', 'doorCloseSound']);
  expect(thing(game, 'door').currentFrame).toBe(0);
});

test('until somebody lifts her she breathes on, and her mother comes in only once', () => {
  const { ticks, tick, pose, scene, played } = before('lifts her asleep');
  ticks(600);
  const asleep = scene
    .part('zuli1')
    .children.find((child) => isOnFrame(child) && (child as Clip).totalFrames > 1) as Clip;
  const frame = asleep.currentFrame;
  tick();
  expect(asleep.currentFrame).not.toBe(frame);
  expect([pose('zuli1'), pose('mom')]).toEqual(['sleep', 'normal']);
  expect(played.filter((id) => id === 'doorOpenSound')).toHaveLength(1);
});

test('her blanket comforts her while it is still rising', () => {
  const { touch, pose, reaches, tick, heard } = before('covers her');
  reaches('zuli1', 'Expsobbingcrib');
  tick();
  expect(heard).toContain('sobbingSound');
  touch();
  tick();
  expect(pose('zuli1')).toBe('Expnormalcrib');
  expect(heard).not.toContain('sobbingSound');
});

test.each<{ where: string; at: Point }>([
  { where: 'the rail at her head', at: [205, 262] },
  { where: 'the rail at the left', at: [114, 300] },
  { where: 'the rail at the right', at: [296, 330] },
  { where: 'the heart in front', at: [249, 436] },
  { where: 'the foot of the mattress', at: [200, 470] },
])('Zuli can be laid down on $where', ({ at }) => {
  const { touch, pose } = before('lays her in her crib');
  touch(at);
  expect(pose('zuli1')).toBe('Expnormalcrib');
});

test.each<{ where: string; at: Point }>([
  { where: 'her hair', at: [340, 45] },
  { where: 'her bag', at: [370, 170] },
  { where: 'her shoes', at: [332, 352] },
])('her mother takes her by a touch on $where', ({ at }) => {
  const { touch, pose } = before('gives her to her mother');
  touch(at);
  expect(pose('mom')).toBe('withzuli');
});

test('Zuli sleeps through all that her mother says, and the level is won a moment later', () => {
  const { game, touch, reaches, until, heard } = before('gives her to her mother');
  game.talkCount = 5; // left by another talk
  touch();
  expect(thing(game, 'diagBox').currentFrame).toBeGreaterThan(0);
  expect(reaches('mom', 'happy')).toBe(6 * 23);
  expect(thing(game, 'diagBox').visible).toBe(false);
  expect(heard).toContain('sleepSound');
  expect(until(() => Boolean(game.levelUp))).toBe(49);
  expect(heard).not.toContain('sleepSound');
});
