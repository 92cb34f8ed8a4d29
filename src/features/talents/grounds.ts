// What lies behind the pictures of talents and skills: a colour for each branch, and round for its skill.
import type { Row } from '#core/tables/Tables';

export const OF_BEASTS = 'playerCollege_bg4_png';

export const groundOf = ({ Type, PlayerBuff }: Row<'PlayerCollege'>): string =>
  PlayerBuff > 0 ? `playerSkill_bg${Type}_png` : `playerCollege_bg${Type}_png`;
