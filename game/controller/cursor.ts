/** In a level a drawn hand follows the mouse, in place of the system's own pointer. */
import type { PointData } from 'pixi.js';
import type { Game } from './game';

const offStage = -500;

export function moveCursor(game: Game, { x, y }: PointData): void {
  const hand = game.currentStep?.part('bigHand');
  if (!hand || !game.byMouse || game.dragObject || game.levelupDone) return;
  hand.x = x;
  hand.y = y;
  hand.visible = true;
  game.hideMouse();
}

/** Puts the drawn hand away until the pointer next moves. While something is carried no pointer shows at all. */
export function restCursor(game: Game): void {
  const hand = game.currentStep?.part('bigHand');
  if (hand) {
    hand.visible = false;
    hand.x = offStage;
  }
  if (game.dragObject) game.hideMouse();
  else game.showMouse();
}
