/** Serves the game on this machine. Saved sources show at once, a new drawing or sound after `npm run assets`. */
import path from 'node:path';
import { createServer } from 'vite';
import { buildAssets } from './assets';

try {
  await buildAssets();
} catch (error) {
  // The game goes on without them, and so does whoever is drawing them just now.
  console.error(error instanceof Error ? error.message : error);
}
const server = await createServer({ configFile: path.resolve(import.meta.dirname, '../vite.config.ts') });
// A new file is no change to any that is known: without this a new level would wait for a restart.
server.watcher.add(path.resolve(import.meta.dirname, '../game'));
await server.listen();
console.log(`Tumblewick is ready: ${server.resolvedUrls?.local[0]}`);
