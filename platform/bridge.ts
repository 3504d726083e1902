/** The shell of the packaged app. In a browser there is none, and nothing here ever happens. */

declare global {
  interface Window {
    /** What the shell had to say before the game's script was there to hear it. */
    reported?: { ready: boolean; away: boolean; offline: boolean };
  }
}

/** Whoever comes too late for an event is told at once. */
const on = (event: string, isPast: () => boolean | undefined) => (listener: () => void) => {
  document.addEventListener(event, listener);
  if (isPast()) listener();
};

export const bridge = {
  // Some shells tell it by themselves to whoever comes late. Nobody is told twice.
  onReady: (listener: () => void) =>
    window.reported?.ready ? listener() : document.addEventListener('deviceready', listener, { once: true }),
  /** The app leaves the foreground, or comes back to it. */
  onPause: on('pause', () => window.reported?.away),
  onResume: on('resume', () => false),
  /** The network goes, or comes back. */
  onOffline: on('offline', () => window.reported?.offline),
  onOnline: on('online', () => false),
};
