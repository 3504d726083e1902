import { rate, type Sound, ticksPerSecond } from '../sound';
import { limited } from './limiter';
import { fromDecibels, loudness, peak } from './loudness';
import { encodeMp3, type Quality } from './mp3';

/** Where a built sound lies in its file, in seconds: the page's player goes by it. */
export interface SoundEntry {
  start: number;
  /** Length of the sound, or of one round of the loop. */
  seconds: number;
  /** Length of the whole file if its decoder trims nothing. */
  whole: number;
}

/** Decibels that every sound stays below its stated loudness: two laughs, the fanfare and a tune must fit together. */
export const headroom = 3;

/** Highest peak before encoding. */
const ceiling = -2.5 - headroom;

/** Decibels by which single peaks may be pressed down; a sound that needs more stays below its loudness. */
const mostLimiting = 5;

/** Seconds in the file before and after the sound. */
const margin = 0.08;

/** Tunes are most of the download. Their instruments have little above 12 kHz, voices and crackling paper have more. */
const quality = (ticks: number): Quality =>
  ticks > 1000 ? { bitrate: 48, fileRate: 32000 } : { bitrate: 64, fileRate: 44100 };

/** Renders a sound, sets its loudness and packs it for the player. */
export async function master(sound: Sound, ticks: number) {
  const samples = await sound.render();
  const rendered = fitted(samples instanceof Float32Array ? [samples] : samples, ticks);
  const gain = fromDecibels((sound.lufs ?? -20) - headroom - loudness(rendered));
  const allowed = fromDecibels(ceiling + mostLimiting) / peak(rendered);
  if (!Number.isFinite(gain)) throw new Error('is silent or holds samples that are no numbers');
  const channels = rendered.map((channel) =>
    limited(
      channel.map((sample) => sample * Math.min(gain, allowed)),
      fromDecibels(ceiling),
    ),
  );

  const framed = channels.map(sound.loop ? goingRound : comingToRest);
  const { mp3, start, whole } = await encodeMp3(framed, quality(ticks));
  const seconds = ticks / ticksPerSecond;
  return {
    mp3,
    channels,
    entry: { start: start + margin, seconds, whole },
  };
}

/** Copies of the channels, exactly as long as their ticks: lengths stated in rounded seconds miss by a few samples. */
function fitted(channels: Float32Array[], ticks: number): Float32Array[] {
  const length = (ticks * rate) / ticksPerSecond;
  const miss = Math.abs(channels[0].length - length);
  if (miss > rate / 1000) throw new Error(`lasts ${channels[0].length / rate} s in place of ${length / rate} s`);
  return channels.map((channel) => {
    const copy = new Float32Array(length);
    copy.set(channel.subarray(0, length));
    return copy;
  });
}

/** Before the loop its end, so that the seam is smooth; after it its start, fading within 30 ms in case it is played once. */
function goingRound(loop: Float32Array): Float32Array {
  const extra = margin * rate;
  const fade = 0.03 * rate;
  return new Float32Array(loop.length + 2 * extra).map((_, i) => {
    const past = Math.max(0, i - extra - loop.length);
    return loop[(i - extra + loop.length) % loop.length] * Math.max(0, 1 - past / fade);
  });
}

/** Silence before and after; the last 3 ms fade, so that no sound ends in a click. */
function comingToRest(sound: Float32Array): Float32Array {
  const extra = margin * rate;
  const fade = 0.003 * rate;
  const out = new Float32Array(sound.length + 2 * extra);
  out.set(
    sound.map((sample, i) => sample * Math.min(1, (sound.length - i) / fade)),
    extra,
  );
  return out;
}
