import { afterEach, beforeEach, expect, test } from 'vitest';
import { asked, Refusal } from '../../tools/asked';

let args: string[];
beforeEach(() => {
  args = process.argv;
});
afterEach(() => {
  process.argv = args;
});

const ask = (words: string) => {
  process.argv = ['node', 'film.ts', ...words.split(' ').filter(Boolean)];
  return asked({ columns: 6, from: 0, drag: false, out: 'built' });
};

test.each([
  ['', {}],
  ['--columns 3 --drag', { columns: 3, drag: true }],
  ['--from 0 --out /tmp/film', { from: 0, out: '/tmp/film' }],
])("'%s' is understood", (words, wishes) => {
  expect(ask(words)).toEqual({ columns: 6, from: 0, drag: false, out: 'built', names: [], ...wishes });
});

test.each(['--colums 3', '--columns', '--columns x', '--columns 0', '--from=-1', '--drag=no', '--out', 'level3'])(
  "'%s' is refused",
  (words) => {
    expect(() => ask(words)).toThrow(Refusal);
  },
);
