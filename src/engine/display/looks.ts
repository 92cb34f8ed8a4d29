// Turns masks and colour matrices into what the drawing library does with them.
import { ColorMatrixFilter, type Container as PixiContainer, Graphics as PixiGraphics } from 'pixi.js';
import type { ColorMatrix } from './ColorMatrix';
import type { DisplayObject } from './DisplayObject';
import { addOwnNode, removeOwnNode } from './ownNodes';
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
  if (mask instanceof Rectangle && old instanceof Rectangle) {
    outline(view.mask as PixiGraphics, mask);
    return;
  }
  if (mask === old) return;
  const former = view.mask as PixiGraphics | undefined;
  view.mask = null;
  if (old instanceof Rectangle) removeOwnNode(object, former as PixiGraphics);
  else if (old) {
    old.isMask = false;
    old.view.renderable = true;
  }

  if (mask instanceof Rectangle) view.mask = outline(addOwnNode(object, new PixiGraphics()), mask);
  else if (mask) {
    mask.isMask = true;
    view.mask = mask.view;
  }
}

/** The drawing library goes on changing a shape that hides nothing, though it isn't in the drawing then. */
export function syncMask({ mask, view }: DisplayObject): void {
  if (mask && !(mask instanceof Rectangle)) mask.view.renderable = view.visible && !view.culled;
}

const outline = (shape: PixiGraphics, { x, y, width, height }: Rectangle): PixiGraphics =>
  shape.clear().rect(x, y, width, height).fill(0xffffff);
