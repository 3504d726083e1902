/** One tune plays at a time. */
import type { Tune } from '../levels/rules';
import type { Game } from './game';
import { endSound, startSound } from './sounds';

type TuneSlot = Tune[0];

const tunes: readonly TuneSlot[] = [
  'welcomeMSC',
  'winMSC',
  'ingame1MSC',
  'ingame2MSC',
  'ingame3MSC',
  'ingame4MSC',
  'ingame5MSC',
];

/** Ends whatever else plays. A tune that plays already goes on where it is. */
export function playTune(game: Game, [tune, loudness]: Tune): void {
  stopTunes(game, tune);
  if (!game[tune]) startSound(game, tune, true).volume = loudness;
}

export function stopTunes(game: Game, except?: TuneSlot): void {
  for (const tune of tunes) if (tune !== except) endSound(game, tune);
}
