// What the drawing library draws of objects that show many pictures and move as one: the pieces of a text, the signs of
// a way.
import {
  BatchableSprite,
  ExtensionType,
  extensions,
  type InstructionSet,
  type Renderer,
  ViewContainer,
} from 'pixi.js';

export class Quad extends BatchableSprite {
  override bounds = { minX: 0, minY: 0, maxX: 0, maxY: 0 };
}

export class QuadsNode<Kind extends Quad = Quad> extends ViewContainer {
  override readonly renderPipeId = 'quads';
  override readonly batched = true;
  readonly quads: Kind[] = [];
  /** How many the draw list holds. */
  listed = 0;

  constructor() {
    super({});
    this.settle();
  }

  add(quad: Kind): Kind {
    quad.renderable = this;
    quad.transform = this.groupTransform;
    this.quads.push(quad);
    return quad;
  }

  /** After changes of quads. */
  settle(): void {
    this.onViewUpdate();
  }

  protected override updateBounds(): void {
    const { _bounds: bounds } = this;
    bounds.clear();
    for (const { minX, minY, maxX, maxY } of this.quads.map((quad) => quad.bounds))
      bounds.addFrame(minX, minY, maxX, maxY);
  }
}

class QuadsPipe {
  static extension = { type: [ExtensionType.WebGLPipes], name: 'quads' } as const;

  constructor(private readonly renderer: Renderer) {}

  addRenderable(node: QuadsNode, instructions: InstructionSet): void {
    const { batch } = this.renderer.renderPipes;
    node.listed = node.quads.length;
    for (const quad of node.quads) {
      quad.roundPixels = node._roundPixels;
      batch.addToBatch(quad, instructions);
    }
  }

  updateRenderable(node: QuadsNode): void {
    for (const quad of node.quads) quad._batcher.updateElement(quad);
  }

  /** Whether the draw list must be made anew. */
  validateRenderable({ quads, listed }: QuadsNode): boolean {
    if (quads.length !== listed) return true;
    for (const quad of quads) if (!quad._batcher?.checkAndUpdateTexture(quad, quad.texture)) return true;
    return false;
  }

  destroy(): void {}
}
extensions.add(QuadsPipe);
