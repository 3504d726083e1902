/** Stands in for the device's advertisements in a browser: a short animated card, so that the whole game can be played. */
import type { AdEvents, AdKind, AdService } from './ads';
import { after } from './after';
import type { Connection } from './connection';

/** Milliseconds: until a card has loaded, until it has slid in, and until it goes by itself. */
const times = { load: 1500, arrive: 400, stay: 9000 };

export class AdCard implements AdService {
  readonly isAvailable = true;
  /** To be set on the browser's console, to see what the game makes of it. */
  fails: 'to load' | 'to show' | undefined;
  private events: AdEvents | undefined;
  private readonly loaded = new Set<AdKind>();

  constructor(
    private readonly card: HTMLElement,
    private readonly connection: Pick<Connection, 'isOnline'>,
  ) {}

  listen(events: AdEvents): void {
    this.events = events;
  }

  async prepare(kind: AdKind): Promise<void> {
    // By then the title, which asks for the first card, is in sight.
    await after(times.load);
    const hasPictures = await this.fetchPictures();
    if (this.fails === 'to load' || !hasPictures || !this.connection.isOnline) return this.events?.loadFailed(kind);
    this.loaded.add(kind);
    this.events?.loaded(kind);
  }

  async isReady(kind: AdKind): Promise<boolean> {
    return this.loaded.has(kind);
  }

  async show(kind: AdKind): Promise<void> {
    if (!this.loaded.delete(kind) || this.fails === 'to show') return;
    this.events?.willPresent(kind);
    const closed = this.closed();
    this.card.classList.add('shows');
    await after(times.arrive);
    this.events?.present(kind);
    await Promise.race([after(times.stay), closed]);
    this.card.classList.remove('shows');
    this.events?.dismissed(kind);
  }

  /** They are all there before it shows: by then the network may have gone. */
  private async fetchPictures(): Promise<boolean> {
    const styles = [...this.card.querySelectorAll('*')].map((part) => getComputedStyle(part).backgroundImage);
    const pictures = styles.join().matchAll(/url\("(.+?)"\)/g);
    try {
      // One at a time: if none of them is ever answered, the game still has connections to its server.
      for (const [, address] of pictures) await Object.assign(new Image(), { src: address }).decode();
    } catch {
      return false;
    }
    // Styles ask only once for a picture, and not for those of what is hidden.
    this.card.hidden = false;
    return true;
  }

  private closed(): Promise<unknown> {
    const button = this.card.querySelector('button');
    return new Promise((resolve) => button?.addEventListener('click', resolve, { once: true }));
  }
}
