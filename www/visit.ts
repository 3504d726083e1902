/** On the development server an address opens any level at any wish: `/?level=4&ask=h_toy2&seed=7` */
import type { createGame } from '../game/controller';
import { silentHost } from '../game/host';
import { playOn } from '../tools/child';

/** Half an hour of play. */
const patience = 30 * 60 * 30;

/** The level is played up to the wish, so that everything is where it would be. It takes less than a second. */
export function visit({ game, stage }: ReturnType<typeof createGame>, address: URLSearchParams): void {
  const level = Number(address.get('level'));
  const wish = address.get('ask');
  if (!game.levels[level - 1]) {
    if (level) console.warn(`There is no level ${level}.`);
    return;
  }
  const begin = () => {
    game.currentLevel = level;
    game.startGame();
  };
  begin();
  if (!wish) return;
  const isAsked = () =>
    game.open.some(({ baby, mother, friend, way }) => [baby, mother, friend, way].some((asked) => asked === wish));
  const { playSound } = game;
  game.playSound = silentHost.playSound;
  for (let tick = 0; !isAsked() && tick < patience && !game.levelupDone && game.currentLevel === level; tick++) {
    stage.tick();
    playOn(game, tick);
  }
  game.playSound = playSound;
  if (isAsked()) return;
  console.warn(`Nobody asks for '${wish}' in level ${level}.`);
  begin();
}
