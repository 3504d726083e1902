/** All that should be right before a push: format, lint, types, tests. */
import { spawnSync } from 'node:child_process';

const isRight = (tool: string, ...args: string[]) =>
  spawnSync(process.execPath, [`node_modules/${tool}`, ...args], { stdio: 'inherit' }).status === 0;

const checks = [
  // At home it mends what it can.
  isRight('@biomejs/biome/bin/biome', 'check', ...(process.env.CI ? [] : ['--write'])),
  isRight('typescript/bin/tsc', '-p', '.'),
];
await import('./test');
if (checks.includes(false)) {
  process.exitCode = 1;
  console.log('Format, lint or types need a look; see above.');
}
