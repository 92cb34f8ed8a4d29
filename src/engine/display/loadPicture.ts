// Loads a picture from a web address or a `data:` text. A failure gives no texture and never throws.
import { Texture as PixiTexture } from 'pixi.js';
import { Texture } from './Texture';

const MAX_SIDE = 2047;

export function loadPicture(address: string, done: (texture: Texture | null, address: string) => void): void {
  const image = new Image();
  image.crossOrigin = 'anonymous';
  image.onerror = () => done(null, address);
  image.onload = () => {
    const fits = image.naturalWidth <= MAX_SIDE && image.naturalHeight <= MAX_SIDE;
    done(fits ? textureOf(image) : null, address);
  };
  image.src = address;
}

export function textureOf(
  picture: HTMLImageElement | ImageBitmap | HTMLCanvasElement | OffscreenCanvas,
): Texture {
  return new Texture(PixiTexture.from(picture, true));
}
