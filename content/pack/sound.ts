// Packs a sound into a small file that every browser plays.
import { writeFileSync } from 'node:fs';
import { Mp3Encoder } from '@breezystack/lamejs';
import { RATE, type Samples } from '../sounds/instruments';

/** Kilobits a second, for one channel. */
const BITRATE = 64;
/** Samples in a frame of the format. */
const FRAME = 1152;

export function writeSound(path: string, samples: Samples): void {
  const encoder = new Mp3Encoder(1, RATE, BITRATE);
  const whole = Int16Array.from(samples, (value) => Math.round(value * 32767));
  const parts: ArrayBufferView[] = [];
  for (let i = 0; i < whole.length; i += FRAME)
    parts.push(encoder.encodeBuffer(whole.subarray(i, i + FRAME)));
  parts.push(encoder.flush());
  writeFileSync(
    path,
    Buffer.concat(parts.map((part) => Buffer.from(part.buffer, part.byteOffset, part.byteLength))),
  );
}
