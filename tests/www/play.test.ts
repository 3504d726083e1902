/** Somebody who can't read plays the real page, from the title to the end, with pictures and sound on. */
import { expect, test } from 'vitest';
import { nextTouch } from '../../tools/player';
import { useSite } from './site';

const site = useSite();

test('a child plays through by following the pointing hand, and the page has nothing to complain of', async () => {
  const page = await site.browser.newPage({ viewport: { width: 1000, height: 600 } });
  const said: string[] = [];
  page.on('console', (message) => said.push(message.text()));
  page.on('pageerror', (error) => said.push(String(error)));
  await page.goto(site.address);
  await page.waitForFunction(() => window.game?.gameStarted);

  const isOver = () => page.evaluate(() => Boolean(window.game.youWin));
  while (!(await isOver())) {
    const card = page.locator('#card button');
    if (await card.isVisible()) await card.click();
    const at = nextTouch(await page.evaluate(() => window.game.look()));
    if (at) await page.mouse.click(at.x * 1.25, at.y * 1.25);
    await page.waitForTimeout(600);
  }
  expect(said).toEqual([]);
}, 300_000);
