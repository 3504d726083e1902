/** How loud the game is, worked out from everything that can silence it. Nobody else touches the master volume. */
import type { Game } from './game';

/** Never 0: some players drop a sound that they take for inaudible, and it would not come back. */
const silent = 0.0001;
const underAdvertisement = 0.001;

/** Called whenever one of the reasons changes. */
export function setLoudness(game: Game): void {
  const audible = game.isSound && !standsStill(game);
  game.setMute(!game.inForeground || game.isAdPlaying);
  game.setVolume(!game.active ? silent : game.isAdPlaying ? underAdvertisement : audible ? 1 : silent);
  game.holdEffects(standsStill(game));
}

/** Behind the pause overlay, the hint to turn the device and an advertisement nothing moves, sounds or answers. */
export const standsStill = (game: Game): boolean => game.Paused || game.lockGame === 1 || game.adCovers;
