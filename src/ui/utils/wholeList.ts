// Lists inside rows and reports don't scroll themselves: they are as high as their rows, and what they stand in scrolls.
import type { List } from '#kit/index';

/** Names below icons need some room of their own. */
const NAMES = 10;

export function showWhole(list: List, hasNames = false): void {
  list.height = Math.max(1, list.rowsHeight + (hasNames ? NAMES : 0));
}
