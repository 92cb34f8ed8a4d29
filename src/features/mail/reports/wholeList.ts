// Lists inside reports don't scroll themselves: they are as high as their rows, and the page scrolls.
import type { List } from '#kit/index';

export function showWhole(list: List): void {
  list.height = Math.max(1, list.rowsHeight);
}
