/** Calls 30 times a second, in step with the display. In a hidden page the browser stops it. */
import { ticksPerSecond } from '../stage';

const tickTime = 1000 / ticksPerSecond;
/** Displays don't keep time to the millisecond; a tick that is nearly due is due. */
const slack = 4;

export function startClock(tick: () => void): void {
  let last = performance.now();
  let due = 0;
  const frame = (now: number) => {
    requestAnimationFrame(frame);
    // After a hitch at most one tick is made up for: a hurried story is worse than a late one.
    due = Math.min(due + now - last, 2 * tickTime);
    last = now;
    if (due < tickTime - slack) return;
    due -= tickTime;
    tick();
  };
  requestAnimationFrame(frame);
}
