/** Measures how quick and how heavy the game is on a cheap phone with a fair network, and judges nothing. */
import fs from 'node:fs';
import type { CDPSession, Page } from 'playwright-core';
import { levels } from '../game/controller/levels';
import { scenes } from '../game/scenes';
import type { Atlas } from '../www/sheet';
import { buildAssets } from './assets';
import { openBrowser, serveGame } from './browser';

const network = { offline: false, latency: 170, downloadThroughput: 9e6 / 8, uploadThroughput: 9e6 / 8 };
const noLimits = { offline: false, latency: 0, downloadThroughput: -1, uploadThroughput: -1 };

/** Seconds from the address to the title, and the megabytes that came until then. */
async function open(page: Page, devTools: CDPSession, address: string) {
  let bytes = 0;
  devTools.on('Network.dataReceived', ({ encodedDataLength }) => {
    bytes += encodedDataLength;
  });
  await devTools.send('Network.enable');
  await devTools.send('Network.emulateNetworkConditions', network);
  await page.goto(address, { waitUntil: 'commit' });
  await page.locator('.started').waitFor();
  const measured = { seconds: (await page.evaluate(() => performance.now())) / 1000, megabytes: bytes / 1e6 };
  await devTools.send('Network.emulateNetworkConditions', noLimits);
  await page.waitForLoadState('networkidle');
  return measured;
}

/** Milliseconds that a tick with its drawing takes while a level begins: usually, and one in a hundred. */
async function play(page: Page, level: number) {
  await page.evaluate((level) => {
    window.game.currentLevel = level;
    window.game.startGame();
  }, level);
  await page.waitForTimeout(1000);
  return page.evaluate(async () => {
    const work: number[] = [];
    // Whatever the game does for a frame happens in the callbacks that it asks for.
    const ask = window.requestAnimationFrame;
    const begun = { tick: window.game.stage.now, time: performance.now() };
    window.requestAnimationFrame = (callback) =>
      ask((now) => {
        const before = window.game.stage.now;
        const start = performance.now();
        callback(now);
        if (window.game.stage.now !== before) work.push(performance.now() - start);
      });
    await new Promise((resolve) => setTimeout(resolve, 8000));
    window.requestAnimationFrame = ask;
    const ticks = ((window.game.stage.now - begun.tick) * 1000) / (performance.now() - begun.time);
    work.sort((a, b) => a - b);
    return { usual: work[Math.floor(work.length / 2)], worst: work[Math.floor(work.length * 0.99)], ticks };
  });
}

/** Megabytes of the sheets that a scene holds. */
function weigh(scene: string): number {
  const { sheets }: Atlas = JSON.parse(fs.readFileSync('built/atlas.json', 'utf8'));
  const held = sheets.filter(({ scenes }) => scenes.includes(scene));
  return held.reduce((sum, { width, height }) => sum + width * height * 4, 0) / 1e6;
}

await buildAssets();
const site = await serveGame();
const browser = await openBrowser();
const page = await browser.newPage({ viewport: { width: 800, height: 480 } });
const devTools = await page.context().newCDPSession(page);
await devTools.send('Emulation.setCPUThrottlingRate', { rate: 4 });

const { seconds, megabytes } = await open(page, devTools, site.address);
console.log(`The processor is slowed four times, the network has 9 Mbit/s and answers after 170 ms.
The title comes after ${seconds.toFixed(1)} s and ${megabytes.toFixed(1)} MB.
`);
const row = (...cells: string[]) => console.log(cells.map((cell, i) => cell.padEnd(i ? 12 : 20)).join(''));
row('scene', 'pictures', 'a tick', 'at worst', 'a second');
for (const scene of scenes) {
  const level = Number(scene.slice('Level'.length));
  const speed = levels[level - 1] ? await play(page, level) : undefined;
  const figures = speed && [`${speed.usual.toFixed(1)} ms`, `${speed.worst.toFixed(1)} ms`, speed.ticks.toFixed(1)];
  row(scene, `${Math.round(weigh(scene))} MB`, ...(figures ?? []));
}
await browser.close();
await site.close();
