/** Builds the pictures and sounds of the game into built/. What has not changed is kept. */
import path from 'node:path';
import { buildPictures } from './pictures';
import { buildSounds } from './sounds';

const built = path.resolve(import.meta.dirname, '../built');
const cache = path.resolve(import.meta.dirname, '../node_modules/.cache');

/** Throws if any is missing or broken. */
export async function buildAssets(): Promise<void> {
  await buildPictures(path.join(built, 'images'), path.join(cache, 'pictures'));
  await buildSounds(path.join(built, 'sounds'), path.join(cache, 'sounds'));
  // Last, since it looks at the whole game, in which somebody may just be writing.
  const { buildAtlas } = await import('./atlas');
  await buildAtlas(built);
}

if (process.argv[1] === import.meta.filename) await buildAssets();
