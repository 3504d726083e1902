/** Small children tap on and on where they have begun, whatever has come to lie there meanwhile. */
import type { Pointer } from '../../stage';
import type { Clip } from '../game';
import type { Game } from './game';

/** Taps that follow each other quickly at one place. */
export interface Taps {
  /** Where and when the last of them was. */
  x: number;
  y: number;
  tick: number;
  /** When they began, and on what. */
  readonly since: number;
  readonly on: Clip | undefined;
}

/** Ticks and stage units from one tap to the next. */
const [soon, near] = [15, 30];

export function noteTap(game: Game, { x, y, target }: Pointer): void {
  const { taps } = game;
  const { now } = game.stage;
  const goesOn = taps && now - taps.tick <= soon && Math.hypot(x - taps.x, y - taps.y) <= near;
  if (goesOn) Object.assign(taps, { x, y, tick: now });
  else game.taps = { x, y, tick: now, since: now, on: target };
}

/** Whether somebody taps on a thing because it is there: it was when the taps began, or had come to rest by then. */
export const isMeant = ({ taps }: Game, thing: Clip, atRest: number): boolean =>
  taps === undefined || taps.on === thing || taps.since >= atRest;
