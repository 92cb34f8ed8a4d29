// The ground of the whole world: one picture of grass that fits itself when it's laid like bricks.
import { byteOf, type Light, lightOf, mix, ramp } from '../scene/render/color';
import { onGround } from '../scene/render/evening';
import { noise, rough } from '../scene/render/noise';

/** Neighbours share a pixel. */
export const MEADOW = { width: 1281, height: 1025 } as const;
/** Pixels at the right and lower edges that turn into the opposite ones. */
const SEAM = 260;

const GRASS = lightOf('#8f9650');
const DRY = lightOf('#9f964e');
const LUSH = lightOf('#748a4e');
const EARTH = lightOf('#a18a5a');
const SUNLIGHT = onGround(0.62);

function grass(x: number, y: number): Light {
  const patch = rough(x / 170, y / 85, 3);
  const fine = rough(x / 17, y / 8.5, 3);
  const blades = noise(x / 1.7, y / 2.6);
  const green = mix(mix(LUSH, GRASS, ramp(0.34, 0.58, patch)), DRY, ramp(0.58, 0.82, patch));
  const ground = mix(green, EARTH, 0.5 * ramp(0.6, 0.75, rough(x / 90 + 50, y / 42 + 20, 3)) * fine);
  const tone = 0.68 + 0.42 * fine + 0.34 * (blades - 0.4);
  return [ground[0] * tone, ground[1] * tone, ground[2] * tone];
}

/** Red, green and blue of every pixel. */
export function paintMeadow(): Buffer {
  const { width, height } = MEADOW;
  const [across, down] = [width - 1, height - 1];
  const pixels = Buffer.alloc(width * height * 3);
  /** The right edge turns into the left one. */
  const inRow = (x: number, y: number): Light => {
    const share = ramp(across - SEAM, across, x);
    return share > 0 ? mix(grass(x, y), grass(x - across, y), share) : grass(x, y);
  };
  for (let y = 0; y < height; y++) {
    const share = ramp(down - SEAM, down, y);
    for (let x = 0; x < width; x++) {
      // The next row lies half a picture aside.
      const color =
        share > 0 ? mix(inRow(x, y), inRow((x + across / 2) % across, y - down), share) : inRow(x, y);
      for (let i = 0; i < 3; i++)
        pixels[(y * width + x) * 3 + i] = byteOf((color[i] as number) * (SUNLIGHT[i] as number));
    }
  }
  return pixels;
}
