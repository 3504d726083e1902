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

test('the drawn hand goes when the mouse leaves the stage, where the system shows its own pointer', () => {
  const { game, playLevel } = playroom();
  const canvas = canvasOf();
  followPointer(canvas, game);
  playLevel(1);
  const point = (type: string) => {
    canvas.dispatchEvent(pointerEvent(type, { pointerType: 'mouse', clientX: 110, clientY: 210 }));
    return game.currentStep?.part('bigHand').visible;
  };
  expect(['pointermove', 'pointerleave', 'pointermove'].map(point)).toEqual([true, false, true]);
});

test.each([
  { what: 'a palm stirs while a finger carries', first: 3, second: 120, led: 'second' },
  { what: 'a thumb takes hold while a finger carries', first: 120, second: 3, led: 'first' },
  { what: 'two fingers carry together', first: 120, second: 120, led: 'second' },
] as const)('what is in hand stays with the finger that leads when $what', ({ first, second, led }) => {
  const { game } = playroom();
  const move = vi.spyOn(game.stage, 'move');
  const canvas = canvasOf();
  followPointer(canvas, game);
  const tell = (type: string, pointerId: number, clientX: number, timeStamp = 0) =>
    canvas.dispatchEvent(pointerEvent(type, { pointerId, clientX, clientY: 100, timeStamp }));
  tell('pointerdown', 1, 100);
  tell('pointerdown', 2, 500);
  for (let step = 1; step <= 40; step++) {
    tell('pointermove', 1, 100 + (first * step) / 40, 1000 + 50 * step);
    tell('pointermove', 2, 500 + (second * step) / 40, 1025 + 50 * step);
  }
  // It may take a moment to see who leads.
  const followed = move.mock.calls.slice(10).map(([x]) => (x < 400 ? 'first' : 'second'));
  expect(new Set(followed)).toEqual(new Set([led]));
  expect(followed.length).toBeGreaterThan(20);
});
