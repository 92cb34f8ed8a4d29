// Cuts a frame out of a sheet's picture.
import { Rectangle as PixiRectangle, Texture as PixiTexture, type TextureSource } from 'pixi.js';
import { Texture } from '../display/Texture';
import type { SheetFrame } from './formats';

/**
 * Sheet numbers are in the picture's pixels and are divided by the density. With `w` 40, `offX`
 * 20, `sourceW` 60 and density 2, the texture is 30 wide and its pixels fill 20 of that, starting
 * at 10.
 */
export function frameOf(source: TextureSource, frame: SheetFrame, density = 1): Texture {
  const { x, y, w, h, offX = 0, offY = 0, sourceW = w, sourceH = h } = frame;
  const cut = w !== sourceW || h !== sourceH || offX !== 0 || offY !== 0;
  return new Texture(
    new PixiTexture({
      source,
      frame: new PixiRectangle(x / density, y / density, w / density, h / density),
      orig: new PixiRectangle(0, 0, sourceW / density, sourceH / density),
      trim: cut ? new PixiRectangle(offX / density, offY / density, w / density, h / density) : undefined,
    }),
  );
}
