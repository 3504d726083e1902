/** The page in a real browser: what only shows when everything plays together. */
import { expect, test } from 'vitest';
import { landscape, lendChip, movesOn, open, page, started, startLevel, ticks } from './open-page';

test('keeps the stage clear of a notch', async () => {
  await open(async (page) => {
    const devTools = await page.context().newCDPSession(page);
    await devTools.send('Emulation.setSafeAreaInsetsOverride', { insets: { left: 50, right: 30 } });
  });
  await started();
  expect(await page.locator('canvas').boundingBox()).toMatchObject({ x: 50, width: 920 });
});

test('plays where the browser refuses what could be done without', async () => {
  await open((page) =>
    page.addInitScript(() => {
      const { getContext } = HTMLCanvasElement.prototype;
      const refuse = () => {
        throw new DOMException('refused');
      };
      Object.assign(HTMLCanvasElement.prototype, {
        setPointerCapture: refuse,
        getContext(this: HTMLCanvasElement, ...wanted: Parameters<typeof getContext>) {
          return wanted[0].includes('gl') ? refuse() : getContext.apply(this, wanted);
        },
      });
    }),
  );
  await started();
  await play();
});

/** Presses the title's button. As it fades away, the loading screen still catches touches. */
async function play(): Promise<void> {
  await page.locator('#preloader_zuli').waitFor({ state: 'hidden' });
  await page.mouse.click(146 * 1.25, 275 * 1.25);
  await page.waitForFunction(() => window.game.levelInstruction);
}

test('has a level in memory only while it is played', async () => {
  await open();
  await started();
  // What still arrives would count as left behind.
  await page.waitForLoadState('networkidle');
  const devTools = await page.context().newCDPSession(page);
  const megabytesAfter = async (levels: number) => {
    for (let i = 0; i < levels; i++) {
      await startLevel();
      await ticks();
    }
    await devTools.send('HeapProfiler.collectGarbage');
    return (await devTools.send('Runtime.getHeapUsage')).usedSize / 1e6;
  };
  const once = await megabytesAfter(2);
  expect(await megabytesAfter(8)).toBeLessThan(once + 2);
});

test('holds a level while the device is upright', async () => {
  await open();
  await started();
  await startLevel();
  await movesOn();
  await page.setViewportSize({ width: 600, height: 1000 });
  await page.getByRole('img', { name: 'Play in landscape mode' }).waitFor();
  expect(await ticks()).toBe(false);
  await page.setViewportSize(landscape);
  await page.getByRole('img', { name: 'Play in landscape mode' }).waitFor({ state: 'hidden' });
  await movesOn();
});

test('leaves no traces where it paints only what has changed', async () => {
  await open();
  await started();
  await startLevel();
  await movesOn();
  // The mother lays Zuli down: much moves, turns and shows up behind other things.
  const touches = [
    [332, 136],
    [190, 384],
    [219, 465],
  ];
  for (const [x, y] of touches) {
    await page.waitForTimeout(1000);
    await page.mouse.click(x * 1.25, y * 1.25);
  }
  // The pause will put the hand cursor away: it must be gone before.
  await page.evaluate(() => {
    window.game.currentStep!.part('bigHand').alpha = 0;
  });
  await movesOn();
  await page.evaluate(() => window.game.appPaused());
  const read = () => page.evaluate(() => (document.querySelector('canvas') as HTMLCanvasElement).toDataURL());
  const inParts = await read();
  // Another size and back: all is painted anew.
  for (const width of [900, landscape.width]) {
    await page.setViewportSize({ ...landscape, width });
    await page.waitForFunction((width) => document.querySelector('canvas')?.width === width, width);
  }
  expect(await differing(inParts, await read())).toBeLessThan(50);
});

/** How many pixels of two pictures differ by more than a soft edge does. */
const differing = (one: string, other: string) =>
  page.evaluate(
    async (urls) => {
      const [a, b] = await Promise.all(
        urls.map(async (url) => {
          const bytes = Uint8Array.from(atob(url.split(',')[1]), (letter) => letter.charCodeAt(0));
          const image = await createImageBitmap(new Blob([bytes]));
          const context = new OffscreenCanvas(image.width, image.height).getContext('2d');
          context?.drawImage(image, 0, 0);
          return context?.getImageData(0, 0, image.width, image.height).data ?? new Uint8ClampedArray();
        }),
      );
      return a.reduce((count, value, i) => count + Number(Math.abs(value - b[i]) > 40), 0);
    },
    [one, other],
  );

test('holds a level when the page is hidden, until it is tapped, also when the network has gone', async () => {
  await open();
  await started();
  await startLevel();
  await movesOn();
  await page.context().setOffline(true);
  const hide = (hidden: boolean) =>
    page.evaluate((hidden) => {
      Object.defineProperty(document, 'hidden', { value: hidden, configurable: true });
      document.dispatchEvent(new Event('visibilitychange'));
    }, hidden);
  await hide(true);
  await hide(false);
  const overlay = page.getByText('Tap anywhere to start');
  await overlay.waitFor();
  expect(await page.locator('#blackpatch img').evaluate((image: HTMLImageElement) => image.naturalWidth)).not.toBe(0);
  expect(await ticks()).toBe(false);
  // Lifting a finger that has slipped is no click.
  await overlay.dispatchEvent('pointerup');
  await overlay.waitFor({ state: 'hidden' });
  await movesOn();
});

const look = async () => `data:image/png;base64,${(await page.locator('canvas').screenshot()).toString('base64')}`;

test('goes on without a graphics chip that the browser never gives back', async () => {
  await open(async (page) => {
    await page.clock.install();
    await page.addInitScript(lendChip);
  });
  await started();
  await page.locator('#preloader_zuli').waitFor({ state: 'hidden' });
  const before = await look();
  await page.evaluate(() =>
    document.querySelector('canvas')?.getContext('webgl2')?.getExtension('WEBGL_lose_context')?.loseContext(),
  );
  await page.getByText('Loading').waitFor();
  expect(await ticks()).toBe(false);
  for (let second = 0; second < 10; second++) await page.clock.fastForward(1000);
  await expect.poll(async () => differing(before, await look())).toBeLessThan(100_000);
  await play();
});

test('draws on after the browser took the graphics chip away, and again while the pictures were coming back', async () => {
  await open((page) => page.addInitScript(lendChip));
  await started();
  await page.locator('#preloader_zuli').waitFor({ state: 'hidden' });
  const before = await look();
  const playedOn = await page.evaluate(async () => {
    const rest = (ms: number) => new Promise((resolve) => setTimeout(resolve, ms));
    const canvas = document.querySelector('canvas');
    const chip = canvas?.getContext('webgl2')?.getExtension('WEBGL_lose_context');
    chip?.loseContext();
    await rest(100);
    canvas?.addEventListener('webglcontextrestored', () => chip?.loseContext(), { once: true });
    chip?.restoreContext();
    await rest(1000);
    const { stage } = window.game;
    const { now } = stage;
    await rest(300);
    chip?.restoreContext();
    return stage.now > now;
  });
  expect(playedOn).toBe(false);
  // Zuli, Bimsy and the star never stand still.
  await expect.poll(async () => differing(before, await look())).toBeLessThan(100_000);
});
