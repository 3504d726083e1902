import fs from 'node:fs';
import path from 'node:path';
import type { Browser, Page } from 'playwright-core';
import { afterAll, beforeAll, describe, expect, test } from 'vitest';
import { families } from '../../audio/index';
import { seeded } from '../../audio/random';
import { rate, type Sound, ticksPerSecond } from '../../audio/sound';
import { type SoundId, soundFile, soundIds, sounds } from '../../audio/sound-ids';
import { loudness, peak, toDecibels } from '../../audio/studio/loudness';
import { headroom, type SoundEntry } from '../../audio/studio/master';
import { openBrowser } from '../../tools/browser';

const built = path.resolve(import.meta.dirname, '../../built');
const tick = rate / ticksPerSecond;

const made: Partial<Record<SoundId, Sound>> = Object.assign(
  {},
  ...(await Promise.all(Object.values(families).map((load) => load()))),
);

describe('the sources', () => {
  const render = async (id: SoundId) => (await made[id]!.render()) as Float32Array;

  test('make every sound as long as its animation, and a loop where the game loops it', () => {
    const asMade = soundIds.map((id) => [id, Math.round((made[id]?.seconds ?? 0) * ticksPerSecond), made[id]?.loop]);
    expect(asMade).toEqual(soundIds.map((id) => [id, sounds[id].ticks, sounds[id].loop]));
  });

  test.each(['levelUpSound', 'paperDropSound', 'laughSound'] as const)(
    'give %s the same way each time',
    async (id) => {
      const [one, other] = [await render(id), await render(id)];
      expect(Buffer.from(one.buffer).equals(Buffer.from(other.buffer))).toBe(true);
    },
    30_000,
  );

  test.each([
    ['appearSound', [0, 4, 8, 12, 16]],
    ['bellSound', [0, 10]],
    ['clapSound', [5, 16, 27, 38]],
    ['doorOpenSound', [0]],
    ['eatSound', [0, 10, 20, 30, 40, 50]],
    ['sauceSound', [0]],
    ['scareSound', [0]],
  ] as const)('let %s strike when the picture does, on ticks %j', async (id, strikes) => {
    const sound = await render(id);
    const loudest = peak([sound]);
    for (const strike of strikes) {
      const now = peak([sound.subarray(strike * tick, (strike + 1.5) * tick)]);
      expect(now, `on tick ${strike}`).toBeGreaterThan(loudest / 4);
    }
  });

  test('sound the fanfare in C: some bells ring in another key than they are played', async () => {
    const fanfare = await render('levelUpSound');
    for (const [from, to] of [
      [0, 4],
      [4, 8],
      [8, 12],
      [12, 16],
      [17, 29],
    ]) {
      const heard = pitchClasses(fanfare.subarray(from * tick, to * tick));
      expect(heard.C + heard.E + heard.G, `on ticks ${from} to ${to}`).toBeGreaterThan(0.8);
    }
  });
});

/** How much of a sound belongs to each note of the scale, in whichever octave; all together are 1. */
function pitchClasses(samples: Float32Array): Record<string, number> {
  const names = ['C', 'C#', 'D', 'D#', 'E', 'F', 'F#', 'G', 'G#', 'A', 'A#', 'B'];
  const energies = names.map(() => 0);
  for (let hz = 250; hz < 6000; hz += 8) {
    const turn = (2 * Math.PI * hz) / rate;
    let [last, older] = [0, 0];
    for (const [i, sample] of samples.entries()) {
      const fade = 1 - Math.cos((2 * Math.PI * i) / samples.length);
      [last, older] = [fade * sample + 2 * Math.cos(turn) * last - older, last];
    }
    energies[Math.round(12 * Math.log2(hz / 440) + 69) % 12] +=
      last * last + older * older - 2 * Math.cos(turn) * last * older;
  }
  const all = energies.reduce((sum, energy) => sum + energy);
  return Object.fromEntries(names.map((name, i) => [name, energies[i] / all]));
}

