// The colours of materials in the light, which falls from the upper left as in all pictures of the game.
import { type Material, RAMPS } from '../../art/paint';
import { add, times, unit } from './vectors';

export type Color = readonly [red: number, green: number, blue: number];

const LIGHT = unit([-0.5, 0.66, 0.56]);
const GLEAM = unit(add(LIGHT, [0, 0, 1]));
/** What reaches the side that is turned away. */
const SHADE = 0.3;

export const colorOf = (hex: string): Color => {
  const value = Number.parseInt(hex.slice(1), 16);
  return [value >> 16, (value >> 8) & 255, value & 255];
};

/** Colours between the brightest and the darkest of a material, so many that no steps show. */
const TONES = 256;

function tonesOf(colors: readonly string[]): Float32Array {
  const ramp = colors.map(colorOf);
  const tones = Array.from({ length: TONES }, (_, i) => {
    const at = (i / (TONES - 1)) * (ramp.length - 1);
    const index = Math.min(ramp.length - 2, Math.floor(at));
    const [from, to] = [ramp[index] as Color, ramp[index + 1] as Color];
    return add(times(from, 1 - at + index), times(to, at - index));
  });
  return Float32Array.from(tones.flat());
}

/** Three numbers for each tone. */
export const tones = Object.fromEntries(
  Object.entries(RAMPS).map(([name, colors]) => [name, tonesOf(colors)]),
) as Record<Material, Float32Array>;

/** Writes the colour of a surface that looks along x, y and z. `shine` 0 is cloth, 1 is polished metal. */
export function light(
  colors: Float32Array,
  at: number,
  ramp: Float32Array,
  shine: number,
  x: number,
  y: number,
  z: number,
): void {
  const lit = Math.max(0, x * LIGHT[0] + y * LIGHT[1] + z * LIGHT[2]);
  const near = Math.max(0, x * GLEAM[0] + y * GLEAM[1] + z * GLEAM[2]);
  const tone = Math.round((1 - SHADE) * (1 - lit) * (TONES - 1)) * 3;
  const gleam = near > 0.7 ? shine * near ** 28 * 200 : 0;
  colors[at] = (ramp[tone] as number) + gleam;
  colors[at + 1] = (ramp[tone + 1] as number) + gleam;
  colors[at + 2] = (ramp[tone + 2] as number) + gleam * 0.85;
}
