// The skeletons that are loaded, by name. Displays of the same name share what was read.
import type { Texture } from '../display/Texture';
import type { SheetFile } from '../resources/formats';
import { frameOf } from '../resources/frameOf';
import type { SkeletonFile } from './format';
import { SkeletonData } from './SkeletonData';
import { SkeletonDisplay } from './SkeletonDisplay';

const loaded = new Map<string, SkeletonData>();

export const skeletons = {
  /** The atlas is a sheet whose picture is loaded apart. */
  add(name: string, file: SkeletonFile, atlas: Omit<SheetFile, 'file'>, picture: Texture): void {
    const { source } = picture.source;
    const { density = 1, frames } = atlas;
    source.resolution = density;
    const pictures = Object.entries(frames).map(
      ([frame, place]) => [frame, frameOf(source, place, density).source] as const,
    );
    loaded.set(name, new SkeletonData(file, new Map(pictures)));
  },

  has(name: string): boolean {
    return loaded.has(name);
  },

  build(name: string): SkeletonDisplay | null {
    const skeleton = loaded.get(name);
    return skeleton ? new SkeletonDisplay(skeleton) : null;
  },

  remove(name: string): void {
    loaded.delete(name);
  },
};
