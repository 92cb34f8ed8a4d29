// Pictures of the activity hub's pages: boxes for points, and what single pages need.
import type { Pictures } from '../Picture';
import { pictures as boxes } from '../TaskRes';

export const pictures: Pictures = { ...boxes };
