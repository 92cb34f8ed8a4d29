// Vector shapes, cleared and redrawn at will. The fill or line set last holds for the shapes that follow.
import { Graphics as PixiGraphics } from 'pixi.js';
import { Rectangle } from './Rectangle';

const RADIANS = Math.PI / 180;

type Brush = { fill: boolean; color: number; alpha: number; width: number };

export class Graphics {
  readonly node = new PixiGraphics();
  private brush: Brush = { fill: true, color: 0xffffff, alpha: 1, width: 1 };
  private drawn = false;

  clear(): this {
    this.node.clear();
    this.drawn = false;
    return this;
  }

  fill(color: number, alpha = 1): this {
    this.brush = { fill: true, color, alpha, width: 0 };
    return this;
  }

  line(width: number, color: number, alpha = 1): this {
    this.brush = { fill: false, color, alpha, width };
    return this;
  }

  rect(x: number, y: number, width: number, height: number): this {
    this.node.rect(x, y, width, height);
    return this.paint();
  }

  roundRect(x: number, y: number, width: number, height: number, radius: number): this {
    this.node.roundRect(x, y, width, height, radius);
    return this.paint();
  }

  ellipse(x: number, y: number, halfWidth: number, halfHeight: number): this {
    this.node.ellipse(x, y, halfWidth, halfHeight);
    return this.paint();
  }

  moveTo(x: number, y: number): this {
    this.node.moveTo(x, y);
    return this;
  }

  lineTo(x: number, y: number): this {
    this.node.lineTo(x, y);
    return this.paint();
  }

  /** Clockwise; 0 degrees is to the right. */
  arc(x: number, y: number, radius: number, fromDegrees: number, toDegrees: number): this {
    this.node.arc(x, y, radius, fromDegrees * RADIANS, toDegrees * RADIANS);
    return this.paint();
  }

  /** A slice of a pie. */
  sector(x: number, y: number, radius: number, fromDegrees: number, toDegrees: number): this {
    if (toDegrees - fromDegrees >= 360) return this.ellipse(x, y, radius, radius);
    this.node
      .moveTo(x, y)
      .arc(x, y, radius, fromDegrees * RADIANS, toDegrees * RADIANS)
      .closePath();
    return this.paint();
  }

  private paint(): this {
    const { fill, color, alpha, width } = this.brush;
    if (fill) this.node.fill({ color, alpha });
    else this.node.stroke({ width, color, alpha });
    this.drawn = true;
    return this;
  }

  measure(): Rectangle {
    if (!this.drawn) return new Rectangle();
    const { x, y, width, height } = this.node.getLocalBounds();
    return new Rectangle(x, y, width, height);
  }

  /** Whether a shape, also a clear one, covers the point. */
  covers(x: number, y: number): boolean {
    return this.drawn && this.node.containsPoint({ x, y });
  }
}
