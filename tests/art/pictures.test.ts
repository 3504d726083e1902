import fs from 'node:fs';
import os from 'node:os';
import path from 'node:path';
import { afterEach, beforeEach, expect, test } from 'vitest';
import { readDrawnCells } from '../../stage/drawn-cells';
import { buildPictures } from '../../tools/pictures';

let dir: string;
beforeEach(() => {
  dir = fs.mkdtempSync(path.join(os.tmpdir(), 'pictures-'));
});
afterEach(() => fs.rmSync(dir, { recursive: true }));

const at = (...parts: string[]) => path.join(dir, ...parts);
const readJson = (name: string) => JSON.parse(fs.readFileSync(at('built', name), 'utf8'));

/** A small art folder: a ball in the lower right corner of its picture, and a square at double density. */
function draw(drawings: Record<string, string> = {}) {
  const art: Record<string, string> = {
    'pictures.tsv': 'id\tdensity\n_1\t1\n_2\t2\n',
    'toys/_1.ball.svg': svg(42, 30, '<circle cx="32" cy="20" r="8" fill="red"/>'),
    'toys/_2.square.svg': svg(20, 20, '<path d="M0 0h10v10H0Z" fill="blue"/>'),
    ...drawings,
  };
  fs.mkdirSync(at('art/toys'), { recursive: true });
  for (const [file, text] of Object.entries(art)) fs.writeFileSync(at('art', file), text);
}
const svg = (w: number, h: number, content: string) =>
  `<svg xmlns="http://www.w3.org/2000/svg" width="${w}" height="${h}" viewBox="0 0 ${w} ${h}">${content}</svg>`;

const build = (sizes: Record<string, [number, number]> = { _1: [42, 30], _2: [20, 20] }) =>
  buildPictures(at('built'), at('cache'), at('art'), sizes);

const faults: [what: string, drawings: Record<string, string>, message: string][] = [
  ['a surplus drawing', { 'toys/_9.car.svg': svg(5, 5, '') }, '_9.car.svg: the game has no picture _9'],
  ['a second one', { 'toys/_1.old-ball.svg': svg(42, 30, '') }, '_1.old-ball.svg: there is another drawing of _1'],
  ['a wrong size', { 'toys/_1.ball.svg': svg(42, 31, '') }, '_1.ball.svg: is 42 x 31, should be 42 x 30'],
  ['letters that would vanish', { 'toys/_1.ball.svg': svg(42, 30, '<text>A</text>') }, '_1.ball.svg: letters show'],
  ['a broken file', { 'toys/_1.ball.svg': '<svg' }, '_1.ball.svg is no drawing'],
];
test.each(faults)('the build stops at %s and names it', async (_, drawings, message) => {
  draw(drawings);
  await expect(build()).rejects.toThrow(message);
});

test('the build stops at a missing drawing and names it', async () => {
  draw();
  await expect(build({ _1: [42, 30], _2: [20, 20], _3: [5, 5] })).rejects.toThrow('_3: nobody has drawn it');
});

test('a changed drawing is built anew, and a picture that has left the game goes', async () => {
  draw();
  const [ball, square] = await build();
  expect(square).toMatchObject({ id: '_2', w: 20, h: 20, density: 2 });
  expect(fs.readFileSync(square.file).readUInt32BE(16)).toBe(40); // the width in a PNG's header

  draw({ 'toys/_1.ball.svg': svg(42, 30, '<circle cx="8" cy="8" r="8" fill="red"/>') });
  fs.rmSync(at('art/toys/_2.square.svg'));
  const drawn = await build({ _1: [42, 30] });
  expect(drawn.map(({ id }) => id)).toEqual(['_1']);
  expect(fs.readFileSync(drawn[0].file).equals(fs.readFileSync(ball.file))).toBe(false);
});

test('a build without changes leaves its list alone: on the development server an open page would begin anew', async () => {
  draw();
  const listed = () => fs.statSync(at('built/drawn-cells.json')).mtimeMs;
  await build();
  const before = listed();
  await build();
  expect(listed()).toBe(before);
});

test('a picture that was lost from the cache is drawn again', async () => {
  draw();
  await build();
  for (const file of fs.readdirSync(at('cache'))) if (!file.endsWith('.cells')) fs.rmSync(at('cache', file));
  await build();
});

test('the cells cover what is drawn, and nothing else', async () => {
  draw();
  await build();
  const covers = readDrawnCells(readJson('drawn-cells.json'));
  const cases: [string, number, number, boolean][] = [
    ['_1', 32, 20, true],
    ['_1', 25, 20, true],
    ['_1', 10, 20, false],
    ['_1', 32, 5, false],
    ['_1', 45, 16, false], // beyond the right edge is not the next row
    ['_1', -1, 20, false],
    ['_1', 32, 400, false],
    ['_2', 9, 9, true],
    ['_2', 15, 5, false],
    ['fb', 5, 5, false],
  ];
  for (const [id, x, y, covered] of cases) expect([id, x, y, covers(id, x, y)]).toEqual([id, x, y, covered]);
});

test('a picture with few pixels is covered without gaps, and nothing beyond it', async () => {
  draw({
    'pictures.tsv': 'id\tdensity\n_1\t1\n_2\t0.23\n',
    'toys/_2.square.svg': svg(20, 20, '<path d="M0 0h20v20H0Z" fill="blue"/>'),
  });
  await build();
  const covers = readDrawnCells(readJson('drawn-cells.json'));
  const middles = [2, 6, 10, 14, 18];
  expect(middles.flatMap((x) => middles.filter((y) => !covers('_2', x, y)))).toEqual([]);
  expect(middles.filter((x) => covers('_2', x, 22))).toEqual([]);
});
