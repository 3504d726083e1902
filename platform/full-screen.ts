/**
 * Full screen, where the browser has it: telephones by one maker have none for pages. The game never asks for it; the
 * shell of the packaged app, or another script of the page, may.
 */
interface FullScreen {
  onChange(listener: (isOn: boolean) => void): void;
  /** The browser refused. */
  onError(listener: () => void): void;
}

export const fullScreen: FullScreen = {
  onChange: (listener) =>
    document.addEventListener('fullscreenchange', () => listener(Boolean(document.fullscreenElement))),
  onError: (listener) => document.addEventListener('fullscreenerror', listener),
};
