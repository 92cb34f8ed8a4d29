// The shared widgets with real data, as windows use them. Each board is a page of the gallery.
import type { Board } from './Board';
import { controls } from './controls';
import { heroes } from './heroes';
import { items } from './items';
import { rows } from './rows';
import { windows } from './windows';

export const GALLERY = 'Gallery';
export const boards: Record<string, () => Board> = { ...items, ...controls, ...heroes, ...rows, ...windows };
