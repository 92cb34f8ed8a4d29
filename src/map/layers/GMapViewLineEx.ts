// A line of pictures that wanders from one point to another.
import { App } from '#core/hub/App';
import { register } from '#core/registry';
import { LoadAsync } from '#core/resources/LoadAsync';
import { CMath } from '#core/runtime/CMath';
import { BaseSpriteLayer } from '#core/scenes/layers';
import { type Bitmap, now, Rectangle, type Texture } from '#engine/index';

/** ms of a step by `speed` pixels. */
const STEP = 30;

/**
 * Needs a texture from `changeImage` and a length from `drawLine`, which may come in either order:
 * both end in `build`, which lays no pictures until it has the two.
 */
export class GMapViewLineEx extends BaseSpriteLayer {
  static {
    register('GMapViewLineEx', this);
  }

  private readonly strip = new BaseSpriteLayer('strip');
  private pictures: Bitmap[] = [];
  private texture: Texture | null = null;
  private length = 0;
  private apart = 0;
  private speed = 0;
  private space = 0;

  constructor(picture: string) {
    super('line');
    this.touchEnabled = this.touchChildren = false;
    this.addChild(this.strip);
    this.changeImage(picture);
    this.on('enterFrame', this.wander, this);
  }

  changeImage(picture: string): void {
    LoadAsync.it().load<Texture>(
      picture,
      (texture) => {
        this.texture = texture;
        this.build();
      },
      this,
    );
  }

  drawLine(x: number, y: number, toX: number, toY: number, space: number, speed = 2): void {
    this.x = x;
    this.y = y;
    // The whole layer is turned, so the pictures only ever move along its own x axis.
    this.rotation = CMath.getPointAngle(toX, toY, x, y);
    this.length = Math.hypot(toX - x, toY - y);
    this.space = space;
    this.speed = speed;
    this.build();
  }

  private build(): void {
    this.clearRes();
    const { texture, length } = this;
    if (!texture || length === 0) return;
    this.apart = texture.width + this.space;
    // Cuts off what sticks out at both ends. For a length of 100 and pictures 40 apart, i runs
    // from 0 to 3, and the four start at -40, 0, 40 and 80.
    this.strip.mask = new Rectangle(0, -texture.height / 2, length, texture.height);
    // One more than there's room for: it comes in while the last one goes out.
    for (let i = 0; i <= Math.ceil(length / this.apart); i++) {
      const picture = App.U.getCacheBitmapData();
      picture.texture = texture;
      picture.y = -texture.height / 2;
      this.pictures.push(picture);
      this.strip.addChild(picture);
    }
    // Places the new pictures at once instead of leaving them unplaced until the next frame.
    this.wander();
  }

  private wander(): void {
    const { pictures, apart } = this;
    // Taken from the clock, so the pace doesn't depend on the frame rate. At speed 2 and 40 apart,
    // 300 ms give 20 pixels, and at 600 ms it wraps to 0, where each picture takes the place its
    // neighbour had. Before the first build `apart` is 0, and the remainder would be NaN.
    const gone = apart === 0 ? 0 : ((now() / STEP) * this.speed) % apart;
    for (const [i, picture] of pictures.entries()) picture.x = (i - 1) * apart + gone;
  }

  clearRes(): void {
    for (const picture of this.pictures) App.U.pushCacheBitmap(picture);
    this.pictures = [];
  }

  onDestroy(): void {
    this.clearRes();
    // Ends the listening begun in the constructor, so a destroyed line can't be drawn again for
    // use.
    this.off('enterFrame', this.wander, this);
    this.removeFromParent();
  }
}
