// A container with a drawing of its own, below its children.
import { Container } from './Container';
import { Graphics } from './Graphics';
import type { Rectangle } from './Rectangle';
import { union } from './union';

export class Sprite extends Container {
  readonly graphics = new Graphics();

  constructor() {
    super();
    this.view.addChild(this.graphics.node);
    this.ownNodes = 1;
  }

  override measure(): Rectangle {
    return union(this.graphics.measure(), super.measure());
  }

  override covers(x: number, y: number): boolean {
    return this.graphics.covers(x, y) || super.covers(x, y);
  }
}
