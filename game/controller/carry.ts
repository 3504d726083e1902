/** What the player carries: a copy of a thing or a character that sticks to the pointer. */
import type { PointData } from 'pixi.js';
import type { Game } from '../game';
import type { Step } from '../levels/rules';
import { restCursor } from './cursor';
import { thing } from './scene';

const offStage = -300;

export function pickUp(game: Game, copy: string, step: Step, at: PointData): void {
  const clip = thing(game, copy);
  clip.visible = true;
  clip.mouseEnabled = false;
  game.dragObject = clip;
  game.carriedFor = step;
  follow(game, at);
  restCursor(game);
}

export function follow({ dragObject }: Game, { x, y }: PointData): void {
  if (dragObject) Object.assign(dragObject, { x, y });
}

/** Takes the copy away: what it stands for has arrived. */
export function park(game: Game): void {
  if (!game.dragObject) return;
  game.dragObject.x = offStage;
  game.dragObject = undefined;
  game.carriedFor = undefined;
  restCursor(game);
}
