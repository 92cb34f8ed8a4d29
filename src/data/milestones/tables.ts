// The server's milestones with their ranks, texts and personal tasks.
import { Global } from '#core/config/Global';
import { LMgr } from '#core/language/LMgr';
import { type Groups, grouped } from '#core/runtime/grouped';
import { csvMgr } from '#core/tables/csvMgr';
import { fromTable } from '#core/tables/fromTable';
import { listCell } from '#core/tables/listCell';
import type { Row } from '#core/tables/Tables';
import type { ItemPair } from '#protocol/index';

/** `SType`; the others count what is done. */
export const enum MilestoneKind {
  /**
   * Shows the player's or the alliance's place.
   */
  Ranks = 8,
  /**
   * Ranked like the kind above, but an alliance sees its power instead of its place.
   */
  Cities = 9,
  /**
   * Has no part of the player's own to show, and is never open to everybody, even with AFlag 0.
   */
  Throne = 10,
}

/** What a range of places wins. */
export interface MilestonePrize {
  awardData: readonly ItemPair[];
  rankStr: string;
  cfg: Row<'MilestoneRank'>;
}

/**
 * A table row with its cells already read, so that windows needn't parse them.
 */
export interface Milestone {
  cfg: Row<'Milestone'>;
  sortDes: readonly string[];
  sortDes_2: readonly string[];
  NeedData: readonly unknown[];
  rankData: readonly MilestonePrize[];
  /**
   * The place in the table, from 0. MilestoneData finds the goal before through it, so it must
   * match the order of the list.
   */
  curIndex: number;
  /**
   * The gain from the goal before this one, not from this one; empty if its buff has no row.
   */
  attrDes: string;
}

export interface MilestoneTask {
  cfg: Row<'TaskMilestone'>;
  awardData: readonly ItemPair[];
}

/**
 * Grouped by milestone id, each group in the order of the rows. A range from 1 to 1 reads "1", one
 * from 4 to 10 reads "4-10".
 */
const ranks = fromTable('MilestoneRank', {} as Groups<MilestonePrize>, ({ list }) => {
  const byMilestone = Object.entries(grouped(list, ({ MilestoneId }) => MilestoneId));
  return Object.fromEntries(
    byMilestone.map(([id, rows]) => [
      id,
      rows.map((cfg) => ({
        awardData: listCell<ItemPair>(cfg.Award),
        rankStr: cfg.MinNum === cfg.MaxNum ? `${cfg.MinNum}` : `${cfg.MinNum}-${cfg.MaxNum}`,
        cfg,
      })),
    ]),
  );
});

/**
 * An unknown id gives an empty text, which gainOf passes on as no gain.
 */
const buffText = (id: string | number): string => {
  const row = csvMgr.getCsvData('PlayerBuff')?.[id];
  return row ? LMgr.TC(row.Desc) : '';
};

/** In the order in which the server reaches them. */
export const milestones = fromTable('Milestone', [] as readonly Milestone[], ({ list }) =>
  list.map((cfg, curIndex) => ({
    cfg,
    sortDes: LMgr.list(cfg.Desc),
    sortDes_2: LMgr.list(cfg.Desc_2),
    NeedData: listCell(cfg.NeedData),
    rankData: ranks()[cfg.Id] ?? [],
    curIndex,
    attrDes: buffText(list[curIndex - 1]?.Buffid ?? Global.it().getMilestoneBuffId()),
  })),
);

/**
 * Keyed by the numeric id. A Map doesn't match '31' with 31, so callers must convert ids first, as
 * getMilestoneTaskIdData does.
 */
export const milestoneTasks = fromTable('TaskMilestone', new Map<number, MilestoneTask>(), ({ list }) => {
  return new Map(list.map((cfg) => [cfg.Id, { cfg, awardData: listCell(cfg.Award) }]));
});
