/** What the page and the device do for the game. In tests a silent host stands in. */
import type { SoundId } from '../audio/sound-ids';
import type { AdKind } from '../platform/ads';

/** One playing of a sound. Stopping one that has ended is harmless. */
export interface Playing {
  stop(): void;
  /** 0 to 1; the master volume multiplies it. */
  volume: number;
}

export interface Host {
  playSound(id: SoundId, loop?: number | boolean): Playing;
  /** The master volume; silence is a tiny volume, never 0. */
  setVolume(volume: number): void;
  setMute(muted: boolean): void;
  /** Holds the effect sounds where they are while the game is paused; tunes and clicks are not effects. */
  holdEffects(held: boolean): void;

  showMouse(): void;
  hideMouse(): void;
  /** The pause overlay: 1 hides it, anything else shows it. */
  showBlackPatch(value: number): void;

  loadAd(type: AdKind, autoShow: boolean): void;
  /** Shows an advertisement if one is ready; `close` tells what the player wanted by it. */
  playAd(type: AdKind, close: 'levelup' | 'welcome'): void;

  /** Sets up the link bar of the current screen. */
  allBtnName(): void;
  allBtnLinks(button: string): void;
  toogleFullScreenBtn(): void;
}

const nothing = () => {};

/** A device without sound, advertisements or links. */
export const silentHost: Host = {
  playSound: () => ({ stop: nothing, volume: 1 }),
  setVolume: nothing,
  setMute: nothing,
  holdEffects: nothing,
  showMouse: nothing,
  hideMouse: nothing,
  showBlackPatch: nothing,
  loadAd: nothing,
  playAd: nothing,
  allBtnName: nothing,
  allBtnLinks: nothing,
  toogleFullScreenBtn: nothing,
};
