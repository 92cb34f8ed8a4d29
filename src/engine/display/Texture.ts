// A whole picture or a part of an atlas.
import type { Texture as PixiTexture } from 'pixi.js';

export class Texture {
  /** `source` is the drawing library's texture: only the engine touches it. */
  constructor(readonly source: PixiTexture) {}

  get width(): number {
    return this.source.width;
  }

  get height(): number {
    return this.source.height;
  }

  /** Pixels above what is painted. */
  get emptyAbove(): number {
    return this.source.trim?.y ?? 0;
  }

  /** Frees the graphics memory of the picture; parts of an atlas share it. Whoever still shows it gets it back. */
  dispose(): void {
    const { source } = this.source;
    source.autoGarbageCollect = true;
    source.unload();
  }
}
