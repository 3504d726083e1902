import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { fetchFile } from '../../www/files';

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

const text = (answer: Response) => answer.text();

test('a slow network may take minutes over a file', async () => {
  const asked = network(25_000);
  const file = fetchFile('tune.mp3', text);
  await vi.advanceTimersByTimeAsync(130_000);
  expect(await file).toBe('lalalala');
  expect(asked).toHaveBeenCalledTimes(1);
});

test('a network that has fallen silent is asked three times', async () => {
  const asked = network(3_600_000);
  const failure = expect(fetchFile('tune.mp3', text)).rejects.toThrow();
  await vi.advanceTimersByTimeAsync(100_000);
  await failure;
  expect(asked).toHaveBeenCalledTimes(3);
});
