/**
 * The device's advertisements. The shell of a packaged app puts its own service at `window.adService` before the game's
 * script runs: the page's load event comes too late. Where there is none, a card takes its place.
 */
export interface AdService {
  /** Asked at the start, and if it isn't there yet, once more when the device is ready. */
  readonly isAvailable: boolean;
  listen(events: AdEvents): void;
  /** Fetches one. `loaded` or `loadFailed` is the answer. */
  prepare(kind: AdKind, request: AdRequest): void;
  isReady(kind: AdKind): Promise<boolean>;
  /**
   * Shows the one that was fetched. `willPresent`, `present` and, once it is closed, `dismissed` follow. With `present` the
   * player has the reward.
   */
  show(kind: AdKind): void;
}

export type AdKind = 'rewardvideo' | 'interstitial';
export type AdEvents = Record<
  'loaded' | 'loadFailed' | 'willPresent' | 'present' | 'dismissed',
  (kind: AdKind) => void
>;

interface AdRequest {
  /** Names the place in the game to the advertising network. */
  unit: string;
  /** Asks for what is fit for children. */
  childDirected: true;
}

/** As they were agreed with the network: publisher, then place. */
export const adUnits: Record<AdKind, string> = {
  rewardvideo: 'tumblewick/reward',
  interstitial: 'tumblewick/pause',
};

declare global {
  interface Window {
    adService?: AdService;
  }
}
