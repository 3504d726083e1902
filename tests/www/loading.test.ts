/** The way to the title in a real browser, whatever comes late, in halves or not at all. */
import { once } from 'node:events';
import fs from 'node:fs';
import http from 'node:http';
import type { AddressInfo } from 'node:net';
import type { Page, Route } from 'playwright-core';
import { expect, test } from 'vitest';
import type { Atlas } from '../../www/sheet';
import { landscape, movesOn, open, page, said, started, startLevel, ticks } from './open-page';

test('loads to the title without a word on the console, and empties the storage only for a packaged app', async () => {
  await open((page) =>
    page.addInitScript(() => {
      localStorage.setItem('consent', 'given');
      document.addEventListener('deviceready', () => window.game.onDeviceReady());
    }),
  );
  await started();
  const consent = () => page.evaluate(() => localStorage.getItem('consent'));
  expect(await consent()).toBe('given');
  expect(await page.evaluate(() => window.game.currentScreen === window.game.welcome)).toBe(true);
  await movesOn();
  // Some shells call the game by name, and some pass the event on.
  await page.evaluate(() => window.game.onDeviceReady());
  expect(await consent()).toBeNull();
  expect(said).toEqual([]);
});

test('starts in a hidden tab, where the browser draws nothing', async () => {
  await open((page) =>
    page.addInitScript(() => {
      window.requestAnimationFrame = () => 0;
    }),
  );
  await started();
  await startLevel();
});

test('asks three times for a sound, then names it and goes on without it', async () => {
  let asked = 0;
  // Not the click: that is asked for from the start, and on a busy machine again when the title shows.
  await open((page) =>
    page.route('**/sounds/DropSound.mp3*', (route) => {
      asked++;
      return route.abort();
    }),
  );
  await started();
  await expect
    .poll(() => said)
    .toEqual([
      ...Array(3).fill('Failed to load resource: net::ERR_FAILED'),
      'The sound dropSound is missing or broken. The game goes on without it.',
    ]);
  expect(asked).toBe(3);
});

/** What waits for the arrival comes once somebody lets it arrive. */
function heldUp() {
  let arrive = () => {};
  const arrival = new Promise<void>((resolve) => {
    arrive = resolve;
  });
  return { arrival, arrive };
}

test('opens the title when its pictures are there, and a level when its own are', async () => {
  const { sheets }: Atlas = JSON.parse(fs.readFileSync('built/atlas.json', 'utf8'));
  const title = sheets.filter(({ scenes }) => scenes[0] === 'Welcome').map(({ file }) => file);
  const [last, rest] = [heldUp(), heldUp()];
  // Nothing but the title's pictures answers, not even its tune, and one of them comes long after the others.
  await open(async (page) => {
    await page.clock.install();
    await page.route(/atlas|sounds/, async (route) => {
      const place = title.findIndex((file) => route.request().url().endsWith(file));
      if (place <= 0) await (place ? rest : last).arrival;
      await route.continue();
    });
  });
  await page.getByText(/^\d\d%$/).waitFor();
  await page.clock.runFor(6000);
  expect(await ticks()).toBe(false);
  last.arrive();
  await started();
  const zuliWaves = page.locator('#preloader_zuli');
  await zuliWaves.waitFor({ state: 'hidden' });
  await startLevel();
  await zuliWaves.waitFor();
  expect(await ticks()).toBe(false);
  rest.arrive();
  await zuliWaves.waitFor({ state: 'hidden' });
  await movesOn();
});

test('nothing is fetched ahead while a scene lacks its pictures or its tune', async () => {
  const { sheets }: Atlas = JSON.parse(fs.readFileSync('built/atlas.json', 'utf8'));
  const of = (scene: string) => sheets.filter(({ scenes }) => scenes.includes(scene)).map(({ file }) => file);
  const { arrival, arrive } = heldUp();
  const asked = new Set<string>();
  await open((page) =>
    page.route(/atlas|sounds/, async (route) => {
      const file = new URL(route.request().url()).pathname.slice(1);
      asked.add(file);
      if (!of('Welcome').includes(file)) await arrival;
      await route.continue();
    }),
  );
  await started();
  await movesOn();
  const title = [...of('Welcome'), 'sounds/WelcomeSound.mp3', 'sounds/ClickSound.mp3'];
  expect(asked).toEqual(new Set(title));
  await startLevel();
  // There Zuli sleeps.
  const level = [...of('Level1'), 'sounds/IngameSound1.mp3', 'sounds/SleepSound.mp3'];
  await expect.poll(() => asked).toEqual(new Set([...title, ...level]));
  arrive();
  const rest = ['sounds/DropSound.mp3', ...of('YouWinScreen')];
  await expect.poll(() => rest.filter((file) => !asked.has(file))).toEqual([]);
});

