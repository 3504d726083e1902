/** Builds the pictures and sounds of the game into built/. What has not changed is kept. */
import { createHash } from 'node:crypto';
import fs from 'node:fs';
import path from 'node:path';
import type { PackList, PictureList } from '../www/pictures';
import { buildPictures } from './pictures';
import { buildSounds } from './sounds';

const built = path.resolve(import.meta.dirname, '../built');
const cache = path.resolve(import.meta.dirname, '../node_modules/.cache');

/** Throws if any is missing or broken. */
export async function buildAssets(): Promise<void> {
  await buildPictures(path.join(built, 'images'), path.join(cache, 'pictures'));
  packPictures();
  await buildSounds(path.join(built, 'sounds'), path.join(cache, 'sounds'));
}

/** Bytes after which a pack is closed: small enough to be fetched again when the network breaks off. */
const packSize = 400_000;

/** Joins the pictures to a few large files. A phone fetches ten of those in the time of thirty small ones. */
export function packPictures(): void {
  const pictures: PictureList = JSON.parse(fs.readFileSync(path.join(built, 'pictures.json'), 'utf8'));
  const outDir = path.join(built, 'packs');
  const packs: PackList = {};
  let parts: Buffer[] = [];
  let places: PackList[string] = {};
  let size = 0;
  const close = () => {
    const bytes = Buffer.concat(parts);
    // Named after its content, a pack from an earlier build is never taken for this one.
    const file = `${createHash('sha256').update(bytes).digest('hex').slice(0, 12)}.pack`;
    fs.writeFileSync(path.join(outDir, file), bytes);
    packs[file] = places;
    [parts, places, size] = [[], {}, 0];
  };

  fs.rmSync(outDir, { recursive: true, force: true });
  fs.mkdirSync(outDir);
  for (const [id, { file }] of Object.entries(pictures)) {
    const bytes = fs.readFileSync(path.join(built, 'images', file));
    parts.push(bytes);
    places[id] = [size, size + bytes.length];
    size += bytes.length;
    if (size > packSize) close();
  }
  if (size) close();
  fs.writeFileSync(path.join(built, 'packs.json'), JSON.stringify(packs));
}

if (process.argv[1] === import.meta.filename) await buildAssets();
