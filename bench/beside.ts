// The same pictures, shown by us and by the bare drawing library.
import { Container as PixiContainer, Sprite as PixiSprite, type Texture as PixiTexture } from 'pixi.js';
import { Bitmap, Container, type DisplayObject, PictureRow } from '#engine/index';
import { median, ROUNDS } from './measure';

export interface Shown {
  texture: PixiTexture;
  x: number;
  y: number;
}

/** Every picture that is shown, with its place on the map. */
export function picturesOf(layer: DisplayObject, map: Container): Shown[] {
  if (!layer.visible) return [];
  if (layer instanceof Bitmap) {
    const place = layer.localToGlobal(0, 0);
    return layer.texture ? [{ texture: layer.texture.source, x: place.x - map.x, y: place.y - map.y }] : [];
  }
  if (layer instanceof PictureRow) {
    return layer.view.quads.map(({ texture, bounds }) => {
      const place = layer.localToGlobal(bounds.minX, bounds.minY);
      return { texture, x: place.x - map.x, y: place.y - map.y };
    });
  }
  return layer instanceof Container ? layer.children.flatMap((child) => picturesOf(child, map)) : [];
}

export function build(pictures: readonly Shown[]): PixiContainer {
  const root = new PixiContainer();
  for (const { texture, x, y } of pictures) {
    const sprite = new PixiSprite(texture);
    sprite.position.set(x, y);
    root.addChild(sprite);
  }
  return root;
}

export const rounds = (run: () => [ours: number, bare: number]): { ours: number; bare: number } => {
  const figures = Array.from({ length: ROUNDS }, run);
  return { ours: median(figures.map(([ours]) => ours)), bare: median(figures.map(([, bare]) => bare)) };
};

/** Until all of it is drawn. */
export function wait(gl: WebGL2RenderingContext | WebGLRenderingContext): void {
  gl.readPixels(0, 0, 1, 1, gl.RGBA, gl.UNSIGNED_BYTE, new Uint8Array(4));
}
