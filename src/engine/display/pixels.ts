// Looks up single pixels of pictures, for touches that pass through transparent parts.
import { Rectangle as PixiRectangle, Texture as PixiTexture } from 'pixi.js';
import { renderer } from '../stage/renderer';
import { RenderTexture } from './RenderTexture';
import type { Texture } from './Texture';

/**
 * One pixel, made at the first lookup and used again. It is cleared each time, or an earlier
 * colour would show through a transparent one.
 */
let pen: OffscreenCanvasRenderingContext2D | null = null;

/** The place is given in shares of the picture's width and height. */
export function isOpaqueAt(texture: Texture, across: number, down: number, least = 1): boolean {
  if (texture instanceof RenderTexture) return alphaOfDrawn(texture, across, down) >= least;
  const { source, frame, orig, trim } = texture.source;
  const picture = source.resource as CanvasImageSource | undefined;
  if (!picture) return true;
  // Atlases leave out a picture's transparent border.
  const drawn = trim ?? orig;
  // With a picture 100 wide whose drawn part starts at 20 and is 50 wide, 0.5 gives (50 - 20) / 50
  // = 0.6. A share of 0.1 gives -0.2: in the border, so transparent.
  const x = (across * orig.width - drawn.x) / drawn.width;
  const y = (down * orig.height - drawn.y) / drawn.height;
  if (x < 0 || y < 0 || x >= 1 || y >= 1) return false;
  pen ??= new OffscreenCanvas(1, 1).getContext('2d', { willReadFrequently: true });
  if (!pen) return true;
  // Frames are in units of the source, which may hold several pixels each.
  const left = Math.floor((frame.x + x * frame.width) * source.resolution);
  const top = Math.floor((frame.y + y * frame.height) * source.resolution);
  pen.clearRect(0, 0, 1, 1);
  pen.drawImage(picture, left, top, 1, 1, 0, 0, 1, 1);
  return (pen.getImageData(0, 0, 1, 1).data[3] ?? 0) >= least;
}

function alphaOfDrawn({ source: { source } }: RenderTexture, across: number, down: number): number {
  const x = Math.floor(across * source.width);
  const y = Math.floor(down * source.height);
  // Covers one pixel, so that no more is read back from the graphics card.
  const pixel = new PixiTexture({ source, frame: new PixiRectangle(x, y, 1, 1) });
  const { pixels } = renderer().texture.getPixels(pixel);
  // Frees only this small view; the source stays with the render texture.
  pixel.destroy();
  return pixels[3] ?? 0;
}
