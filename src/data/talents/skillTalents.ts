// Talents that are skills, by their buff.
import { fromTable } from '#core/tables/fromTable';
import type { Row } from '#core/tables/Tables';

export const skillTalents = fromTable(
  'PlayerCollege',
  new Map<number, Row<'PlayerCollege'>>(),
  ({ list }) => new Map(list.flatMap((row) => (row.PlayerBuff > 0 ? [[row.PlayerBuff, row]] : []))),
);
