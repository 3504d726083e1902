/**
 * Full screen, where the browser has it: telephones by one maker have none for pages. The game never asks for it; the
 * shell of the packaged app, or another script of the page, may.
 */
export const fullScreen = {
  onChange: (listener: (isOn: boolean) => void) =>
    document.addEventListener('fullscreenchange', () => listener(Boolean(document.fullscreenElement))),
  /** The browser refused. */
  onError: (listener: () => void) => document.addEventListener('fullscreenerror', listener),
};
