import type { Sound } from './sound';
import type { SoundId } from './sound-ids';

type Sounds = Partial<Record<SoundId, Sound>>;

/** All sounds, by who makes them. Each family loads by itself, so that a mistake in one leaves the others audible. */
export const families = {
  tunes: async (): Promise<Sounds> => (await import('./tunes/index')).tunes,
  voices: async (): Promise<Sounds> => (await import('./voices/index')).voices,
  effects: async (): Promise<Sounds> => (await import('./effects/index')).effects,
};

export type Family = keyof typeof families;
