/** The page in a real browser: what only shows when everything plays together. */
import fs from 'node:fs';
import type { Page, Route } from 'playwright-core';
import { afterEach, expect, test } from 'vitest';
import type { Atlas } from '../../www/sheet';
import { useSite } from './site';

const site = useSite();
let page: Page;
/** What the page has said on its console. */
let said: string[];

afterEach(() => page?.close());

const landscape = { width: 1000, height: 600 };
const upright = { width: 600, height: 1000 };

async function open(prepare?: (page: Page) => Promise<unknown>) {
  page = await site.browser.newPage({ viewport: landscape });
  said = [];
  page.on('console', (message) => said.push(message.text()));
  page.on('pageerror', (error) => said.push(String(error)));
  await prepare?.(page);
  await page.goto(site.address, { waitUntil: 'commit' });
}

// A hidden page draws no frames, on which Playwright otherwise waits.
const started = () => page.waitForFunction(() => window.game?.gameStarted, undefined, { polling: 50 });
const startLevel = () => page.evaluate(() => window.game.startGame());

/** Whether the stage moves on. */
async function ticks() {
  const now = () => page.evaluate(() => window.game.stage.now);
  const before = await now();
  await page.waitForTimeout(300);
  return (await now()) > before;
}

test('loads to the title without a word on the console', async () => {
  await open();
  await started();
  expect(await page.evaluate(() => window.game.currentScreen === window.game.welcome)).toBe(true);
  expect(await ticks()).toBe(true);
  expect(said).toEqual([]);
}, 60_000);

test('keeps the stage clear of a notch', async () => {
  await open(async (page) => {
    const devTools = await page.context().newCDPSession(page);
    await devTools.send('Emulation.setSafeAreaInsetsOverride', { insets: { left: 50, right: 30 } });
  });
  await started();
  expect(await page.locator('canvas').boundingBox()).toMatchObject({ x: 50, width: 920 });
}, 60_000);

test('starts in a hidden tab, where the browser draws nothing', async () => {
  await open((page) =>
    page.addInitScript(() => {
      window.requestAnimationFrame = () => 0;
    }),
  );
  await started();
}, 60_000);

test('asks three times for a sound, then names it and goes on without it', async () => {
  let asked = 0;
  await open((page) =>
    page.route('**/sounds/ClickSound.mp3', (route) => {
      asked++;
      return route.abort();
    }),
  );
  await started();
  await expect
    .poll(() => said, { timeout: 10_000 })
    .toEqual([
      ...Array(3).fill('Failed to load resource: net::ERR_FAILED'),
      'The sound clickSound is missing or broken. The game goes on without it.',
    ]);
  expect(asked).toBe(3);
}, 60_000);

test('opens the title when its pictures are there, and a level when its own are', async () => {
  const { sheets }: Atlas = JSON.parse(fs.readFileSync('built/atlas.json', 'utf8'));
  const title = sheets.filter(({ scenes }) => scenes[0] === 'Welcome').map(({ file }) => file);
  let arrive = () => {};
  const arrival = new Promise<void>((resolve) => {
    arrive = resolve;
  });
  // Nothing else answers, not even the title's tune.
  await open((page) =>
    page.route(/atlas|sounds/, async (route) => {
      if (!title.some((file) => route.request().url().endsWith(file))) await arrival;
      await route.continue();
    }),
  );
  await started();
  const zuliWaves = page.locator('#preloader_zuli');
  await zuliWaves.waitFor({ state: 'hidden' });
  await startLevel();
  await zuliWaves.waitFor();
  expect(await ticks()).toBe(false);
  arrive();
  await zuliWaves.waitFor({ state: 'hidden' });
  expect(await ticks()).toBe(true);
}, 60_000);

test('has a level in memory only while it is played', async () => {
  await open();
  await started();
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
}, 60_000);

const cutInHalf = async (route: Route) => {
  const body = await (await route.fetch()).body();
  await route.fulfill({ contentType: 'text/javascript', body: body.subarray(0, body.length / 2) });
};

