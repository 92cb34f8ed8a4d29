// A picture drawn from display objects, on the stage or not; drawn anew at each call.
import { Container as PixiContainer, RenderTexture as PixiRenderTexture } from 'pixi.js';
import { settleDrawing } from '../stage/beforeDrawing';
import { renderer } from '../stage/renderer';
import type { DisplayObject } from './DisplayObject';
import { Texture } from './Texture';

/** Lends the drawn object a root of its own, so that the object's place counts and nothing of the drawing stays. */
const paper = new PixiContainer();

export class RenderTexture extends Texture {
  declare readonly source: PixiRenderTexture;

  constructor(width: number, height: number) {
    super(PixiRenderTexture.create({ width, height }));
  }

  /** Draws the object at its place in its parent. */
  draw(object: DisplayObject): void {
    object.prepare();
    settleDrawing();
    const { view } = object;
    const home = view.parent;
    const place = home?.getChildIndex(view) ?? 0;
    paper.addChild(view);
    renderer().render({ container: paper, target: this.source, clear: true });
    if (home) home.addChildAt(view, place);
    else paper.removeChild(view);
  }

  /** What was drawn can't come back, so it goes for good. */
  override dispose(): void {
    this.source.destroy(true);
  }
}
