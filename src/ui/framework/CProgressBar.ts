// Shows a picture as a pie that grows clockwise from 12 o'clock.
import { type DisplayObject, Sprite } from '#engine/index';

const CYAN = 0x00ffff;
const TOP = -90;

export class CProgressBar {
  private readonly pie = new Sprite();
  private readonly radius: number;
  private current = 0;
  private max = 100;

  constructor(private readonly image: DisplayObject) {
    this.radius = Math.ceil(Math.max(image.width, image.height) * 0.6);
    this.pie.x = image.x + image.width / 2;
    this.pie.y = image.y + image.height / 2;
    this.setValue(0, this.max);
    image.mask = this.pie;
  }

  get value(): number {
    return this.current;
  }

  set value(value: number) {
    this.setValue(value, this.max);
  }

  setValue(value: number, max: number): void {
    this.current = value;
    this.max = max;
    this.image.parent?.addChild(this.pie);
    this.pie.graphics.clear();
    if (value > 0) this.changeGraphics((value / max) * 360 + TOP);
  }

  private changeGraphics(toDegrees: number): void {
    this.pie.graphics.fill(CYAN).sector(0, 0, this.radius, TOP, toDegrees);
  }

  onDestroy(): void {
    this.image.mask = null;
    this.pie.removeFromParent();
  }
}
