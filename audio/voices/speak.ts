import { rate, type Sound, ticksPerSecond } from '../sound';
import { sing, type Timbre } from './mouth';
import { movesFor } from './moves';
import { inRoom } from './room';
import type { Syllable } from './score';

interface Utterance {
  ticks: number;
  loop?: boolean;
  lufs?: number;
  score: readonly Syllable[];
}

/** Gives a child something to say. */
export const speaker =
  (timbre: Timbre) =>
  ({ ticks, loop = false, lufs = -20, score }: Utterance): Sound => {
    const seconds = ticks / ticksPerSecond;
    const render = () => {
      const length = Math.round(seconds * rate);
      const whole = inRoom(sing(timbre, movesFor(score, seconds + 0.3), length + Math.round(0.25 * rate), 7));
      const out = whole.slice(0, length);
      if (loop)
        whole.subarray(length).forEach((sample, i) => {
          out[i] += sample;
        });
      else fade(out);
      return out;
    };
    return { seconds, loop, lufs, render };
  };

/** The last sixtieth of a second goes to silence, whatever still rings. */
function fade(samples: Float32Array) {
  const length = rate / 60;
  for (let i = 1; i <= length; i++) samples[samples.length - i] *= (i - 1) / length;
}
