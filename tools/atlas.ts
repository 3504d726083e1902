/**
 * Lays the pictures side by side on large sheets. A phone decodes a sheet in a quarter of the time that its hundred
 * pictures take, and its graphics chip draws a whole scene from a few. Pictures that come into play with the same scene
 * lie together, so that the title need not wait for the kitchen, nor the kitchen keep the title in memory.
 */
import fs from 'node:fs';
import path from 'node:path';
import sharp from 'sharp';
import { picturesOf, scenes } from '../game/scenes';
import type { Atlas, Sheet } from '../www/sheet';
import { fingerprint, versionOf } from './fingerprint';
import type { Drawn } from './pictures';
import { writeWhole } from './whole';

interface Picture {
  id: string;
  file: string;
  /** Those that show it, in playing order. */
  scenes: string[];
  /** In built pixels, with the margin. */
  width: number;
  height: number;
}
type Placed = Picture & { x: number; y: number };

/** Every graphics chip takes sheets of this width and height. */
const side = 2048;
/** Pixels that all scenes together may hold in vain to spare a request. */
const dearest = 3_000_000;
/** So far each picture's edge goes on around it: shown much smaller, it would else let its neighbours shine through. */
const margin = 8;

/** Writes the sheets into `atlas/`, and beside it `atlas.json` for the page. What has not changed is kept. */
export async function buildAtlas(
  drawn: readonly Drawn[],
  built = 'built',
  cacheDir = 'node_modules/.cache/atlas',
): Promise<void> {
  const shown = scenes.map((scene) => ({ scene, pictures: picturesOf(scene) }));
  const pictures = drawn.map(({ id, file, w, h, density }) => ({
    id,
    file,
    scenes: shown.filter(({ pictures }) => pictures.has(id)).map(({ scene }) => scene),
    width: Math.round(w * density) + 2 * margin,
    height: Math.round(h * density) + 2 * margin,
  }));
  const folder = path.join(built, 'atlas');
  fs.mkdirSync(folder, { recursive: true });
  fs.mkdirSync(cacheDir, { recursive: true });
  const laid = group(pictures).flatMap(({ pictures }) => layOut(pictures));
  const sheets = await Promise.all(laid.map((placed) => build(placed, folder, cacheDir)));
  writeWhole(path.join(built, 'atlas.json'), JSON.stringify({ sheets } satisfies Atlas));
  // Another build may just be writing: what isn't whole yet has another ending.
  for (const old of fs.readdirSync(folder))
    if (old.endsWith('.webp') && !sheets.some(({ file }) => file === `atlas/${old}`))
      fs.rmSync(path.join(folder, old), { force: true });
}

interface Group {
  scenes: string[];
  pictures: Picture[];
}

/**
 * What the same scenes show lies together, so that none holds much that it doesn't need. But each sheet is a request of
 * its own: groups that differ little are joined, unless one of them comes into play earlier.
 */
function group(pictures: Picture[]): Group[] {
  let groups: Group[] = [];
  for (const picture of pictures) {
    const group = groups.find(({ scenes }) => `${scenes}` === `${picture.scenes}`);
    if (group) group.pictures.push(picture);
    else groups.push({ scenes: picture.scenes, pictures: [picture] });
  }
  for (;;) {
    const pairs = groups.flatMap((one, i) =>
      groups.slice(i + 1).map((other) => ({ one, other, cost: cost(one, other) })),
    );
    const [cheapest] = pairs.sort((a, b) => a.cost - b.cost);
    if (!cheapest || cheapest.cost > dearest) break;
    const { one, other } = cheapest;
    groups = groups.filter((group) => group !== one && group !== other);
    groups.push(joined(one, other));
  }
  const start = ({ scenes: [first] }: Group) => (first ? scenes.indexOf(first) : scenes.length);
  return groups.sort((a, b) => start(a) - start(b));
}

const joined = (one: Group, other: Group): Group => ({
  scenes: scenes.filter((scene) => one.scenes.includes(scene) || other.scenes.includes(scene)),
  pictures: [...one.pictures, ...other.pictures],
});

