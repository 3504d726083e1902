/** What the player does for somebody: taps, drops and rubbing. */
import type { PointData } from 'pixi.js';
import type { Change, Step, Tap } from '../levels/rules';
import { bring, park, pickUp, stillPicksUp } from './carry';
import { carryOut } from './change';
import { everyone, seen } from './characters';
import { comeOver, everybody, growIntoHand } from './coming-over';
import { isTapped, leeway, takesDrop, thing } from './find-in-scene';
import type { Game } from './game';
import { setHand, tapsOf } from './open-steps';
import { endWait, withdraw } from './wishes';

/**
 * One press does one thing: it drops what is carried, or taps something that an open step wants. Tells whether it did
 * either.
 */
export function press(game: Game, at: PointData): boolean {
  if (game.levelupDone) return false;
  const last = everybody(game);
  const isAnswer = game.dragObject ? drop(game, at) : tap(game, at);
  if (isAnswer) comeOver(game, last);
  return isAnswer;
}

/** A tap beside everything that is wanted means what is nearest to it: small fingers seldom hit a small thing. */
function tap(game: Game, at: PointData): boolean {
  for (const beside of [0, leeway, 2 * leeway]) {
    for (const step of game.open) {
      const tapped = tapsOf(step).find(({ on }) => isTapped(thing(game, on), at, beside));
      if (!tapped) continue;
      answer(game, step, tapped, at);
      return true;
    }
  }
  return false;
}

function answer(game: Game, step: Step, tapped: Tap, at: PointData): void {
  const { takes, lifts, waits } = tapped;
  const goesOn = takes ? step.drop : waits;
  if (goesOn) game.open = game.open.filter((other) => other !== step);
  else grant(game, step);
  if (takes) game.playSound('clickSound');
  const copy = takes ?? lifts;
  if (copy) pickUp(game, copy, step, at);
  if (takes) growIntoHand(game, thing(game, tapped.on));
  carryOut(game, tapped);
  setHand(game);
}

/** A drop that misses leaves the thing on the pointer. */
function drop(game: Game, at: PointData): boolean {
  bring(game, at);
  if (stillPicksUp(game)) return true;
  const step = game.taken?.step;
  if (!step?.drop || ![step.drop.on].flat().some((name) => takesDrop(thing(game, name), at))) return false;
  park(game);
  fulfil(game, step, step.drop);
  return true;
}

/** Every pointer move over the place counts, wherever the pointer went in between. */
export function rub(game: Game, at: PointData): void {
  const step = game.dragObject && game.open.find(({ rub }) => rub && takesDrop(thing(game, rub.on), at));
  if (!step?.rub) return;
  const { moves, meanwhile = {} } = step.rub;
  carryOut(game, meanwhile);
  game.moveTimer++;
  if (game.moveTimer < moves) return;
  game.moveTimer = 0;
  fulfil(game, step, step.rub);
}

function fulfil(game: Game, step: Step, change: Change): void {
  grant(game, step);
  carryOut(game, change);
  setHand(game);
}

/** Whoever wanted it waits no longer, nor does who waited along. */
function grant(game: Game, step: Step): void {
  game.open = game.open.filter((other) => other !== step);
  for (const who of everyone) {
    if (step[who]) withdraw(game, who);
    else if (step.waitsToo === who) endWait(game, who);
    else continue;
    if (who !== 'mother') game[seen[who]] = false;
  }
}
