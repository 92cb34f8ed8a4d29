// A picture of a package, stretched by its nine-slice grid where it has one.
import { Bitmap, type Texture } from '#engine/index';
import { KitObject } from './KitObject';
import { packages } from './packages';

export class Picture extends KitObject {
  declare readonly displayObject: Bitmap;
  private address: string;

  constructor(src = '') {
    const { texture, grid } = packages.pictureOf(src);
    super(new Bitmap(texture, grid));
    this.displayObject.touchEnabled = true;
    this.address = src;
  }

  get src(): string {
    return this.address;
  }

  /** "Package/picture", or another address of a package's picture. */
  set src(src: string) {
    this.address = src;
    const { texture, grid } = packages.pictureOf(src);
    this.displayObject.texture = texture;
    this.displayObject.scale9Grid = grid;
  }

  /** By this name pages change the picture. */
  get icon(): string {
    return this.src;
  }

  set icon(src: string) {
    this.src = src;
  }

  get texture(): Texture | null {
    return this.displayObject.texture;
  }

  set texture(texture: Texture | null) {
    this.displayObject.texture = texture;
  }

  get color(): number {
    return this.displayObject.tint;
  }

  set color(color: number) {
    this.displayObject.tint = color;
  }
}
