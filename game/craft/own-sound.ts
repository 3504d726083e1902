/** Props that sound fall silent by themselves when they come to rest. */
import type { SoundSlot } from '../game';
import type { Script } from './symbol';

/** Ends the sound of a prop that stands in the scene. Its copies, in thought bubbles and clips, leave the sound alone. */
export const fallSilent =
  (slot: SoundSlot): Script =>
  ({ self, game }) => {
    if (self.parent === game.currentStep) game.endSound(slot);
  };
