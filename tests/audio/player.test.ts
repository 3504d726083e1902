import { afterEach, expect, test, vi } from 'vitest';
import { SoundPlayer } from '../../www/sounds';

afterEach(() => {
  vi.useRealTimers();
  vi.unstubAllGlobals();
});

test('a child who waits complains ever more softly, and of something new as loud as at first', () => {
  vi.useFakeTimers({ toFake: ['performance'], now: 60_000 });
  const nobody = { addEventListener: () => {} };
  vi.stubGlobal('window', nobody);
  vi.stubGlobal('document', nobody);
  const player = new SoundPlayer({}, { get: async () => undefined } as never);
  const after = (seconds: number, id: 'tenseSound' | 'sobbingSound' | 'laughSound') => {
    vi.advanceTimersByTime(seconds * 1000);
    return player.playSound(id).volume;
  };

  const whole = [after(10, 'tenseSound'), after(3.3, 'sobbingSound'), after(3.3, 'tenseSound')];
  expect(whole[0]).toBe(1);
  expect(whole[1]).toBeLessThan(whole[0]);
  expect(whole[2]).toBeLessThan(whole[1]);
  for (let i = 0; i < 30; i++) after(3.3, i % 2 ? 'tenseSound' : 'sobbingSound');
  expect(after(3.3, 'tenseSound')).toBe(0.5);
  expect(after(0, 'laughSound')).toBe(1);
  expect(after(7, 'tenseSound')).toBe(1);
});
