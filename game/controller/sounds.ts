/** Slots for sounds that somebody else may have to end. */
import { type SoundSlot, soundSlots } from '../game';
import type { Playing } from '../host';
import type { Tune } from '../levels/rules';
import type { Game } from './game';

const slots = Object.keys(soundSlots) as SoundSlot[];

const isTune = (slot: SoundSlot): slot is Tune[0] => slot.endsWith('MSC');
export const tunes = slots.filter(isTune);

/** However a slot is filled, the sound that it held ends. */
export function addSlots(game: Game): void {
  for (const slot of slots) {
    let held: Playing | undefined;
    Object.defineProperty(game, slot, {
      enumerable: true,
      get: () => held,
      set(playing: Playing | undefined) {
        if (playing !== held) held?.stop();
        held = playing;
      },
    });
  }
}

export function startSound(game: Game, slot: SoundSlot, loop?: number | boolean): Playing {
  endSound(game, slot);
  const playing = game.playSound(soundSlots[slot], loop);
  game[slot] = playing;
  return playing;
}

export function endSound(game: Game, slot: SoundSlot): void {
  game[slot] = undefined;
}

/** Nothing of a scene that has gone can be heard. Tunes go on, and so does the fanfare of the level-complete panel. */
export function endEffects(game: Game): void {
  for (const slot of slots) if (!isTune(slot) && slot !== 'levelupSND') endSound(game, slot);
}
