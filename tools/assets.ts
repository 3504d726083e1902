/** Builds the pictures and sounds of the game into built/. What has not changed is kept. */
import path from 'node:path';
import { buildAtlas } from './atlas';
import { buildPictures } from './pictures';
import { buildSounds } from './sounds';

const built = path.resolve(import.meta.dirname, '../built');
const cache = path.resolve(import.meta.dirname, '../node_modules/.cache');

/** Throws if any is missing or broken. */
export async function buildAssets(): Promise<void> {
  await buildPictures(path.join(built, 'images'), path.join(cache, 'pictures'));
  await buildAtlas(built);
  await buildSounds(path.join(built, 'sounds'), path.join(cache, 'sounds'));
}

if (process.argv[1] === import.meta.filename) await buildAssets();
