// The field before the gate: dry grass in the last light, and earth that armies have trodden bare.
import { byteOf, type Light, lightOf, mix, ramp } from '../render/color';
import { noise, random, rough } from '../render/noise';

export const WIDTH = 1000;
export const HEIGHT = 1500;

const LUSH = lightOf('#6f7c48');
const GRASS = lightOf('#8b8a4e');
const DRY = lightOf('#a8935a');
const DUST = lightOf('#b8946e');
const EARTH = lightOf('#9c7556');
const MUD = lightOf('#6e5048');

/** Both armies stand in lines that fall to the right by as many degrees. */
const SLOPE = (21.5 * Math.PI) / 180;
const MIDDLE = [500, 757] as const;

/** The way from the gate over the middle to the camp, as places of its bends. */
const ROAD = [
  [205, 380],
  [236, 470],
  [310, 560],
  [400, 650],
  [500, 757],
  [575, 880],
  [640, 1010],
  [745, 1120],
  [840, 1180],
] as const;

function farFromRoad(x: number, y: number): number {
  let least = 1e9;
  for (let i = 1; i < ROAD.length; i++) {
    const [[ax, ay], [bx, by]] = [ROAD[i - 1] ?? MIDDLE, ROAD[i] ?? MIDDLE];
    const [dx, dy] = [bx - ax, by - ay];
    const along = Math.min(1, Math.max(0, ((x - ax) * dx + (y - ay) * dy) / (dx * dx + dy * dy)));
    least = Math.min(least, Math.hypot(x - ax - dx * along, (y - ay - dy * along) * 1.5));
  }
  return least;
}

/** How bare the ground is, from 0 to 1. */
function trodden(x: number, y: number): number {
  const [dx, dy] = [x - MIDDLE[0], y - MIDDLE[1]];
  const along = dx * Math.cos(SLOPE) + dy * Math.sin(SLOPE);
  const across = dy * Math.cos(SLOPE) - dx * Math.sin(SLOPE);
  const wobble = 90 * (rough(x / 130, y / 90, 3) - 0.5);
  const field = 1 - ramp(70, 250, Math.abs(across) + wobble + Math.abs(along) * 0.16);
  const road = 1 - ramp(20, 52, farFromRoad(x, y) + wobble * 0.35);
  return Math.max(field, road * 0.9);
}

/** Hooves and feet leave hollows that hold the shade. */
function hollows(x: number, y: number): number {
  const [column, row] = [Math.floor(x / 11), Math.floor(y / 7)];
  const [u, v] = [
    x / 11 - column - 0.25 - 0.5 * random(column, row),
    y / 7 - row - 0.3 - 0.4 * random(row, column),
  ];
  return random(column + 5, row + 77) < 0.34 ? 1 - ramp(0.08, 0.24, Math.hypot(u, v * 0.8)) : 0;
}

/** Many feet have drawn the earth along the way on which both armies come. */
const furrows = (x: number, y: number): number =>
  rough(
    (x * Math.cos(SLOPE) + y * Math.sin(SLOPE)) / 22 + 0.7 * noise(x / 120, y / 90),
    (y * Math.cos(SLOPE) - x * Math.sin(SLOPE)) / 120,
    4,
  );

/** Small stones and late flowers, each somewhere in a field of its own. */
const SPECKS = ['#d9c6b0', '#e8d08a', '#d99a8a', '#c9b0d8'].map(lightOf);
function specks(x: number, y: number, below: Light, bare: number): Light {
  const [column, row] = [Math.floor(x / 15), Math.floor(y / 11)];
  const patch = noise(x / 90 + 9, y / 50 + 5);
  if (random(column, row) > (patch - 0.5) * 0.6) return below;
  const [u, v] = [0.2 + 0.6 * random(column + 31, row), 0.2 + 0.6 * random(column, row + 31)];
  const far = Math.hypot(x - (column + u) * 15, (y - (row + v) * 11) * 1.4);
  const color = SPECKS[bare > 0.4 ? 0 : 1 + Math.floor(random(column + 7, row + 3) * 3)] ?? below;
  return mix(color, below, ramp(0.7, 2, far) * 0.7 + 0.3);
}

function groundAt(x: number, y: number): Light {
  const patch = rough(x / 210 + 3, y / 120 + 8, 4);
  const fine = rough(x / 15, y / 8, 3);
  const blades = noise(x / 1.6, y / 3.1);
  const tufts = ramp(0.6, 0.8, rough(x / 11 + 40, y / 9, 2));
  const grass = mix(mix(LUSH, GRASS, ramp(0.3, 0.6, patch)), DRY, ramp(0.5, 0.8, patch));
  const bare = trodden(x, y);
  const worn = ramp(0.3, 0.8, bare + (fine - 0.5) * 0.8);
  const soil = mix(
    mix(EARTH, DUST, ramp(0.25, 0.75, furrows(x, y))),
    MUD,
    ramp(0.5, 0.8, rough(x / 80, y / 34, 3)) * 0.7,
  );
  const color = specks(x, y, mix(grass, soil, worn), bare);
  const shade = worn * hollows(x, y) * 0.2 + (1 - worn) * tufts * 0.12;
  const tone = 0.72 + 0.34 * fine + (0.4 - 0.28 * worn) * (blades - 0.42) - shade;
  return [color[0] * tone, color[1] * tone, color[2] * tone];
}

/** Red, green and blue of every pixel. */
export function paintField(): Buffer {
  const pixels = Buffer.alloc(WIDTH * HEIGHT * 3);
  for (let y = 0; y < HEIGHT; y++) {
    for (let x = 0; x < WIDTH; x++) {
      const color = groundAt(x, y);
      for (let i = 0; i < 3; i++) pixels[(y * WIDTH + x) * 3 + i] = byteOf((color[i] ?? 0) * 1.25);
    }
  }
  return pixels;
}
