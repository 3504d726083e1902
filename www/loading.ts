/** What a child sees while pictures are under way: Zuli waving, and how much of them has arrived. */
import { connection } from '../platform/connection';

export class LoadingScreen {
  constructor(
    private readonly container: HTMLElement,
    private readonly words: HTMLElement,
  ) {}

  /**
   * Covers the page until the attempt has succeeded. What failed is repeated every few seconds, and at once when
   * somebody asks for it by a tap, or the network is back; once a newer game has taken the place of this one, the page
   * begins anew. `arrived` tells how much has come, from 0 to 1.
   */
  async wait(attempt: () => Promise<unknown>, arrived: () => number): Promise<void> {
    this.cover();
    for (;;) {
      const count = this.count(arrived);
      try {
        await attempt();
        return;
      } catch (error) {
        console.error(error);
        // Nothing less is worth it: whoever begins anew loses all that was played.
        if (await isReplaced()) await new Promise(() => location.reload());
      } finally {
        clearInterval(count);
      }
      this.words.textContent = 'Tap to try again';
      await new Promise<void>((resolve) => {
        this.container.addEventListener('pointerup', () => resolve(), { once: true });
        connection.onOnline(resolve);
        // A weak network doesn't say when it is strong again, and many a child can't read.
        setTimeout(resolve, 10_000);
      });
      this.words.textContent = 'Loading...';
    }
  }

  cover(): void {
    this.words.textContent = 'Loading...';
    this.container.classList.remove('started');
  }

  /** The scene can be seen. */
  end(): void {
    this.container.classList.add('started');
  }

  private count(arrived: () => number) {
    let most = 0;
    return setInterval(() => {
      most = Math.max(most, arrived());
      this.words.textContent = `${Math.floor(most * 100)}%`;
    }, 100);
  }
}

/** Whether the server's page asks for another script than this one did. */
async function isReplaced(): Promise<boolean> {
  const scriptOf = (page: Document) => page.querySelector<HTMLScriptElement>('script[type=module]')?.src.split('?')[0];
  const request = new AbortController();
  // A browser has six connections to some servers. Questions that nobody answers would take them all in the end.
  setTimeout(() => request.abort(), 5_000);
  try {
    const answer = await fetch(location.href, { cache: 'reload', signal: request.signal });
    const script = scriptOf(new DOMParser().parseFromString(await answer.text(), 'text/html'));
    // A network that wants somebody to log in sends a page of its own.
    return script !== undefined && script !== scriptOf(document);
  } catch {
    return false;
  }
}
