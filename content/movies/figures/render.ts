// Draws figures as the maps see them: from above at a slant, with an outline of ink and a shadow on the ground.
import type { Picture } from '../../art/Picture';
import { DARK } from '../../art/paint';
import { painted } from '../../art/painted';
import { colorOf, light, tones } from './light';
import { NOTHING, Surface } from './Surface';
import { moved, type Solid } from './solids';

/** Degrees above the ground from which the maps are seen. */
const SLANT = 42;
const DENSITY = 2;
/** Samples for a pixel of the picture, each way. */
const SAMPLES = 2;
const SCALE = DENSITY * SAMPLES;

/** Pixels of the game: width of the outline, and the step in depth that draws a line inside the figure. */
const LINE = 0.8;
const STEP = 4;
const SHADOW = 0.36;
const INK = colorOf(DARK);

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

let memory = { depth: new Float32Array(0), colors: new Float32Array(0) };

/** One figure is drawn at a time: all use the same memory. */
function newCanvas(width: number, height: number): Canvas {
  const size = width * height;
  if (memory.depth.length < size)
    memory = { depth: new Float32Array(size), colors: new Float32Array(size * 3) };
  memory.depth.fill(NOTHING, 0, size);
  return { ...memory, width, height, from: new Int32Array(height).fill(width), to: new Int32Array(height) };
}

export async function render(solids: readonly Solid[], view: View): Promise<Picture> {
  const { w, h, turn, slant = SLANT } = view;
  const canvas = newCanvas(w * SCALE + 2 * BORDER, h * SCALE + 2 * BORDER);
  const seen = moved(moved(solids, [0, 0, 0], [0, turn]), [0, 0, 0], [slant]);
  // The nearest first: what lies behind it needs no colours.
  seen.sort((a, b) => b.at[2] - a.at[2]);
  for (const solid of seen) drawSolid(canvas, solid, view.feet);
  return painted({ pixels: shrink(canvas, view), width: w * DENSITY, height: h * DENSITY }, DENSITY, 0);
}

function drawSolid(canvas: Canvas, solid: Solid, [feetX, feetY]: View['feet']): void {
  const { width, height, depth, colors, from, to } = canvas;
  const surface = new Surface(solid);
  const [middleX, middleY] = [feetX + solid.at[0], feetY - solid.at[1]];
  const range = (
    middle: number,
    [least, most]: readonly [number, number],
    size: number,
  ): [number, number] => [
    Math.max(BORDER, Math.round((middle + least) * SCALE) + BORDER),
    Math.min(size - BORDER, Math.round((middle + most) * SCALE) + BORDER + 1),
  ];
  const [reachX, reachY] = surface.reach;
  const [top, bottom] = range(middleY, [-reachY, reachY], height);
  const [left, right] = range(middleX, [-reachX, reachX], width);
  for (let row = top - BORDER; row < bottom + BORDER; row++) {
    from[row] = Math.min(from[row] as number, left - BORDER);
    to[row] = Math.max(to[row] as number, right + BORDER);
  }

  const { squared } = surface;
  const [acrossX, acrossY, acrossZ] = surface.across;
  const [alongX, alongY, alongZ] = surface.along;
  const [deepX, deepY, deepZ] = surface.deep;
  const [a, b, c] = solid.profile;
  const [low, high] = solid.ends;
  const near = solid.at[2];
  const ramp = tones[solid.material];
  for (let row = top; row < bottom; row++) {
    const y = middleY - (row - BORDER) / SCALE;
    const [start, end] = range(middleX, surface.spanAt(y), width);
    for (let column = start; column < end; column++) {
      const x = (column - BORDER) / SCALE - middleX;
      // The line of sight in the solid's own directions, and where it meets the surface.
      const u = acrossX * x + acrossY * y;
      const v = alongX * x + alongY * y;
      const w = deepX * x + deepY * y;
      const linear = u * acrossZ + w * deepZ - (b / 2 + c * v) * alongZ;
      const root = linear * linear - squared * (u * u + w * w - a - (b + c * v) * v);
      if (root < 0) continue;
      const half = Math.sqrt(root) / Math.abs(squared);
      let z = half - linear / squared;
      let level = v + z * alongZ;
      if (level < low || level > high) {
        // Through an open end we see the inside.
        z -= 2 * half;
        level = v + z * alongZ;
        if (level < low || level > high) continue;
      }
      const index = row * width + column;
      if (z + near <= (depth[index] as number)) continue;
      depth[index] = z + near;
      const outU = u + acrossZ * z;
      const outV = -b / 2 - c * level;
      const outW = w + deepZ * z;
      const outX = acrossX * outU + alongX * outV + deepX * outW;
      const outY = acrossY * outU + alongY * outV + deepY * outW;
      const outZ = acrossZ * outU + alongZ * outV + deepZ * outW;
      // Somewhat towards us, always.
      const size = (outZ < 0 ? -1 : 1) / (Math.sqrt(outX * outX + outY * outY + outZ * outZ) || 1);
      light(colors, index * 3, ramp, solid.shine, outX * size, outY * size, outZ * size);
    }
  }
}

