import { parentPort } from 'node:worker_threads';
import { type Family, families } from '../index';
import { type SoundId, sounds } from '../sound-ids';
import { master } from './master';

/** Renders the sounds that the build asks for, one after another. */
parentPort?.on('message', async ({ family, id }: { family: Family; id: SoundId }) => {
  try {
    const sound = (await families[family]())[id];
    if (!sound) throw new Error(`is missing from audio/${family}/index.ts`);
    const made = await master(sound, sounds[id].ticks);
    parentPort?.postMessage({ id, ...made }, made.channels.map(({ buffer }) => buffer) as ArrayBuffer[]);
  } catch (error) {
    parentPort?.postMessage({ id, error: error instanceof Error ? error.message : String(error) });
  }
});

// Sounds are loaded when they are asked for, and the loader goes when this file has run: so it doesn't end by itself.
await new Promise(() => {});
