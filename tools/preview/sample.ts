// Fills a view with something to see: texts show the names of their members, lists a few rows, bars a share.
import { Component, InputText, type KitObject, List, Loader, ProgressBar, TextView } from '#kit/index';

const ROWS = 8;
/** Components stand in each other only so deep. */
const DEEPEST = 6;

export function fillWithSamples(view: Component, depth = 0): void {
  // Award icons are empty until they know what the award is.
  const award = view.getController('AwardType');
  if (award?.selectedIndex === 0) award.selectedIndex = 1;
  for (const child of view.children) fill(child, depth);
}

function fill(child: KitObject, depth: number): void {
  if (child instanceof InputText) return;
  if (child instanceof TextView) {
    if (!child.text) child.text = child.name;
  } else if (child instanceof List) {
    child.renderer = (_index, row) => fillWithSamples(row, depth + 1);
    child.itemCount = ROWS;
  } else if (child instanceof ProgressBar) {
    child.value = child.min + (child.max - child.min) * 0.6;
    fillWithSamples(child, depth + 1);
  } else if (child instanceof Component && depth < DEEPEST) {
    fillWithSamples(child, depth + 1);
  } else if (child instanceof Loader && !child.url && child.name === 'bg' && child.width > 700) {
    child.url = 'CommBg';
  }
}
