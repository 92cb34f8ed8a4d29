// Looks up single pixels of pictures, for touches that pass through transparent parts.
import { renderer } from '../stage/renderer';
import { RenderTexture } from './RenderTexture';
import type { Texture } from './Texture';

let pen: CanvasRenderingContext2D | null = null;

export function isOpaqueAt(texture: Texture, x: number, y: number): boolean {
  if (texture instanceof RenderTexture) return alphaOfDrawn(texture, x, y) > 0;
  const { source, frame } = texture.source;
  const picture = source.resource as CanvasImageSource | undefined;
  if (!picture) return true;
  pen ??= new OffscreenCanvas(1, 1).getContext('2d', {
    willReadFrequently: true,
  }) as unknown as CanvasRenderingContext2D;
  pen.clearRect(0, 0, 1, 1);
  const scale = source.resolution;
  pen.drawImage(picture, (frame.x + x) * scale, (frame.y + y) * scale, 1, 1, 0, 0, 1, 1);
  return (pen.getImageData(0, 0, 1, 1).data[3] ?? 0) > 0;
}

function alphaOfDrawn(texture: RenderTexture, x: number, y: number): number {
  const { pixels, width } = renderer().texture.getPixels(texture.source);
  const scale = texture.source.source.resolution;
  return pixels[(Math.floor(y * scale) * width + Math.floor(x * scale)) * 4 + 3] ?? 0;
}
