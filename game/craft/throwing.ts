/** Things that leave somebody's hand and come down in their own place in the scene. */
import type { Game } from '../game';

interface Flight {
  /** Where it leaves the hand, and how large it is there. */
  from: { x: number; y: number; scaleX?: number; scaleY?: number };
  /** As high as this it rises first: over the edge of a table, or a rail. */
  over: number;
  /** How long that takes, and then the fall, in milliseconds. */
  up: number;
  down: number;
}

export function drops(game: Game, name: string, { from, over, up, down }: Flight): void {
  const thing = game.currentStep?.part(name);
  if (!thing) return;
  const { x, y, scaleX, scaleY } = thing;
  Object.assign(thing, { visible: true, ...from });
  game.stage.tweens.run(thing, [{ to: { x, scaleX, scaleY }, in: up + down }]);
  game.stage.tweens.run(thing, [
    { to: { y: over }, in: up, ease: 'out' },
    { to: { y }, in: down, ease: 'in' },
  ]);
}
