// The bare ground: meadows and roads inside the wall, the moat around it, and the hills beyond.
import { byteOf, type Light, lightOf, mix, ramp } from '../render/color';
import { onGround } from '../render/evening';
import { noise, random, rough } from '../render/noise';
import type { Band } from '.';
import { CENTRE, HEIGHT, outside, WIDTH } from './outline';

/** Distances from the wall. */
export const MOAT = { from: 46, to: 250 } as const;

const GRASS = lightOf('#8f9650');
const DRY = lightOf('#a8964f');
const LUSH = lightOf('#748a4e');
const ROAD = lightOf('#c9a272');
const SHORE = lightOf('#a8845c');
const DEEP = lightOf('#3c4a78');
const SHALLOW = lightOf('#7a7a9c');
const SUNSET = lightOf('#ffb98a');
const FAR_GRASS = lightOf('#69764c');

/** The distance from the wall changes slowly, so it's reckoned for every eighth pixel. */
const COARSE = 8;
/**
 * Two spare columns let distanceAt read the neighbour to the right of the last pixel, and the
 * spare rows do the same below. WIDTH has to be a multiple of eight, since a fractional column
 * count would break the index sums.
 */
const columns = WIDTH / COARSE + 2;
const distances = new Float32Array(columns * (HEIGHT / COARSE + 2));
// Filled once when the module loads. Entry i belongs to the pixel at column i % columns and row i
// / columns, both times eight.
for (let i = 0; i < distances.length; i++)
  distances[i] = outside((i % columns) * COARSE, Math.floor(i / columns) * COARSE);

/**
 * Blends the four grid points around a pixel by how near each is. At x = 20 the column is 2 and u
 * is 0.5, so both neighbours count half. Places off the map would read past the grid and give NaN,
 * which the casts hide from the compiler.
 */
function distanceAt(x: number, y: number): number {
  const column = Math.floor(x / COARSE);
  const row = Math.floor(y / COARSE);
  const u = x / COARSE - column;
  const v = y / COARSE - row;
  const at = row * columns + column;
  const top = (distances[at] as number) * (1 - u) + (distances[at + 1] as number) * u;
  const bottom = (distances[at + columns] as number) * (1 - u) + (distances[at + columns + 1] as number) * u;
  return top * (1 - v) + bottom * v;
}

/** How much of a road lies at a place inside: one from the gate to the middle, and a square there. */
function road(x: number, y: number): number {
  const wobble = 26 * (noise(x / 130, y / 70) - 0.5);
  // Depth counts double because the map shows the ground foreshortened: one pixel down is two
  // steps away.
  const [dx, dy] = [x - CENTRE[0] + wobble, (y - CENTRE[1]) * 2 + wobble];
  // The road runs only downwards from the middle, at full strength up to 34 steps to each side and
  // gone at 52.
  const down = dy > 0 ? 1 - ramp(34, 52, Math.abs(dx)) : 0;
  const square = 1 - ramp(250, 300, Math.hypot(dx, dy));
  // The larger of the two counts, not their sum, so the road never exceeds one where it crosses
  // the square.
  return Math.max(down, square * 0.55);
}

function meadow(x: number, y: number): Light {
  const patch = rough(x / 190, y / 95, 3);
  const fine = rough(x / 17, y / 8.5, 3);
  const blades = noise(x / 1.7, y / 2.6);
  const grass = mix(mix(LUSH, GRASS, ramp(0.34, 0.58, patch)), DRY, ramp(0.56, 0.8, patch));
  // Fine noise breaks up the road, so that grass shows through even in its middle.
  const worn = road(x, y) * ramp(0.3, 0.55, fine + 0.2);
  const ground = mix(grass, ROAD, worn);
  // Blades of grass change the brightness by a weight of 0.36 in the meadow, but only 0.16 where
  // the road is fully worn.
  const tone = 0.68 + 0.42 * fine + (0.36 - 0.2 * worn) * (blades - 0.4);
  return [ground[0] * tone, ground[1] * tone, ground[2] * tone];
}

