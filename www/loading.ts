/** What a child sees while pictures are under way: Zuli waving, and how much of them has arrived. */
import { connection } from '../platform/connection';
import { Gone } from './files';

export class LoadingScreen {
  constructor(
    private readonly container: HTMLElement,
    private readonly words: HTMLElement,
  ) {}

  /**
   * Covers the page until the attempt has succeeded. What failed is repeated whenever somebody asks for it by a tap, or
   * the network is back; a page whose pictures are gone even then begins anew. `arrived` tells how much has come, from 0
   * to 1.
   */
  async wait(attempt: () => Promise<unknown>, arrived: () => number): Promise<void> {
    this.cover();
    let areGone = false;
    for (;;) {
      const count = this.count(arrived);
      try {
        await attempt();
        return;
      } catch (error) {
        console.error(error);
        // A server may refuse them just for a moment, and whoever begins anew loses all that was played.
        if (areGone && error instanceof Gone) await new Promise(() => location.reload());
        areGone = error instanceof Gone;
      } finally {
        clearInterval(count);
      }
      this.words.textContent = 'Tap to try again';
      await new Promise<void>((resolve) => {
        this.container.addEventListener('pointerup', () => resolve(), { once: true });
        connection.onOnline(resolve);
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
