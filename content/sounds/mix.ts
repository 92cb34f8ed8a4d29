// Puts sounds side by side in time, in a room that answers.
import { RATE, type Samples } from './instruments';

/** A sound, when it begins (seconds) and how loud it is. */
export type Cue = [at: number, sound: Samples, loudness?: number];

const LOUDEST = 0.82;

export function mix(cues: Cue[], { room = 0, length = 0 } = {}): Samples {
  const end = Math.max(length, ...cues.map(([at, sound]) => at + sound.length / RATE));
  const track = new Float32Array(Math.ceil((end + (length ? 0 : room * 1.2)) * RATE));
  for (const [at, sound, loudness = 1] of cues) {
    const start = Math.round(at * RATE);
    for (let i = 0; i < sound.length && start + i < track.length; i++)
      track[start + i] = (track[start + i] ?? 0) + (sound[i] ?? 0) * loudness;
  }
  return level(room > 0 ? inRoom(track, room) : track);
}

/** Echoes of walls at several distances, duller each time they return. */
function inRoom(track: Samples, amount: number): Samples {
  const wet = new Float32Array(track.length);
  for (const [seconds, back] of [
    [0.0297, 0.79],
    [0.0371, -0.77],
    [0.0411, 0.75],
    [0.0437, -0.73],
  ] as const) {
    const delay = Math.round(seconds * RATE);
    const echo = new Float32Array(delay);
    let dull = 0;
    for (let i = 0, place = 0; i < track.length; i++, place = (place + 1) % delay) {
      const heard = echo[place] ?? 0;
      dull += (heard - dull) * 0.45;
      echo[place] = (track[i] ?? 0) + dull * back;
      wet[i] = (wet[i] ?? 0) + heard;
    }
  }
  return track.map((dry, i) => dry + (wet[i] ?? 0) * amount * 0.25);
}

function level(track: Samples): Samples {
  const peak = track.reduce((most, value) => Math.max(most, Math.abs(value)), 0);
  return track.map((value) => (value * LOUDEST) / (peak || 1));
}
