// Draws figures as the maps see them: from above at a slant, with an outline of ink and a shadow on the ground.
import sharp from 'sharp';
import type { Picture } from '../../art/Picture';
import { DARK } from '../../art/paint';
import { colorOf, litColor } from './light';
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
  return cutOut(shrink(canvas, view), w, h);
}

/** The picture without its empty borders. */
async function cutOut(pixels: Buffer, w: number, h: number): Promise<Picture> {
  const raw = { width: w * DENSITY, height: h * DENSITY, channels: 4 } as const;
  const { data, info } = await sharp(pixels, { raw })
    .trim({ background: '#0000', threshold: 0 })
    .png()
    .toBuffer({ resolveWithObject: true });
  const [width, height] = [info.width / DENSITY, info.height / DENSITY];
  const [x, y] = [-(info.trimOffsetLeft ?? 0) / DENSITY, -(info.trimOffsetTop ?? 0) / DENSITY];
  const svg = `<image width="${width}" height="${height}" href="data:image/png;base64,${data.toString('base64')}"/>`;
  return { w: width, h: height, svg, whole: { x, y, w, h } };
}

function drawSolid(canvas: Canvas, solid: Solid, [feetX, feetY]: View['feet']): void {
  const { width, height, depth, colors, from, to } = canvas;
  const surface = new Surface(solid);
  const [middleX, middleY] = [feetX + solid.at[0], feetY - solid.at[1]];
  const range = (middle: number, reach: number, size: number): [number, number] => [
    Math.max(BORDER, Math.round((middle - reach) * SCALE) + BORDER),
    Math.min(size - BORDER, Math.round((middle + reach) * SCALE) + BORDER + 1),
  ];
  const [left, right] = range(middleX, surface.reach[0], width);
  const [top, bottom] = range(middleY, surface.reach[1], height);

  for (let row = top - BORDER; row < bottom + BORDER; row++) {
    from[row] = Math.min(from[row] as number, left - BORDER);
    to[row] = Math.max(to[row] as number, right + BORDER);
  }
  for (let row = top; row < bottom; row++) {
    const y = middleY - (row - BORDER) / SCALE;
    for (let column = left; column < right; column++) {
      const x = (column - BORDER) / SCALE - middleX;
      const z = surface.depthAt(x, y);
      const index = row * width + column;
      if (z + solid.at[2] <= (depth[index] as number)) continue;
      depth[index] = z + solid.at[2];
      colors.set(litColor(solid.material, solid.shine, surface.normalAt(x, y, z)), index * 3);
    }
  }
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
