/** Small children tap on and on where they have begun, some with both hands, whatever has come to lie there meanwhile. */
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
  const { now } = game.stage;
  const recent = game.taps.filter(({ tick }) => now - tick <= soon);
  const known = recent.find((taps) => Math.hypot(x - taps.x, y - taps.y) <= near);
  const taps = Object.assign(known ?? { since: now, on: target }, { x, y, tick: now });
  game.taps = [taps, ...recent.filter((other) => other !== taps)];
}

/** Ticks after which whoever still taps where a thing has come to rest means it. */
const inSight = 30;

/** Whether somebody taps on a thing because it is there: it was when the taps began, or had come to rest by then. */
export const isMeant = ({ stage, taps: [last] }: Game, thing: Clip, atRest: number): boolean =>
  last === undefined || last.on === thing || last.since >= atRest || stage.now >= atRest + inSight;
