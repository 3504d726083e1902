/** The built game and a browser to open it in, there while the tests of a file run. */
import type { Browser, BrowserContextOptions, Page } from 'playwright-core';
import { afterAll, beforeAll } from 'vitest';
import { openBrowser, serveGame } from '../../tools/browser';

interface Site {
  address: string;
  /** A page that takes itself to be online, be it on a train. */
  newPage(options?: BrowserContextOptions): Promise<Page>;
}

export function useSite(): Site {
  let browser: Browser;
  let closeServer: (() => Promise<void>) | undefined;
  const site: Site = {
    address: '',
    async newPage(options) {
      const page = await browser.newPage(options);
      // A busy machine takes its time.
      page.setDefaultTimeout(120_000);
      await page.addInitScript(() => Object.defineProperty(Navigator.prototype, 'onLine', { get: () => true }));
      return page;
    },
  };
  beforeAll(async () => {
    browser = await openBrowser();
    const { address, close } = await serveGame();
    site.address = address;
    closeServer = close;
  }, 120_000);
  afterAll(async () => {
    await browser?.close();
    await closeServer?.();
  });
  return site;
}
