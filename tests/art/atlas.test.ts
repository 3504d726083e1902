import fs from 'node:fs';
import { expect, test } from 'vitest';
import { dice } from '../../game/controller/chance';
import { layOut } from '../../tools/atlas';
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

test('all pictures together stay a quick download', () => {
  const { sheets }: Atlas = JSON.parse(fs.readFileSync('built/atlas.json', 'utf8'));
  expect(sheets.reduce((sum, { bytes }) => sum + bytes, 0)).toBeLessThan(3_000_000);
  expect(fs.statSync('built/drawn-cells.json').size).toBeLessThan(200_000);
});
