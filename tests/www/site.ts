/** The built game and a browser to open it in, there while the tests of a file run. */
import type { Browser } from 'playwright-core';
import { afterAll, beforeAll } from 'vitest';
import { openBrowser, serveGame } from '../../tools/browser';

export function useSite(): { browser: Browser; address: string } {
  const site = {} as { browser: Browser; address: string };
  let closeServer: (() => Promise<void>) | undefined;
  beforeAll(async () => {
    site.browser = await openBrowser();
    const { address, close } = await serveGame();
    site.address = address;
    closeServer = close;
  }, 120_000);
  afterAll(async () => {
    await site.browser?.close();
    await closeServer?.();
  });
  return site;
}
