// A rectangle or ellipse, drawn anew when its size or colour changes.
import { Sprite } from '#engine/index';
import type { ChildDescription } from './description';
import { KitObject } from './KitObject';

type Shape = NonNullable<ChildDescription['drawing']>;

const WHITE = 0xffffff;

export class Drawing extends KitObject {
  declare readonly displayObject: Sprite;
  private shape: Shape = { shape: 'rect', fill: WHITE };

  constructor(shape?: Shape) {
    super(new Sprite());
    this.displayObject.touchEnabled = true;
    if (shape) this.shape = { ...shape };
  }

  get color(): number {
    return this.shape.fill ?? WHITE;
  }

  set color(fill: number) {
    this.shape = { ...this.shape, fill };
    this.draw();
  }

  protected override fitDisplay(): void {
    super.fitDisplay();
    this.draw();
  }

  private draw(): void {
    const { shape, fill = WHITE, fillAlpha = 1, line = 0, lineColor = 0, radius = 0 } = this.shape;
    const { width, height } = this;
    const pen = this.displayObject.graphics.clear();
    const trace = (inset: number): void => {
      const [w, h] = [width - inset * 2, height - inset * 2];
      if (w <= 0 || h <= 0) return;
      if (shape === 'ellipse') pen.ellipse(width / 2, height / 2, w / 2, h / 2);
      else if (radius > 0) pen.roundRect(inset, inset, w, h, radius);
      else pen.rect(inset, inset, w, h);
    };
    pen.fill(fill, fillAlpha);
    trace(0);
    if (line <= 0) return;
    pen.line(line, lineColor);
    trace(line / 2);
  }
}
