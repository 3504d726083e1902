/** What the page and the device report, and the pause that follows from it. */
import type { Events } from '../game';
import { restCursor } from './cursor';
import type { Game } from './game';
import { playTune } from './music';
import { setLoudness } from './volume';

const overlay = { shown: 2, hidden: 1 };

export function eventsOf(game: Game): Omit<Events, 'levelupLockUnlock'> {
  const note = (news: Partial<Game>) => {
    Object.assign(game, news);
    setLoudness(game);
    game.showBlackPatch(game.Paused && !game.lockGame ? overlay.shown : overlay.hidden);
  };
  /** Only a running level needs the overlay; elsewhere silence is enough. */
  const callPause = () => {
    if (!game.currentStep || game.levelupDone || game.Paused) return;
    restCursor(game);
    note({ Paused: true });
  };
  const away = (news: Partial<Game>) => {
    note(news);
    if (!game.isAdPlaying && !game.lockGame) callPause();
  };

  return {
    start() {
      if (game.gameStarted) return;
      note({ gameStarted: true });
      // Half as loud as later on: the title finds it playing, and leaves it as it is.
      playTune(game, ['welcomeMSC', 0.5]);
      game.createWelcome();
    },
    appPaused: () => away({ inForeground: false }),
    appResumed: () => note({ inForeground: true }),
    pageHidden: () => away({ pageVisible: false }),
    pageShown: () => note({ pageVisible: true }),
    turned: (upright) => note({ lockGame: upright ? 1 : undefined, gameMode: upright ? 'portrait' : 'landscape' }),
    pointedBy(pointer) {
      const byMouse = pointer === 'mouse';
      if (game.byMouse === byMouse) return;
      game.byMouse = byMouse;
      restCursor(game);
    },
    adComes: () => note({ isAdPlaying: true, adCovers: false }),
    adShows: () => note({ isAdPlaying: true, adCovers: true }),
    adEnds: () => note({ isAdPlaying: false, adCovers: false }),
    callPause,
    /** Whoever taps sees the game, even if nobody has reported that it is back. */
    callUnpause: () => note({ Paused: false, inForeground: true, pageVisible: true }),
  };
}
