import { rate } from '../sound';

/** The samples as a 16-bit WAV file, to be listened to and measured. */
export function wav(channels: Float32Array[]): Buffer {
  const frame = 2 * channels.length;
  const size = channels[0].length * frame;
  const file = Buffer.alloc(44 + size);
  file.write('RIFF    WAVEfmt ');
  file.writeUInt32LE(36 + size, 4);
  file.writeUInt32LE(16, 16);
  file.writeUInt16LE(1, 20);
  file.writeUInt16LE(channels.length, 22);
  file.writeUInt32LE(rate, 24);
  file.writeUInt32LE(rate * frame, 28);
  file.writeUInt16LE(frame, 32);
  file.writeUInt16LE(16, 34);
  file.write('data', 36);
  file.writeUInt32LE(size, 40);
  for (const [c, channel] of channels.entries())
    for (const [i, sample] of channel.entries()) file.writeInt16LE(Math.round(sample * 32767), 44 + i * frame + 2 * c);
  return file;
}
