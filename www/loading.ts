/** What a child sees while pictures are under way: Zuli waving, and how much of them has arrived. */

/** Milliseconds without news after which a child has waited long enough for the one file that never answers. */
const patience = 5_000;

export class LoadingScreen {
  constructor(
    private readonly container: HTMLElement,
    private readonly words: HTMLElement,
  ) {}

  /**
   * Covers the page until the attempt has succeeded. What failed is repeated whenever somebody asks for it by a tap, or
   * the network is back. `arrived` tells how much has come, from 0 to 1. If most has and nothing follows, the rest is no
   * longer waited for.
   */
  async wait(attempt: () => Promise<unknown>, arrived: () => number): Promise<void> {
    this.container.classList.remove('started');
    for (;;) {
      const count = this.count(arrived);
      try {
        await Promise.race([attempt(), count.isStalled]);
        return;
      } catch (error) {
        console.error(error);
      } finally {
        count.end();
      }
      this.words.textContent = 'Tap to try again';
      await new Promise((resolve) => {
        this.container.addEventListener('pointerup', resolve, { once: true });
        window.addEventListener('online', resolve, { once: true });
      });
      this.words.textContent = 'Loading...';
    }
  }

  /** The scene can be seen. */
  end(): void {
    this.container.classList.add('started');
  }

  private count(arrived: () => number) {
    let most = 0;
    let news = Date.now();
    let timer: ReturnType<typeof setInterval> | undefined;
    const isStalled = new Promise<void>((resolve) => {
      timer = setInterval(() => {
        const share = arrived();
        if (share > most) [most, news] = [share, Date.now()];
        this.words.textContent = `${Math.floor(most * 100)}%`;
        if (most > 0.5 && Date.now() > news + patience) resolve();
      }, 100);
    });
    return { isStalled, end: () => clearInterval(timer) };
  }
}
