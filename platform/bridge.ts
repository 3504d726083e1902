/** The shell of the packaged app. In a browser there is none, and nothing here ever happens. */
export interface Bridge {
  onReady(listener: () => void): void;
  /** The app leaves the foreground, or comes back to it. */
  onPause(listener: () => void): void;
  onResume(listener: () => void): void;
}

const on = (event: string) => (listener: () => void) => document.addEventListener(event, listener);

export const bridge: Bridge = { onReady: on('deviceready'), onPause: on('pause'), onResume: on('resume') };
