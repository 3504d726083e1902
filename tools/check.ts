/** Before a push: formats and mends what it can, then does the same as `npm test`. */
import { spawnSync } from 'node:child_process';

// The tests tell what is left.
spawnSync(process.execPath, ['node_modules/@biomejs/biome/bin/biome', 'check', '--write'], { stdio: 'ignore' });
await import('./test');
