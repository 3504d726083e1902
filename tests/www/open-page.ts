/** The page of the game that a test has opened: one at a time. */
import type { Page } from 'playwright-core';
import { afterEach, expect } from 'vitest';
import { useSite } from './site';

const site = useSite();

export let page: Page;
/** What the page has said on its console. */
export let said: string[];

afterEach(async () => {
  // What a test has held up may still be under way.
  await page?.unrouteAll({ behavior: 'ignoreErrors' });
  await page?.close();
});

export const landscape = { width: 1000, height: 600 };

export async function open(prepare?: (page: Page) => Promise<unknown>): Promise<void> {
  page = await site.newPage({ viewport: landscape });
  said = [];
  page.on('console', (message) => said.push(message.text()));
  page.on('pageerror', (error) => said.push(String(error)));
  await prepare?.(page);
  await page.goto(site.address, { waitUntil: 'commit' });
}

/** For the start of a page. This machine only imitates a graphics chip, and the game would leave it alone. */
export function lendChip(): void {
  const { getParameter } = WebGLRenderingContext.prototype;
  WebGLRenderingContext.prototype.getParameter = function (name) {
    return name === 0x9246 ? 'A chip' : getParameter.call(this, name);
  };
}

// A hidden page draws no frames, on which Playwright otherwise waits.
export const started = () => page.waitForFunction(() => window.game?.gameStarted, undefined, { polling: 50 });
export const startLevel = () => page.evaluate(() => window.game.startGame());

/** Whether the stage moves on. */
export async function ticks(): Promise<boolean> {
  const now = () => page.evaluate(() => window.game.stage.now);
  const before = await now();
  await page.waitForTimeout(300);
  return (await now()) > before;
}

/** Waits for the stage to move on: on a busy machine its pictures may still be under way. */
export const movesOn = () => expect.poll(ticks).toBe(true);
