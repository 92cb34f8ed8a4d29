// Shows a picture that code names: of a package, of the resources, or from the web.
import { Bitmap, Container, loadPicture, Rectangle, resources, Texture } from '#engine/index';
import type { ChildDescription } from './description';
import { KitObject } from './KitObject';
import { packages } from './packages';

type Look = NonNullable<ChildDescription['loader']>;
type Fill = NonNullable<Look['fill']>;

const WEB = /^(?:https?:)?\/\/|^data:/;
const SHARES = { left: 0, center: 0.5, right: 1, top: 0, middle: 0.5, bottom: 1 };

export class Loader extends KitObject {
  private static used: new () => Loader = Loader;

  declare readonly displayObject: Container;
  private readonly bitmap = new Bitmap();
  private address = '';
  /** `loadExternal` has run for the address. */
  private holds = false;
  private look: Look = {};

  constructor() {
    super(new Container());
    this.displayObject.addChild(this.bitmap);
    this.displayObject.touchEnabled = true;
    this.displayObject.touchChildren = false;
  }

  /** The class of every loader that packages make from now on. */
  static useClass(cls: new () => Loader): void {
    Loader.used = cls;
  }

  static make(look: Look = {}): Loader {
    const loader = new Loader.used();
    loader.look = look;
    if (look.url) loader.url = look.url;
    return loader;
  }

  get url(): string {
    return this.address;
  }

  /** A resource key, the "ui://" address of a package's picture, or a web address; empty for nothing. */
  set url(url: string) {
    if (url === this.address || this.disposed) return;
    this.free();
    this.address = url ?? '';
    if (this.address.startsWith('ui://')) {
      const { texture, grid } = packages.pictureOf(this.address);
      this.show(texture, grid);
    } else if (this.address) {
      this.holds = true;
      this.loadExternal();
    }
  }

  private free(): void {
    const { texture } = this.bitmap;
    this.bitmap.texture = null;
    if (!this.holds) return;
    this.holds = false;
    this.freeExternal(texture);
  }

  /** Runs strictly in pairs with `freeExternal`; both can read `url`. */
  protected loadExternal(): void {
    const { address } = this;
    if (WEB.test(address)) loadPicture(address, (texture) => this.take(texture, address));
    else resources.load(address, (data) => this.take(data instanceof Texture ? data : null, address));
  }

  /** A late picture of an earlier address is dropped. */
  private take(texture: Texture | null, address: string): void {
    if (this.holds && this.address === address) this.show(texture);
    else if (WEB.test(address)) texture?.dispose();
  }

  protected freeExternal(texture: Texture | null): void {
    if (WEB.test(this.address)) texture?.dispose();
  }

  get texture(): Texture | null {
    return this.bitmap.texture;
  }

  set texture(texture: Texture | null) {
    this.free();
    this.address = '';
    this.show(texture);
  }

  /** What has a middle that stretches fills the loader. */
  private show(texture: Texture | null, grid: Rectangle | null = null): void {
    if (grid !== this.bitmap.scale9Grid) this.bitmap.scale9Grid = grid;
    this.bitmap.texture = texture;
    this.lay();
  }

  get pictureWidth(): number {
    return this.texture?.width ?? 0;
  }

  get pictureHeight(): number {
    return this.texture?.height ?? 0;
  }

  /**
   * "scale": as large as fits; "width" and "height": exactly as wide or high as the loader; "cover": no edge is free, and
   * what doesn't fit is cut off.
   */
  get fill(): Fill {
    return this.look.fill ?? 'none';
  }

  set fill(fill: Fill) {
    this.look = { ...this.look, fill };
    this.lay();
  }

  get color(): number {
    return this.bitmap.tint;
  }

  set color(color: number) {
    this.bitmap.tint = color;
  }

  protected override fitDisplay(): void {
    super.fitDisplay();
    this.lay();
  }

  private lay(): void {
    const { width, height, bitmap, pictureWidth, pictureHeight } = this;
    if (pictureWidth === 0 || pictureHeight === 0) return;
    if (bitmap.scale9Grid) {
      Object.assign(bitmap, { x: 0, y: 0, width, height, mask: null });
      return;
    }
    const { align = 'left', verticalAlign = 'top' } = this.look;
    const across = width / pictureWidth;
    const down = height / pictureHeight;
    const scale = {
      none: 1,
      scale: Math.min(across, down),
      width: across,
      height: down,
      cover: Math.max(across, down),
    }[this.fill];
    bitmap.width = pictureWidth * scale;
    bitmap.height = pictureHeight * scale;
    bitmap.x = (width - bitmap.width) * SHARES[align];
    bitmap.y = (height - bitmap.height) * SHARES[verticalAlign];
    const isCut = this.fill === 'cover' && Math.max(bitmap.width - width, bitmap.height - height) > 1;
    bitmap.mask = isCut ? new Rectangle(-bitmap.x, -bitmap.y, width, height) : null;
  }

  override dispose(): void {
    this.free();
    this.bitmap.unload();
    super.dispose();
  }
}
