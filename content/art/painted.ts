// Pictures that are painted pixel by pixel, without the empty room around them.
import sharp from 'sharp';
import type { Picture } from './Picture';

interface Pixels {
  /** Red, green, blue and cover of each. */
  pixels: Buffer;
  width: number;
  height: number;
}

/** `density`: pixels per pixel of the game; `faint`: so much cover doesn't count yet. */
export async function painted(
  { pixels, width, height }: Pixels,
  density: number,
  faint: number,
): Promise<Picture> {
  const { data, info } = await sharp(pixels, { raw: { width, height, channels: 4 } })
    .trim({ background: '#0000', threshold: faint })
    .png({ compressionLevel: 1 })
    .toBuffer({ resolveWithObject: true });
  const [w, h] = [info.width / density, info.height / density];
  const [x, y] = [-(info.trimOffsetLeft ?? 0) / density, -(info.trimOffsetTop ?? 0) / density];
  return {
    w,
    h,
    svg: `<image width="${w}" height="${h}" href="data:image/png;base64,${data.toString('base64')}"/>`,
    whole: { x, y, w: width / density, h: height / density },
    painted: { png: data, density },
  };
}
