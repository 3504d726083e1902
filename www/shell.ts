/**
 * What the device and the shell of the packaged app report to the game. The shell, and other scripts of the page, know
 * all this by the names here, on `window.game`.
 */
import type { Game } from '../game/game';
import { library } from '../game/library/before-levels';
import { after } from '../platform/after';
import { bridge } from '../platform/bridge';
import { getMobileOperatingSystem } from '../platform/device';
import { fullScreen } from '../platform/full-screen';
import { notices } from '../platform/notices';
import { stageSize, ticksPerSecond } from '../stage';
import { sheets, sounds } from './assets';
import type { Layout } from './layout';
import type { LoadedPictures } from './pictures';

export type Shell = ReturnType<typeof shellOf>;

export function shellOf(game: Game, layout: Layout, pictures: LoadedPictures) {
  const element = (id: string) => document.getElementById(id) as HTMLElement;
  const overlay = element('blackpatch');
  const { startGame } = game;
  return {
    /** While the title comes, the clips of levels are still being worked out. */
    async startGame() {
      while (!library.Level1) await after(50);
      startGame();
    },
    onDeviceReady: sends('deviceready', () => !window.reported?.ready),
    onOffline: sends('offline', () => !window.reported?.offline),
    onOnline: sends('online', () => window.reported?.offline),
    onPause: game.appPaused,
    onResume: game.appResumed,
    handleVisibilityChange: () => (document.hidden ? game.pageHidden() : game.pageShown()),
    /** Any finger that is lifted ends the pause, also one that has slipped and would be no click. */
    onTap() {
      if (overlay.hidden) return;
      game.playSound('clickSound');
      game.callUnpause();
    },

    /** By the last number: 1 keeps the stage's shape, 2 fills the page with it, 3 stretches it. */
    makeResponsive: (_isResponsive: boolean, _dimensions: string, _isScaled: boolean, scaling: 1 | 2 | 3) =>
      layout.makeResponsive((['fit', 'fill', 'stretch'] as const)[scaling - 1]),
    resizeCanvas: layout.resizeCanvas,
    getMobileOperatingSystem: () => void Object.assign(game, getMobileOperatingSystem(navigator.userAgent)),

    exportRoot: game.root,
    lib: Object.assign(library, {
      ssMetadata: [],
      properties: { ...stageSize, fps: ticksPerSecond, color: '#FFFFFF', opacity: 1, manifest: [], preloads: [] },
    }),
    images: pictures.all,
    manifest: sheets.flatMap(({ file, pictures }) => Object.keys(pictures).map((id) => ({ id, src: file }))),
    sound_manifest: Object.entries(sounds).map(([id, { file }]) => ({ id, src: file })),

    gameName: 'tumblewick',
    isInstantGames: false,
    gameContainer: element('container'),
    anim_container: element('animation_container'),
    canvas: element('canvas'),
    preloader_zuliContainer: element('preloader_zuli'),
    progress_count: element('progress_count'),
    portraitDiv: element('portraitHint'),
  };
}

/** For a shell that calls the game by name instead of sending the event. Nobody is told twice. */
const sends = (event: string, isNews: () => boolean | undefined) => () => {
  // A shell that hears the event itself may pass it on by name: then it is on its way already. What the browser
  // tells the window is not.
  const isOnItsWay = window.event?.type === event && window.event.target === document;
  if (isNews() && !isOnItsWay) document.dispatchEvent(new Event(event));
};

export function listen(game: Game & Shell): void {
  game.gameContainer.addEventListener('pointerup', game.onTap);
  document.addEventListener('visibilitychange', game.handleVisibilityChange);
  if (document.hidden) game.handleVisibilityChange();
  bridge.onReady(() => {
    bridge.onPause(game.appPaused);
    bridge.onResume(game.appResumed);
    clearStorage();
  });
  fullScreen.onChange((isOn) => {
    if (game.detectDevice === 'IOS') return;
    game.fullScreenMode = isOn;
    game.makeResponsive(true, 'both', true, isOn ? 3 : 1);
    game.toogleFullScreenBtn();
  });
  fullScreen.onError(() => void notices.block('Please try after sometime'));
}

/** In the packaged app the storage is the game's own. On a website others keep theirs there. */
function clearStorage(): void {
  try {
    localStorage.clear();
  } catch {
    // It is blocked: then there is nothing in it.
  }
}
