import { expect, test } from 'vitest';
import { type ClipSymbol, type Layer, toStage } from '../../stage';
import { framesShown, type Log, stageOf } from './stage';

type Symbols = Record<string, ClipSymbol<Log>>;
const still: ClipSymbol<Log> = { layers: [] };
const dot: Layer = { part: '_dot' };

/** A clip that writes down each frame it enters. */
const noted = (name: string, frames: number, scripts: ClipSymbol<Log>['scripts'] = {}): ClipSymbol<Log> => ({
  frames,
  layers: [],
  scripts: Object.fromEntries(
    Array.from({ length: frames }, (_, frame) => [
      frame,
      (on: Parameters<NonNullable<ClipSymbol<Log>['scripts']>[0]>[0]) => {
        on.game.seen.push(`${name}${frame}`);
        scripts?.[frame]?.(on);
      },
    ]),
  ),
});

const cases: [string, ClipSymbol<Log>, number[]][] = [
  ['starts over by itself', { frames: 3, layers: [] }, [0, 1, 2, 0, 1]],
  ['stays where it stopped', { frames: 3, layers: [], stops: 1 }, [0, 1, 1, 1]],
  [
    'never draws a frame whose script jumps away',
    { frames: 4, layers: [], scripts: { 3: ({ self }) => self.gotoAndPlay(0) } },
    [0, 1, 2, 0, 1, 2, 0],
  ],
];
for (const [what, root, frames] of cases)
  test(`a clip ${what}`, () => {
    const { stage } = stageOf({ root });
    expect(framesShown(stage, () => stage.root, frames.length)).toEqual(frames);
  });

test('an unentered clip that is sent elsewhere never runs its first frame', () => {
  const { stage, root, seen } = stageOf({ root: noted('r', 3) });
  root.gotoAndStop(2);
  stage.tick();
  expect(seen).toEqual(['r2']);
});

test('a tap between ticks shows frame N on the N-th tick, a script in a tick one later', () => {
  const symbols: Symbols = {
    root: { layers: [{ part: 'holder', name: 'holder' }] },
    holder: { frames: 2, stops: true, layers: [{ part: 'pose', name: 'pose', on: 1 }], labels: { act: 1 } },
    pose: noted('p', 5),
  };
  const { stage, root, seen } = stageOf(symbols);
  stage.tick();
  root.part('holder').gotoAndStop('act');
  expect(seen).toEqual(['p0']);
  expect(framesShown(stage, () => root.part('holder').part('pose'), 3)).toEqual([1, 2, 3]);
});

test('a clip started within a tick is not advanced again in it, above or below', () => {
  const symbols: Symbols = {
    root: {
      layers: [
        { part: 'car', name: 'below' },
        { part: 'zuli', name: 'zuli' },
        { part: 'car', name: 'above' },
      ],
    },
    car: { frames: 9, stops: 0, layers: [] },
    zuli: {
      frames: 4,
      layers: [],
      scripts: {
        2: ({ self }) => {
          const scene = self.parent as unknown as typeof self;
          scene.part('below').gotoAndPlay(1);
          scene.part('above').gotoAndPlay(1);
        },
      },
    },
  };
  const { stage, root } = stageOf(symbols);
  const frames = () => [root.part('below').currentFrame, root.part('above').currentFrame];
  stage.tick();
  stage.tick();
  stage.tick();
  expect(frames()).toEqual([1, 1]);
  stage.tick();
  expect(frames()).toEqual([2, 2]);
});

test('a part starts over when its parent comes back to it, but runs on where two frames share it', () => {
  const holder: ClipSymbol<Log> = {
    frames: 3,
    stops: true,
    labels: { normal: 0, laugh: 1, look: 2 },
    layers: [
      {
        part: 'pose',
        name: 'pose',
        on: [
          [0, 0],
          [2, 2],
        ],
      },
    ],
  };
  const { stage, root } = stageOf({
    root: { layers: [{ part: 'holder', name: 'h' }] },
    holder,
    pose: { frames: 9, layers: [] },
  });
  const pose = () => root.part('h').part('pose').currentFrame;
  for (let i = 0; i < 4; i++) stage.tick();
  root.part('h').gotoAndStop('look');
  expect(pose()).toBe(3);
  root.part('h').gotoAndStop('laugh');
  root.part('h').gotoAndStop('look');
  expect(pose()).toBe(0);
});

