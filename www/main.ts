/** Starts Tumblewick: builds the game, shows the title as soon as its pictures are there, and fetches the rest. */
import { createGame } from '../game/controller';
import type { Game } from '../game/game';
import { silentHost } from '../game/host';
import { library } from '../game/library/before-levels';
import { AdCard } from '../platform/ads-card';
import { after } from '../platform/after';
import { bridge } from '../platform/bridge';
import { connection } from '../platform/connection';
import { getMobileOperatingSystem } from '../platform/device';
import { notices } from '../platform/notices';
import { askForLinks, linkButtons } from './AllLinkButtons';
import { initAd } from './ads';
import { drawnCells, sheets, sounds } from './assets';
import { startClock } from './clock';
import { Curtain } from './curtain';
import { files } from './early';
import { inTurn } from './files';
import { layOut } from './layout';
import { LoadingScreen } from './loading';
import { LoadedPictures } from './pictures';
import { followPointer, quietenBrowser } from './pointer';
import { openScreen } from './screen';
import { listen, type Shell, shellOf } from './shell';
import { SoundPlayer } from './sounds';

declare global {
  interface Window {
    game: Game & Shell;
  }
}

const element = (id: string) => document.getElementById(id) as HTMLElement;
const container = element('container');
const overlay = element('blackpatch');

quietenBrowser(container);
const loading = new LoadingScreen(container, element('progress_count'));
const screen = await openScreen(element('canvas') as HTMLCanvasElement);
const pictures = new LoadedPictures(sheets, drawnCells, files, (sheet) => screen.keep(sheet));
screen.onForgotten(
  () => loading.cover(),
  async () => {
    await pictures.restore();
    // It may be lost before the game is there.
    window.game?.resizeCanvas();
  },
);
const player = new SoundPlayer(sounds, files);

const wanted = new URLSearchParams(import.meta.hot && location.search);
const play = createGame(
  {
    ...silentHost,
    playSound: player.playSound,
    setVolume: player.setVolume,
    setMute: player.setMute,
    holdEffects: player.holdEffects,
    showMouse: () => container.classList.remove('no-pointer'),
    hideMouse: () => container.classList.add('no-pointer'),
    showBlackPatch: (value) => {
      overlay.hidden = value === 1;
    },
  },
  { library, pictures, fault: reportOnce() },
  { seed: Number(wanted.get('seed') ?? Date.now()) },
);
const { game, stage, tick, sceneAhead } = play;
Object.assign(game, getMobileOperatingSystem(navigator.userAgent), linkButtons(game));
void askForLinks().then((showLink = true) => Object.assign(game, { showLink }));
window.adService ??= new AdCard(element('card'), connection);
initAd(game, { service: window.adService, connection, notices, onReady: bridge.onReady });

const curtain = new Curtain(game, sceneAhead, pictures, files, loading);
const isOpen = () => curtain.follow() && screen.isReady;
const draw = () => {
  if (isOpen()) screen.draw(stage.root);
};
followPointer(element('animation_container'), game);
window.game = Object.assign(game, shellOf(game, layOut(game, screen, container, draw), pictures));
listen(window.game);
await Promise.all([curtain.openFor('Welcome'), loadFonts()]);
game.start();
if (import.meta.hot) (await import('./visit')).visit(play, wanted);
connection.onOnline(fetchRest);
let drawn = -1;
// The rest of the script waits until the title is in sight. A hidden page draws none.
await Promise.race([
  after(1_000),
  new Promise((goOn) =>
    startClock(
      () => isOpen() && tick(),
      () => {
        // Behind the pause and the hint to turn the device nothing moves.
        if (!isOpen() || stage.now === drawn) return;
        draw();
        loading.end();
        if (drawn < 0) {
          setTimeout(goOn);
          setTimeout(fetchRest);
        }
        drawn = stage.now;
      },
    ),
  ),
]);

/** All that the title could do without comes once it is in sight, in the order in which it will be needed. */
function fetchRest() {
  // Some pictures are only known by name: no scene shows them.
  const shown = sheets.filter(({ scenes }) => scenes.length);
  void inTurn(shown, ({ file }) => files.get(file));
  void player.prepare();
}

/** Lettering is painted once, so its fonts have to be there before. Without them another font serves. */
async function loadFonts() {
  const fonts = ['400 1em "Baloo 2"', '700 1em "Baloo 2"', '1em Pacifico'];
  const loaded = Promise.all(fonts.map((font) => document.fonts.load(font)));
  // A browser may wait for one for ever.
  await Promise.race([loaded, after(10_000)]).catch(() => {});
}

/** A mistake in a clip may show on every tick. */
function reportOnce() {
  const reported = new Set<string>();
  return (message: string) => {
    if (!reported.has(message)) console.warn(message);
    reported.add(message);
  };
}
