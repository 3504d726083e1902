/** The way through the game in a real browser. */
import type { Page } from 'playwright-core';
import { test } from 'vitest';
import { useSite } from './site';

const site = useSite();

const buttons = { play: [146, 275], start: [753, 433], home: [300, 379], next: [494, 379] } as const;
type Place = 'welcome' | 'levelInstruction' | 'currentStep' | 'levelUp';

test.each([
  { by: 'mouse', hasTouch: false },
  { by: 'touch', hasTouch: true },
])('from the title to a level, back, and past the padlock, by $by', async ({ hasTouch }) => {
  const page = await site.newPage({ viewport: { width: 800, height: 480 }, hasTouch, isMobile: hasTouch });
  await page.goto(site.address);
  const press = async (button: keyof typeof buttons) => {
    const [x, y] = buttons[button];
    await (hasTouch ? page.touchscreen.tap(x, y) : page.mouse.click(x, y));
  };
  const stands = async (place: Place) => {
    await page.waitForFunction((place) => window.game?.[place], place);
    await page.locator('#preloader_zuli').waitFor({ state: 'hidden' });
  };
  const playLevel = async () => {
    await stands('welcome');
    await press('play');
    await stands('levelInstruction');
    await press('start');
    await stands('currentStep');
    await finish(page);
  };

  await playLevel();
  await press('home');
  await playLevel();
  const card = page.locator('#card');
  await press('next');
  await card.waitFor();
  await card.getByRole('button', { name: 'Close' })[hasTouch ? 'tap' : 'click']();
  await card.waitFor({ state: 'hidden' });
  await press('next');
  await page.waitForFunction(() => !window.game.currentStep);
  await page.close();
});

/** The level ends happily, and its panel has slid in. */
async function finish(page: Page) {
  await page.evaluate(() => window.game.showLevelup());
  await page.waitForFunction(() => window.game.levelUp?.part('mc').y === 0);
}
