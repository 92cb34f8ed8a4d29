// The shared widgets with real data, as windows use them. Each board is a page of the gallery.
import type { Board } from './Board';
import { controls } from './controls';
import { heroes } from './heroes';
import { icons } from './icons';
import { items } from './items';
import { lines } from './lines';
import { rows } from './rows';
import { windows } from './windows';

export const GALLERY = 'Gallery';
export const boards: Record<string, () => Board> = {
  ...items,
  ...icons,
  ...controls,
  ...heroes,
  ...rows,
  ...lines,
  ...windows,
};
