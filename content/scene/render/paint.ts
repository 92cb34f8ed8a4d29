// Paints faces as the maps see them: from above at a slant, in the evening sun, with their shadow on the ground.
import { cross, dot, minus, times, unit, type Vector } from '../../movies/figures/vectors';
import { byteOf, lightOf } from './color';
import { BOUNCE, SKY, SUNLIGHT } from './evening';
import type { Face } from './faces';
import { Halo } from './Halo';
import { Spot } from './materials';

/** The ground is seen half as high as it is wide. */
const SIN = 0.5;
const COS = Math.sqrt(1 - SIN ** 2);

/** Where the light comes from: low from the left, a little from our side. */
const SUN = unit([-0.62, 0.72, 0.3]);
const HALF = unit([SUN[0], SUN[1] + SIN, SUN[2] + COS]);

const SHADOW = lightOf('#2a1c3c');
const SHADOW_DEPTH = 0.56;
const INK = lightOf('#2a1620');

export interface Canvas {
  /** Size in the game's pixels, and where the middle of the ground lies in it. */
  w: number;
  h: number;
  middle: readonly [x: number, y: number];
  /** Pixels of the picture per pixel of the game. */
  density: number;
  /** Samples for a pixel of the picture, each way. */
  samples?: number;
}

const FAR = -1e9;

/** Which face is nearest at each sample, and how near it is. */
class Screen {
  readonly near: Float32Array;
  readonly face: Int32Array;

  constructor(
    readonly width: number,
    readonly height: number,
  ) {
    this.near = new Float32Array(width * height).fill(FAR);
    this.face = new Int32Array(width * height).fill(-1);
  }

  /** Corners as x, y and nearness. */
  draw(a: Vector, b: Vector, c: Vector, index: number): void {
    const area = (b[0] - a[0]) * (c[1] - a[1]) - (c[0] - a[0]) * (b[1] - a[1]);
    if (Math.abs(area) < 1e-6) return;
    const { width, height, near, face } = this;
    const left = Math.max(0, Math.ceil(Math.min(a[0], b[0], c[0]) - 0.5));
    const right = Math.min(width - 1, Math.floor(Math.max(a[0], b[0], c[0]) - 0.5));
    const top = Math.max(0, Math.ceil(Math.min(a[1], b[1], c[1]) - 0.5));
    const bottom = Math.min(height - 1, Math.floor(Math.max(a[1], b[1], c[1]) - 0.5));
    const stepB = (c[1] - a[1]) / area;
    const stepC = (a[1] - b[1]) / area;
    const step = stepB * (b[2] - a[2]) + stepC * (c[2] - a[2]);
    for (let y = top; y <= bottom; y++) {
      const [px, py] = [left + 0.5 - a[0], y + 0.5 - a[1]];
      let toB = (px * (c[1] - a[1]) - py * (c[0] - a[0])) / area;
      let toC = (py * (b[0] - a[0]) - px * (b[1] - a[1])) / area;
      let depth = a[2] + toB * (b[2] - a[2]) + toC * (c[2] - a[2]);
      let at = y * width + left;
      for (let x = left; x <= right; x++, at++) {
        if (toB >= 0 && toC >= 0 && toB + toC <= 1 && depth > (near[at] as number)) {
          near[at] = depth;
          face[at] = index;
        }
        toB += stepB;
        toC += stepC;
        depth += step;
      }
    }
  }
}

/** What the sun sees, from which shadows come. */
class Sunny {
  private readonly screen: Screen;
  private readonly across = unit(cross([0, 1, 0], SUN));
  private readonly up = cross(SUN, this.across);
  private readonly left: number;
  private readonly top: number;

  constructor(
    faces: readonly Face[],
    private readonly scale: number,
  ) {
    let [left, right, top, bottom] = [1e9, -1e9, 1e9, -1e9];
    for (const { points } of faces) {
      for (const point of points) {
        const [x, y] = [dot(point, this.across), -dot(point, this.up)];
        left = Math.min(left, x);
        right = Math.max(right, x);
        top = Math.min(top, y);
        bottom = Math.max(bottom, y);
      }
    }
    this.left = left - 4;
    this.top = top - 4;
    this.screen = new Screen(Math.ceil((right - left + 8) * scale), Math.ceil((bottom - top + 8) * scale));
    for (const { points } of faces) {
      const [a, b, c] = points.map((point) => this.place(point)) as [Vector, Vector, Vector];
      this.screen.draw(a, b, c, 0);
    }
  }

  private place(point: Vector): Vector {
    const x = (dot(point, this.across) - this.left) * this.scale;
    return [x, (-dot(point, this.up) - this.top) * this.scale, dot(point, SUN)];
  }

