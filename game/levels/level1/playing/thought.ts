/** A picture in Zuli's thought bubble that tells something and asks for nothing. */
import type { Game } from '../../../game';

export function think(game: Game, picture: 'think' | 'friend'): void {
  const bubble = game.currentStep?.part('bubbleH');
  if (!bubble) return;
  bubble.visible = true;
  bubble.gotoAndPlay(1);
  bubble.part('hint').gotoAndStop(picture);
}
