// The same picture again and again in a row: one object to move and draw, however often it's there.
import { DisplayObject } from './DisplayObject';
import { Quad, QuadsNode } from './QuadsNode';
import { Rectangle } from './Rectangle';
import type { Texture } from './Texture';

export class PictureRow extends DisplayObject {
  declare view: QuadsNode;
  /** For when the row grows again. */
  private readonly spare: Quad[] = [];

  constructor() {
    super(new QuadsNode());
  }

  /** The middle of the first stands at `from`, the others `apart` pixels from each other. */
  lay({ source, width, height }: Texture, from: number, apart: number, count: number): void {
    const { view } = this;
    const { quads } = view;
    while (quads.length > count) this.spare.push(quads.pop() as Quad);
    while (quads.length < count) view.add(this.spare.pop() ?? new Quad());
    const { x = 0, y = 0, width: w = width, height: h = height } = source.trim ?? {};
    for (let i = 0; i < count; i++) {
      const quad = quads[i] as Quad;
      quad.texture = source;
      const { bounds } = quad;
      bounds.minX = from + i * apart - width / 2 + x;
      bounds.minY = y - height / 2;
      bounds.maxX = bounds.minX + w;
      bounds.maxY = bounds.minY + h;
    }
    view.settle();
  }

  measure(): Rectangle {
    const { minX, minY, width, height } = this.view.bounds;
    return new Rectangle(minX, minY, width, height);
  }
}
