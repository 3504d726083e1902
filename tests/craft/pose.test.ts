import { expect, test } from 'vitest';
import { pose } from '../../game/craft/rig';
import { timelineOf } from '../../stage/timeline';

test('a pose says only by which numbers a part differs from rest', () => {
  const arm = { part: '_1', at: [10, 20, 2, 2, 30] } as const;
  const moves = { number: { x: 5 }, keyframes: { 2: { x: 5 }, 4: 'rest' }, anew: [5, 0] } as const;
  const { frames, layers } = pose(
    { number: arm, keyframes: arm, anew: arm },
    {
      bounds: [0, 0, 1, 1],
      change: Object.fromEntries(Object.entries(moves).map(([name, at]) => [name, { at }])),
      beat: [2, 4],
      peak: { number: { y: 0 } },
    },
  );
  const seen = timelineOf({ frames, layers }).tracks.map(({ rest, curves }) => [
    [rest.x, rest.y, rest.sx, rest.r],
    Object.fromEntries(curves.map(({ number, values }) => [number, [...values]])),
  ]);
  expect(seen).toEqual([
    [[5, 20, 2, 30], { y: [20, 10, 0, 10, 20] }],
    [[10, 20, 2, 30], { x: [10, 7.5, 5, 7.5, 10] }],
    [[5, 0, 1, 0], {}],
  ]);
});