test.each([
  ['without its pictures', /\/atlas\//, (route: Route) => route.abort()],
  ['without its script', /\/assets\/.*\.js/, (route: Route) => route.abort()],
  ['with half of its script', /\/assets\/.*\.js/, cutInHalf],
])(
  '%s the page offers to try again',
  async (_, files, spoil) => {
    await open((page) => page.route(files, spoil));
    await page.getByText('Tap to try again').waitFor();
    await page.unroute(files);
    await page.mouse.click(500, 300);
    await started();
  },
  60_000,
);

test('offers it by itself when not even the first script comes', async () => {
  await open(async (page) => {
    const devTools = await page.context().newCDPSession(page);
    await devTools.send('Animation.enable');
    await devTools.send('Animation.setPlaybackRate', { playbackRate: 20 });
    await page.route(/\.js/, (route) => route.abort());
  });
  await page.getByText('Tap to try again').waitFor();
  await page.unroute(/\.js/);
  await page.mouse.click(500, 300);
  await started();
}, 60_000);

test('holds a level while the device is upright', async () => {
  await open();
  await started();
  await startLevel();
  await page.setViewportSize(upright);
  await page.getByRole('img', { name: 'Play in landscape mode' }).waitFor();
  expect(await ticks()).toBe(false);
  await page.setViewportSize(landscape);
  await page.getByRole('img', { name: 'Play in landscape mode' }).waitFor({ state: 'hidden' });
  expect(await ticks()).toBe(true);
}, 60_000);

test('leaves no traces where it paints only what has changed', async () => {
  await open();
  await started();
  await startLevel();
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
  await page.waitForTimeout(400);
  await page.evaluate(() => window.game.appPaused());
  const read = () => page.evaluate(() => (document.querySelector('canvas') as HTMLCanvasElement).toDataURL());
  const inParts = await read();
  // Another size and back: all is painted anew.
  await page.setViewportSize({ width: 900, height: 600 });
  await page.waitForTimeout(200);
  await page.setViewportSize(landscape);
  await page.waitForTimeout(200);
  expect(await differing(inParts, await read())).toBeLessThan(50);
}, 60_000);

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
  await page.waitForLoadState('networkidle');
  await page.context().setOffline(true);
  await startLevel();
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
  expect(await ticks()).toBe(true);
}, 60_000);

test('hears the packaged app, which may be ready and go away while the page still loads', async () => {
  await open((page) =>
    page.route(/assets.*\.js/, async (route) => {
      await page.evaluate(() => {
        for (const event of ['deviceready', 'pause']) document.dispatchEvent(new Event(event));
      });
      await route.continue();
    }),
  );
  await started();
  const isActive = () => page.evaluate(() => window.game.active);
  expect(await isActive()).toBe(false);
  await page.evaluate(() => document.dispatchEvent(new Event('resume')));
  expect(await isActive()).toBe(true);
  await page.evaluate(() => window.game.onPause());
  expect(await isActive()).toBe(false);
}, 60_000);

/** The page tells by itself: whoever asks it anything has touched it, as far as the browser knows. */
const tellSounds = (page: Page) =>
  page.addInitScript(() => {
    const { start } = AudioBufferSourceNode.prototype;
    AudioBufferSourceNode.prototype.start = function (...when) {
      console.log(`sounds, looped: ${this.loop}`);
      start.apply(this, when);
    };
    document.addEventListener('transitionstart', () => console.log('the title shows'), { once: true });
  });

test('begins the title tune with the first touch', async () => {
  await open(tellSounds);
  await expect.poll(() => said, { timeout: 20_000 }).toEqual(['the title shows']);
  await page.waitForTimeout(300);
  expect(said).toHaveLength(1);
  await page.mouse.click(500, 20);
  await expect.poll(() => said).toContain('sounds, looped: true');
}, 60_000);

test('begins the title tune at once if the page was touched while it loaded', async () => {
  await open(async (page) => {
    await tellSounds(page);
    await page.route(/assets.*\.js/, async (route) => {
      await page.getByText('Loading').click();
      await route.continue();
    });
  });
  await expect.poll(() => said, { timeout: 20_000 }).toContain('sounds, looped: true');
}, 60_000);

test('draws on after the browser took the graphics chip away', async () => {
  await open((page) =>
    page.addInitScript(() => {
      // This machine only imitates a chip, and the game would leave it alone.
      const { getParameter } = WebGLRenderingContext.prototype;
      WebGLRenderingContext.prototype.getParameter = function (name) {
        return name === 0x9246 ? 'A chip' : getParameter.call(this, name);
      };
    }),
  );
  await started();
  await page.locator('#preloader_zuli').waitFor({ state: 'hidden' });
  const look = async () => `data:image/png;base64,${(await page.locator('canvas').screenshot()).toString('base64')}`;
  const before = await look();
  await page.evaluate(async () => {
    const chip = document.querySelector('canvas')?.getContext('webgl2')?.getExtension('WEBGL_lose_context');
    chip?.loseContext();
    await new Promise((resolve) => setTimeout(resolve, 100));
    chip?.restoreContext();
  });
  // Zuli, Bimsy and the star never stand still.
  await expect.poll(async () => differing(before, await look()), { timeout: 20_000 }).toBeLessThan(100_000);
}, 60_000);
