/** One tune plays at a time. */
import type { Tune } from '../levels/rules';
import type { Game } from './game';
import { endSound, startSound, tunes } from './sounds';

/** Ends whatever else plays. A tune that plays already goes on where it is. */
export function playTune(game: Game, [tune, loudness]: Tune): void {
  stopTunes(game, tune);
  if (!game[tune]) startSound(game, tune, true).volume = loudness;
}

export function stopTunes(game: Game, except?: Tune[0]): void {
  for (const tune of tunes) if (tune !== except) endSound(game, tune);
}
