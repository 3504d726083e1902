import { expect, test, vi } from 'vitest';
import { followPointer } from '../../www/pointer';
import { playroom } from '../controller/playroom';

/** A canvas of the stage's own size. */
const canvasOf = (more = {}) =>
  Object.assign(new EventTarget(), {
    getBoundingClientRect: () => ({ left: 0, top: 0, width: 800, height: 480 }),
    setPointerCapture() {},
    classList: { toggle() {} },
    ...more,
  }) as unknown as HTMLCanvasElement;

const pointerEvent = (type: string, news: Partial<PointerEvent>) => {
  const event = new Event(type);
  for (const [name, value] of Object.entries({ pointerId: 1, pointerType: 'touch', ...news }))
    Object.defineProperty(event, name, { value });
  return event;
};

test.each([
  { frames: 60, felt: 60 },
  { frames: 10, felt: 60 },
  { frames: 10, felt: 240 },
  { frames: 120, felt: 240 },
])('a finger rubs equally fast, felt $felt times a second and drawn $frames times', ({ frames, felt }) => {
  const { game } = playroom();
  const move = vi.spyOn(game.stage, 'move');
  const canvas = canvasOf();
  followPointer(canvas, game);
  for (let frame = 1; frame <= frames; frame++) {
    const joined = Array.from({ length: felt / frames }, (_, i) => {
      const timeStamp = 5000 + (1000 * frame) / frames + (1000 * i) / felt;
      // They are felt a little early or late.
      return pointerEvent('pointermove', { timeStamp: timeStamp + 2 * Math.sin(timeStamp) });
    });
    canvas.dispatchEvent(pointerEvent('pointermove', { getCoalescedEvents: () => joined as PointerEvent[] }));
  }
  expect(move.mock.calls.length).toBeGreaterThan(55);
  expect(move.mock.calls.length).toBeLessThan(65);
});
