// Draws figures as the maps see them: from above at a slant, lit from the upper left, with an outline of ink.
import sharp from 'sharp';
import type { Picture } from '../../art/Picture';
import { DARK, type Material, RAMPS } from '../../art/paint';
import { moved, type Solid } from './solids';
import { add, cross, dot, times, unit, type Vector } from './vectors';

/** Degrees above the ground from which the maps are seen. */
const SLANT = 42;
const DENSITY = 2;
/** Samples for a pixel of the picture, each way. */
const SAMPLES = 2;
const SCALE = DENSITY * SAMPLES;

const LIGHT = unit([-0.5, 0.66, 0.56]);
const GLEAM = unit(add(LIGHT, [0, 0, 1]));
const SHADE = 0.3;

/** Pixels of the game: width of the outline, and the step in depth that draws a line inside the figure. */
const LINE = 0.8;
const STEP = 4;
const SHADOW = 0.36;

export interface View {
  /** Size in the game's pixels, and where the figure stands in it. */
  w: number;
  h: number;
  feet: readonly [x: number, y: number];
  /** Degrees that the figure is turned from looking at us towards our right. */
  turn: number;
  /** Radius of its shadow on the ground. */
  shadow?: number;
  slant?: number;
}

type Color = readonly [red: number, green: number, blue: number];

const colorOf = (hex: string): Color => {
  const value = Number.parseInt(hex.slice(1), 16);
  return [value >> 16, (value >> 8) & 255, value & 255];
};
const INK = colorOf(DARK);
const ramps = new Map(
  Object.entries(RAMPS).map(([name, colors]) => [name as Material, colors.map(colorOf)] as const),
);

/** A material's colour in so much light, 0 to 1. */
function toneOf(material: Material, light: number): Color {
  const ramp = ramps.get(material) as Color[];
  const at = (1 - Math.min(1, Math.max(0, light))) * (ramp.length - 1);
  const index = Math.min(ramp.length - 2, Math.floor(at));
  const [from, to] = [ramp[index] as Color, ramp[index + 1] as Color];
  return add(times(from, 1 - at + index), times(to, at - index));
}

/** What has been drawn so far, sample by sample, with a border as wide as the outline. */
interface Canvas {
  width: number;
  height: number;
  depth: Float32Array;
  colors: Float32Array;
  /** The columns between which each row may hold something or its outline. */
  from: Int32Array;
  to: Int32Array;
}

const BORDER = Math.ceil(LINE * SCALE);
const NOTHING = Number.NEGATIVE_INFINITY;

const newCanvas = (width: number, height: number): Canvas => ({
  width,
  height,
  depth: new Float32Array(width * height).fill(NOTHING),
  colors: new Float32Array(width * height * 3),
  from: new Int32Array(height).fill(width),
  to: new Int32Array(height),
});

export async function render(solids: readonly Solid[], view: View): Promise<Picture> {
  const { w, h, turn, slant = SLANT } = view;
  const canvas = newCanvas(w * SCALE + 2 * BORDER, h * SCALE + 2 * BORDER);
  const seen = moved(moved(solids, [0, 0, 0], [0, turn]), [0, 0, 0], [slant]);
  // The nearest first: what lies behind it needs no colours.
  seen.sort((a, b) => b.at[2] - a.at[2]);
  for (const solid of seen) drawSolid(canvas, solid, view.feet);
  const { data, info } = await sharp(shrink(canvas, view), {
    raw: { width: w * DENSITY, height: h * DENSITY, channels: 4 },
  })
    .trim({ background: '#0000', threshold: 0 })
    .png()
    .toBuffer({ resolveWithObject: true });
  const [width, height] = [info.width / DENSITY, info.height / DENSITY];
  const [x, y] = [-(info.trimOffsetLeft ?? 0) / DENSITY, -(info.trimOffsetTop ?? 0) / DENSITY];
  const svg = `<image width="${width}" height="${height}" href="data:image/png;base64,${data.toString('base64')}"/>`;
  return { w: width, h: height, svg, whole: { x, y, w, h } };
}

