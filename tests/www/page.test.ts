/** The page in a real browser: what only shows when everything plays together. */
import fs from 'node:fs';
import { expect, test } from 'vitest';
import type { Game } from '../../game/game';
import type { Atlas } from '../../www/sheet';
import { landscape, lendChip, movesOn, open, page, started, startLevel, ticks } from './open-page';

test.each([
  { device: 'a computer', height: 552 },
  // There the stage takes the shape of the screen.
  { device: 'Android', height: 600 },
])('keeps the stage clear of a notch on $device', async ({ device, height }) => {
  await open(async (page) => {
    await page.addInitScript((name) => Object.defineProperty(navigator, 'userAgent', { value: name }), device);
    const devTools = await page.context().newCDPSession(page);
    await devTools.send('Emulation.setSafeAreaInsetsOverride', { insets: { left: 50, right: 30 } });
  });
  await started();
  expect(await page.locator('canvas').boundingBox()).toMatchObject({ x: 50, width: 920, height });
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
  const sheetsHeld = () =>
    page.evaluate(() => {
      const sheets = new Set(Object.values(window.game.images).map(({ source }) => source));
      // One that has been let go has no width any more.
      return [...sheets].filter(({ resource }) => resource?.width).length;
    });
  const { sheets }: Atlas = JSON.parse(fs.readFileSync('built/atlas.json', 'utf8'));
  await expect.poll(sheetsHeld).toBe(sheets.filter(({ scenes }) => scenes.includes('Level1')).length);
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
  for (let touches = 0; touches < 3; touches++) {
    const hand = await page.waitForFunction(() => window.game.look().fingertips[0]);
    const { x, y } = await hand.jsonValue();
    await page.mouse.click(x * 1.25, y * 1.25);
  }
  const cursor = await page.locator('#animation_container').evaluate((area) => getComputedStyle(area).cursor);
  expect(cursor, 'beside the drawn hand').toBe('none');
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

test('what is silenced, held or ended is heard no longer, and what goes on is heard again', async () => {
  await open((page) => page.addInitScript(listenIn));
  await started();
  await page.mouse.click(500, 20);
  const game = await page.evaluateHandle<Game>(() => window.game);
  const deeds: [deed: (game: Game) => void, isHeard: boolean][] = [
    [() => void document.dispatchEvent(new Event('visibilitychange')), true],
    [(game) => game.turned(true), false],
    [(game) => game.turned(false), true],
    [(game) => game.endSound('welcomeMSC'), false],
    [(game) => void game.startSound('laughSND', true), true],
    [(game) => game.holdEffects(true), false],
    [(game) => game.holdEffects(false), true],
    [(game) => game.endSound('laughSND'), false],
  ];
  for (const [deed, isHeard] of deeds) {
    await game.evaluate(deed);
    await expect.poll(() => page.evaluate(() => window.isHeard()), { message: `${deed}` }).toBe(isHeard);
  }
});

/** For the start of a page: tells whether its loudspeaker has had anything to play for most of a second. */
function listenIn(): void {
  const prototype: { connect(to: AudioNode): AudioNode } = AudioNode.prototype;
  const { connect } = prototype;
  const samples = new Float32Array(32768);
  prototype.connect = function (this: AudioNode, to) {
    if (to === this.context.destination) {
      const ear = new AnalyserNode(this.context, { fftSize: samples.length });
      connect.call(this, ear);
      window.isHeard = () => {
        ear.getFloatTimeDomainData(samples);
        return samples.some((sample) => Math.abs(sample) > 0.001);
      };
    }
    return connect.call(this, to);
  };
}

declare global {
  interface Window {
    isHeard(): boolean;
  }
}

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
