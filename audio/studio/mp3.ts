import { createMp3Encoder } from 'wasm-media-encoders';
import { rate } from '../sound';

export interface Quality {
  /** Kilobits a second, the same throughout: some browsers misjudge the length of a file whose bit rate varies. */
  bitrate: 48 | 64;
  /** Samples a second in the file. */
  fileRate: 32000 | 44100;
}

/** Samples by which encoder and decoder together put off what they are given. */
const delay = 1105;

/** The mp3 file, where in it the given samples begin, and how long it is if its decoder trims nothing (in seconds). */
export async function encodeMp3(channels: Float32Array[], { bitrate, fileRate }: Quality) {
  const encoder = await createMp3Encoder();
  encoder.configure({
    sampleRate: rate,
    channels: channels.length as 1 | 2,
    bitrate,
    outputSampleRate: fileRate,
  });
  // The encoder reuses its buffer: each part must be copied before the next call.
  const mp3 = Buffer.concat([Buffer.from(encoder.encode(channels)), Buffer.from(encoder.finalize())]);
  // Each frame holds 1152 samples.
  const frame = 1152 / fileRate;
  const frames = Math.round((mp3.length * 8) / (bitrate * 1000) / frame);
  return { mp3, start: delay / fileRate, whole: frames * frame };
}
