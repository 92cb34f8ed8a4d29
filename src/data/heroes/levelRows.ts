// Rows of heroes and skills by their level.
import { fromTable } from '#core/tables/fromTable';
import type { Row } from '#core/tables/Tables';

/**
 * Leaves room for the level in a joint key: quality 4 at level 25 is 4025. Levels must stay below
 * 1000, or they would run into the keys of the next quality or skill.
 */
const LEVELS = 1000;

const heroLevels = fromTable('HeroLevel', new Map<number, Row<'HeroLevel'>>(), ({ list }) => {
  return new Map(list.map((row) => [row.Quality * LEVELS + row.Level, row]));
});

const skillLevels = fromTable('HeroSkillLevel', new Map<number, Row<'HeroSkillLevel'>>(), ({ list }) => {
  return new Map(list.map((row) => [row.SkillId * LEVELS + row.Level, row]));
});

/**
 * Undefined where the table has no such level, for instance past the last one.
 */
export const heroLevelRow = (quality: number, level: number): Row<'HeroLevel'> | undefined =>
  heroLevels().get(quality * LEVELS + level);

export const skillLevelRow = (skillId: number, level: number): Row<'HeroSkillLevel'> | undefined =>
  skillLevels().get(skillId * LEVELS + level);
