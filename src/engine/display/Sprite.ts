// A container with a drawing of its own, below its children.
import { Container } from './Container';
import { Graphics } from './Graphics';
import { addOwnNode } from './ownNodes';
import type { Rectangle } from './Rectangle';
import { union } from './union';

export class Sprite extends Container {
  private drawing: Graphics | null = null;

  /** Made on first use: most sprites only hold children. */
  get graphics(): Graphics {
    if (!this.drawing) {
      this.drawing = new Graphics();
      addOwnNode(this, this.drawing.node);
    }
    return this.drawing;
  }

  protected override measureContent(): Rectangle {
    const area = super.measureContent();
    return this.drawing ? union(this.drawing.measure(), area) : area;
  }

  override covers(x: number, y: number): boolean {
    return this.drawing?.covers(x, y) || super.covers(x, y);
  }
}
