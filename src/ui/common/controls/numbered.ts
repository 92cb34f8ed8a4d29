// Members of a view that are counted by their names: `numbered(view, 'cell_')` is cell_1, cell_2 … up to the first gap; some begin
// with 0.
import type { Component } from '#kit/index';

export function numbered<View extends Component>(view: Component, name: string, first = 1): View[] {
  const found: View[] = [];
  for (;;) {
    const next = view.getChild(`${name}${found.length + first}`);
    if (!next) return found;
    found.push(next as unknown as View);
  }
}
