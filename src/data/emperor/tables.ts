// Offices, decrees and mischief of the emperor's city.
import { LMgr } from '#core/language/LMgr';
import { type Groups, grouped } from '#core/runtime/grouped';
import { fromTable } from '#core/tables/fromTable';
import { listCell } from '#core/tables/listCell';
import type { Row } from '#core/tables/Tables';

/**
 * A row of the table with its list columns already parsed. The sets drop duplicates and keep the
 * order of the cell, which is the order in which forbidden searches the limits.
 */
export interface Decree {
  cfg: Row<'EmperorCityGCZL'>;
  sortLimitData: ReadonlySet<number>;
  sortPos: ReadonlySet<number>;
  sortTSData: readonly string[];
}

export const offices = fromTable('EmperorCityPos', {} as Groups<Row<'EmperorCityPos'>>, ({ list }) =>
  grouped(list, ({ JobMaxType }) => JobMaxType),
);

/**
 * Parsing the cells here lets issueDecree test an office with a plain has() for each request.
 */
export const decrees = fromTable('EmperorCityGCZL', [] as readonly Decree[], ({ list }) =>
  list.map((cfg) => ({
    cfg,
    sortLimitData: new Set(listCell<number>(cfg.LimitDL)),
    sortPos: new Set(listCell<number>(cfg.Pos)),
    sortTSData: LMgr.list(cfg.TSData),
  })),
);
