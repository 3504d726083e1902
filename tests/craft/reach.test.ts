import { expect, test } from 'vitest';
import { eachFrame } from '../../game/craft/places';
import type { Course } from '../../game/craft/symbol';
import { moves, reach } from '../../game/rigs/baby/quarter/joints';
import { rest, standing } from '../../game/rigs/baby/quarter/rest';

test.each([
  ['left', -42, 34, 20, 0],
  ['left', -136, 0, 100, -12],
  ['left', -30, 60, 0, 8],
  ['right', 28, 34, 10, 0],
  ['right', 90, -20, 80, 10],
] as const)('her %s hand comes to (%i, %i) with her elbow lifted by %i, while she leans by %i', (...told) => {
  const [side, x, y, lift, lean] = told;
  const clip = moves({ bounds: standing, beats: [[0, { body: lean, ...reach(side, [x, y], lift, 30, lean) }]] });
  const hand = clip.layers[Object.keys(rest).indexOf(`${side}Hand`)];
  const [place] = eachFrame(hand.at as Course, 1);
  expect(place.x).toBeCloseTo(x);
  expect(place.y).toBeCloseTo(y);
  expect((place.r + 360) % 360).toBeCloseTo(30);
});

test.each([
  ['left', -116, 4, 60, -110],
  ['left', -124, 8, 55, -203],
  ['right', 54, 12, 10, 90],
] as const)('on its way her %s hand never folds back over her arm', (side, x, y, lift, turn) => {
  const clip = moves({
    bounds: standing,
    beats: [
      [0, reach(side, [x, y], lift, turn)],
      [9, {}],
    ],
  });
  const [forearm, hand] = ['Forearm', 'Hand'].map((part) =>
    eachFrame(clip.layers[Object.keys(rest).indexOf(side + part)].at, 10).map(({ r }) => r),
  );
  for (const [frame, r] of hand.entries()) expect(Math.abs(r - forearm[frame])).toBeLessThan(150);
});
