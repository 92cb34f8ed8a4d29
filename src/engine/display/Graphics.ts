// Vector shapes, cleared and redrawn at will. The fill or line set last holds for the shapes that follow.
import { Graphics as PixiGraphics } from 'pixi.js';
import { beforeDrawing } from '../stage/beforeDrawing';
import { Rectangle } from './Rectangle';

const RADIANS = Math.PI / 180;

interface Brush {
  fill: boolean;
  color: number;
  alpha: number;
  width: number;
}

/** Drawings with a path that may still go on. */
const unfinished = new Set<Graphics>();
beforeDrawing.push(() => {
  if (unfinished.size === 0) return;
  for (const graphics of unfinished) graphics.finishPath();
});

export class Graphics {
  /** The drawing library's node: only the engine touches it. */
  readonly node = new PixiGraphics();
  private brush: Brush = { fill: true, color: 0xffffff, alpha: 1, width: 1 };

  clear(): this {
    unfinished.delete(this);
    this.node.clear();
    return this;
  }

  fill(color: number, alpha = 1): this {
    this.finishPath();
    this.brush = { fill: true, color, alpha, width: 0 };
    return this;
  }

  line(width: number, color: number, alpha = 1): this {
    this.finishPath();
    this.brush = { fill: false, color, alpha, width };
    return this;
  }

  rect(x: number, y: number, width: number, height: number): this {
    this.finishPath();
    this.node.rect(x, y, width, height);
    return this.paint();
  }

  roundRect(x: number, y: number, width: number, height: number, radius: number): this {
    this.finishPath();
    this.node.roundRect(x, y, width, height, radius);
    return this.paint();
  }

  ellipse(x: number, y: number, halfWidth: number, halfHeight: number): this {
    this.finishPath();
    this.node.ellipse(x, y, halfWidth, halfHeight);
    return this.paint();
  }

  /** Lines and arcs that follow each other make one path: joined as a line, closed as a filled shape. */
  moveTo(x: number, y: number): this {
    this.node.moveTo(x, y);
    unfinished.add(this);
    return this;
  }

  lineTo(x: number, y: number): this {
    this.node.lineTo(x, y);
    unfinished.add(this);
    return this;
  }

  /** Clockwise; 0 degrees is to the right. */
  arc(x: number, y: number, radius: number, fromDegrees: number, toDegrees: number): this {
    if (!unfinished.has(this)) this.node.beginPath();
    this.node.arc(x, y, radius, fromDegrees * RADIANS, toDegrees * RADIANS);
    unfinished.add(this);
    return this;
  }

  /** A slice of a pie. */
  sector(x: number, y: number, radius: number, fromDegrees: number, toDegrees: number): this {
    if (toDegrees - fromDegrees >= 360) return this.ellipse(x, y, radius, radius);
    this.finishPath();
    return this.moveTo(x, y).arc(x, y, radius, fromDegrees, toDegrees).lineTo(x, y).finishPath();
  }

  finishPath(): this {
    return unfinished.delete(this) ? this.paint() : this;
  }

  private paint(): this {
    const { fill, color, alpha, width } = this.brush;
    if (fill) this.node.fill({ color, alpha });
    else this.node.stroke({ width, color, alpha });
    return this;
  }

  measure(): Rectangle {
    this.finishPath();
    const { x, y, width, height } = this.node.getLocalBounds();
    return new Rectangle(x, y, width, height);
  }

  /** Whether a shape, also a clear one, covers the point. */
  covers(x: number, y: number): boolean {
    this.finishPath();
    return this.node.containsPoint({ x, y });
  }
}
