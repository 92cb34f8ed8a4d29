// Pictures of what floats over the maps.
import type { Pictures } from '../Picture';
import { menu } from './menu';
import { search } from './search';

export const pictures: Pictures = { ...menu, ...search };
