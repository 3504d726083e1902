import { rate, type Sound, ticksPerSecond } from '../sound';
import { limited } from './limiter';
import { fromDecibels, loudness, peak, toDecibels } from './loudness';
import { encodeMp3, type Quality } from './mp3';

/**
 * How to play one built sound; sounds.json holds one for each sound id. With `file` decoded into `buffer`:
 *
 *     const start = entry.start - (entry.whole - buffer.duration); // some decoders cut away the first milliseconds
 *     source.loop = looped;
 *     source.loopStart = start;
 *     source.loopEnd = start + entry.seconds;
 *     source.start(0, start);
 *
 * A loop's own end stands before its start and its start after its end, so the seam is smooth wherever a decoder puts
 * it. A sound that is played once runs out into silence: give `source.start` no duration.
 * Tunes are long: decode them when they are first wanted, so that a phone need not hold them all.
 */
export interface SoundEntry {
  file: string;
  /** Where the sound begins in the file, in seconds. */
  start: number;
  /** Length of the sound, or of one round of the loop. */
  seconds: number;
  /** Length of the whole file if its decoder trims nothing. */
  whole: number;
}

/** Highest peak before encoding, which adds a little of its own. */
const ceiling = -2.5;

/** Decibels by which single peaks may be pressed down; a sound that needs more stays below its loudness. */
const mostLimiting = 5;

/** Seconds of itself (a loop) or of silence (any other sound) before and after the sound. */
const margin = 0.08;

/** Tunes are most of the download. Their instruments have little above 12 kHz, voices and crackling paper have more. */
const quality = (ticks: number): Quality =>
  ticks > 1000 ? { bitrate: 48, fileRate: 32000 } : { bitrate: 64, fileRate: 44100 };

/** Renders a sound, sets its loudness and packs it for the player. */
export async function master(sound: Sound, ticks: number) {
  const samples = await sound.render();
  const rendered = fitted(samples instanceof Float32Array ? [samples] : samples, ticks);
  const gain = fromDecibels((sound.lufs ?? -20) - loudness(rendered));
  const allowed = fromDecibels(ceiling + mostLimiting) / peak(rendered);
  if (!Number.isFinite(gain)) throw new Error('is silent or holds samples that are no numbers');
  const channels = rendered.map((channel) =>
    limited(
      channel.map((sample) => sample * Math.min(gain, allowed)),
      fromDecibels(ceiling),
    ),
  );

  const padded = channels.map((channel) => (sound.loop ? wrapped(channel) : framed(channel)));
  const { mp3, start, whole } = await encodeMp3(padded, quality(ticks));
  const seconds = ticks / ticksPerSecond;
  return {
    mp3,
    channels,
    entry: { start: start + margin, seconds, whole },
    report: `${loudness(channels).toFixed(1)} LUFS, peak ${toDecibels(peak(channels)).toFixed(1)} dB`,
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

function wrapped(channel: Float32Array): Float32Array {
  const extra = margin * rate;
  return Float32Array.from(
    { length: channel.length + 2 * extra },
    (_, i) => channel[(i - extra + channel.length) % channel.length],
  );
}

/** Silence before and after, and the last 3 ms faded so that no sound ends in a click. */
function framed(channel: Float32Array): Float32Array {
  const out = new Float32Array(channel.length + 2 * margin * rate);
  const fade = 0.003 * rate;
  channel.forEach((sample, i) => {
    out[i + margin * rate] = sample * Math.min(1, (channel.length - i) / fade);
  });
  return out;
}
