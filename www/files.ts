/** Fetches the game's files, each up to three times. */

/** How often a file is asked for, how long a try may take and how long to wait after a failed one, in milliseconds. */
const tries = 3;
const patience = 60_000;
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
      const answer = await fetch(address, { cache: tried > 1 ? 'reload' : cache, signal: timeLimit() });
      if (!answer.ok) throw new Error(`${address}: ${answer.status}`);
      return await read(answer);
    } catch (error) {
      if (tried === tries) throw error;
      await new Promise((resolve) => setTimeout(resolve, pause * tried));
    }
  }
}

const timeLimit = () => AbortSignal.timeout?.(patience);
