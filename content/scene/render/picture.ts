// What was painted from faces as a picture that joins others in a sheet.
import type { Picture } from '../../art/Picture';
import { painted } from '../../art/painted';
import type { Face } from './faces';
import { type Canvas, paint } from './paint';

/** The faintest edges of shadows don't count. */
const FAINT = 4;

export const paintPicture = (faces: readonly Face[], canvas: Canvas): Promise<Picture> =>
  painted(paint(faces, canvas), canvas.density, FAINT);
