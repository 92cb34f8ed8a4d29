// Instruments made of numbers: plucked strings, a bamboo flute, drums, bells and wind.

/** Samples a second. */
export const RATE = 32_000;

export type Samples = Float32Array;

const TURN = Math.PI * 2;

/** The same noise at every build. */
function noise(seed: number): () => number {
  let state = seed;
  return () => {
    state = (state * 16807) % 2147483647;
    return (state / 2147483647) * 2 - 1;
  };
}

const samples = (seconds: number, at: (t: number, i: number) => number): Samples =>
  Float32Array.from({ length: Math.round(seconds * RATE) }, (_, i) => at(i / RATE, i));

const fadeIn = (t: number, seconds: number): number => Math.min(1, t / seconds);
const fadeOut = (t: number, length: number, seconds: number): number =>
  Math.max(0, Math.min(1, (length - t) / seconds));

/** A silk string: a burst of noise that runs round a loop and loses its edge. */
export function pluck(hertz: number, seconds: number, { bright = 0.5, damp = 0.996 } = {}): Samples {
  const burst = noise(Math.round(hertz * 7));
  const length = Math.max(2, Math.floor(RATE / hertz - 0.5));
  const tune = RATE / hertz - 0.5 - length;
  const string = new Float32Array(length);
  let soft = 0;
  for (let i = 0; i < length; i++) {
    soft += (burst() - soft) * bright;
    string[i] = soft;
  }
  // What isn't a wave would ring on as a thump.
  const still = string.reduce((sum, value) => sum + value, 0) / length;
  for (let i = 0; i < length; i++) string[i] = (string[i] ?? 0) - still;
  let [place, last, held] = [0, 0, 0];
  return samples(seconds, (t) => {
    const now = string[place] ?? 0;
    const tuned = now + (held - now) * tune;
    held = now;
    string[place] = (tuned + last) * 0.5 * damp;
    last = tuned;
    place = (place + 1) % length;
    return now * fadeIn(t, 0.002) * fadeOut(t, seconds, 0.25);
  });
}

/** Breath over bamboo, with a slow tremble. */
export function flute(hertz: number, seconds: number): Samples {
  const breath = noise(991);
  let [phase, air] = [0, 0];
  return samples(seconds, (t) => {
    const tremble = Math.sin(TURN * 4.8 * t) * 0.006 * fadeIn(t, 0.6);
    phase += (TURN * hertz * (1 + tremble)) / RATE;
    air += (breath() - air) * 0.25;
    const tone = Math.sin(phase) + Math.sin(phase * 2) * 0.22 + Math.sin(phase * 3) * 0.07 + air * 0.12;
    return tone * fadeIn(t, 0.12) * fadeOut(t, seconds, 0.35) * 0.5;
  });
}

/** A skin struck with a stick; `hertz` is where it comes to rest. */
export function drum(hertz: number, seconds: number, { stick = 0.3 } = {}): Samples {
  const hit = noise(77);
  let [phase, wood] = [0, 0];
  return samples(seconds, (t) => {
    phase += (TURN * hertz * (1 + 1.6 * Math.exp(-t * 32))) / RATE;
    wood += (hit() - wood) * 0.5;
    return Math.sin(phase) * Math.exp((-t * 5) / seconds) + wood * stick * Math.exp(-t * 90);
  });
}

/** Bronze: partials that don't quite fit together and fade at their own pace. */
export function bell(hertz: number, seconds: number, partials = [1, 2.76, 5.4, 8.93]): Samples {
  return samples(seconds, (t) => {
    const tone = partials.reduce(
      (sum, ratio, i) =>
        sum + (Math.sin(TURN * hertz * ratio * t) * Math.exp((-t * (4 + i * 4)) / seconds)) / (i + 1) ** 1.2,
      0,
    );
    return tone * 0.6 * fadeIn(t, 0.002) * fadeOut(t, seconds, 0.05);
  });
}

/** Air that rushes past, its pitch moving from one height to another (0 to 1). */
export function wind(seconds: number, from: number, to: number): Samples {
  const air = noise(313);
  let [low, band] = [0, 0];
  return samples(seconds, (t) => {
    const pitch = 0.02 + 0.5 * (from + (to - from) * (t / seconds)) ** 2;
    low += pitch * band;
    band += pitch * (air() - low - band * 0.6);
    return band * Math.sin((Math.PI * t) / seconds) ** 1.5 * 0.8;
  });
}