/** How many pixels more all scenes together would hold if the two lay on one sheet. */
function cost(one: Group, other: Group): number {
  if (one.scenes[0] !== other.scenes[0]) return Infinity;
  const both = joined(one, other);
  const held = ({ scenes, pictures }: Group) =>
    scenes.length * pictures.reduce((sum, { width, height }) => sum + width * height, 0);
  return held(both) - held(one) - held(other);
}

/** The highest pictures first, on the first sheet that has room for them. */
export function layOut(pictures: Picture[]): Placed[][] {
  const sheets: Laid[] = [];
  for (const picture of [...pictures].sort((a, b) => b.height - a.height || b.width - a.width)) {
    if (sheets.some((sheet) => lay(picture, sheet))) continue;
    const sheet = { placed: [], filled: new Uint16Array(side) };
    if (!lay(picture, sheet)) throw new Error(`${picture.id} is larger than a sheet`);
    sheets.push(sheet);
  }
  return sheets.map(({ placed }) => placed);
}

interface Laid {
  placed: Placed[];
  /** For each column of pixels, how far down it is taken. */
  filled: Uint16Array;
}

/** Puts the picture as far up as it will go. Tells whether there was room. */
function lay(picture: Picture, { placed, filled }: Laid): boolean {
  const { width, height } = picture;
  let best: { x: number; y: number } | undefined;
  for (let x = 0; x + width <= side; x++) {
    if (x && filled[x] === filled[x - 1]) continue;
    const y = Math.max(...filled.subarray(x, x + width));
    if (y + height <= side && y < (best?.y ?? side)) best = { x, y };
  }
  if (!best) return false;
  placed.push({ ...picture, ...best });
  filled.fill(best.y + height, best.x, best.x + width);
  return true;
}

/**
 * A sheet is painted anew when anything that goes into it has changed, this tool included. But it goes by what came out:
 * whoever returns to the game fetches only those that look different, and none is ever taken for another.
 */
async function build(pictures: Placed[], folder: string, cacheDir: string): Promise<Sheet> {
  const recipe = pictures.flatMap(({ file, x, y }) => [`${x} ${y}`, fs.readFileSync(file)]);
  const cached = path.join(cacheDir, fingerprint(fs.readFileSync(import.meta.filename), versionOf('sharp'), ...recipe));
  const width = Math.max(...pictures.map((picture) => picture.x + picture.width));
  const height = Math.max(...pictures.map((picture) => picture.y + picture.height));
  if (!fs.existsSync(cached)) writeWhole(cached, await paint(pictures, width, height));
  const sheet = fs.readFileSync(cached);
  const name = `${fingerprint(sheet).slice(0, 12)}.webp`;
  const file = path.join(folder, name);
  if (!fs.existsSync(file)) writeWhole(file, sheet);
  const places = pictures.map(({ id, x, y, width, height }) => {
    return [id, [x + margin, y + margin, width - 2 * margin, height - 2 * margin]] as const;
  });
  return {
    file: `atlas/${name}`,
    bytes: sheet.length,
    scenes: scenes.filter((scene) => pictures.some((picture) => picture.scenes.includes(scene))),
    width,
    height,
    pictures: Object.fromEntries(places),
  };
}

async function paint(pictures: Placed[], width: number, height: number): Promise<Buffer> {
  const parts = pictures.map(async ({ file, x, y }) => {
    const around = { top: margin, bottom: margin, left: margin, right: margin, extendWith: 'copy' } as const;
    return {
      input: await sharp(file).ensureAlpha().extend(around).png({ compressionLevel: 1 }).toBuffer(),
      left: x,
      top: y,
    };
  });
  const blank = { width, height, channels: 4, background: { r: 0, g: 0, b: 0, alpha: 0 } } as const;
  const sheet = await sharp({ create: blank })
    .composite(await Promise.all(parts))
    .raw()
    .toBuffer();
  // Nobody sees the difference to the originals, and it saves a sixth.
  return sharp(sheet, { raw: blank }).webp({ nearLossless: true, quality: 40, effort: 4 }).toBuffer();
}
