/** Fetches the game's files, what is urgent first, each up to three times, and keeps what has come. */
import { after } from '../platform/after';

/** A file and its size, as the build knows them. */
export interface File {
  file: string;
  bytes: number;
}

/** How often a file is asked for. In milliseconds, how long nothing may arrive, and the rest after a failed try. */
const tries = 3;
const patience = 10_000;
const pause = 700;

export class Files {
  private readonly kept = new Map<string, Promise<Blob>>();
  /** Files of which the browser may have stored a broken copy. It must not answer the next try. */
  private readonly broken = new Set<string>();
  /** Bytes, by file. */
  private readonly arrived = new Map<string, number>();
  /** What has not come yet, and what lets each begin. */
  private readonly awaited = new Map<string, () => void>();
  private readonly urgent = new Set<string>();

  /** Throws when the file does not come three times over. Whoever asks again then has it asked for anew. */
  get(file: string): Promise<Blob> {
    const known = this.kept.get(file);
    if (known) return known;
    const fetching = new Promise<Blob>((resolve) => {
      this.awaited.set(file, () => {
        this.awaited.set(file, () => {});
        // At once: until the game's script has been worked out, no promise gets its turn.
        resolve(this.fetch(file));
      });
    }).finally(() => {
      this.awaited.delete(file);
      this.goOn();
    });
    this.kept.set(file, fetching);
    fetching.catch(() => this.forget(file));
    this.goOn();
    return fetching;
  }

  /** For what is lacking by now. Until it is there, nothing begins that is only fetched ahead. */
  hurry(file: string): void {
    this.urgent.add(file);
    this.goOn();
  }

  /** What `read` makes of the file. One that came and can't be read is asked for anew, up to three times as well. */
  async read<T>(file: string, read: (whole: Blob) => Promise<T>): Promise<T> {
    for (let tried = 1; ; tried++) {
      const whole = await this.get(file);
      try {
        return await read(whole);
      } catch (error) {
        this.forget(file);
        if (tried === tries) throw error;
      }
    }
  }

  /** How much of these has arrived, from 0 to 1. */
  share(files: readonly File[]): number {
    const total = files.reduce((sum, { bytes }) => sum + bytes, 0);
    const here = files.reduce((sum, { file, bytes }) => sum + Math.min(bytes, this.arrived.get(file) ?? 0), 0);
    return total ? here / total : 1;
  }

  private goOn(): void {
    const isUrgent = (file: string) => this.urgent.has(file);
    const isFree = !Array.from(this.awaited.keys()).some(isUrgent);
    for (const [file, begin] of this.awaited) if (isFree || isUrgent(file)) begin();
  }

  private forget(file: string): void {
    this.kept.delete(file);
    this.broken.add(file);
  }

  private async fetch(file: string): Promise<Blob> {
    for (let tried = 1; ; tried++) {
      try {
        const isBroken = this.broken.has(file);
        // What the browser's store must not answer needs no version, and some packaged apps find no file by one.
        const address = isBroken ? file.split('?')[0] : file;
        return await fetchWhole(address, isBroken ? 'reload' : 'default', (bytes) => this.arrived.set(file, bytes));
      } catch (error) {
        this.broken.add(file);
        if (tried === tries) throw error;
        await after(pause * tried);
      }
    }
  }
}

/** Works through a list in its order, two at a time. What fails is passed over after a rest: the network may be gone. */
export async function inTurn<T>(list: readonly T[], work: (item: T) => Promise<unknown>): Promise<void> {
  const waiting = list.values();
  const goOn = async () => {
    for (const item of waiting) await work(item).catch(() => after(patience));
  };
  await Promise.all([goOn(), goOn()]);
}

/** A slow network may take as long as it needs. One that has fallen silent is given up. */
async function fetchWhole(address: string, cache: RequestCache, tell: (bytes: number) => void): Promise<Blob> {
  const request = new AbortController();
  let silence: ReturnType<typeof setTimeout> | undefined;
  const wait = () => {
    clearTimeout(silence);
    silence = setTimeout(() => request.abort(), patience);
  };
  wait();
  try {
    const answer = await fetch(address, { cache, signal: request.signal });
    // Safari's engine gives the files of a packaged app the status 0, and calls that no success.
    if ((answer.status && !answer.ok) || !answer.body) throw new Error(`${address}: ${answer.status}`);
    const pieces: Uint8Array<ArrayBuffer>[] = [];
    let bytes = 0;
    const body = answer.body.getReader();
    for (let piece = await body.read(); !piece.done; piece = await body.read()) {
      pieces.push(piece.value);
      bytes += piece.value.length;
      tell(bytes);
      wait();
    }
    return new Blob(pieces);
  } finally {
    clearTimeout(silence);
  }
}
