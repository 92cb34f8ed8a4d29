// What lies behind the pictures of talents and skills: a colour for each branch, a brighter one for its skill.
import type { Row } from '#core/tables/Tables';

const OF_TALENTS = [2, 1, 3];
const OF_SKILL = 5;
export const OF_BEASTS = 'ui://CommonRes/quality4';

export const groundOf = ({ Type, PlayerBuff }: Row<'PlayerCollege'>): string =>
  `ui://CommonRes/quality${PlayerBuff > 0 ? OF_SKILL : (OF_TALENTS[Type - 1] ?? 0)}`;