describe('the built files, decoded by a browser', () => {
  let browser: Browser;
  let page: Page;
  const entries: Record<SoundId, SoundEntry> = JSON.parse(fs.readFileSync(path.join(built, 'sounds.json'), 'utf8'));
  const contents = (id: SoundId) => fs.readFileSync(path.join(built, 'sounds', soundFile(id)));

  beforeAll(async () => {
    browser = await openBrowser();
    page = await browser.newPage();
  }, 30_000);
  afterAll(() => browser?.close());

  /** The file, and from which to which sample the sound itself goes. */
  async function decoded(id: SoundId) {
    const address = await page.evaluate(async (mp3) => {
      const data = Uint8Array.from(atob(mp3), (letter) => letter.charCodeAt(0)).buffer;
      const buffer = await new OfflineAudioContext(1, 1, 44100).decodeAudioData(data);
      const reader = new FileReader();
      reader.readAsDataURL(new Blob([buffer.getChannelData(0)]));
      await new Promise((done) => reader.addEventListener('load', done));
      return reader.result as string;
    }, contents(id).toString('base64'));
    const file = new Float32Array(new Uint8Array(Buffer.from(address.split(',')[1], 'base64')).buffer);
    const { start, seconds, whole } = entries[id];
    const from = Math.round((start - (whole - file.length / rate)) * rate);
    const to = from + Math.round(seconds * rate);
    return { file, from, to, sound: file.subarray(from, to) };
  }

  test('are light enough for a phone', () => {
    const files = new Map(soundIds.map((id) => [soundFile(id), contents(id).length]));
    expect([...files.values()].reduce((sum, size) => sum + size)).toBeLessThan(3_500_000);
  });

  test.each(soundIds)(
    '%s is complete, neither clips nor clicks',
    async (id) => {
      const { file, from, to, sound } = await decoded(id);
      expect(sound.length).toBe(sounds[id].ticks * tick);
      expect(toDecibels(peak([sound]))).toBeLessThan(-1 - headroom);
      expect(toDecibels(peak([sound]))).toBeGreaterThan(-20 - headroom);
      if (/^(welcome|win|ingame)/.test(id))
        expect(loudness([sound])).toBeCloseTo((made[id]?.lufs ?? -20) - headroom, 0);

      // A loop goes on at its start as it would have gone on at its end. Any other sound has come to rest.
      const next = sounds[id].loop ? file[from] : 0;
      expect(Math.abs(file[to] - next)).toBeLessThan(0.03);
    },
    30_000,
  );

  describe('over the tune of a level', () => {
    /** So many seconds of it, from any moment on. */
    const stretch = (sound: Float32Array, seconds: number, from = 0, volume = 1) =>
      Float32Array.from({ length: seconds * rate }, (_, i) => volume * sound[(from + i) % sound.length]);
    const together = (sounds: Float32Array[]) =>
      sounds[0].map((_, i) => sounds.reduce((sum, sound) => sum + sound[i], 0));
    const heard = async (ids: SoundId[]) => Promise.all(ids.map(async (id) => (await decoded(id)).sound));
    /** The tunes play at this volume. */
    const volume = 0.6;

    test('two children who wait for their wishes stay softer than the music', async () => {
      const [tune, ...waiting] = await heard(['ingameSound2', 'tenseSound', 'sobbingSound', 'girlTensedSound']);
      const [tense, sobbing, friend] = waiting.map((sound) => stretch(sound, 20));
      for (const zuli of [tense, sobbing])
        expect(loudness([together([zuli, friend])])).toBeLessThan(loudness([stretch(tune, 20, 0, volume)]));
    }, 30_000);

    test('both may laugh while the fanfare sounds', async () => {
      const [tune, ...others] = await heard(['ingameSound3', 'laughSound', 'girlLaughSound', 'levelUpSound']);
      const chance = seeded(1);
      const peaks = Array.from({ length: 20 }, () => {
        const any = (sound: Float32Array) => Math.floor(chance() * sound.length);
        return peak([
          together([stretch(tune, 2, any(tune), volume), ...others.map((sound) => stretch(sound, 2, any(sound)))]),
        ]);
      });
      expect(peaks.filter((top) => top > 1).length).toBeLessThan(2);
    }, 30_000);
  });
});
