// Tables of heroes, their skills and posts, and divine beasts.
import { beastTables } from './beasts';
import { bondTables } from './bonds';
import { heroTables } from './heroes';
import { postTables } from './posts';
import { skillTables } from './skills';

export const heroSets = [heroTables, bondTables, skillTables, beastTables, postTables];