/** Every sample looks straight along z and keeps what is nearest to us. */
function drawSolid(canvas: Canvas, solid: Solid, [feetX, feetY]: View['feet']): void {
  const { width, height, depth, colors, from, to } = canvas;
  const { at, axes, profile, ends, material, shine } = solid;
  const [across, along, deep] = axes;
  const volume = dot(across, cross(along, deep));
  const rows = [cross(along, deep), cross(deep, across), cross(across, along)] as const;
  // The solid's own coordinates of a sample: u + z·du and so on.
  const [[ux, uy, du], [vx, vy, dv], [wx, wy, dw]] = rows.map((row) => times(row, 1 / volume)) as [
    Vector,
    Vector,
    Vector,
  ];
  const [a, b, c] = profile;
  const squared = du * du + dw * dw - c * dv * dv;

  const radius = Math.sqrt(Math.max(a, ...ends.map((t) => a + b * t + c * t * t)));
  const range = (middle: number, axis: 0 | 1, size: number): [number, number] => {
    const reach = Math.abs(along[axis]) + radius * Math.hypot(across[axis], deep[axis]);
    const sample = (value: number): number => Math.round(value * SCALE) + BORDER;
    return [Math.max(BORDER, sample(middle - reach)), Math.min(size - BORDER, sample(middle + reach) + 1)];
  };
  const [left, right] = range(feetX + at[0], 0, width);
  const [top, bottom] = range(feetY - at[1], 1, height);

  for (let row = top - BORDER; row < bottom + BORDER; row++) {
    from[row] = Math.min(from[row] as number, left - BORDER);
    to[row] = Math.max(to[row] as number, right + BORDER);
  }
  for (let row = top; row < bottom; row++) {
    const y = feetY - (row - BORDER) / SCALE - at[1];
    for (let column = left; column < right; column++) {
      const x = (column - BORDER) / SCALE - feetX - at[0];
      const u = ux * x + uy * y;
      const v = vx * x + vy * y;
      const w = wx * x + wy * y;
      const linear = u * du + w * dw - (b / 2 + c * v) * dv;
      const root = linear * linear - squared * (u * u + w * w - a - (b + c * v) * v);
      if (root < 0) continue;
      const half = Math.sqrt(root) / Math.abs(squared);
      let z = half - linear / squared;
      let t = v + z * dv;
      if (t < ends[0] || t > ends[1]) {
        z -= 2 * half;
        t = v + z * dv;
        if (t < ends[0] || t > ends[1]) continue;
      }
      const index = row * width + column;
      if (z + at[2] <= (depth[index] as number)) continue;
      depth[index] = z + at[2];
      const [su, sv, sw] = [u + z * du, -b / 2 - c * t, w + z * dw];
      const normal = unit([
        ux * su + vx * sv + wx * sw,
        uy * su + vy * sv + wy * sw,
        du * su + dv * sv + dw * sw,
      ]);
      colors.set(litColor(material, shine, normal[2] < 0 ? times(normal, -1) : normal), index * 3);
    }
  }
}

function litColor(material: Material, shine: number, normal: Vector): Color {
  const light = SHADE + (1 - SHADE) * Math.max(0, dot(normal, LIGHT));
  const gleam = shine * Math.max(0, dot(normal, GLEAM)) ** 28 * 200;
  return add(toneOf(material, light), [gleam, gleam, gleam * 0.85]);
}

/** Where the samples lie that are as far away as the outline is wide, reckoned in the list of samples. */
const ringOf = (width: number): number[] =>
  Array.from({ length: 8 }, (_, i) => {
    const [x, y] = [Math.cos((i * Math.PI) / 4), Math.sin((i * Math.PI) / 4)].map((side) =>
      Math.round(side * LINE * SCALE),
    );
    return (y as number) * width + (x as number);
  });

/** Averages the samples of each pixel, with outlines, over the shadow. */
function shrink({ width, depth, colors, from, to }: Canvas, view: View): Buffer {
  const ring = ringOf(width);
  const [w, h] = [view.w * DENSITY, view.h * DENSITY];
  const pixels = Buffer.alloc(w * h * 4);
  for (let pixel = 0; pixel < w * h; pixel++) {
    const x = pixel % w;
    const y = (pixel - x) / w;
    let red = 0;
    let green = 0;
    let blue = 0;
    let covered = 0;
    for (let i = 0; i < SAMPLES ** 2; i++) {
      const row = BORDER + y * SAMPLES + Math.floor(i / SAMPLES);
      const column = BORDER + x * SAMPLES + (i % SAMPLES);
      if (column < (from[row] as number) || column >= (to[row] as number)) continue;
      const index = row * width + column;
      const own = depth[index] as number;
      let isLine = false;
      for (let n = 0; n < ring.length && !isLine; n++)
        isLine = (depth[index + (ring[n] as number)] as number) > own + STEP;
      if (!isLine && own === NOTHING) continue;
      red += isLine ? INK[0] : (colors[index * 3] as number);
      green += isLine ? INK[1] : (colors[index * 3 + 1] as number);
      blue += isLine ? INK[2] : (colors[index * 3 + 2] as number);
      covered++;
    }
    const figure = covered / SAMPLES ** 2;
    const alpha = figure === 1 ? 1 : figure + (1 - figure) * shadowAt(view, x / DENSITY, y / DENSITY);
    if (alpha === 0) continue;
    const share = figure / (covered * alpha || 1);
    pixels[pixel * 4] = Math.min(255, red * share);
    pixels[pixel * 4 + 1] = Math.min(255, green * share);
    pixels[pixel * 4 + 2] = Math.min(255, blue * share);
    pixels[pixel * 4 + 3] = alpha * 255;
  }
  return pixels;
}

function shadowAt({ feet, shadow = 0, slant = SLANT }: View, x: number, y: number): number {
  if (shadow === 0) return 0;
  const far = Math.hypot(x - feet[0], (y - feet[1]) / Math.sin((slant * Math.PI) / 180)) / shadow;
  return SHADOW * Math.min(1, Math.max(0, (1 - far) * 2.5));
}
