/** When advertisements load and show. What they do to the game's sound, the game works out itself. */
import type { Clip, Game } from '../game/game';
import type { Host } from '../game/host';
import { type AdEvents, type AdKind, type AdService, adUnits } from '../platform/ads';
import type { Connection } from '../platform/connection';
import type { Notices } from '../platform/notices';

interface Devices {
  service: AdService;
  connection: Connection;
  notices: Notices;
  /** When the device is ready, or at once if it is already. */
  onReady(listener: () => void): void;
}

/** Must come before the title, which asks for the first video. */
export function initAd(game: Game, devices: Devices): void {
  const { service, connection, notices, onReady } = devices;
  connection.onOffline(() => void notices.tell('Turn on Data/Wi-Fi!', 'OK', () => !connection.isOnline));
  connection.onOnline(() => void (game.gameStarted && notices.tell('Connected', 'Done', seconds.short)));
  const ads = new Advertisements(game, devices);
  const begin = () => {
    try {
      if (!service.isAvailable) return false;
      service.listen(ads);
    } catch (error) {
      report(error);
      return false;
    }
    game.stage.onPointer('press', game.root, ads.touched);
    Object.assign(game, { loadAd: ads.loadAd, playAd: ads.playAd });
    return true;
  };
  if (begin()) return;
  onReady(() => {
    if (!begin()) void notices.block('The advertising plugin is not ready');
    // The title has asked in vain.
    else if (game.gameStarted) ads.loadAd('rewardvideo', false);
  });
}

/** The service is somebody else's: whatever it throws means that no advertisement comes. */
const report = (error: unknown) => console.warn('The advertising service has failed.', error);

const seconds = { short: 2, long: 4 };

/** 'asked': it was told to show and has not answered yet; 'coming': it says that it will show. */
type State = 'none' | 'loading' | 'loaded' | 'asked' | 'coming' | 'shown';
const covers = (state: State) => state === 'coming' || state === 'shown';
const isUnderWay = (state: State) => state === 'asked' || covers(state);

/** Milliseconds after which a state that leads nowhere is given up. */
const patience: Partial<Record<State, number>> = { loading: 30_000, asked: 5_000, coming: 5_000 };
/** An interstitial that takes longer, in milliseconds, would break into whatever has begun by then. */
const interstitialPatience = 2_000;
/** Milliseconds in which a finger may still mean the game that an advertisement has just covered. */
const reaction = 2_000;

/** Whoever names a kind may write it in capitals. What becomes of kinds that the game never asks for is not its business. */
const ofOurs =
  <Rest extends unknown[]>(act: (kind: AdKind, ...rest: Rest) => void) =>
  (named: string, ...rest: Rest): void => {
    const kind = `${named}`.toLowerCase();
    if (Object.hasOwn(adUnits, kind)) act(kind as AdKind, ...rest);
  };

class Advertisements implements AdEvents, Pick<Host, 'loadAd' | 'playAd'> {
  private readonly states: Record<AdKind, State> = { rewardvideo: 'none', interstitial: 'none' };
  private readonly timers: Partial<Record<AdKind, ReturnType<typeof setTimeout>>> = {};
  /** What the player wanted by the last one. */
  private actionOnClose: Parameters<Host['playAd']>[1] | undefined;
  /** The locked panel that waits for a video: it shows as soon as it has loaded. */
  private waiting: Clip | undefined;
  private asksForInternet = false;
  /** When the last one began to show. */
  private shownAt = 0;

  constructor(
    private readonly game: Game,
    private readonly devices: Devices,
  ) {}

  loadAd = ofOurs((kind, autoShow: boolean) => {
    if (autoShow) this.waiting = this.game.levelUp;
    if (this.states[kind] !== 'none') return;
    this.turn(kind, 'loading');
    this.ask(kind, (service) => service.prepare(kind, { unit: adUnits[kind], childDirected: true }));
  });

  playAd = ofOurs((kind, close: Parameters<Host['playAd']>[1]) => {
    if (Object.values(this.states).some(isUnderWay)) return;
    this.actionOnClose = close;
    if (kind === 'interstitial') this.playInterstitial().catch(report);
    else if (this.states[kind] === 'loaded') this.show(kind);
    else if (close !== 'levelup') return;
    else if (this.devices.connection.isOnline) this.fetchReward(false);
    else void this.startInternet();
  });

  loaded = ofOurs((kind) => {
    this.turn(kind, 'loaded');
    if (kind === 'interstitial') this.loadAd('rewardvideo', false);
    else if (this.waiting && this.waiting === this.game.levelUp) this.show(kind);
  });

  loadFailed = ofOurs((kind) => this.turn(kind, 'none'));

  willPresent = ofOurs((kind) => this.turn(kind, 'coming'));

  present = ofOurs((kind) => {
    this.turn(kind, 'shown');
    this.shownAt = Date.now();
    if (kind === 'rewardvideo' && this.actionOnClose === 'levelup') this.game.levelupLockUnlock();
  });

  dismissed = ofOurs((kind) => {
    if (!isUnderWay(this.states[kind])) return;
    this.turn(kind, 'none');
    const { currentLevel, maxLevel } = this.game;
    const isLast = kind === 'rewardvideo' && this.actionOnClose === 'levelup' && currentLevel === maxLevel;
    this.loadAd(isLast ? 'interstitial' : 'rewardvideo', false);
  });

  /** Whoever can touch the game sees no advertisement any more, even if its end was never reported. */
  touched = (): void => {
    if (Date.now() < this.shownAt + reaction) return;
    for (const kind in this.states) if (this.states[kind as AdKind] === 'shown') this.dismissed(kind as AdKind);
  };

  private show(kind: AdKind): void {
    this.waiting = undefined;
    this.turn(kind, 'asked');
    this.ask(kind, (service) => service.show(kind));
  }

  private ask(kind: AdKind, request: (service: AdService) => unknown): void {
    const answer = async () => request(this.devices.service);
    answer().catch((error) => {
      report(error);
      this.loadFailed(kind);
    });
  }

  private async playInterstitial(): Promise<void> {
    const tapped = Date.now();
    const isReady = await this.devices.service.isReady('interstitial');
    if (isReady && Date.now() - tapped < interstitialPatience) this.show('interstitial');
  }

  private fetchReward(autoShow: boolean): void {
    void this.devices.notices.tell('Reward is loading...', 'Dismiss', seconds.long);
    this.loadAd('rewardvideo', autoShow);
  }

  /** Asks for a network while the locked panel stands without one. Then the video is fetched, and shows by itself. */
  private async startInternet(): Promise<void> {
    if (this.asksForInternet) return;
    this.asksForInternet = true;
    const { connection, notices } = this.devices;
    const panel = this.game.levelUp;
    const isWanted = () => this.game.levelUp === panel && !connection.isOnline;
    while (isWanted()) await notices.tell('Internet is required to fetch you the reward', 'Ok', isWanted);
    this.asksForInternet = false;
    if (this.game.levelUp === panel) this.fetchReward(true);
  }

  private turn(kind: AdKind, state: State): void {
    clearTimeout(this.timers[kind]);
    this.states[kind] = state;
    const limit = patience[state];
    if (limit) this.timers[kind] = setTimeout(() => this.turn(kind, 'none'), limit);
    const states = Object.values(this.states);
    if (states.some(covers)) this.game.adShows();
    else if (states.some(isUnderWay)) this.game.adComes();
    else this.game.adEnds();
  }
}
