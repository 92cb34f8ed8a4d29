// Gives the canvas as many pixels as the screen has under it; the stage's units are scaled to them.
import { type Layout, styleOver } from './layout';
import { renderer } from './renderer';
import { stage } from './Stage';

let fitted: Layout | null = null;
let density = 0;

/** Asked before every drawing: a window may move to a display of another density without changing its size. */
export function fitCanvas(): void {
  if (fitted === stage.layout && density === devicePixelRatio) return;
  fitted = stage.layout;
  density = devicePixelRatio;
  const { stageWidth, stageHeight, scale } = fitted;
  renderer().resize(stageWidth, stageHeight, scale * density);
  const { style } = renderer().canvas;
  style.width = `${stageWidth}px`;
  style.height = `${stageHeight}px`;
  style.transform = styleOver(fitted);
}
