/** Looks over the whole library at once: a typing mistake in any symbol shows here. */
import type { Polygon } from 'pixi.js';
import { expect, test } from 'vitest';
import { library } from '../../game/library';
import { outlineOf } from '../../stage/drawing';
import { examine, unshown } from '../../tools/faults';
import { located } from '../../tools/sources';

test('every symbol is sound and as large as it says', () => {
  const faults = Object.keys(library).flatMap((name) => examine(name).map((fault) => located(`${name}: ${fault}`)));
  expect(faults).toEqual([]);
});

// A graphics chip that is to fill nothing fills whatever comes next.
test('every outline that is filled encloses something', () => {
  const outlines = Object.entries(library).flatMap(([name, { layers }]) =>
    layers.flatMap(({ mask, shape }, layer) =>
      [shape ?? []]
        .flat()
        .filter(({ fill }) => fill || mask)
        .flatMap((filled) => outlineOf(filled).shapePath.shapePrimitives)
        .map((part) => ({ name, layer, area: areaOf((part.shape as Polygon).points) })),
    ),
  );
  expect(outlines.length).toBeGreaterThan(0);
  expect(outlines.filter(({ area }) => !(area > 0.01))).toEqual([]);
});

/** Points are listed as x, y, x, y… */
function areaOf(points: readonly number[]): number {
  const { length } = points;
  let twice = 0;
  for (let i = 0; i < length; i += 2)
    twice += points[i] * points[(i + 3) % length] - points[i + 1] * points[(i + 2) % length];
  return Math.abs(twice) / 2;
}

test('every picture is shown by some symbol', () => {
  expect(unshown()).toEqual([]);
});

test('every label to which a script sends a clip exists', () => {
  const sources = import.meta.glob<string>('../../game/**/*.ts', { query: '?raw', import: 'default', eager: true });
  const labels = new Set(Object.values(library).flatMap(({ labels = {} }) => Object.keys(labels)));
  const sent = Object.entries(sources).flatMap(([file, text]) =>
    Array.from(text.matchAll(/gotoAnd\w+\('(.+?)'\)/g), ([, label]) => ({ file, label })),
  );
  expect(sent.length).toBeGreaterThan(0);
  expect(sent.filter(({ label }) => !labels.has(label))).toEqual([]);
});
