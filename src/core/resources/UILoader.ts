// The loader of all UI packages: it counts who shows a picture, so that unused ones go.
import type { Texture } from '#engine/index';
import { Loader } from '#kit/index';
import { LoadAsync } from './LoadAsync';

export class UILoader extends Loader {
  protected override loadExternal(): void {
    super.loadExternal();
    if (this.url) LoadAsync.it().addResReference(this.url);
  }

  protected override freeExternal(texture: Texture | null): void {
    super.freeExternal(texture);
    if (this.url) LoadAsync.it().delResReference(this.url);
  }
}
