// Talents that are skills.
import { fromTable } from '#core/tables/fromTable';
import type { Row } from '#core/tables/Tables';

/** Talents that are skills, by their buff. */
export const skillTalents = fromTable(
  'PlayerCollege',
  new Map<number, Row<'PlayerCollege'>>(),
  ({ list }) => {
    return new Map(list.flatMap((row) => (row.PlayerBuff > 0 ? [[row.PlayerBuff, row]] : [])));
  },
);
