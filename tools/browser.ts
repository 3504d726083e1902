/** Opens the game in a real browser without a window. Tests, measurements and contact sheets share it. */
import { execFileSync } from 'node:child_process';
import fs from 'node:fs';
import os from 'node:os';
import path from 'node:path';
import { type Browser, chromium } from 'playwright-core';
import { preview } from 'vite';
import { Refusal } from './asked';
import { buildPage } from './build';

const names = ['chromium', 'chromium-browser', 'google-chrome', 'google-chrome-stable', 'chrome', 'msedge'];
const places = [
  '/Applications/Google Chrome.app/Contents/MacOS/Google Chrome',
  '/Applications/Chromium.app/Contents/MacOS/Chromium',
  'C:/Program Files/Google/Chrome/Application/chrome.exe',
  'C:/Program Files (x86)/Google/Chrome/Application/chrome.exe',
];

const whatToInstall = 'Install Chromium or Chrome, or set CHROME to the path of one.';

/** The browser that CHROME names, or the first one that is installed. */
function findBrowser(): string | undefined {
  const { CHROME, PATH = '' } = process.env;
  if (CHROME) return CHROME;
  const folders = PATH.split(path.delimiter);
  const candidates = [...names.flatMap((name) => folders.map((folder) => path.join(folder, name))), ...places];
  return candidates.find((file) => fs.existsSync(file));
}

export async function openBrowser(): Promise<Browser> {
  const executablePath = findBrowser();
  if (!executablePath) throw new Refusal(`There is no browser. ${whatToInstall}`);
  if (!fs.existsSync(executablePath)) throw new Refusal(`There is no ${executablePath}. ${whatToInstall}`);
  // Chromium refuses to shut itself in when it runs as root, as it does in most containers.
  const args = process.getuid?.() === 0 ? ['--no-sandbox'] : [];
  // Without a network it would complain of a slow one.
  return chromium.launch({ executablePath, args: [...args, '--force-effective-connection-type=4G'] });
}

/**
 * The game as players get it, packed by a web server that allows pages nothing but files of its own, as strict ones do.
 * Later changes don't reach it.
 */
export async function serveGame(): Promise<{ address: string; close(): Promise<void> }> {
  const outDir = fs.mkdtempSync(path.join(os.tmpdir(), 'tumblewick-'));
  await buildPage(outDir);
  const server = await preview({
    configFile: false,
    appType: 'mpa',
    build: { outDir },
    preview: { host: '127.0.0.1', port: 0, headers: { 'content-security-policy': "default-src 'self'" } },
  });
  return {
    address: server.resolvedUrls!.local[0],
    async close() {
      await server.close();
      fs.rmSync(outDir, { recursive: true });
    },
  };
}

/** On a Debian machine root may install a browser. Tells whether there is one in the end. */
export function installBrowser(): boolean {
  if (!findBrowser() && process.getuid?.() === 0 && fs.existsSync('/usr/bin/apt-get')) {
    console.log('Installing Chromium…');
    const run = (...args: string[]) =>
      execFileSync('apt-get', args, {
        stdio: ['ignore', 'ignore', 'inherit'],
        env: { ...process.env, DEBIAN_FRONTEND: 'noninteractive' },
      });
    try {
      run('update', '-q');
      run('install', '-q', '-y', '--no-install-recommends', 'chromium');
    } catch {
      // Whoever needs the browser says what to do.
    }
  }
  return Boolean(findBrowser());
}