  /** 0 in full shadow, 1 in the sun; soft at the edge. */
  at(x: number, y: number, z: number): number {
    const { across, up, scale } = this;
    const { width, height, near } = this.screen;
    const column = (x * across[0] + y * across[1] + z * across[2] - this.left) * scale;
    const row = (-(x * up[0] + y * up[1] + z * up[2]) - this.top) * scale;
    const depth = x * SUN[0] + y * SUN[1] + z * SUN[2] + 2;
    let lit = 0;
    for (let j = -1; j <= 1; j++) {
      const v = Math.floor(row + j * 1.6);
      for (let i = -1; i <= 1; i++) {
        const u = Math.floor(column + i * 1.6);
        if (u < 0 || v < 0 || u >= width || v >= height || (near[v * width + u] as number) <= depth) lit++;
      }
    }
    return lit / 9;
  }
}

/** Values that change evenly over a face, as seen on the screen. */
interface Slopes {
  a: Vector;
  toB: readonly [x: number, y: number];
  toC: readonly [x: number, y: number];
  alongU: Vector;
  alongV: Vector;
}

export interface Painted {
  width: number;
  height: number;
  /** Red, green, blue and cover of each pixel. */
  pixels: Buffer;
}

export function paint(faces: readonly Face[], canvas: Canvas): Painted {
  const { w, h, middle, density, samples = 2 } = canvas;
  const scale = density * samples;
  const [width, height] = [Math.round(w * density), Math.round(h * density)];
  const screen = new Screen(width * samples, height * samples);
  const seen = ([x, y, z]: Vector): Vector => [
    (middle[0] + x) * scale,
    (middle[1] + z * SIN - y * COS) * scale,
    z * COS + y * SIN,
  ];
  faces.forEach(({ points }, index) => {
    screen.draw(seen(points[0]), seen(points[1]), seen(points[2]), index);
  });
  const slopesOf = ({ points, at }: Face): Slopes => {
    const [a, b, c] = [seen(points[0]), seen(points[1]), seen(points[2])];
    const area = (b[0] - a[0]) * (c[1] - a[1]) - (c[0] - a[0]) * (b[1] - a[1]);
    const [p, q] = [minus(points[1], points[0]), minus(points[2], points[0])];
    const [u1, v1] = [at[1][0] - at[0][0], at[1][1] - at[0][1]];
    const [u2, v2] = [at[2][0] - at[0][0], at[2][1] - at[0][1]];
    const turn = u1 * v2 - u2 * v1 || 1;
    return {
      a,
      toB: [(c[1] - a[1]) / area, -(c[0] - a[0]) / area],
      toC: [-(b[1] - a[1]) / area, (b[0] - a[0]) / area],
      alongU: unit(minus(times(p, v2 / turn), times(q, v1 / turn))),
      alongV: unit(minus(times(q, u1 / turn), times(p, u2 / turn))),
    };
  };
  // Most faces are hidden.
  const slopes: Slopes[] = new Array(faces.length);
  for (const index of screen.face)
    if (index >= 0 && !slopes[index]) slopes[index] = slopesOf(faces[index] as Face);
  const sunny = new Sunny(faces, density * 1.4);
  const bounds = boundsOf(faces, seen, samples, [width, height]);
  return new Lighting(faces, slopes, screen, sunny, canvas).finish(width, height, samples, scale, bounds);
}

interface Bounds {
  left: number;
  right: number;
  top: number;
  bottom: number;
}

/** Pixels that the faces and their shadows can reach. */
function boundsOf(
  faces: readonly Face[],
  seen: (point: Vector) => Vector,
  samples: number,
  [width, height]: readonly [number, number],
): Bounds {
  const bounds = { left: width, right: 0, top: height, bottom: 0 };
  const room = 14;
  const take = ([x, y]: Vector): void => {
    bounds.left = Math.min(bounds.left, x / samples - room);
    bounds.right = Math.max(bounds.right, x / samples + room);
    bounds.top = Math.min(bounds.top, y / samples - room);
    bounds.bottom = Math.max(bounds.bottom, y / samples + room);
  };
  for (const { points } of faces) {
    for (const point of points) {
      take(seen(point));
      if (point[1] > 0) take(seen(minus(point, times(SUN, point[1] / SUN[1]))));
    }
  }
  return {
    left: Math.max(0, Math.floor(bounds.left)),
    right: Math.min(width, Math.ceil(bounds.right)),
    top: Math.max(0, Math.floor(bounds.top)),
    bottom: Math.min(height, Math.ceil(bounds.bottom)),
  };
}

