/** Builds the pictures and sounds of the game into built/. What has not changed is kept. */
import { buildPictures } from './pictures';
import { buildSounds } from './sounds';

/** Throws if any is missing or broken. */
export async function buildAssets(): Promise<void> {
  const pictures = await buildPictures();
  await buildSounds();
  // Last, since it looks at the whole game, in which somebody may just be writing.
  const { buildAtlas } = await import('./atlas');
  await buildAtlas(pictures);
}

if (process.argv[1] === import.meta.filename) await buildAssets();
