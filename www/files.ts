/** Fetches the game's files, each up to three times. */

/** How often a file is asked for. In milliseconds, how long nothing may arrive, and the rest after a failed try. */
const tries = 3;
const patience = 30_000;
const pause = 700;

/** Gives what `read` makes of the file. Throws when the file does not come, or can't be read, three times over. */
export async function fetchFile<T>(
  address: string,
  read: (answer: Response) => Promise<T>,
  cache: RequestCache = 'default',
): Promise<T> {
  for (let tried = 1; ; tried++) {
    try {
      // A broken copy in the browser's store must not answer the next try.
      return await read(await fetchWhole(address, tried > 1 ? 'reload' : cache));
    } catch (error) {
      if (tried === tries) throw error;
      await new Promise((resolve) => setTimeout(resolve, pause * tried));
    }
  }
}

/** A slow network may take as long as it needs. One that has fallen silent is given up. */
async function fetchWhole(address: string, cache: RequestCache): Promise<Response> {
  const request = new AbortController();
  let silence: ReturnType<typeof setTimeout> | undefined;
  const wait = () => {
    clearTimeout(silence);
    silence = setTimeout(() => request.abort(), patience);
  };
  wait();
  try {
    const answer = await fetch(address, { cache, signal: request.signal });
    if (!answer.ok || !answer.body) throw new Error(`${address}: ${answer.status}`);
    const pieces: Uint8Array<ArrayBuffer>[] = [];
    const body = answer.body.getReader();
    for (let piece = await body.read(); !piece.done; piece = await body.read()) {
      pieces.push(piece.value);
      wait();
    }
    return new Response(new Blob(pieces));
  } finally {
    clearTimeout(silence);
  }
}
