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
