/** Looks for mistakes, then plays all tests, or those whose file names contain one of the arguments. */
import { spawnSync } from 'node:child_process';
import { startVitest } from 'vitest/node';
import { buildAssets } from './assets';
import { installBrowser } from './browser';

const isRight = (tool: string, ...args: string[]) =>
  spawnSync(process.execPath, [`node_modules/${tool}`, ...args], { stdio: 'inherit' }).status === 0;
// Format and lint, then types
const checks = [isRight('@biomejs/biome/bin/biome', 'check'), isRight('typescript/bin/tsc', '-p', '.')];

await buildAssets();
// Without a browser its tests fail, and say what to install.
installBrowser();

const vitest = await startVitest('test', process.argv.slice(2), { watch: false });
const files = vitest.state.getTestModules();
const results = files.flatMap((file) => [...file.children.allTests()].map((test) => test.result().state));
// A file that doesn't even load has no tests that could fail.
const broken = files.filter(
  (file) => file.state() === 'failed' && ![...file.children.allTests('failed')].length,
).length;
const count = (state: string) => results.filter((result) => result === state).length;
const mistakes = checks.filter((passed) => !passed).length;
const failed = count('failed') + broken + mistakes + (vitest.state.getUnhandledErrors().length ? 1 : 0);
await vitest.close();
process.exitCode = failed || !count('passed') ? 1 : 0;
if (mistakes) console.log('Format, lint or types need a look; see the top.');
console.log(`${count('passed')} passed, ${failed} failed`);
