import fs from 'node:fs';
import os from 'node:os';
import path from 'node:path';
import sharp from 'sharp';
import { expect, test } from 'vitest';
import { dice } from '../../game/controller/chance';
import { buildAtlas, layOut } from '../../tools/atlas';
import type { Atlas } from '../../www/sheet';

test('no picture on a sheet lies over another or over its edge, and none is lost', () => {
  const chance = dice(1);
  const sizes = Array.from({ length: 300 }, () => ({ width: chance(5, 500), height: chance(5, 500) }));
  const sheets = layOut(sizes.map((size, i) => ({ id: `${i}`, file: '', scenes: [], ...size })));
  expect(new Set(sheets.flat().map(({ id }) => id)).size).toBe(300);
  for (const sheet of sheets) {
    const taken = new Uint8Array(2048 * 2048);
    for (const { x, y, width, height } of sheet) {
      expect(Math.max(x + width, y + height)).toBeLessThanOrEqual(2048);
      for (let row = y; row < y + height; row++) {
        expect(taken.subarray(row * 2048 + x, row * 2048 + x + width).includes(1)).toBe(false);
        taken.fill(1, row * 2048 + x, row * 2048 + x + width);
      }
    }
  }
});

test('a sheet is called by what players get: it has another name when it looks different, and only then', async () => {
  const folder = fs.mkdtempSync(path.join(os.tmpdir(), 'atlas-'));
  /** Of a sheet with one square, painted as on a machine that has kept none. */
  const nameOf = async (background: string, compressionLevel = 6) => {
    const file = path.join(folder, 'square.png');
    await sharp({ create: { width: 20, height: 20, channels: 4, background } })
      .png({ compressionLevel })
      .toFile(file);
    fs.rmSync(path.join(folder, 'cache'), { recursive: true, force: true });
    await buildAtlas([{ id: 'square', file, w: 20, h: 20, density: 1 }], folder, path.join(folder, 'cache'));
    const { sheets }: Atlas = JSON.parse(fs.readFileSync(path.join(folder, 'atlas.json'), 'utf8'));
    expect(fs.readdirSync(path.join(folder, 'atlas'))).toEqual(sheets.map(({ file }) => path.basename(file)));
    return sheets[0].file;
  };
  const red = await nameOf('red');
  expect(await nameOf('blue')).not.toBe(red);
  // The same pixels in another file, as a changed tool may write them
  expect(await nameOf('red', 0)).toBe(red);
  fs.rmSync(folder, { recursive: true });
});

test('all pictures together stay a quick download', () => {
  const { sheets }: Atlas = JSON.parse(fs.readFileSync('built/atlas.json', 'utf8'));
  expect(sheets.reduce((sum, { bytes }) => sum + bytes, 0)).toBeLessThan(3_000_000);
  expect(fs.statSync('built/drawn-cells.json').size).toBeLessThan(200_000);
});