/** Flowers in loose patches, each somewhere in a field of its own. */
const FLOWERS = ['#f6e3ea', '#ffd98a', '#f0a08e', '#dcbcf0'].map(lightOf);
const FIELD = { w: 13, h: 9 };
function flowers(x: number, y: number, below: Light): Light {
  const patch = noise(x / 74 + 9, y / 37 + 5);
  if (patch < 0.68) return below;
  const [column, row] = [Math.floor(x / FIELD.w), Math.floor(y / FIELD.h)];
  // Flowers stand closer towards the heart of a patch: at 0.68 the limit is 0.19, at 0.9 it's
  // 0.72. The draw hangs on the field alone, so all its pixels agree on whether a flower grows
  // there.
  if (random(column, row) > (patch - 0.6) * 2.4) return below;
  // The middle keeps a quarter of the field free on each side, 3.25 pixels across and 2.25 down. A
  // flower reaches 2.9 and 2.15, so it's never cut off at the border, though a pixel asks only
  // about its own field.
  const middleX = (column + 0.25 + 0.5 * random(column + 31, row)) * FIELD.w;
  const middleY = (row + 0.25 + 0.5 * random(column, row + 31)) * FIELD.h;
  const far = Math.hypot(x - middleX, (y - middleY) * 1.35);
  // The wide noise weighs more than the field's own draw, so neighbours tend to share a color.
  const color =
    FLOWERS[Math.floor(random(column + 7, row + 3) * 1.6 + noise(x / 200, y / 110) * 2.4)] ?? below;
  if (far < 0.9) return mix(color, DRY, 0.5);
  return mix(color, below, ramp(1.7, 2.9, far));
}

function water(x: number, y: number, depth: number): Light {
  // Noise stretched far more along x than along y makes flat streaks, as water looks from a low
  // angle.
  const wave = rough(x / 64, y / 7, 4);
  const ripple = noise(x / 15, y / 2.2);
  const sky = ramp(0.5, 0.78, wave) * 0.5 + ramp(0.8, 0.97, ripple) * 0.5 * ramp(0.4, 0.6, wave);
  const base = mix(SHALLOW, DEEP, depth);
  // The sunset's share grows towards the top of the map: its factor is 0.35 at the lower edge and
  // 0.85 at the upper one.
  return mix(base, SUNSET, sky * (0.35 + 0.5 * (1 - y / HEIGHT)));
}

/** With the shade of wide clouds. */
const sunlight = (x: number, y: number): Light => onGround(ramp(0.1, 0.75, noise(x / 700 + 3, y / 420 + 8)));

/** Red, green and blue of every pixel of a band. */
export function paintTerrain({ top, height }: Band): Buffer {
  const pixels = Buffer.alloc(WIDTH * height * 3);
  for (let y = top; y < top + height; y++) {
    for (let x = 0; x < WIDTH; x++) {
      // The noise sets in only beyond 60, so the inner bank at 46 follows the wall exactly while
      // the outer one at 250 wavers.
      const far = distanceAt(x, y) + 26 * (noise(x / 90, y / 45) - 0.5) * (distanceAt(x, y) > 60 ? 1 : 0);
      let color: Light;
      if (far < MOAT.from) color = flowers(x, y, meadow(x, y));
      else if (far < MOAT.to) {
        // Distance to the nearer bank, so both banks are painted alike: 56 gives 10 and 245 gives
        // 5.
        const edge = Math.min(far - MOAT.from, MOAT.to - far);
        color = mix(mix(SHORE, SHALLOW, ramp(0, 9, edge)), water(x, y, ramp(6, 60, edge)), ramp(3, 16, edge));
        if (edge > 6 && edge < 8.5) color = mix(color, SUNSET, 0.4);
      } else {
        const wild = mix(meadow(x, y), FAR_GRASS, 0.5);
        color = mix(SHORE, wild, ramp(0, 22, far - MOAT.to));
      }
      const light = sunlight(x, y);
      // Rows count from the band's top, while all noise above takes the map's own y. That's why
      // neighbouring bands join without a seam.
      const at = ((y - top) * WIDTH + x) * 3;
      pixels[at] = byteOf(color[0] * light[0]);
      pixels[at + 1] = byteOf(color[1] * light[1]);
      pixels[at + 2] = byteOf(color[2] * light[2]);
    }
  }
  return pixels;
}
