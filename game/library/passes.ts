/** Clips that repeat a few times and then hand over to the next. */
import type { Counter } from '../state';
import type { GameSymbol, Script } from './symbol';

// Set while a clip is sent back to its first frame by its own last one: only then does the count go on.
let again = false;

/**
 * Scripts that play the clip `times` times and then run `then`. The count starts anew whenever the clip comes into
 * view, whatever an earlier visit left behind. The last frame itself is drawn only if `then` stays on it.
 */
export function passes(
  counter: Counter,
  times: number,
  last: number,
  then: Script,
): NonNullable<GameSymbol['scripts']> {
  return {
    0: ({ game }) => {
      game[counter] = again ? game[counter] + 1 : 1;
      again = false;
    },
    [last]: (on) => {
      on.self.stop();
      if (on.game[counter] >= times) {
        on.game[counter] = 0;
        then(on);
        return;
      }
      again = true;
      on.self.gotoAndPlay(0);
    },
  };
}
