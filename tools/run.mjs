/**
 * Runs a command of the game: `node tools/run.mjs COMMAND [ARGUMENT…]` starts tools/COMMAND.ts.
 *
 * The packages may not be installed yet. So this file is plain JavaScript, and installs them first.
 */
import { spawnSync } from 'node:child_process';
import fs from 'node:fs';
import path from 'node:path';

// On Windows somebody may have typed the folder's name in other cases than it has on disk.
const root = fs.realpathSync.native(path.resolve(import.meta.dirname ?? '.', '..'));
const [command = '', ...args] = process.argv.slice(2);
const file = path.join(root, 'tools', `${command}.ts`);

const [major, minor] = process.versions.node.split('.').map(Number);
if (major < 20 || (major === 20 && minor < 19))
  stop(`Tumblewick needs Node 20.19 or newer; this is ${process.version}.`);
if (!/^[\w-]+$/.test(command) || !fs.existsSync(file)) stop(`There is no tools/${command}.ts.`);

process.chdir(root);
// Errors name the lines that were written, not those that Vite makes of them.
process.setSourceMapsEnabled(true);
if (!isInstalled()) install();

// PixiJS looks at the browser's name while it loads; Node has none before version 21.
if (!globalThis.navigator) globalThis.navigator = { userAgent: 'node' };
process.argv = [process.argv[0], file, ...args];
// Vite loads the TypeScript, since the game finds its symbols with import.meta.glob.
const { runnerImport } = await import('vite');
try {
  await runnerImport(file, { root, logLevel: 'warn' });
} catch (error) {
  if (error.name !== 'Refusal') throw error;
  stop(error.message);
}

/** Whether node_modules holds what package-lock.json asks for. Optional packages depend on the machine. */
function isInstalled() {
  const installed = packagesIn('node_modules/.package-lock.json');
  return Object.entries(packagesIn('package-lock.json') ?? {}).every(
    ([place, { version, optional }]) => !place || optional || installed?.[place]?.version === version,
  );
}

function packagesIn(lockFile) {
  return fs.existsSync(lockFile) ? JSON.parse(fs.readFileSync(lockFile, 'utf8')).packages : undefined;
}

function install() {
  console.log('Installing packages…');
  const ci = ['ci', '--include=dev', '--no-audit', '--no-fund'];
  const npm = process.env.npm_execpath;
  const { status } = npm
    ? spawnSync(process.execPath, [npm, ...ci], { stdio: 'inherit' })
    : spawnSync('npm', ci, { stdio: 'inherit', shell: process.platform === 'win32' });
  if (status !== 0) stop('The packages could not be installed.');
}

function stop(reason) {
  console.error(reason);
  process.exit(1);
}
