// Offices, decrees and mischief of the emperor's city.
import { LMgr } from '#core/language/LMgr';
import { type Groups, grouped } from '#core/runtime/grouped';
import { fromTable } from '#core/tables/fromTable';
import { listCell } from '#core/tables/listCell';

declare module '#core/tables/Tables' {
  interface Tables {
    EmperorCityPos: OfficeRow;
    EmperorCityGCZL: DecreeRow;
    EmperorCityDLPH: { Id: string; Type: string; TipDes: string; BuffID: string };
  }
}

export interface OfficeRow {
  Id: string;
  /** Rank of the office. */
  JobMaxType: string;
  /** Text key. */
  Name: string;
}

export interface DecreeRow {
  Id: string;
  /** 1 is funded by donations first. */
  Type: string;
  /** What it does. */
  MinType: string;
  Name: string;
  /** What it takes from the treasury. */
  Money: string;
  /** 1: donations may be collected for it. */
  ZC: string;
  /** Mischief that forbids it, and the offices that may issue it. */
  LimitDL: string;
  Pos: string;
  /** Key of a text that is a list; the first one tells of the decree in the chronicle. */
  TSData: string;
}

export interface Decree {
  cfg: DecreeRow;
  sortLimitData: ReadonlySet<number>;
  sortPos: ReadonlySet<number>;
  sortTSData: readonly string[];
}

export const offices = fromTable('EmperorCityPos', {} as Groups<OfficeRow>, ({ list }) =>
  grouped(list, ({ JobMaxType }) => JobMaxType),
);

export const decrees = fromTable('EmperorCityGCZL', [] as readonly Decree[], ({ list }) =>
  list.map((cfg) => ({
    cfg,
    sortLimitData: new Set(listCell<number>(cfg.LimitDL)),
    sortPos: new Set(listCell<number>(cfg.Pos)),
    sortTSData: listCell<string>(cfg.TSData && LMgr.TC(cfg.TSData)),
  })),
);
