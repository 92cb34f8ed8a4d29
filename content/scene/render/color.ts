// Colours as amounts of light, which can be added and multiplied.

export type Light = readonly [red: number, green: number, blue: number];

const GAMMA = 2.2;

/** From "#rrggbb". */
export function lightOf(hex: string): Light {
  const value = Number.parseInt(hex.slice(1), 16);
  const channel = (shift: number): number => (((value >> shift) & 255) / 255) ** GAMMA;
  return [channel(16), channel(8), channel(0)];
}

const STEPS = 4096;
const bytes = Uint8Array.from({ length: STEPS + 1 }, (_, i) => 255 * (i / STEPS) ** (1 / GAMMA));

/** As a picture stores it; what is too bright is cut softly. */
export function byteOf(light: number): number {
  const soft = light < 0.7 ? light : 0.7 + 0.3 * (1 - Math.exp((0.7 - light) / 0.3));
  return bytes[Math.max(0, Math.round(soft * STEPS))] ?? 255;
}

/** Between two colours. */
export const mix = (a: Light, b: Light, share: number): Light => {
  const part = Math.min(1, Math.max(0, share));
  return [a[0] + (b[0] - a[0]) * part, a[1] + (b[1] - a[1]) * part, a[2] + (b[2] - a[2]) * part];
};

/** From 0 to 1 while a value goes from here to there, softly at both ends. */
export const ramp = (from: number, to: number, value: number): number => {
  const t = Math.min(1, Math.max(0, (value - from) / (to - from)));
  return t * t * (3 - 2 * t);
};