/** Offsets at which the surroundings are asked how much light they take away, in pixels of the game. */
const AROUND = Float32Array.from(
  [3, 9].flatMap((far, ring) =>
    Array.from({ length: 6 }, (_, i) => {
      const angle = ((i + ring / 2) * Math.PI) / 3;
      return [Math.cos(angle) * far, Math.sin(angle) * far];
    }).flat(),
  ),
);
const CROWDED = 16;

class Lighting {
  constructor(
    private readonly faces: readonly Face[],
    private readonly slopes: readonly Slopes[],
    private readonly screen: Screen,
    private readonly sunny: Sunny,
    private readonly canvas: Canvas,
  ) {}

  /** How open the sky is over a place. */
  private openness(column: number, row: number, near: number, nx: number, ny: number, nz: number): number {
    const { density, samples = 2 } = this.canvas;
    const scale = density * samples;
    const { width, height, near: depths } = this.screen;
    const middle = this.canvas.middle[1];
    let taken = 0;
    for (let i = 0; i < AROUND.length; i += 2) {
      const dx = AROUND[i] as number;
      const dy = AROUND[i + 1] as number;
      const x = column + Math.round(dx * scale);
      const y = row + Math.round(dy * scale);
      if (x < 0 || y < 0 || x >= width || y >= height) continue;
      const other = depths[y * width + x] as number;
      // Beside everything lies the ground.
      const ground = ((y / scale - middle) / SIN) * COS;
      const rise = Math.max(other, ground) - near;
      // From the screen back into space: up the screen, and towards us.
      const alongY = -dy * COS + rise * SIN;
      const alongZ = dy * SIN + rise * COS;
      const far = Math.sqrt(dx * dx + alongY * alongY + alongZ * alongZ) + 0.01;
      const faces = (dx * nx + alongY * ny + alongZ * nz) / far - 0.12;
      if (faces > 0 && far < CROWDED * 2) taken += faces * Math.max(0, 1 - far / (CROWDED * 2));
    }
    return Math.max(0.25, 1 - (taken / AROUND.length) * 4.8);
  }

