// The colours of materials in the light, which falls from the upper left as in all pictures of the game.
import { type Material, RAMPS } from '../../art/paint';
import { add, dot, times, unit, type Vector } from './vectors';

export type Color = readonly [red: number, green: number, blue: number];

const LIGHT = unit([-0.5, 0.66, 0.56]);
const GLEAM = unit(add(LIGHT, [0, 0, 1]));
/** What reaches the side that is turned away. */
const SHADE = 0.3;

export const colorOf = (hex: string): Color => {
  const value = Number.parseInt(hex.slice(1), 16);
  return [value >> 16, (value >> 8) & 255, value & 255];
};

const ramps = Object.fromEntries(
  Object.entries(RAMPS).map(([name, colors]) => [name, colors.map(colorOf)]),
) as Record<Material, Color[]>;

/** A material's colour in so much light, 0 to 1. */
function toneOf(material: Material, light: number): Color {
  const ramp = ramps[material];
  const at = (1 - Math.min(1, Math.max(0, light))) * (ramp.length - 1);
  const index = Math.min(ramp.length - 2, Math.floor(at));
  const [from, to] = [ramp[index] as Color, ramp[index + 1] as Color];
  return add(times(from, 1 - at + index), times(to, at - index));
}

/** `shine` 0 is cloth, 1 is polished metal. */
export function litColor(material: Material, shine: number, normal: Vector): Color {
  const light = SHADE + (1 - SHADE) * Math.max(0, dot(normal, LIGHT));
  const gleam = shine * Math.max(0, dot(normal, GLEAM)) ** 28 * 200;
  return add(toneOf(material, light), [gleam, gleam, gleam * 0.85]);
}
