// What our maps still hold after a while, to be compared with an earlier look.
import { LoadAsync } from '#core/resources/LoadAsync';
import { renderer } from '../src/engine/stage/renderer';
import { used } from './measure';

export async function kept(): Promise<{ bytes: number; pictures: number }> {
  // Else it depends on the hour whether the sweep has come by.
  LoadAsync.it().dropUnused();
  // Released pictures leave holes in the drawing library's list.
  const pictures = renderer().texture.managedTextures.filter(Boolean).length;
  return { bytes: await used(), pictures };
}
