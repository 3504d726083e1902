/** Looks over the whole library at once: a typing mistake in any symbol shows here. */
import { expect, test } from 'vitest';
import { pictures } from '../../game/craft/pictures';
import { library } from '../../game/library';
import { examine, hintFor } from '../../tools/faults';

const findings = Object.keys(library).map(examine);

test('every symbol is sound and as large as it says', () => {
  expect(findings.flatMap(({ symbol, faults }) => faults.map((fault) => `${symbol}: ${fault}`))).toEqual([]);
});

test('every part that a symbol shows exists', () => {
  expect(
    findings.flatMap(({ symbol, awaits }) =>
      awaits.map((part) => `${symbol}: nobody has drawn '${part}'${hintFor(part)}`),
    ),
  ).toEqual([]);
});

/** What awaits these scenes: pictures that nothing shows yet, and poses that shared clips already lead to. */
const comingWith: Record<string, string> = {
  Level2: '_287 _347 Bitmap16 Bitmap4 Bitmap5 Bitmap6 Bitmap7 Expnormalchips',
  Level3: `_360 _373 _377 _378 _380 _381 _388 _395 _396 _398 _399 _400 _401 _405 _408 _409 _414 _415 _416 _420 _421
    _422 _425 _426 _427 _429 _433 Bitmap15 Bitmap8 fggkjhk`,
  Level4: '_441 dqewe fwefe',
  Level5: '_244 _383 _385 _449 Bitmap1 Bitmap12 Bitmap13 lookatwindow',
};
const coming = Object.entries(comingWith).flatMap(([scene, names]) => (library[scene] ? [] : names.split(/\s+/)));

test('every picture is shown by some symbol', () => {
  const shown = new Set(Object.values(library).flatMap(({ layers }) => layers.map(({ part }) => part)));
  expect(Object.keys(pictures).filter((id) => !shown.has(id) && !coming.includes(id))).toEqual([]);
});

test('every label to which a script sends a clip exists', () => {
  const sources = import.meta.glob<string>('../../game/**/*.ts', { query: '?raw', import: 'default', eager: true });
  const labels = new Set([...coming, ...Object.values(library).flatMap(({ labels = {} }) => Object.keys(labels))]);
  const sent = Object.entries(sources).flatMap(([file, text]) =>
    Array.from(text.matchAll(/gotoAnd\w+\('(.+?)'\)/g), ([, label]) => ({ file, label })),
  );
  expect(sent.length).toBeGreaterThan(0);
  expect(sent.filter(({ label }) => !labels.has(label))).toEqual([]);
});
