// A picture of a map by its resource's name. The map holds it while it's shown, so that it comes back at once.
import { LoadAsync } from '#core/resources/LoadAsync';
import { Bitmap, resources, type Texture } from '#engine/index';
import { CMapResCache } from '../data/CMapResCache';

/** Which point of the picture stands at its place: shares of its width and height. */
export type Foot = readonly [across: number, down: number];

export const CORNER: Foot = [0, 0];
export const MIDDLE: Foot = [0.5, 0.5];
/** Buildings and what covers areas stand on the lowest point of their ground. */
export const GROUND: Foot = [0.5, 1];

export class MapPicture extends Bitmap {
  private shown = '';

  constructor(private readonly foot: Foot) {
    super();
  }

  get url(): string {
    return this.shown;
  }

  /** The top of what is seen of it, where it stands. */
  get ridge(): number {
    return this.y - this.anchorY + (this.texture?.emptyAbove ?? 0);
  }

  /** The old picture stays until the new one is there. An empty name shows nothing. */
  show(name: string, keep = false): void {
    if (name === this.shown) return;
    this.shown = name;
    if (!name) {
      this.texture = null;
      return;
    }
    CMapResCache.it().hold(name, keep);
    const picture = resources.get<Texture>(name);
    // Most are there already: a map that moves on shows dozens at once.
    if (picture) this.take(picture);
    else this.load(name);
  }

  /** For what stands there newly: another's picture doesn't stand in for one that is still on its way. */
  dropOld(): void {
    if (this.texture && !resources.get(this.shown)) this.texture = null;
  }

  private load(name: string): void {
    LoadAsync.it().load<Texture>(
      name,
      (texture) => {
        if (name === this.shown) this.take(texture);
      },
      this,
    );
  }

  protected take(texture: Texture | null): void {
    this.texture = texture;
    this.anchorX = (texture?.width ?? 0) * this.foot[0];
    this.anchorY = (texture?.height ?? 0) * this.foot[1];
  }
}
