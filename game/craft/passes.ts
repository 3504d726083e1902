/** Clips that repeat, and do something after some of their passes. */
import type { Counter } from '../state';
import type { Script, Scripts } from './symbol';

/**
 * Counts the passes of a clip, from one whenever it comes into view, whatever an earlier visit left behind. `ended`
 * runs after each; as long as the clip stays in view and nobody sends it elsewhere, it then starts over. So its last
 * frame is never drawn, and a pass takes as many ticks as that frame's number.
 */
function counted(
  counter: Counter,
  last: number,
  ended: (on: Parameters<Script>[0], passed: number) => boolean,
  first = 0,
): Scripts {
  // Set while its own last frame sends it back to the first one: only then does the count go on.
  let again = false;
  return {
    [first]: ({ game }) => {
      game[counter] = again ? game[counter] + 1 : 1;
      again = false;
    },
    [last]: (on) => {
      on.self.stop();
      if (ended(on, on.game[counter])) return;
      again = true;
      on.self.gotoAndPlay(first);
    },
  };
}

/**
 * Plays the clip `times` times, from its start or from `first` on, and then runs `then`. The last frame itself is drawn
 * only if `then` stays on it.
 */
export const passes = (counter: Counter, times: number, last: number, then: Script, first?: number): Scripts =>
  counted(
    counter,
    last,
    (on, passed) => {
      if (passed < times) return false;
      on.game[counter] = 0;
      then(on);
      return true;
    },
    first,
  );

/** Runs `then` once, at the end of that pass, and the clip plays on for as long as it is in view. */
export const atPass = (counter: Counter, pass: number, last: number, then: Script): Scripts =>
  counted(counter, last, (on, passed) => {
    if (passed === pass) then(on);
    return !on.self.onDisplay;
  });

/** What happens on these frames of a clip's first pass happens again in its second one. */
export const twice = <What>(pass: number, events: Readonly<Record<number, What>>): Record<number, What> => ({
  ...events,
  ...Object.fromEntries(Object.entries(events).map(([frame, what]) => [Number(frame) + pass, what])),
});
