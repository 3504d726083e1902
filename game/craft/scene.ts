/** What clips do to the scene that they play in. */
import type { Game } from '../game';

/** Things that were hidden come into view. */
export function show({ currentStep }: Game, ...names: readonly string[]): void {
  for (const name of names) if (currentStep) currentStep.part(name).visible = true;
}
