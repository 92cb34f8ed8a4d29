// What was painted from faces as a picture that joins others in a sheet, without the empty room around it.
import sharp from 'sharp';
import type { Picture } from '../../art/Picture';
import type { Face } from './faces';
import { type Canvas, paint } from './paint';

export async function paintPicture(faces: readonly Face[], canvas: Canvas): Promise<Picture> {
  const { w, h, density } = canvas;
  const { width, height, pixels } = paint(faces, canvas);
  const { data, info } = await sharp(pixels, { raw: { width, height, channels: 4 } })
    .trim({ background: '#0000', threshold: 4 })
    .png()
    .toBuffer({ resolveWithObject: true });
  const [x, y] = [-(info.trimOffsetLeft ?? 0) / density, -(info.trimOffsetTop ?? 0) / density];
  const [inner, high] = [info.width / density, info.height / density];
  const svg = `<image width="${inner}" height="${high}" href="data:image/png;base64,${data.toString('base64')}"/>`;
  return { w: inner, h: high, svg, whole: { x, y, w, h } };
}
