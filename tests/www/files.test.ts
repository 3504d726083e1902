import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { Files, inTurn } from '../../www/files';

beforeEach(() => void vi.useFakeTimers());
afterEach(() => {
  vi.useRealTimers();
  vi.unstubAllGlobals();
});

/** A network that brings a file in four pieces, one after each rest. Tells how often it was asked. */
function network(rest: number) {
  const asked = vi.fn(async (_: string, { signal }: RequestInit) => {
    let pieces = 0;
    const body = new ReadableStream({
      start: (stream) => signal?.addEventListener('abort', () => stream.error(signal.reason)),
      async pull(stream) {
        await new Promise((resolve) => setTimeout(resolve, rest));
        if (signal?.aborted) return;
        if (pieces++ < 4) stream.enqueue(new TextEncoder().encode('la'));
        else stream.close();
      },
    });
    return new Response(body);
  });
  vi.stubGlobal('fetch', asked);
  return asked;
}

const tune = { file: 'tune.mp3', bytes: 8 };

test('a slow network may take its time over a file, and its bytes are counted', async () => {
  const asked = network(8_000);
  const files = new Files();
  const file = files.get(tune.file);
  // At once: the game's script keeps the page busy for long.
  expect(asked).toHaveBeenCalledTimes(1);
  await vi.advanceTimersByTimeAsync(25_000);
  expect(files.share([tune, { file: 'other.mp3', bytes: 4 }])).toBe(0.5);
  await vi.advanceTimersByTimeAsync(25_000);
  expect(await (await file).text()).toBe('lalalala');
  expect(await files.get(tune.file)).toBe(await file);
  expect(asked).toHaveBeenCalledTimes(1);
});

test('a network that has fallen silent is asked three times, and again when somebody still wants the file', async () => {
  const asked = network(3_600_000);
  const files = new Files();
  const failure = expect(files.get(tune.file)).rejects.toThrow();
  await vi.advanceTimersByTimeAsync(40_000);
  await failure;
  expect(asked).toHaveBeenCalledTimes(3);
  network(10);
  const file = files.get(tune.file);
  await vi.advanceTimersByTimeAsync(100);
  expect((await file).size).toBe(8);
});

test('what is only fetched ahead waits for what is urgent, though not for ever', async () => {
  const asked = network(3_600_000);
  const files = new Files();
  const order = () => asked.mock.calls.map(([file]) => file);
  files.hurry(tune.file);
  for (const file of [tune.file, 'later.mp3']) files.get(file).catch(() => {});
  await vi.advanceTimersByTimeAsync(25_000);
  expect(order()).toEqual(Array(3).fill(tune.file));
  await vi.advanceTimersByTimeAsync(10_000);
  expect(order()).toContain('later.mp3');
});

test('while the network is gone hardly anything is passed over that is fetched ahead', async () => {
  vi.stubGlobal('fetch', () => Promise.reject(new TypeError('gone')));
  const files = new Files();
  const done = inTurn([1, 2, 3, 4, 5, 6, 7, 8], (tune) => files.get(`${tune}.mp3`));
  await vi.advanceTimersByTimeAsync(10_000);
  const asked = network(10);
  await vi.advanceTimersByTimeAsync(5_000);
  await done;
  expect(asked.mock.calls.map(([file]) => file)).toEqual(['3.mp3', '4.mp3', '5.mp3', '6.mp3', '7.mp3', '8.mp3']);
});

test('a file that came and cannot be read is asked for anew, not taken from the browser’s store', async () => {
  const asked = network(10);
  const read = vi.fn(async () => 'music').mockRejectedValueOnce(new Error('half a file'));
  const music = new Files().read('tune.mp3?1', read);
  await vi.advanceTimersByTimeAsync(200);
  expect(await music).toBe('music');
  expect(asked.mock.calls.map(([address, { cache }]) => [address, cache])).toEqual([
    ['tune.mp3?1', 'default'],
    // Not every packaged app's server finds a file by its version.
    ['tune.mp3', 'reload'],
  ]);
});

test('a file of a packaged app comes in Safari’s engine, too, which gives it no status', async () => {
  const { body } = new Response('la');
  vi.stubGlobal('fetch', async () => ({ ok: false, status: 0, body }));
  expect((await new Files().get(tune.file)).size).toBe(2);
});
