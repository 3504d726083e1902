/** Somebody who can't read plays the real page, from the title to the end, with pictures and sound on. */
import { expect, test } from 'vitest';
import { hurry, playPage } from '../../tools/player';
import { useSite } from './site';

const site = useSite();

/** Chrome 95 lacks them, the last one for Android 5. */
const newer = ['findLast', 'findLastIndex', 'toReversed', 'toSorted', 'toSpliced', 'with'];

test('a child plays through by following the pointing hand, and the page has nothing to complain of', async () => {
  // A small screen is quickly painted.
  const page = await site.newPage({ viewport: { width: 400, height: 240 } });
  const said: string[] = [];
  page.on('console', (message) => said.push(message.text()));
  page.on('pageerror', (error) => said.push(String(error)));
  await page.addInitScript(hurry, 2);
  await page.addInitScript((names) => {
    for (const name of names) Reflect.deleteProperty(Array.prototype, name);
  }, newer);
  await page.goto(site.address);
  await page.waitForFunction(() => window.game?.gameStarted);
  await playPage(page, () => page.evaluate(() => Boolean(window.game.youWin)));
  expect(said).toEqual([]);
});
