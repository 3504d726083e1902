/** What a child sees until the title comes: Zuli waving, and how much has arrived. */
export class LoadingScreen {
  constructor(
    private readonly container: HTMLElement,
    private readonly words: HTMLElement,
  ) {}

  /** `arrived` goes from 0 to 1. */
  show(arrived: number): void {
    this.words.textContent = `${Math.floor(arrived * 100)}%`;
  }

  /** Repeats what failed as often as somebody asks for it by a tap. */
  async insist<T>(attempt: () => Promise<T>): Promise<T> {
    for (;;) {
      try {
        return await attempt();
      } catch (error) {
        console.error(error);
        this.words.textContent = 'Tap to try again';
        await new Promise((resolve) => this.container.addEventListener('pointerup', resolve, { once: true }));
        this.words.textContent = 'Loading...';
      }
    }
  }
}
