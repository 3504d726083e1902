/** Measures how quick and how heavy the game is on a cheap phone with a fair network, and judges nothing. */
import { once } from 'node:events';
import fs from 'node:fs';
import net, { type AddressInfo } from 'node:net';
import { pipeline } from 'node:stream';
import type { Container } from 'pixi.js';
import type { Page } from 'playwright-core';
import { levels } from '../game/controller/all-levels';
import { scenes } from '../game/scenes';
import { after } from '../platform/after';
import { isDrawn } from '../stage';
import type { Atlas } from '../www/sheet';
import { buildAssets } from './assets';
import { openBrowser, serveGame } from './browser';
import { playOn } from './child';
import { hurry, newGame, playPage } from './player';

/** Milliseconds until an answer begins, and bytes that come in each of them. */
const network = { latency: 170, speed: 9e6 / 8 / 1000 };
/** How many times slower than this machine. */
const slowness = { rate: 4 };

const browser = await openBrowser();
await buildAssets();
const site = await serveGame();
console.log('With a processor slowed four times and a network of 9 Mbit/s that answers after 170 ms:');
await openTitle();
console.log('\nscene               pictures in memory, with a graphics chip a third more');
for (const scene of scenes) console.log(`${scene.padEnd(20)}${weigh(scene).toFixed(0)} MB`);
await playLevel(busiest());
await browser.close();
await site.close();

async function openTitle() {
  const line = await slowLine();
  const ask = await unwatchedPage();
  await ask('Emulation.setCPUThrottlingRate', slowness);
  await ask('Page.navigate', { url: `http://127.0.0.1:${(line.address() as AddressInfo).port}/` });
  const fetched = `performance.getEntries().reduce((sum, { transferSize = 0 }) => sum + transferSize, 0)`;
  const expression = `document.querySelector('.started') && [performance.now() / 1000, ${fetched} / 1e6]`;
  let shown: number[] | undefined;
  while (!shown) {
    await after(20);
    shown = (await ask('Runtime.evaluate', { expression, returnByValue: true }))?.result.value;
  }
  const [seconds, megabytes] = shown.map((number) => number.toFixed(1));
  console.log(`  the title comes after ${seconds} s and ${megabytes} MB`);
  line.close();
}

/** A way to the game's site on which all answers share one line. */
async function slowLine(): Promise<net.Server> {
  let last: Promise<unknown> = Promise.resolve();
  async function* late(requests: AsyncIterable<Buffer>) {
    for await (const request of requests) {
      await after(network.latency);
      yield request;
    }
  }
  async function* inTurn(answers: AsyncIterable<Buffer>) {
    for await (const piece of answers) {
      last = last.then(() => after(piece.length / network.speed));
      await last;
      yield piece;
    }
  }
  const { port } = new URL(site.address);
  const line = net.createServer((page) => {
    // The browser may hang up at any time.
    pipeline(page, late, net.connect(Number(port), '127.0.0.1'), inTurn, page, () => {});
  });
  await once(line.listen(0, '127.0.0.1'), 'listening');
  return line;
}

/**
 * Gives what speaks to a new page of which Playwright doesn't know. Of its own it keeps a log of the network, for which the
 * browser reads the game's whole script anew: half a second that no player waits. Without that log the browser's own slow
 * network does nothing.
 */
async function unwatchedPage() {
  const devTools = await browser.newBrowserCDPSession();
  const { browserContextId } = await devTools.send('Target.createBrowserContext');
  const { targetId } = await devTools.send('Target.createTarget', { url: 'about:blank', browserContextId });
  const { sessionId } = await devTools.send('Target.attachToTarget', { targetId });
  return async (method: string, params: object) => {
    const answer = new Promise<{ message: string }>((resolve) =>
      devTools.once('Target.receivedMessageFromTarget', resolve),
    );
    const message = JSON.stringify({ id: 1, method, params });
    await devTools.send('Target.sendMessageToTarget', { sessionId, message });
    return JSON.parse((await answer).message).result;
  };
}

async function slowPage(): Promise<Page> {
  const page = await browser.newPage({ viewport: { width: 800, height: 480 } });
  // On a busy machine the title may take minutes.
  page.setDefaultTimeout(0);
  const devTools = await page.context().newCDPSession(page);
  await devTools.send('Emulation.setCPUThrottlingRate', slowness);
  return page;
}

/** Megabytes of the sheets that a scene holds. */
function weigh(scene: string): number {
  const { sheets }: Atlas = JSON.parse(fs.readFileSync('built/atlas.json', 'utf8'));
  const held = sheets.filter(({ scenes }) => scenes.includes(scene));
  return held.reduce((sum, { width, height }) => sum + width * height * 4, 0) / 1e6;
}

/** The level in which most is drawn at once. */
function busiest(): number {
  const drawn = levels.map((_, i) => {
    const play = newGame(1, i + 1);
    let most = 0;
    for (let tick = 0; tick < 5400 && !play.game.levelupDone; tick++) {
      play.tick();
      playOn(play.game, tick);
      if (tick % 15 === 0) most = Math.max(most, count(play.stage.root));
    }
    return { level: i + 1, most };
  });
  return drawn.sort((a, b) => b.most - a.most)[0].level;
}

/** How much shows in the node. */
function count({ children }: Container): number {
  return children.filter(isDrawn).reduce((sum, child) => sum + count(child), children.length ? 0 : 1);
}

/** Each of its ticks is measured, from the first to the happy ending. */
async function playLevel(level: number) {
  const page = await slowPage();
  await page.addInitScript(hurry, 1);
  await page.goto(site.address);
  await page.waitForFunction(() => window.game?.lib.Level1);
  await page.evaluate((level) => {
    window.game.currentLevel = level;
    window.game.startGame();
    // A canvas that a chip draws on gives no other brush.
    const brush = document.querySelector('canvas')?.getContext('2d');
    window.hasChip = !brush;
    // Whatever the game does for a tick happens in the callbacks that it asks for.
    const ask = window.requestAnimationFrame;
    window.work = [];
    window.requestAnimationFrame = (draw) =>
      ask((now) => {
        const begun = performance.now();
        draw(now);
        // The brush gets to work when somebody looks.
        brush?.getImageData(0, 0, 1, 1);
        window.work.push(performance.now() - begun);
      });
  }, level);
  await playPage(page, () => page.evaluate(() => window.game.levelupDone || window.work.length > 5400));
  const { work, hasChip } = await page.evaluate(() => ({ work: window.work, hasChip: window.hasChip }));
  const sorted = [...work].sort((a, b) => a - b);
  const seconds = work.flatMap((_, i) => (i % 30 ? [] : [work.slice(i, i + 30).reduce((sum, ms) => sum + ms, 0)]));
  const ms = (time: number) => `${time.toFixed(1)} ms`;
  console.log(`
The busiest scene is level ${level}. ${hasChip ? 'With a' : 'Without a'} graphics chip a tick and its drawing, which may take 33 ms, take there
  ${ms(sorted[Math.floor(work.length / 2)])} as a rule, one in a hundred ${ms(sorted[Math.floor(work.length * 0.99)])}
  ${ms(Math.max(...seconds) / 30)} in the busiest second`);
}

declare global {
  interface Window {
    /** Milliseconds for each tick. */
    work: number[];
    hasChip: boolean;
  }
}
