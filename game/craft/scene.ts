/** What clips do to the scene that they play in. */
import type { Game, Place } from '../game';

/** Things that were hidden come into view. */
export function show({ currentStep }: Game, ...names: readonly string[]): void {
  for (const name of names) if (currentStep) currentStep.part(name).visible = true;
}

/** A thought bubble opens, in another place if one is told. Its picture only tells something and asks for nothing. */
export function think({ currentStep }: Game, who: 'bubbleH' | 'bubbleF', picture: string, place?: Place): void {
  const bubble = currentStep?.part(who);
  if (!bubble) return;
  Object.assign(bubble, place, { visible: true });
  bubble.gotoAndPlay(1);
  bubble.part('hint').gotoAndStop(picture);
}

interface Flight {
  /** Where it leaves the hand, and how large it is there. */
  from: Place;
  /** As high as this it rises first: over the edge of a table, or a rail. */
  over: number;
  /** How long that takes, and then the fall, in milliseconds. */
  up: number;
  down: number;
}

/** A thing leaves somebody's hand and comes down in its own place. */
export function drops({ currentStep, stage }: Game, name: string, { from, over, up, down }: Flight): void {
  const thing = currentStep?.part(name);
  if (!thing) return;
  const { x, y, scaleX, scaleY } = thing;
  Object.assign(thing, { visible: true, ...from });
  stage.tweens.run(thing, [{ to: { x, scaleX, scaleY }, in: up + down }]);
  stage.tweens.run(thing, [
    { to: { y: over }, in: up, ease: 'out' },
    { to: { y }, in: down, ease: 'in' },
  ]);
}
