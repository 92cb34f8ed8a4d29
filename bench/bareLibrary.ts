// The bare drawing library beside ours: a renderer with the same settings, and a picture that both show.
import { WebGLRenderer } from 'pixi.js';
import { textureOf } from '../src/engine/display/loadPicture';

/** Few pixels for the graphics card, as it's our own work that counts. */
export const SCALE = 0.1;

export async function bareRenderer(): Promise<WebGLRenderer> {
  const renderer = new WebGLRenderer();
  await renderer.init({
    width: 750,
    height: 1334,
    resolution: SCALE,
    antialias: true,
    skipExtensionImports: true,
  });
  return renderer;
}

export function picture() {
  const canvas = new OffscreenCanvas(32, 32);
  const pen = canvas.getContext('2d') as OffscreenCanvasRenderingContext2D;
  pen.fillStyle = '#c80';
  pen.fillRect(0, 0, 32, 32);
  return textureOf(canvas);
}