test('what scripts wrote stays, unless the timeline moves that number', () => {
  const head: ClipSymbol<Log> = {
    frames: 4,
    layers: [{ part: 'dirt', name: 'dirt', at: { 0: [0, 0], 3: { y: 3 } } }],
  };
  const { stage, root } = stageOf({ root: head, dirt: still });
  stage.tick();
  const dirt = root.part('dirt');
  dirt.alpha = 0;
  dirt.x = 7;
  dirt.visible = false;
  stage.tick();
  expect([dirt.x, dirt.y, dirt.alpha, dirt.visible]).toEqual([7, 1, 0, false]);
});

const followed: [string, Partial<Layer>, number[]][] = [
  ['a picked frame holds', { still: 2 }, [2, 2, 2, 2, 2, 2]],
  ['picks change at their keyframe', { still: { 0: 1, 3: 0 } }, [1, 1, 1, 0, 0, 0]],
  ['a synched part counts from its start frame and wraps', { synched: 1 }, [1, 2, 0, 1, 2, 0]],
  ['a synched part without loop holds its last frame', { play: { synched: 1, once: true } }, [1, 2, 2, 2, 2, 2]],
  ['a new start key counts anew', { play: { 0: { synched: 0 }, 4: { synched: 0 } } }, [0, 1, 2, 0, 0, 1]],
];
for (const [what, layer, frames] of followed)
  test(what, () => {
    const root: ClipSymbol<Log> = { frames: 6, layers: [{ part: 'sheet', name: 'sheet', ...layer }] };
    const { stage, seen } = stageOf({ root, sheet: noted('s', 3) });
    expect(framesShown(stage, () => stage.root.part('sheet'), 6)).toEqual(frames);
    expect(seen).toEqual([]);
  });

test('free parts inside a still pose play on, scripts included', () => {
  const symbols: Symbols = {
    root: { layers: [{ part: 'pose', still: 0 }] },
    pose: { frames: 2, layers: [{ part: 'tear' }] },
    tear: noted('t', 2),
  };
  const { stage, seen } = stageOf(symbols);
  stage.tick();
  stage.tick();
  expect(seen).toEqual(['t0', 't1']);
});

test('a script may take its own clip off display, and what lies in it rests at once', () => {
  const symbols: Symbols = {
    root: { layers: [{ part: 'holder', name: 'h' }] },
    holder: {
      frames: 2,
      stops: true,
      layers: [
        { part: 'pose', on: 0 },
        { part: 'next', on: 1 },
      ],
    },
    pose: {
      frames: 3,
      layers: [{ part: 'eyes' }],
      scripts: { 1: ({ self }) => (self.parent as never as typeof self).gotoAndStop(1) },
    },
    next: noted('n', 3),
    eyes: noted('e', 3),
  };
  const { stage, seen } = stageOf(symbols);
  stage.tick();
  stage.tick();
  stage.tick();
  expect(seen).toEqual(['e0', 'n0', 'n1']);
});

test('skews turn and mirror as the pictures were placed', () => {
  const symbols: Symbols = {
    root: { layers: [{ part: 'hand', name: 'hand', at: [841.4, 208, 1.2, 1.2] }] },
    hand: {
      frames: 2,
      stops: true,
      layers: [
        {
          part: 'tip',
          name: 'tip',
          at: { 0: [-21.4, -4.3, 0.504, 0.504, 171.5], 1: [-457.8, -62.5, 0.504, 0.504, 0, 171, -9] },
        },
      ],
    },
    tip: { layers: [dot] },
  };
  const { root } = stageOf(symbols);
  root.parts();
  const tip = () => {
    const at = toStage(root.part('hand').part('tip'), { x: -8.9, y: -20 });
    return [Math.round(at.x * 10) / 10, Math.round(at.y * 10) / 10];
  };
  expect(tip()).toEqual([822.8, 214]);
  root.part('hand').gotoAndStop(1);
  expect(tip()).toEqual([288.6, 145.8]);
});

test('a scene that comes after the clips have advanced is drawn with all that stands in it', () => {
  const { stage, root, seen } = stageOf({
    root: { layers: [] },
    scene: { layers: [{ part: 'crib' }] },
    crib: { layers: [{ part: 'zuli' }] },
    zuli: noted('z', 3),
  });
  let put = false;
  stage.onTick(root, () => {
    if (!put) root.add(stage.build('scene'));
    put = true;
  });
  stage.tick();
  expect(seen).toEqual(['z0']);
  stage.tick();
  expect(seen).toEqual(['z0', 'z1']);
});
