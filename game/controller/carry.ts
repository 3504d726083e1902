/** What the player carries: a copy of a thing or a character that sticks to the pointer. */
import type { PointData } from 'pixi.js';
import { boundsOf, journey, markOf, rectAround, stageSize } from '../../stage';
import type { Clip } from '../game';
import type { Step } from '../levels/rules';
import { restCursor } from './cursor';
import { thing } from './find-in-scene';
import type { Game } from './game';
import { endHover, inHand, swelling } from './hover';
import { rulesOf, tapsOf } from './open-steps';

const offStage = -300;

/** Between which places on the stage a thing in hand may be held. */
export type Limits = Readonly<Record<'x' | 'y', readonly [least: number, most: number]>>;

/** What isn't in hand waits off the stage, undrawn: in level 4 that is nearly half of all there is to draw. */
export function restCopies(game: Game): void {
  for (const { takes, lifts } of rulesOf(game).steps.flatMap(tapsOf)) {
    const copy = takes ?? lifts;
    if (copy) thing(game, copy).renderable = false;
  }
}

export function pickUp(game: Game, copy: string, step: Step, at: PointData): void {
  const clip = thing(game, copy);
  clip.renderable = true;
  clip.mouseEnabled = false;
  game.dragObject = clip;
  game.taken = { step, by: game.taps[0], limits: limitsFor(clip), hovering: inHand(clip) };
  follow(game, at);
  restCursor(game);
}

/**
 * Where it may go: all of it stays in the picture, even as it hovers, when the pointer leaves the stage or has taken hold of
 * Zuli by her feet.
 */
function limitsFor(clip: Clip): Limits {
  clip.updateLocalTransform();
  const [x, y, width, height] = rectAround([boundsOf(clip) ?? [0, 0, 0, 0]], clip.localTransform);
  const [left, top] = [clip.x - x + swelling, clip.y - y + swelling];
  return {
    x: [left, stageSize.width - width + left - 2 * swelling],
    y: [top, stageSize.height - height + top - 2 * swelling],
  };
}

const within = (at: number, [least, most]: Limits['x']) => Math.max(least, Math.min(at, most));

export function follow({ dragObject, taken, stage }: Game, { x, y }: PointData): void {
  if (!dragObject || !taken) return;
  Object.assign(dragObject, { x: within(x, taken.limits.x), y: within(y, taken.limits.y) });
  taken.hovering.moved = stage.now;
}

/** A finger that comes down elsewhere has the thing come over, too: it may be as large as Zuli. */
export function bring(game: Game, at: PointData): void {
  const { dragObject: held } = game;
  if (!held) return;
  const last = markOf(held);
  held.comeBy(undefined);
  follow(game, at);
  held.comeBy(journey(held, last, markOf(held)));
}

/** Whether a press only goes on with the taps that picked the thing up, and is no drop. */
export const stillPicksUp = ({ taken, taps }: Game): boolean => taken !== undefined && taken.by === taps[0];

/** Takes the copy away: what it stands for has arrived. */
export function park(game: Game): void {
  if (!game.dragObject) return;
  endHover(game, game.dragObject);
  // A quick child puts somebody down who is still on her way into the hand.
  game.dragObject.comeBy(undefined);
  game.dragObject.x = offStage;
  game.dragObject.renderable = false;
  game.dragObject = undefined;
  game.taken = undefined;
  restCursor(game);
}
