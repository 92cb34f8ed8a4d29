// The ground of the journey: grass, sand or snow in the evening light, and a trodden road.
import { byteOf, type Light, lightOf, mix, ramp } from '../scene/render/color';
import { onGround } from '../scene/render/evening';
import { noise, rough } from '../scene/render/noise';
import type { Spot } from './roads';

interface Size {
  readonly w: number;
  readonly h: number;
}

/** Colours of a country, from low to high ground. */
export type Country = readonly [low: Light, middle: Light, high: Light];

const country = (low: string, middle: string, high: string): Country => [
  lightOf(low),
  lightOf(middle),
  lightOf(high),
];
export const COUNTRIES = {
  meadow: country('#748a4e', '#8f9650', '#9f964e'),
  reeds: country('#5f8460', '#7f9a5c', '#a09a5a'),
  maples: country('#8a7a44', '#a68a4a', '#b8864a'),
  sands: country('#5c5660', '#7a6c6a', '#988270'),
  snow: country('#a8b4cc', '#d4dcea', '#eef0f4'),
  rocks: country('#6f6a70', '#8a8078', '#a09080'),
} as const;

const EARTH = lightOf('#b8946e');
const MUD = lightOf('#7a5a4a');

/** Farther from the road than this nobody asks. */
const FAR = 110;

/** Distance of each pixel from the road. */
export function distances({ w, h }: Size, road: readonly Spot[]): Float32Array {
  const far = new Float32Array(w * h).fill(FAR);
  for (const [x, y] of road.filter((_, i) => i % 6 === 0)) {
    for (let row = Math.max(0, Math.ceil(y - FAR / 1.4)); row < Math.min(h, y + FAR / 1.4); row++) {
      for (let column = Math.max(0, Math.ceil(x - FAR)); column < Math.min(w, x + FAR); column++) {
        const away = Math.hypot(column - x, (row - y) * 1.4);
        const at = row * w + column;
        if (away < (far[at] as number)) far[at] = away;
      }
    }
  }
  return far;
}

const ROAD = { from: 15, to: 25 } as const;

function groundAt(x: number, y: number, [low, middle, high]: Country, far: number): Light {
  const patch = rough(x / 170, y / 95, 3);
  const fine = rough(x / 17, y / 9, 3);
  const blades = noise(x / 1.7, y / 2.6);
  const grass = mix(mix(low, middle, ramp(0.34, 0.58, patch)), high, ramp(0.58, 0.82, patch));
  const wobble = (rough(x / 26, y / 18, 2) - 0.5) * 16;
  const worn = 1 - ramp(ROAD.from, ROAD.to, far + wobble);
  const soil = mix(EARTH, MUD, ramp(0.55, 0.8, rough(x / 34, y / 20, 3)) * 0.6);
  const color = mix(grass, soil, worn * 0.92);
  const tone = 0.7 + 0.4 * fine + 0.3 * (1 - worn * 0.6) * (blades - 0.4);
  const sun = onGround(0.4 + 0.5 * noise(x / 330 + 7, y / 240 + 3));
  return [color[0] * tone * sun[0], color[1] * tone * sun[1], color[2] * tone * sun[2]];
}

function paint({ w, h }: Size, colorAt: (x: number, y: number) => Light): Buffer {
  const pixels = Buffer.alloc(w * h * 3);
  for (let y = 0; y < h; y++) {
    for (let x = 0; x < w; x++) {
      const color = colorAt(x, y);
      for (let i = 0; i < 3; i++) pixels[(y * w + x) * 3 + i] = byteOf(color[i] as number);
    }
  }
  return pixels;
}

/** Red, green and blue of every pixel. `countryAt` says what grows there. */
export const paintGround = (
  size: Size,
  far: Float32Array,
  countryAt: (x: number, y: number) => Country,
): Buffer => paint(size, (x, y) => groundAt(x, y, countryAt(x, y), far[y * size.w + x] as number));

/** Pixels at the right edge that turn into the left one. */
const SEAM = 240;

/** A broad way from left to right, which fits itself on both sides. */
export function paintWay(size: Size, way: readonly [from: number, to: number], land: Country): Buffer {
  const farAt = (y: number): number => Math.max(0, way[0] - y, y - way[1]) * 1.2;
  return paint(size, (x, y) => {
    const here = groundAt(x, y, land, farAt(y));
    const seam = ramp(size.w - SEAM, size.w, x);
    return seam > 0 ? mix(here, groundAt(x - size.w, y, land, farAt(y)), seam) : here;
  });
}
