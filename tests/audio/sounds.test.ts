import fs from 'node:fs';
import path from 'node:path';
import type { Browser, Page } from 'playwright-core';
import { afterAll, beforeAll, describe, expect, test } from 'vitest';
import { families } from '../../audio/index';
import { rate, type Sound, ticksPerSecond } from '../../audio/sound';
import { type SoundId, soundFile, soundIds, sounds } from '../../audio/sound-ids';
import { loudness, peak, toDecibels } from '../../audio/studio/loudness';
import type { SoundEntry } from '../../audio/studio/master';
import { openBrowser } from '../../tools/browser';

const built = path.resolve(import.meta.dirname, '../../built');

describe('the sources', async () => {
  const made: Partial<Record<SoundId, Sound>> = Object.assign(
    {},
    ...(await Promise.all(Object.values(families).map((load) => load()))),
  );

  test('make every sound as long as its animation, and a loop where the game loops it', () => {
    const asMade = soundIds.map((id) => [id, Math.round((made[id]?.seconds ?? 0) * ticksPerSecond), made[id]?.loop]);
    expect(asMade).toEqual(soundIds.map((id) => [id, sounds[id].ticks, sounds[id].loop]));
  });

  test.each(['levelUpSound', 'paperDropSound', 'laughSound'] as const)(
    'give %s the same way each time',
    async (id) => {
      const render = async () => Buffer.from(((await made[id]!.render()) as Float32Array).buffer);
      expect((await render()).equals(await render())).toBe(true);
    },
    30_000,
  );
});

describe('the built files, decoded by a browser', () => {
  let browser: Browser;
  let page: Page;
  const entries: Record<SoundId, SoundEntry> = JSON.parse(fs.readFileSync(path.join(built, 'sounds.json'), 'utf8'));
  const contents = (id: SoundId) => fs.readFileSync(path.join(built, 'sounds', entries[id].file));

  beforeAll(async () => {
    browser = await openBrowser();
    page = await browser.newPage();
  }, 30_000);
  afterAll(() => browser?.close());

  async function decoded(id: SoundId): Promise<Float32Array> {
    const address = await page.evaluate(async (mp3) => {
      const data = Uint8Array.from(atob(mp3), (letter) => letter.charCodeAt(0)).buffer;
      const buffer = await new OfflineAudioContext(1, 1, 44100).decodeAudioData(data);
      const reader = new FileReader();
      reader.readAsDataURL(new Blob([buffer.getChannelData(0)]));
      await new Promise((done) => reader.addEventListener('load', done));
      return reader.result as string;
    }, contents(id).toString('base64'));
    return new Float32Array(new Uint8Array(Buffer.from(address.split(',')[1], 'base64')).buffer);
  }

  test('are light enough for a phone', () => {
    const files = new Map(soundIds.map((id) => [soundFile(id), contents(id).length]));
    expect([...files.values()].reduce((sum, size) => sum + size)).toBeLessThan(3_500_000);
  });

  test.each(soundIds)(
    '%s is complete, neither clips nor clicks',
    async (id) => {
      const { start, seconds, whole } = entries[id];
      const file = await decoded(id);
      const from = Math.round((start - (whole - file.length / rate)) * rate);
      const to = from + Math.round(seconds * rate);
      const heard = [file.subarray(from, to)];
      expect(heard[0].length).toBe((sounds[id].ticks * rate) / ticksPerSecond);
      expect(toDecibels(peak(heard))).toBeLessThan(-1);
      expect(toDecibels(peak(heard))).toBeGreaterThan(-20);
      if (/^(welcome|win|ingame)/.test(id)) expect(loudness(heard)).toBeCloseTo(-20, 0);

      // A loop goes on at its start as it would have gone on at its end. Any other sound has come to rest.
      const next = sounds[id].loop ? file[from] : 0;
      expect(Math.abs(file[to] - next)).toBeLessThan(0.03);
    },
    30_000,
  );
});
