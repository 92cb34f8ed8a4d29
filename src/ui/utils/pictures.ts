// Pictures that maps and effects borrow and give back, and the look of what is switched off.
import { CMovie2D } from '#core/movie/CMovie2D';
import { register } from '#core/registry';
import { ObjectPool } from '#core/runtime/ObjectPool';
import { Bitmap, type ColorMatrix, GREY, type Texture } from '#engine/index';

// Pools know classes by name.
register('Bitmap', Bitmap);

const GREY_FILTERS: readonly ColorMatrix[] = [GREY];

export const pictures = {
  getGrayFilter: (): readonly ColorMatrix[] => GREY_FILTERS,

  getCacheBitmapData(): Bitmap {
    const bitmap = ObjectPool.it().pop(Bitmap);
    bitmap.reset();
    return bitmap;
  },

  /** The bitmap takes the picture's size. */
  setBitmapTexture(bitmap: Bitmap | null, texture: Texture | null): void {
    if (!bitmap || !texture) return;
    bitmap.texture = texture;
    bitmap.width = texture.width;
    bitmap.height = texture.height;
  },

  pushCacheBitmap(bitmap: Bitmap | null): void {
    if (!bitmap) return;
    bitmap.removeFromParent();
    bitmap.texture = null;
    ObjectPool.it().push(bitmap);
  },

  getCacheMovie2D(): CMovie2D {
    const movie = ObjectPool.it().pop(CMovie2D);
    movie.initObject();
    return movie;
  },

  pushCacheMovie2D(movie: CMovie2D | null): void {
    if (!movie) return;
    movie.onDestroy();
    ObjectPool.it().push(movie);
  },
};
