/** The game keeps its own time, whatever the display does. */
import { afterEach, expect, test, vi } from 'vitest';
import { startClock } from '../../www/clock';

afterEach(() => {
  vi.unstubAllGlobals();
  vi.restoreAllMocks();
});

/** In ten seconds, of which the display may sleep through some. */
test.each([
  { what: 'a slow phone', rate: 20, asleep: 0, ticks: 300 },
  { what: 'most displays', rate: 60, asleep: 0, ticks: 300 },
  { what: 'a quick one', rate: 144, asleep: 0, ticks: 300 },
  { what: 'a page that was out of sight', rate: 60, asleep: 5, ticks: 150 },
])('ticks 30 times a second on $what', ({ rate, asleep, ticks }) => {
  let frame: FrameRequestCallback = () => {};
  vi.stubGlobal('requestAnimationFrame', (next: FrameRequestCallback) => {
    frame = next;
  });
  vi.spyOn(performance, 'now').mockReturnValue(0);
  const tick = vi.fn();
  startClock(tick, () => {});
  for (let drawn = 1 + asleep * rate; drawn <= 10 * rate; drawn++) frame((1000 * drawn) / rate);
  expect(Math.abs(tick.mock.calls.length - ticks)).toBeLessThan(3);
});