/** Where the samples lie that are as far away as the outline is wide, reckoned in the list of samples. */
const ringOf = (width: number): Int32Array =>
  Int32Array.from({ length: 8 }, (_, i) => {
    const [x, y] = [Math.cos((i * Math.PI) / 4), Math.sin((i * Math.PI) / 4)].map((side) =>
      Math.round(side * LINE * SCALE),
    );
    return (y as number) * width + (x as number);
  });

/** Whether something near a sample stands out before it, so that an outline runs there. */
function isBehind(depth: Float32Array, index: number, ring: Int32Array): boolean {
  const edge = (depth[index] as number) + STEP;
  for (let i = 0; i < ring.length; i++)
    if ((depth[index + (ring[i] as number)] as number) > edge) return true;
  return false;
}

/** The pixels of a row that may hold a part of the figure or of its shadow. */
function columnsOf(y: number, { from, to }: Canvas, view: View): [start: number, end: number] {
  const rows = Array.from({ length: SAMPLES }, (_, i) => BORDER + y * SAMPLES + i);
  const shadow = (view.shadow ?? 0) * DENSITY;
  const feet = view.feet[0] * DENSITY;
  const starts = rows.map((row) => ((from[row] as number) - BORDER) / SAMPLES);
  const ends = rows.map((row) => ((to[row] as number) - BORDER) / SAMPLES);
  return [
    Math.max(0, Math.floor(Math.min(feet - shadow, ...starts))),
    Math.min(view.w * DENSITY, Math.ceil(Math.max(feet + shadow, ...ends))),
  ];
}

/** Averages the samples of each pixel, with outlines, over the shadow. */
function shrink(canvas: Canvas, view: View): Buffer {
  const { width, depth, colors } = canvas;
  const ring = ringOf(width);
  const [w, h] = [view.w * DENSITY, view.h * DENSITY];
  const pixels = Buffer.alloc(w * h * 4);
  for (let y = 0; y < h; y++) {
    const [start, end] = columnsOf(y, canvas, view);
    for (let x = start; x < end; x++) {
      let red = 0;
      let green = 0;
      let blue = 0;
      let covered = 0;
      for (let row = BORDER + y * SAMPLES, last = row + SAMPLES; row < last; row++) {
        const first = row * width + BORDER + x * SAMPLES;
        for (let index = first; index < first + SAMPLES; index++) {
          const isLine = isBehind(depth, index, ring);
          if (!isLine && depth[index] === NOTHING) continue;
          red += isLine ? INK[0] : (colors[index * 3] as number);
          green += isLine ? INK[1] : (colors[index * 3 + 1] as number);
          blue += isLine ? INK[2] : (colors[index * 3 + 2] as number);
          covered++;
        }
      }
      const figure = covered / SAMPLES ** 2;
      const alpha = figure === 1 ? 1 : figure + (1 - figure) * shadowAt(view, x / DENSITY, y / DENSITY);
      if (alpha === 0) continue;
      const share = figure / (covered * alpha || 1);
      const pixel = (y * w + x) * 4;
      pixels[pixel] = Math.min(255, red * share);
      pixels[pixel + 1] = Math.min(255, green * share);
      pixels[pixel + 2] = Math.min(255, blue * share);
      pixels[pixel + 3] = alpha * 255;
    }
  }
  return pixels;
}

function shadowAt({ feet, shadow = 0, slant = SLANT }: View, x: number, y: number): number {
  if (shadow === 0) return 0;
  const [across, along] = [x - feet[0], (y - feet[1]) / Math.sin((slant * Math.PI) / 180)];
  const far = Math.sqrt(across * across + along * along) / shadow;
  return SHADOW * Math.min(1, Math.max(0, (1 - far) * 2.5));
}
