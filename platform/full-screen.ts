/** Full screen, where the browser has it: telephones by one maker have none for pages. */
interface FullScreen {
  readonly isAvailable: boolean;
  readonly isOn: boolean;
  enter(): void;
  leave(): void;
  onChange(listener: (isOn: boolean) => void): void;
  /** The browser refused. */
  onError(listener: () => void): void;
}

export const fullScreen: FullScreen = {
  get isAvailable() {
    return Boolean(document.fullscreenEnabled);
  },
  get isOn() {
    return Boolean(document.fullscreenElement);
  },
  // A refusal also arrives as an event, which is answered there.
  enter: () => void document.documentElement.requestFullscreen?.().catch(() => {}),
  leave: () => void document.exitFullscreen?.().catch(() => {}),
  onChange: (listener) => document.addEventListener('fullscreenchange', () => listener(fullScreen.isOn)),
  onError: (listener) => document.addEventListener('fullscreenerror', listener),
};
