/**
 * Lays the pictures side by side on a few large sheets. A phone decodes ten of those in a quarter of the time that
 * hundreds of small pictures take, and its graphics chip draws a whole scene from them at once.
 */
import { createHash } from 'node:crypto';
import fs from 'node:fs';
import path from 'node:path';
import sharp from 'sharp';
import type { Atlas } from '../www/pictures';

interface Picture {
  id: string;
  file: string;
  density: number;
  /** In built pixels, with the margin. */
  width: number;
  height: number;
}
type Placed = Picture & { x: number; y: number };

/** Every graphics chip takes sheets of this width and height. */
const side = 2048;
/** Each picture's edge is drawn once more around it, so that its neighbours don't shine through. */
const margin = 1;

/** Reads `images/` and `pictures.json` in the folder, and writes `atlas/` and `atlas.json` beside them. */
export async function buildAtlas(built: string): Promise<void> {
  const list: Record<string, { w: number; h: number; density: number; file: string }> = JSON.parse(
    fs.readFileSync(path.join(built, 'pictures.json'), 'utf8'),
  );
  const pictures = Object.entries(list).map(([id, { w, h, density, file }]) => ({
    id,
    file: path.join(built, 'images', file),
    density,
    width: w * density + 2 * margin,
    height: h * density + 2 * margin,
  }));
  const made = path.join(built, 'atlas.json');
  const key = keyOf(pictures);
  if (fs.existsSync(made) && JSON.parse(fs.readFileSync(made, 'utf8')).key === key) return;

  fs.rmSync(made, { force: true });
  fs.rmSync(path.join(built, 'atlas'), { recursive: true, force: true });
  fs.mkdirSync(path.join(built, 'atlas'));
  const densities = [...new Set(pictures.map(({ density }) => density))];
  const laid = densities.flatMap((density) => layOut(pictures.filter((picture) => picture.density === density)));
  const sheets = await Promise.all(
    laid.map(async (sheet) => {
      const bytes = await paint(sheet);
      // Named after its content, a sheet from an earlier build is never taken for this one.
      const file = `atlas/${createHash('sha256').update(bytes).digest('hex').slice(0, 12)}.webp`;
      fs.writeFileSync(path.join(built, file), bytes);
      const places = sheet.map(({ id, x, y }) => [id, [x + margin, y + margin, list[id].w, list[id].h]] as const);
      return { file, density: sheet[0].density, pictures: Object.fromEntries(places) };
    }),
  );
  fs.writeFileSync(made, JSON.stringify({ key, sheets } satisfies Atlas & { key: string }));
}

function keyOf(pictures: Picture[]): string {
  const hash = createHash('sha256').update(fs.readFileSync(import.meta.filename));
  for (const { id, file, density } of pictures) hash.update(`${id} ${density}`).update(fs.readFileSync(file));
  return hash.digest('hex');
}

/** Fills sheets row by row, the highest pictures first. */
function layOut(pictures: Picture[]): Placed[][] {
  const sheets: { placed: Placed[]; rows: { y: number; height: number; end: number }[]; end: number }[] = [];
  for (const picture of [...pictures].sort((a, b) => b.height - a.height || b.width - a.width)) {
    const { width, height } = picture;
    const fits = (row: { height: number; end: number }) => height <= row.height && row.end + width <= side;
    let sheet = sheets.find(({ rows, end }) => rows.some(fits) || end + height <= side);
    if (!sheet) {
      sheet = { placed: [], rows: [], end: 0 };
      sheets.push(sheet);
    }
    let row = sheet.rows.find(fits);
    if (!row) {
      row = { y: sheet.end, height, end: 0 };
      sheet.rows.push(row);
      sheet.end += height;
    }
    sheet.placed.push({ ...picture, x: row.end, y: row.y });
    row.end += width;
  }
  return sheets.map(({ placed }) => placed);
}

async function paint(pictures: Placed[]): Promise<Buffer> {
  const parts = pictures.map(async ({ file, x, y }) => {
    const around = { top: margin, bottom: margin, left: margin, right: margin, extendWith: 'copy' } as const;
    return {
      input: await sharp(file).ensureAlpha().extend(around).png({ compressionLevel: 1 }).toBuffer(),
      left: x,
      top: y,
    };
  });
  const width = Math.max(...pictures.map((picture) => picture.x + picture.width));
  const height = Math.max(...pictures.map((picture) => picture.y + picture.height));
  const blank = { width, height, channels: 4, background: { r: 0, g: 0, b: 0, alpha: 0 } } as const;
  const sheet = await sharp({ create: blank })
    .composite(await Promise.all(parts))
    .raw()
    .toBuffer();
  // Nobody sees the difference to the originals, and it halves the size.
  return sharp(sheet, { raw: blank }).webp({ nearLossless: true, quality: 60, effort: 4 }).toBuffer();
}
