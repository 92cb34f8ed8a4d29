// A ring to be touched before it has filled.
import { Armature } from '#core/movie/Armature';
import { LoadAsync } from '#core/resources/LoadAsync';
import { Bitmap, Sprite, type Texture } from '#engine/index';

const BAR = 'qte_bar_png';
/** ms */
const LIMIT = 2000;
const RADIUS = 65;

export class QTECountDown extends Sprite {
  private readonly bar = new Bitmap();
  private readonly sector = new Sprite();
  private readonly light: Armature;
  private elapsed = 0;
  private shown = -1;
  private isHit = false;

  constructor(private readonly onHit: () => void) {
    super();
    this.touchEnabled = true;
    this.touchChildren = false;
    // The square of 130 by 130 around the middle gives the sprite an area of its own to be
    // touched, since its children take no touches.
    this.graphics.fill(0, 0).rect(-RADIUS, -RADIUS, 2 * RADIUS, 2 * RADIUS);
    this.light = Armature.create(this, 'QTE', 'normal', 0, 0, 0);
    this.addChild(this.bar);
    this.addChild(this.sector);
    // The sector lets through just the part of the picture that it covers, so widening it fills
    // the ring.
    this.bar.mask = this.sector;
    LoadAsync.it().load<Texture>(BAR, (texture) => this.drawBar(texture), this);
    this.on('touchBegin', this.hit, this);
  }

  private drawBar(texture: Texture | null): void {
    this.bar.texture = texture;
    this.bar.anchorX = (texture?.width ?? 0) / 2;
    this.bar.anchorY = (texture?.height ?? 0) / 2;
  }

  private hit(): void {
    this.isHit = true;
    this.light.setAction('end', 1);
    this.onHit();
  }

  /** False when it was touched too late. */
  update(ms: number): boolean {
    // A touch stops the clock, and from then on the ring is shown full. Without a touch, the call
    // that brings the sum to exactly 2000 ms already returns false.
    if (!this.isHit) this.elapsed += ms;
    this.setPecent(this.isHit ? 1 : Math.min(1, this.elapsed / LIMIT));
    return this.isHit || this.elapsed < LIMIT;
  }

  private setPecent(share: number): void {
    // Whole degrees, rounded up: 500 ms give 90 and 501 ms give 91. The sector is drawn again when
    // this number changes, and `shown` starts at -1 so that 0 is drawn too.
    const angle = Math.ceil(360 * share);
    if (angle === this.shown) return;
    this.shown = angle;
    this.sector.graphics.clear().fill(0xff0000).sector(0, 0, RADIUS, 0, angle);
  }

  destroy(): void {
    this.light.destroy();
    this.removeFromParent();
  }
}
