/** Looks over the whole library at once: a typing mistake in any symbol shows here. */
import { expect, test } from 'vitest';
import { library } from '../../game/library';
import { examine, unshown } from '../../tools/faults';

test('every symbol is sound and as large as it says', () => {
  const faults = Object.keys(library).flatMap((name) => examine(name).map((fault) => `${name}: ${fault}`));
  expect(faults).toEqual([]);
});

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
