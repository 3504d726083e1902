/** Plays all tests, or those whose file names contain one of the arguments. */
import { startVitest } from 'vitest/node';
import { buildAssets } from './assets';
import { installBrowser } from './browser';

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
const failed = count('failed') + broken + (vitest.state.getUnhandledErrors().length ? 1 : 0);
await vitest.close();
process.exitCode = failed || !count('passed') ? 1 : 0;
console.log(`${count('passed')} passed, ${failed} failed`);
