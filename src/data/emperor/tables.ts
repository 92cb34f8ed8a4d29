// Offices, decrees and mischief of the emperor's city.
import { LMgr } from '#core/language/LMgr';
import { type Groups, grouped } from '#core/runtime/grouped';
import { fromTable } from '#core/tables/fromTable';
import { listCell } from '#core/tables/listCell';

declare module '#core/tables/Tables' {
  interface Tables {
    EmperorCityPos: OfficeRow;
    EmperorCityGCZL: DecreeRow;
    EmperorCityDLPH: TroubleRow;
    EmperorCityGift: GiftRow;
    /** `Desc` is its picture. */
    EmperorCityResAdd: { Id: string; Name: string; Desc: string };
    EmperorCityRankAward: { Id: string; MinNum: string; MaxNum: string; Award: string };
  }
}

export interface OfficeRow {
  Id: string;
  /** Rank of the office. */
  JobMaxType: string;
  /** Text key. */
  Name: string;
  /** Picture of its seal. */
  Desc: string;
  /** Rows of table PlayerBuff that its holder has. */
  Buff: string;
}

export interface DecreeRow {
  Id: string;
  /** 1 is funded by donations first. */
  Type: string;
  /** What it does. */
  MinType: string;
  Name: string;
  Desc: string;
  Icon: string;
  /** Seconds that it lasts; until the next one can follow, both together. */
  KeepTime: string;
  CDTime: string;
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

/** Trouble for the emperor. */
export interface TroubleRow {
  Id: string;
  /** 1 is made alone; others are paid for together. */
  Type: string;
  Name: string;
  Desc: string;
  Icon: string;
  /** What it costs altogether, and each time. */
  Money: string;
  OneMoney: string;
  /** Seconds that it goes on once it's paid for. */
  XG: string;
  /** Row of table PlayerBuff: what making it alone brings. */
  BuffID: string;
  /** Text key: why a decree can't be issued meanwhile. */
  TipDes: string;
}

export interface GiftRow {
  Id: string;
  Name: string;
  Icon: string;
  Award: string;
  /** How many rulers may get it. */
  SumNum: string;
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
    sortTSData: LMgr.list(cfg.TSData),
  })),
);
