/** Ticks 30 times a second, in step with the display. In a hidden page the browser stops it. */
import { tickTime } from '../stage';

/** Milliseconds. Displays don't keep time exactly: a tick that is nearly due is due. */
const slack = 4;

export function startClock(tick: () => void, draw: () => void): void {
  let last = performance.now();
  // The title needn't wait for its first tick.
  let due = tickTime;
  const frame = (now: number) => {
    requestAnimationFrame(frame);
    // After a hitch one tick is made up for, no more: a hurried story is worse than a late one.
    due = Math.min(due + now - last, 2 * tickTime);
    last = now;
    if (due < tickTime - slack) return;
    for (; due >= tickTime - slack; due -= tickTime) tick();
    draw();
  };
  requestAnimationFrame(frame);
}
