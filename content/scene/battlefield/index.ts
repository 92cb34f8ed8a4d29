// The ground of all battles: a field at dusk between a walled town and the camp of those who came for it.
import sharp from 'sharp';
import type { Picture } from '../../art/Picture';
import { pressAll } from '../render/stamps';
import { lightUp } from './nightfall';
import { HEIGHT, paintField, WIDTH } from './terrain';
import { standing } from './things';

export async function battlefield(): Promise<Picture> {
  const field = paintField();
  pressAll(field, WIDTH, standing());
  lightUp(field);
  const png = await sharp(field, { raw: { width: WIDTH, height: HEIGHT, channels: 3 } })
    .png()
    .toBuffer();
  const svg = `<image width="${WIDTH}" height="${HEIGHT}" href="data:image/png;base64,${png.toString('base64')}"/>`;
  return { w: WIDTH, h: HEIGHT, svg };
}
