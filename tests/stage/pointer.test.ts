import { expect, test } from 'vitest';
import { boundsOf, type ClipSymbol, draws, drawsNear, type Layer, type Shape } from '../../stage';
import { type Log, stageOf } from './stage';

const square = (alpha: number): Shape => ({ path: 'M0 0H100V100H0Z', fill: '#000', alpha });
const named = (name: string, more: Partial<Layer> = {}): Layer => ({ part: name, name, ...more });

/** Two squares over a picture; the upper one covers the right half of the lower. */
const scene: Record<string, ClipSymbol<Log>> = {
  root: { layers: [{ part: '_back' }, named('lower'), named('upper', { at: [50, 0] })] },
  lower: { whole: true, layers: [{ part: 'inner' }] },
  upper: { layers: [{ shape: square(0.008) }] },
  inner: { layers: [{ shape: square(1) }] },
};

const presses: [string, (on: ReturnType<typeof stageOf>['root']) => void, string | undefined][] = [
  ['the topmost thing, however faint', () => {}, 'upper'],
  ['what lies beneath a hidden one', (root) => (root.part('upper').visible = false), 'lower'],
  ['what lies beneath an invisible one', (root) => (root.part('upper').alpha = 0), 'lower'],
  ['what lies beneath one closed to the pointer', (root) => (root.part('upper').mouseEnabled = false), 'lower'],
];
for (const [what, prepare, expected] of presses)
  test(`a press meets ${what}`, () => {
    const { stage, root } = stageOf(scene);
    prepare(root);
    expect(stage.targetAt(75, 75)?.symbolName).toBe(expected);
  });

test('a click needs press and release on the same thing; several fingers do not mix', () => {
  const { stage, root } = stageOf(scene);
  const heard: string[] = [];
  for (const kind of ['press', 'click'] as const)
    stage.onPointer(kind, root.part('lower'), ({ target }) => heard.push(`${kind} ${target?.symbolName}`));
  stage.press(10, 10, 1);
  stage.press(75, 75, 2);
  stage.release(20, 20, 2);
  stage.release(20, 20, 1);
  expect(heard).toEqual(['press lower', 'click lower']);
});

const drops: [string, number, boolean][] = [
  ['lands on a drop zone too faint to see', 0.004, true],
  ['misses a zone that draws nothing', 0, false],
];
for (const [what, alpha, lands] of drops)
  test(`a drop ${what}, hidden or closed to the pointer as it may be`, () => {
    const { root } = stageOf({ root: { layers: [named('zone')] }, zone: { layers: [{ shape: square(alpha) }] } });
    const zone = root.part('zone');
    zone.visible = false;
    zone.mouseEnabled = false;
    expect(draws(zone, { x: 50, y: 50 })).toBe(lands);
    expect(draws(zone, { x: 105, y: 50 })).toBe(false);
    expect(drawsNear(zone, { x: 105, y: 50 }, 12)).toBe(lands);
  });

test('an outline clips what lies inside it, for drops and for the extent; without one all counts', () => {
  const symbols: Record<string, ClipSymbol<Log>> = {
    root: { layers: [named('face')] },
    face: {
      frames: 3,
      stops: true,
      layers: [
        { mask: 'wall', shape: { path: 'M0 0H40V40H0Z' }, on: 1 },
        { part: '_cat', inside: 'wall' },
      ],
    },
  };
  const { root } = stageOf(symbols);
  const face = root.part('face');
  const seen = [0, 1, 2].map((frame) => {
    face.gotoAndStop(frame);
    return [draws(face, { x: 90, y: 20 }), boundsOf(face)?.[2]];
  });
  expect(seen).toEqual([
    [true, 100],
    [false, 40],
    [true, 100],
  ]);
});

test('of two tweens on one number the later wins, and a clip that left ends them quietly', () => {
  const { stage, root } = stageOf({ root: { layers: [] }, button: { layers: [{ part: '_b' }] } });
  const button = stage.build('button');
  root.add(button);
  const ended: string[] = [];
  stage.tweens.run(button, [{ to: { y: 100 }, in: 100 }], { then: () => ended.push('first') });
  stage.tweens.run(button, [{ to: { y: -100 }, in: 200 }], { then: () => ended.push('second') });
  for (let i = 0; i < 3; i++) stage.tick();
  expect(button.y).toBeLessThan(0);
  expect(ended).toEqual(['first']);
  root.remove(button);
  for (let i = 0; i < 6; i++) stage.tick();
  expect(ended).toEqual(['first']);
});

test('an endless tween goes to and fro, and never leaps', () => {
  const { stage, root } = stageOf({ root: { layers: [] }, button: { layers: [{ part: '_b' }] } });
  const button = stage.build('button');
  root.add(button);
  const [there, back] = [90, 0].map((y) => ({ to: { y }, in: 300 }));
  stage.tweens.run(button, [there, back], { endless: true });
  for (let tick = 0; tick < 40; tick++) {
    const { y } = button;
    stage.tick();
    expect(Math.abs(button.y - y), `tick ${tick}`).toBeCloseTo(10);
  }
});