  finish(width: number, height: number, samples: number, scale: number, bounds: Bounds): Painted {
    const { screen, faces, slopes, sunny } = this;
    const spot = new Spot();
    const pixels = Buffer.alloc(width * height * 4);
    const halo = new Halo(width, height, this.canvas.density);
    const sums = new Float32Array(width * height * 4);
    const [middleX, middleY] = this.canvas.middle;
    const count = samples ** 2;
    const line = Math.max(1, Math.round(0.7 * scale));

    const across = bounds.right - bounds.left;
    for (let i = 0; i < across * (bounds.bottom - bounds.top); i++) {
      const column = bounds.left + (i % across);
      const row = bounds.top + Math.floor(i / across);
      const pixel = row * width + column;
      let red = 0;
      let green = 0;
      let blue = 0;
      let cover = 0;
      let shade = 0;
      let [ownRed, ownGreen, ownBlue] = [0, 0, 0];
      // Samples of one pixel that lie on the same spot share what falls on it.
      let known = FAR;
      let open = 1;
      let sunlit = 1;
      for (let sample = 0; sample < count; sample++) {
        const sx = column * samples + (sample % samples);
        const sy = row * samples + Math.floor(sample / samples);
        const at = sy * screen.width + sx;
        const index = screen.face[at] as number;
        if (index < 0) {
          if (sample === 0) {
            const x = sx / scale - middleX;
            const z = (sy / scale - middleY) / SIN;
            const near = z * COS;
            shade = 1 - sunny.at(x, 0, z) * (0.35 + 0.65 * this.openness(sx, sy, near, 0, 1, 0));
          }
          continue;
        }
        const face = faces[index] as Face;
        const { a, toB, toC, alongU, alongV } = slopes[index] as Slopes;
        const dx = sx + 0.5 - a[0];
        const dy = sy + 0.5 - a[1];
        const b = dx * toB[0] + dy * toB[1];
        const c = dx * toC[0] + dy * toC[1];
        const rest = 1 - b - c;
        const p0 = face.points[0];
        const p1 = face.points[1];
        const p2 = face.points[2];
        const n0 = face.normals[0];
        const n1 = face.normals[1];
        const n2 = face.normals[2];
        const t0 = face.at[0];
        const t1 = face.at[1];
        const t2 = face.at[2];
        spot.clean();
        face.material(spot, t0[0] * rest + t1[0] * b + t2[0] * c, t0[1] * rest + t1[1] * b + t2[1] * c);
        cover++;
        if (spot.glow > 0) {
          red += spot.red * (0.35 + spot.glow);
          green += spot.green * (0.35 + spot.glow);
          blue += spot.blue * (0.35 + spot.glow);
          ownRed += spot.red * spot.glow;
          ownGreen += spot.green * spot.glow;
          ownBlue += spot.blue * spot.glow;
          continue;
        }
        let nx = n0[0] * rest + n1[0] * b + n2[0] * c - alongU[0] * spot.leanU - alongV[0] * spot.leanV;
        let ny = n0[1] * rest + n1[1] * b + n2[1] * c - alongU[1] * spot.leanU - alongV[1] * spot.leanV;
        let nz = n0[2] * rest + n1[2] * b + n2[2] * c - alongU[2] * spot.leanU - alongV[2] * spot.leanV;
        const size = Math.sqrt(nx * nx + ny * ny + nz * nz) || 1;
        nx /= size;
        ny /= size;
        nz /= size;
        const near = screen.near[at] as number;
        if (Math.abs(near - known) > 3) {
          known = near;
          open = this.openness(sx, sy, near, nx, ny, nz);
          sunlit = sunny.at(
            p0[0] * rest + p1[0] * b + p2[0] * c,
            p0[1] * rest + p1[1] * b + p2[1] * c,
            p0[2] * rest + p1[2] * b + p2[2] * c,
          );
        }
        const sun = Math.max(0, nx * SUN[0] + ny * SUN[1] + nz * SUN[2]) * sunlit;
        const up = 0.5 + 0.5 * ny;
        const gleam = spot.shine > 0 && sun > 0 ? spot.shine * gleamOf(nx, ny, nz) * 1.6 : 0;
        const isLine = this.isEdge(sx, sy, near, line);
        const ink = isLine ? 0.45 : 1;
        const gloss = gleam * ink;
        const line3 = isLine ? 0.3 : 0;
        const sky = up * open * ink;
        const ground = (1 - up) * open * ink;
        const direct = sun * ink;
        red +=
          spot.red * (SUNLIGHT[0] * direct + SKY[0] * sky + BOUNCE[0] * ground) +
          gloss * SUNLIGHT[0] +
          INK[0] * line3;
        green +=
          spot.green * (SUNLIGHT[1] * direct + SKY[1] * sky + BOUNCE[1] * ground) +
          gloss * SUNLIGHT[1] +
          INK[1] * line3;
        blue +=
          spot.blue * (SUNLIGHT[2] * direct + SKY[2] * sky + BOUNCE[2] * ground) +
          gloss * SUNLIGHT[2] +
          INK[2] * line3;
      }
      if (ownRed > 0) halo.add(column, row, ownRed / count, ownGreen / count, ownBlue / count);
      const solid = cover / count;
      const dark = shade * SHADOW_DEPTH * (1 - solid);
      sums[pixel * 4] = red / count + SHADOW[0] * dark;
      sums[pixel * 4 + 1] = green / count + SHADOW[1] * dark;
      sums[pixel * 4 + 2] = blue / count + SHADOW[2] * dark;
      sums[pixel * 4 + 3] = solid + dark;
    }
    halo.spread();
    for (let row = 0; row < height; row++) {
      for (let column = 0; column < width; column++) {
        const pixel = row * width + column;
        const own = sums[pixel * 4 + 3] as number;
        const [red, green, blue] = halo.at(column, row);
        const cover = Math.min(1, own + (1 - own) * Math.min(0.85, Math.max(red, green, blue) * 1.3));
        if (cover < 0.004) continue;
        pixels[pixel * 4] = byteOf(((sums[pixel * 4] as number) + red * 0.9) / cover);
        pixels[pixel * 4 + 1] = byteOf(((sums[pixel * 4 + 1] as number) + green * 0.9) / cover);
        pixels[pixel * 4 + 2] = byteOf(((sums[pixel * 4 + 2] as number) + blue * 0.9) / cover);
        pixels[pixel * 4 + 3] = Math.round(255 * cover);
      }
    }
    return { width, height, pixels };
  }

  /** Whether something much nearer, or nothing at all, lies beside a place. */
  private isEdge(x: number, y: number, near: number, far: number): boolean {
    const { width, height, near: depths } = this.screen;
    if (x < far || y < far || x + far >= width || y + far >= height) return false;
    const at = y * width + x;
    const edge = near - 9;
    return (
      (depths[at - far] as number) < edge ||
      (depths[at + far] as number) < edge ||
      (depths[at - far * width] as number) < edge ||
      (depths[at + far * width] as number) < edge
    );
  }
}

const gleamOf = (x: number, y: number, z: number): number =>
  Math.max(0, x * HALF[0] + y * HALF[1] + z * HALF[2]) ** 24;
