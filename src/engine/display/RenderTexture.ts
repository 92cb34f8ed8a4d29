// A picture drawn from display objects, on the stage or not; drawn anew at each call.
import { RenderTexture as PixiRenderTexture } from 'pixi.js';
import { beforeDrawing } from '../stage/beforeDrawing';
import { renderer } from '../stage/renderer';
import { settleOrder } from './Container';
import type { DisplayObject } from './DisplayObject';
import { Texture } from './Texture';

export class RenderTexture extends Texture {
  declare readonly source: PixiRenderTexture;

  constructor(width: number, height: number) {
    super(PixiRenderTexture.create({ width, height }));
  }

  draw(object: DisplayObject): void {
    object.prepare();
    for (const step of beforeDrawing) step();
    settleOrder();
    renderer().render({ container: object.view, target: this.source, clear: true });
  }
}
