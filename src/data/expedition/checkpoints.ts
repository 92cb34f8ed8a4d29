// The expedition's chapters and their checkpoints, each with what it gives and who holds it.
import { grouped } from '#core/runtime/grouped';
import { csvMgr } from '#core/tables/csvMgr';
import { fromTable } from '#core/tables/fromTable';
import { listCell } from '#core/tables/listCell';
import type { Row } from '#core/tables/Tables';
import type { ItemPair } from '#protocol/index';
import { type LineUp, MonsterData } from '../battle/MonsterData';
import { dropAwardAndDrop } from '../items/awards';
import { type RedPoint, redPoint } from '../redPoint';

export interface ExpeditionCfgData {
  expeditionCfg: Row<'Expedition'>;
  sortFirstAward: readonly ItemPair[];
  sortChapterAward: readonly ItemPair[];
  /** Level of the main city, and the chapter of the story that must be over. */
  limitData: readonly number[];
  /** What may drop. */
  sortGItem: readonly Readonly<ItemPair>[];
  sortGRare: readonly Readonly<ItemPair>[];
  sortGToken: readonly Readonly<ItemPair>[];
  monsterHeroData: LineUp | null;
  sortArms: readonly ItemPair[];
}

export interface Chapter {
  /** By stage, from 1. */
  cfgData: Readonly<Record<number, ExpeditionCfgData>>;
  /** The last stage. */
  sortChapterData: ExpeditionCfgData;
  chapterRPData: RedPoint;
}

function dropsOf(id: number): readonly Readonly<ItemPair>[] {
  const row = csvMgr.getCsvData('dropItem')?.[id];
  return row ? dropAwardAndDrop(row.DropList, [...listCell<ItemPair>(row.Reward)]) : [];
}

const checkpointOf = (row: Row<'Expedition'>): ExpeditionCfgData => ({
  expeditionCfg: row,
  sortFirstAward: listCell(row.FirstAward),
  sortChapterAward: listCell(row.ChapterAward),
  limitData: listCell(row.Limit),
  sortGItem: dropsOf(row.GItem),
  sortGRare: dropsOf(row.GRare),
  sortGToken: dropsOf(row.GToken),
  monsterHeroData: MonsterData.it().getMonsterIdData(row.MonsterID),
  sortArms: listCell(row.Arms),
});

function chapterOf(rows: readonly Row<'Expedition'>[]): Chapter {
  const cfgData = Object.fromEntries(rows.map((row) => [row.Stage, checkpointOf(row)]));
  const last = cfgData[Object.keys(cfgData).length] as ExpeditionCfgData;
  return { cfgData, sortChapterData: last, chapterRPData: redPoint(0) };
}

export const chapters = fromTable('Expedition', {} as Readonly<Record<string, Chapter>>, ({ list }) => {
  const byChapter = Object.entries(grouped(list, ({ Chapter }) => Chapter));
  return Object.fromEntries(byChapter.map(([id, rows]) => [id, chapterOf(rows)]));
});

export interface FamePrize {
  cfg: Row<'Expedition'>;
  awardData: readonly ItemPair[];
}

/** Checkpoints whose first conquerors are remembered. */
export const famous = fromTable('Expedition', [] as readonly FamePrize[], ({ list }) =>
  list
    .map((cfg) => ({ cfg, awardData: listCell<ItemPair>(cfg.MingAward) }))
    .filter(({ awardData }) => awardData.length > 0),
);
