/** The page's fonts, for whoever draws it without a browser: so it looks the same on every machine. */
import fs from 'node:fs';
import path from 'node:path';
import { inflateSync } from 'node:zlib';
import { writeWhole } from './whole';

const style = fs.readFileSync('www/page.css', 'utf8');
const files = Array.from(style.matchAll(/@fontsource\/.+?\.woff/g), ([file]) => unpacked(`node_modules/${file}`));

export const fonts = { loadSystemFonts: false, fontFiles: files, sansSerifFamily: 'Baloo 2' };

/** The painter doesn't understand packed fonts. Gives the file of one as it was before. */
function unpacked(woff: string): string {
  const file = path.join('node_modules/.cache/fonts', `${path.basename(woff, '.woff')}.ttf`);
  if (!fs.existsSync(file)) {
    fs.mkdirSync(path.dirname(file), { recursive: true });
    writeWhole(file, unpack(fs.readFileSync(woff)));
  }
  return file;
}

/** Both formats are a head, a list of tables, and the tables: in a .woff these are packed. */
function unpack(woff: Buffer): Buffer {
  const count = woff.readUInt16BE(12);
  const list = Buffer.alloc(12 + count * 16);
  woff.copy(list, 0, 4, 8);
  list.writeUInt16BE(count, 4);
  const tables: Buffer[] = [];
  let end = list.length;
  for (let i = 0; i < count; i++) {
    const entry = woff.subarray(44 + i * 20, 64 + i * 20);
    const [start, packed, length] = [4, 8, 12].map((at) => entry.readUInt32BE(at));
    const table = woff.subarray(start, start + packed);
    const whole = Buffer.alloc(Math.ceil(length / 4) * 4);
    (packed < length ? inflateSync(table) : table).copy(whole);
    tables.push(whole);
    const place = list.subarray(12 + i * 16);
    entry.copy(place, 0, 0, 4);
    entry.copy(place, 4, 16, 20);
    place.writeUInt32BE(end, 8);
    place.writeUInt32BE(length, 12);
    end += whole.length;
  }
  return Buffer.concat([list, ...tables]);
}
