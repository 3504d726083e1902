/** Somebody who can't read plays the real page, from the title to the end, with pictures and sound on. */
import { expect, test } from 'vitest';
import { nextTouch } from '../../tools/player';
import { useSite } from './site';

const site = useSite();

/** A day at home in two minutes: a frame comes as soon as the last one is drawn, and shows the stage two ticks later. */
function hurry() {
  let now = performance.now();
  window.requestAnimationFrame = (draw) =>
    window.setTimeout(() => {
      now += 2000 / 30;
      draw(now);
    });
}

test('a child plays through by following the pointing hand, and the page has nothing to complain of', async () => {
  // A small screen is quickly painted.
  const page = await site.browser.newPage({ viewport: { width: 400, height: 240 } });
  const said: string[] = [];
  page.on('console', (message) => said.push(message.text()));
  page.on('pageerror', (error) => said.push(String(error)));
  await page.addInitScript(hurry);
  await page.goto(site.address);
  await page.waitForFunction(() => window.game?.gameStarted);

  const isOver = () => page.evaluate(() => Boolean(window.game.youWin));
  while (!(await isOver())) {
    const card = page.locator('#card button');
    if (await card.isVisible()) await card.click();
    const at = nextTouch(await page.evaluate(() => window.game.look()));
    if (at) await page.mouse.click(at.x / 2, at.y / 2);
    await page.waitForTimeout(60);
  }
  expect(said).toEqual([]);
}, 300_000);
