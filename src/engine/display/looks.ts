// Turns masks and colour matrices into what the drawing library does with them.
import { ColorMatrixFilter, type Container as PixiContainer, Graphics as PixiGraphics } from 'pixi.js';
import type { ColorMatrix } from './ColorMatrix';
import type { DisplayObject } from './DisplayObject';
import { Rectangle } from './Rectangle';

type Mask = DisplayObject | Rectangle | null;

/** Filters by matrix: many objects go grey at once, and each filter costs a shader's worth of set-up. */
const filters = new WeakMap<ColorMatrix, ColorMatrixFilter>();

function filterOf(matrix: ColorMatrix): ColorMatrixFilter {
  let filter = filters.get(matrix);
  if (!filter) {
    filter = new ColorMatrixFilter();
    filter.matrix = [...matrix] as ColorMatrixFilter['matrix'];
    filter.resolution = 'inherit';
    filters.set(matrix, filter);
  }
  return filter;
}

export function applyFilters(view: PixiContainer, matrices: readonly ColorMatrix[]): void {
  view.filters = matrices.map(filterOf);
}

export function applyMask(object: DisplayObject, old: Mask, mask: Mask): void {
  const { view } = object;
  if (old instanceof Rectangle) (view.mask as PixiGraphics | null)?.destroy();
  view.mask = null;
  if (mask instanceof Rectangle) {
    const shape = new PixiGraphics().rect(mask.x, mask.y, mask.width, mask.height).fill(0xffffff);
    view.addChild(shape);
    view.mask = shape;
  } else if (mask) view.mask = mask.view;
}