const cutInHalf = async (route: Route) => {
  const body = await (await route.fetch()).body();
  await route.fulfill({ contentType: 'text/javascript', body: body.subarray(0, body.length / 2) });
};

test.each([
  ['without its pictures', /\/atlas\//, (route: Route) => route.abort()],
  ['without its script', /\/assets\/.*\.js/, (route: Route) => route.abort()],
  ['with half of its script', /\/assets\/.*\.js/, cutInHalf],
  ['without its styles', /\.css/, (route: Route) => route.abort()],
])('%s the page offers to try again', async (_, files, spoil) => {
  await open((page) => page.route(files, spoil));
  await tryAgain();
});

test('begins anew by itself once a newer game has replaced its pictures', async () => {
  let begun = 0;
  await open(async (page) => {
    page.on('framenavigated', () => begun++);
    await page.route(/\/atlas\//, (route) => (begun > 1 ? route.continue() : route.fulfill({ status: 404 })));
    await page.route(/\/$/, async (route) => {
      const body = await (await route.fetch()).text();
      // The newer game's script has another name.
      await route.fulfill({ contentType: 'text/html', body: begun ? body.replaceAll('index-', 'index%2D') : body });
    });
  });
  await expect.poll(() => begun).toBe(2);
  await started();
});

test('goes on at a tap, however often a server has refused the pictures that it has', async () => {
  let begun = 0;
  await open(async (page) => {
    page.on('framenavigated', () => begun++);
    await page.route(/\/atlas\//, (route) => route.fulfill({ status: 403 }));
  });
  await offered();
  await page.mouse.click(500, 300);
  await page.getByText('%').waitFor();
  await tryAgain();
  expect(begun).toBe(1);
});

test('goes on by itself when only the packaged app says that the network is back', async () => {
  await open((page) => page.route(/\/atlas\//, (route) => route.abort()));
  await offered();
  await page.unrouteAll({ behavior: 'ignoreErrors' });
  await page.evaluate(() => document.dispatchEvent(new Event('online')));
  await started();
});

test('goes on by itself after a while when nobody taps, and nothing says that the server is back', async () => {
  await open(async (page) => {
    await page.clock.install();
    await page.route(/\/atlas\//, (route) => route.fulfill({ status: 503 }));
  });
  await offered();
  await page.unrouteAll({ behavior: 'ignoreErrors' });
  await page.clock.runFor(10_000);
  await started();
});

/** Taps the page as soon as it offers to try again, and lets it have the files that it lacked. */
async function tryAgain(mend = () => page.unrouteAll({ behavior: 'ignoreErrors' })): Promise<void> {
  // Before its first picture a page feels no touch, and has no styles yet that hide what it may offer later.
  await page.evaluate(
    () =>
      new Promise<void>((painted) => {
        new PerformanceObserver(() => painted()).observe({ type: 'paint', buffered: true });
      }),
  );
  await offered();
  // It may have asked once more: whoever is still at spoiling that file comes too late.
  await mend();
  await page.mouse.click(500, 300);
  await started();
}

/** A page without styles is longer than the screen. */
async function offered(): Promise<void> {
  const words = page.getByText('Tap to try again');
  await words.waitFor();
  expect((await words.boundingBox())?.y).toBeLessThan(landscape.height);
}

test('offers it when the script never answers, and again after a tap without a network', async () => {
  await open(async (page) => {
    await page.clock.install();
    await page.route(/\/assets\/.*\.js/, () => {});
  });
  await page.getByText('Loading').waitFor();
  await page.clock.runFor(20_000);
  await offered();
  await page.route('**', (route) => route.abort());
  const inVain = page.waitForEvent('requestfailed');
  await page.mouse.click(500, 300);
  await inVain;
  await tryAgain();
});

test('asks again for styles that never come: without them the page stays white', async () => {
  let asked = 0;
  await open(async (page) => {
    await page.clock.install();
    await page.route(/\.css/, (route) => (asked++ ? route.continue() : undefined));
  });
  await page.waitForFunction(() => window.reported, undefined, { polling: 20 });
  await page.clock.runFor(21_000);
  await started();
});

// It asks for its styles a second time, to see whether the network answers. That takes longer than the game.
test.each([
  ['its styles come slowly', /\.css$/, () => page.clock.runFor(60_000)],
  [
    'its script comes after a tap',
    /\/assets\/.*\.js/,
    async () => {
      await page.clock.runFor(20_000);
      await offered();
      await page.mouse.click(500, 300);
    },
  ],
])('the page begins nothing anew where %s', async (_, files, passTime) => {
  const [late, answer] = [heldUp(), heldUp()];
  let begun = 0;
  await open(async (page) => {
    await page.clock.install();
    page.on('framenavigated', () => begun++);
    for (const [held, { arrival }] of [
      [files, late],
      [/\.css\?/, answer],
    ] as const)
      await page.route(held, async (route) => {
        await arrival;
        await route.continue();
      });
  });
  await page.waitForFunction(() => window.reported, undefined, { polling: 20 });
  await passTime();
  late.arrive();
  await page.waitForFunction(() => window.game, undefined, { polling: 20 });
  const answered = page.waitForResponse(/\.css\?/);
  answer.arrive();
  await answered;
  await movesOn();
  expect(begun).toBe(1);
});

test('waits on while the script is still arriving, however slowly', async () => {
  await open(async (page) => {
    await page.clock.install();
    // From one piece to the next a busy machine may need longer than the page waits: its time stands still meanwhile.
    await page.clock.pauseAt('2100-01-01');
    await page.addInitScript(tellPieces);
  });
  const line = await slowLine(page.url());
  await page.goto(line.address, { waitUntil: 'commit' });
  await expect.poll(line.asked).toBe(1);
  // The first script counts the seconds, and may come later than the game's is asked for.
  await page.waitForFunction(() => window.reported, undefined, { polling: 20 });
  await page.clock.runFor(10_000);
  for (let piece = 0; piece < 5; piece++) {
    await page.clock.runFor(9000);
    const heard = said.length;
    line.bring();
    await expect.poll(() => said.length).toBeGreaterThan(heard);
  }
  await page.mouse.click(500, 300);
  expect(await page.locator('#progress_count').textContent()).toBe('Loading...');
  expect(line.asked()).toBe(1);
  line.bringAll();
  await page.clock.resume();
  await started();
  await line.close();
});

test('a browser that has to ask for the script a second time gives that up when the game is there', async () => {
  await open((page) => page.clock.install());
  // Chromium does so where it may store nothing.
  const line = await slowLine(page.url(), 'no-store');
  await page.goto(line.address, { waitUntil: 'commit' });
  await page.waitForFunction(() => window.reported, undefined, { polling: 20 });
  await page.clock.runFor(10_000);
  await expect.poll(line.asked).toBe(2);
  line.bringAll();
  await started();
  await expect
    .poll(() => {
      line.bring();
      return line.isHeard();
    })
    .toBe(false);
  await line.close();
});

test('a level opens once the server answers again, though what was asked for meanwhile never gets an answer', async () => {
  const { sheets }: Atlas = JSON.parse(fs.readFileSync('built/atlas.json', 'utf8'));
  const level = sheets.filter(({ scenes }) => scenes[0] !== 'Welcome').map(({ file }) => `/${file}`);
  await open((page) => page.clock.install());
  let isSilent: boolean | undefined;
  // A browser has six connections to it.
  const server = await passOn(page.url(), (url, file, answer) => {
    isSilent ??= level.includes(url) || undefined;
    if (!isSilent) answer.end(file);
  });
  await page.goto(server.address, { waitUntil: 'commit' });
  await started();
  await startLevel();
  for (let step = 0; step < 100; step++) await page.clock.fastForward(5000);
  isSilent = false;
  await movesOn();
  await server.close();
});

/** For the start of a page: it tells of all that it hears of a file under way. */
function tellPieces(): void {
  const { read } = ReadableStreamDefaultReader.prototype;
  ReadableStreamDefaultReader.prototype.read = async function () {
    const piece = await read.call(this);
    console.log('a piece came');
    return piece;
  };
}

/** A server that passes on the game as it likes. What it sends, browsers may keep for an hour. */
async function passOn(game: string, send: (url: string, file: Buffer, answer: http.ServerResponse) => void) {
  const server = http.createServer(async ({ url = '' }, answer) => {
    const file = await fetch(new URL(url, game));
    answer.setHeader('content-type', file.headers.get('content-type') ?? '');
    answer.setHeader('cache-control', 'max-age=3600');
    send(url, Buffer.from(await file.arrayBuffer()), answer);
  });
  await once(server.listen(0, '127.0.0.1'), 'listening');
  return {
    address: `http://127.0.0.1:${(server.address() as AddressInfo).port}/`,
    close: () => new Promise((resolve) => server.close(resolve).closeAllConnections()),
  };
}

/** One that brings the game's script only bit by bit, as it is told, to whoever asked last. */
async function slowLine(game: string, cache = 'max-age=3600') {
  const answers: http.ServerResponse[] = [];
  let script: Buffer;
  const server = await passOn(game, (url, file, answer) => {
    if (!/assets.*js/.test(url)) return answer.end(file);
    answer.setHeader('cache-control', cache);
    script = file;
    answers.push(answer);
    answer.flushHeaders();
  });
  const bring = (bytes: number) => {
    answers.at(-1)?.write(script.subarray(0, bytes));
    script = script.subarray(bytes);
  };
  return {
    ...server,
    asked: () => answers.length,
    bring: () => bring(10_000),
    bringAll: () => answers[0].end(script),
    isHeard: () => !answers.at(-1)?.destroyed,
  };
}

test('starts once the whole script can be had, though the browser has kept halves of it', async () => {
  await open();
  let asked = 0;
  const server = await passOn(page.url(), (url, file, answer) =>
    answer.end(/assets.*js/.test(url) && asked++ < 3 ? file.subarray(0, 10_000) : file),
  );
  await page.goto(server.address, { waitUntil: 'commit' });
  await tryAgain(async () => {});
  await server.close();
});

test('starts at a tap once a newer game has replaced all files, though the browser has kept the old page', async () => {
  await open();
  let begun = 0;
  const server = await passOn(page.url(), (url, file, answer) => {
    if (/^\/\??$/.test(url)) begun++;
    else if (begun === 1) return answer.writeHead(404, { 'cache-control': 'no-store' }).end();
    answer.end(file);
  });
  await page.goto(server.address, { waitUntil: 'commit' });
  await page.getByText('Tap to try again').click();
  await started();
  await server.close();
});

test('offers it by itself when not even the first script comes', async () => {
  await open(async (page) => {
    const devTools = await page.context().newCDPSession(page);
    await devTools.send('Animation.enable');
    await devTools.send('Animation.setPlaybackRate', { playbackRate: 20 });
    await page.route(/\.js/, (route) => route.abort());
  });
  await tryAgain();
});

test('offers no child to begin anew while a level loads, though the first script was lost', async () => {
  await open((page) => page.route(/first.*\.js/, (route) => route.abort()));
  await started();
  expect(await page.locator('#again').count()).toBe(0);
});

test('offers it where the game has come, but neither first script nor styles', async () => {
  let comes: Promise<unknown> | undefined;
  await open(async (page) => {
    comes = page.waitForRequest(/atlas/);
    await page.route(/first.*\.js|\.css/, (route) => route.abort());
  });
  await comes;
  await page.unrouteAll({ behavior: 'ignoreErrors' });
  await page.getByText('Tap to try again').click();
  await started();
});

test('hears the packaged app, which may be ready and go away while the page still loads', async () => {
  await open((page) =>
    page.route(/assets.*\.js/, async (route) => {
      await page.waitForFunction(() => window.reported, undefined, { polling: 20 });
      await page.evaluate(() => {
        for (const event of ['deviceready', 'offline', 'pause']) document.dispatchEvent(new Event(event));
      });
      await route.continue();
    }),
  );
  await started();
  await page.getByText('Turn on Data/Wi-Fi!').waitFor();
  await page.evaluate(() => document.dispatchEvent(new Event('online')));
  await page.getByText('Connected').waitFor();
  const isActive = () => page.evaluate(() => window.game.active);
  expect(await isActive()).toBe(false);
  await page.evaluate(() => document.dispatchEvent(new Event('resume')));
  expect(await isActive()).toBe(true);
  await page.evaluate(() => window.game.onPause());
  expect(await isActive()).toBe(false);
  await page.evaluate(() => document.dispatchEvent(new Event('offline')));
  await page.getByText('Turn on Data/Wi-Fi!').waitFor();
  await page.evaluate(() => {
    document.dispatchEvent(new Event('online'));
    window.game.playAd('rewardvideo', 'levelup');
  });
  // Nobody asks for a network any more.
  await page
    .getByText('Reward is loading...')
    .or(page.getByRole('button', { name: 'Close' }))
    .waitFor();
});

test('an app whose shell calls the game by name is believed, whatever its browser says of the network', async () => {
  await open((page) =>
    page.addInitScript(() => {
      window.adService = { isAvailable: true, listen() {}, prepare() {}, isReady: async () => false, show() {} };
    }),
  );
  await started();
  await page.evaluate(() => window.game.onOffline());
  await page.getByText('Turn on Data/Wi-Fi!').waitFor();
  await page.evaluate(() => window.game.playAd('rewardvideo', 'levelup'));
  await page.getByText('Internet is required to fetch you the reward').waitFor();
  await page.evaluate(() => window.game.onOnline());
  await page.getByText('Reward is loading...').waitFor();
  // It may pass on what the browser tells, too.
  await page.evaluate(() => {
    window.addEventListener('online', () => window.game.onOnline());
    window.game.onOffline();
    window.dispatchEvent(new Event('online'));
    window.game.onOffline();
  });
  await page.locator('[open]', { hasText: 'Turn on Data/Wi-Fi!' }).waitFor();
});

/** The page tells by itself: whoever asks it anything has touched it, as far as the browser knows. */
const tellSounds = (page: Page) =>
  page.addInitScript(() => {
    const { start } = AudioBufferSourceNode.prototype;
    AudioBufferSourceNode.prototype.start = function (...when) {
      console.log(`sounds, looped: ${this.loop}`);
      window.soundContext = this.context as AudioContext;
      start.apply(this, when);
    };
    document.addEventListener('transitionstart', () => console.log('the title shows'), { once: true });
  });

test('begins the title tune with the first touch', async () => {
  await open(tellSounds);
  await expect.poll(() => said).toEqual(['the title shows']);
  await page.waitForTimeout(300);
  expect(said).toHaveLength(1);
  await page.mouse.click(500, 20);
  await expect.poll(() => said).toContain('sounds, looped: true');
});

test('begins the title tune at once if the page was touched while it loaded', async () => {
  await open(async (page) => {
    await tellSounds(page);
    await page.route(/assets.*\.js/, async (route) => {
      await page.getByText('Loading').click();
      await route.continue();
    });
  });
  await expect.poll(() => said).toContain('sounds, looped: true');
});

/** The page's own time stands still: no machine is too slow for a sound that would soon come too late. */
const stopTime = async (page: Page) => {
  await page.clock.install();
  await page.clock.pauseAt('2100-01-01');
};

test.each([
  ['says so', () => page.evaluate(() => void window.dispatchEvent(new Event('online')))],
  ['keeps it to itself', () => page.clock.runFor(5_000)],
])('begins a tune that was lost on its way once the network is back and %s', async (_, comeBack) => {
  await open(async (page) => {
    await tellSounds(page);
    await stopTime(page);
    await page.route('**/WelcomeSound.mp3*', (route) => route.abort());
  });
  const passTime = async () => {
    await page.clock.runFor(500);
    return said;
  };
  await expect.poll(passTime).toContain('The sound welcomeSound is missing or broken. The game goes on without it.');
  await page.unrouteAll({ behavior: 'ignoreErrors' });
  await page.mouse.click(500, 20);
  await comeBack();
  await expect.poll(() => said).toContain('sounds, looped: true');
});

const click = () => page.evaluate(() => void window.game.playSound('clickSound'));
const heard = (looped: boolean) => said.filter((text) => text === `sounds, looped: ${looped}`).length;

test('what was to sound during a telephone call is not made up for after it', async () => {
  await open(async (page) => {
    await tellSounds(page);
    await stopTime(page);
  });
  await started();
  await page.mouse.click(500, 20);
  await click();
  await expect.poll(() => [heard(false), heard(true)]).toEqual([1, 1]);
  await page.waitForFunction(() => window.soundContext.currentTime, undefined, { polling: 20 });
  await page.evaluate(() => window.soundContext.suspend());
  await click();
  await page.clock.runFor(400);
  await page.evaluate(() => window.soundContext.resume());
  await page.evaluate(() => void window.game.playSound('laughSound', true));
  await expect.poll(() => heard(true)).toBe(2);
  expect(heard(false)).toBe(1);
});

test('the first click is heard, however long the loudspeaker takes to begin', async () => {
  await open(async (page) => {
    await tellSounds(page);
    await stopTime(page);
    await page.addInitScript(() => {
      Object.defineProperties(BaseAudioContext.prototype, { state: { value: 'suspended' }, currentTime: { value: 0 } });
      AudioContext.prototype.addEventListener = () => {};
    });
  });
  await started();
  await page.mouse.click(500, 20);
  await click();
  await expect.poll(() => heard(false)).toBe(1);
});

declare global {
  interface Window {
    soundContext: AudioContext;
  }
}
