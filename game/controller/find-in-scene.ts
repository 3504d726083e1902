/** Finds things in the scene that is played, and tells which of them a finger meets. */
import type { PointData } from 'pixi.js';
import { boundsOf, draws, drawsNear, toLocal } from '../../stage';
import type { Clip } from '../game';
import type { Game } from './game';

/** How far beside a thing a drop still lands on it, in stage units. A tap may be twice as far off: fingers are small. */
export const leeway = 12;

/** A thing by its name in the scene, or a part of it by a path such as 'sleepzuli.paper1'. */
export function thing(game: Game, path: string): Clip {
  let clip = game.currentStep as Clip;
  for (const name of path.split('.')) clip = clip.part(name);
  return clip;
}

/** Whether a tap at this point, or so far beside it, means the thing, whatever lies in front of it. */
export const isTapped = (clip: Clip, at: PointData, beside = 0): boolean =>
  isSeen(clip) && (beside ? drawsNear(clip, at, beside) : draws(clip, at));

/** Whether a thing that can be taken is in its place. */
export const isThere = (clip: Clip): boolean => isSeen(clip) && boundsOf(clip) !== undefined;

function isSeen(clip: Clip): boolean {
  for (let up: Clip['parent'] | Clip = clip; up; up = up.parent) if (!up.visible || !up.alpha) return false;
  return clip.onDisplay;
}

/** Whether something let go here lands on the thing. Where a character is still to appear, all of her place counts. */
export const takesDrop = (clip: Clip, at: PointData): boolean =>
  drawsNear(clip, at, leeway) || (!clip.visible && liesIn(clip, at));

function liesIn(clip: Clip, at: PointData): boolean {
  const figure = clip.symbol.bounds ?? boundsOf(clip);
  if (!figure) return false;
  const [x, y, width, height] = figure;
  const point = toLocal(clip, at);
  const [spareX, spareY] = [leeway / Math.abs(clip.scaleX), leeway / Math.abs(clip.scaleY)];
  return (
    point.x >= x - spareX && point.x <= x + width + spareX && point.y >= y - spareY && point.y <= y + height + spareY
  );
}
