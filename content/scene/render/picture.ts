// What was painted from faces as a picture that joins others in a sheet.
import type { Picture } from '../../art/Picture';
import { painted } from '../../art/painted';
import type { Face } from './faces';
import { type Canvas, paint } from './paint';

/** The faintest edges of shadows don't count. */
const FAINT = 4;

export const paintPicture = (faces: readonly Face[], canvas: Canvas): Promise<Picture> =>
  painted(paint(faces, canvas), canvas.density, FAINT);

/** Maps lay it by the tile in the middle of its foot; the rest hangs over that. */
export function onTile(picture: Picture, tile: Readonly<{ tileWidth: number; tileHeight: number }>): Picture {
  const { x, y, w, h } = picture.whole ?? { x: 0, y: 0, w: picture.w, h: picture.h };
  const [width, height] = [tile.tileWidth, tile.tileHeight];
  return { ...picture, whole: { x: x - (w - width) / 2, y: y - (h - height), w: width, h: height } };
}
