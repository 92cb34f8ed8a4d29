// What the drawing library draws of a text: the places of its pieces on the atlas.
import {
  BatchableSprite,
  ExtensionType,
  extensions,
  type InstructionSet,
  type Renderer,
  ViewContainer,
} from 'pixi.js';
import type { Place } from './AtlasPage';
import { releasePlace } from './TextAtlas';

class Quad extends BatchableSprite {
  override bounds = { minX: 0, minY: 0, maxX: 0, maxY: 0 };
  place: Place | null = null;
}

export class TextNode extends ViewContainer {
  override readonly renderPipeId = 'text pieces';
  override readonly batched = true;
  readonly quads: Quad[] = [];
  /** How many the draw list holds. */
  listed = 0;

  constructor() {
    super({ label: 'text' });
    this.onViewUpdate();
  }

  /** Shows a place as the piece of that number, its texture's corner at the given pixel. */
  put(index: number, place: Place, x: number, y: number, density: number): void {
    let quad = this.quads[index];
    if (!quad) {
      quad = new Quad();
      quad.renderable = this;
      quad.transform = this.groupTransform;
      this.quads.push(quad);
    }
    const former = quad.place;
    quad.place = place;
    quad.texture = place.texture;
    const { bounds } = quad;
    bounds.minX = (x + place.left) / density;
    bounds.minY = (y + place.top) / density;
    bounds.maxX = bounds.minX + place.texture.frame.width / density;
    bounds.maxY = bounds.minY + place.texture.frame.height / density;
    if (former) releasePlace(former);
  }

  /** Forgets all pieces from that number on. */
  end(count: number): void {
    for (const { place } of this.quads.splice(count)) if (place) releasePlace(place);
    this.onViewUpdate();
  }

  protected override updateBounds(): void {
    const { _bounds: bounds } = this;
    bounds.clear();
    for (const { minX, minY, maxX, maxY } of this.quads.map((quad) => quad.bounds))
      bounds.addFrame(minX, minY, maxX, maxY);
  }
}

class TextPipe {
  static extension = { type: [ExtensionType.WebGLPipes], name: 'text pieces' } as const;

  constructor(private readonly renderer: Renderer) {}

  addRenderable(node: TextNode, instructions: InstructionSet): void {
    const { batch } = this.renderer.renderPipes;
    node.listed = node.quads.length;
    for (const quad of node.quads) {
      quad.roundPixels = node._roundPixels;
      batch.addToBatch(quad, instructions);
    }
  }

  updateRenderable(node: TextNode): void {
    for (const quad of node.quads) quad._batcher.updateElement(quad);
  }

  /** Whether the draw list must be made anew. */
  validateRenderable({ quads, listed }: TextNode): boolean {
    if (quads.length !== listed) return true;
    for (const quad of quads) if (!quad._batcher?.checkAndUpdateTexture(quad, quad.texture)) return true;
    return false;
  }

  destroy(): void {}
}
extensions.add(TextPipe);
