// Pictures of what floats over the maps.
import type { Pictures } from '../Picture';
import { menu } from './menu';

export const pictures: Pictures = menu;
