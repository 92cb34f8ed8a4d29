// Finds pictures of packages: "CommonRes/panel", also "ui://CommonRes/panel".
import { resources, type Texture } from '#engine/index';
import type { PackageDescription, PictureDescription } from './description';

export interface FoundPicture {
  texture: Texture | null;
  grid: PictureDescription['grid'] | null;
}

/**
 * One object is shared by all misses, so callers must not write to it.
 */
const NOTHING: FoundPicture = { texture: null, grid: null };

/**
 * With atlas 0, "CommonRes/panel" is fetched as "CommonRes_atlas0.panel". The package's
 * description must be in the engine's resources, but needn't be taken in by the kit.
 */
export function findPicture(src: string): FoundPicture {
  const [packageName = '', name = ''] = src.replace('ui://', '').split('/');
  const picture = resources.get<PackageDescription>(packageName)?.pictures[name];
  if (!picture) return NOTHING;
  const texture = resources.get<Texture>(`${packageName}_atlas${picture.atlas}.${name}`);
  return { texture, grid: picture.grid ?? null };
}
