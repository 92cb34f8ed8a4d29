// Awards of activities by the switch that runs them: for scores, and packs to exchange.
import { register } from '#core/registry';
import { type Groups, grouped } from '#core/runtime/grouped';
import { fromTable } from '#core/tables/fromTable';
import { listCell } from '#core/tables/listCell';
import type { Row } from '#core/tables/Tables';
import type { ItemPair } from '#protocol/index';
import { storeOf } from '../stores';

type Key = string | number;

/**
 * A row of the table beside its Reward, already read into pairs, so that users needn't parse the
 * cell again.
 */
interface AwardOf<Cells> {
  cfg: Cells;
  sortReward: readonly ItemPair[];
}
type ScoreAward = AwardOf<Row<'ActivityCZGScoreAward'>>;
type ActivityPowerScoreAwardData = AwardOf<Row<'ActivityPowerScoreAward'>>;

/**
 * Asks only for a Reward in the row, so both tables of score awards can share it while `cfg` keeps
 * the full type of its row.
 */
const awardOf = <Cells extends { Reward: string }>(cfg: Cells): AwardOf<Cells> => ({
  cfg,
  sortReward: listCell(cfg.Reward),
});

const packOf = (row: Row<'ActivityVip'>) => ({
  activityVipCfg: row,
  sortCost: listCell<ItemPair>(row.Cost),
  sortReward: listCell<ItemPair>(row.Reward),
});
type Pack = ReturnType<typeof packOf>;

/**
 * The rows are wrapped before they are grouped, which is why the switch is read from `cfg`.
 */
const queen = fromTable('ActivityCZGScoreAward', {} as Groups<ScoreAward>, ({ list }) =>
  grouped(list.map(awardOf), ({ cfg }) => cfg.SwitchId),
);

const power = fromTable('ActivityPowerScoreAward', {} as Groups<ActivityPowerScoreAwardData>, ({ list }) =>
  grouped(list.map(awardOf), ({ cfg }) => cfg.SwitchId),
);

/**
 * By SwitchId, then by the Id of the row. Object.fromEntries lets a later entry replace an earlier
 * one with the same key, so the rows are turned round to let the first one win.
 */
const packs = fromTable('ActivityVip', {} as Readonly<Record<string, Record<string, Pack>>>, ({ list }) => {
  const bySwitch = Object.entries(grouped(list, ({ SwitchId }) => SwitchId));
  // Of rows with one id the first counts.
  const byId = (rows: readonly Row<'ActivityVip'>[]) =>
    Object.fromEntries(rows.toReversed().map((row) => [row.Id, packOf(row)]));
  return Object.fromEntries(bySwitch.map(([id, rows]) => [id, byId(rows)]));
});

export class ActivityCZGScoreAwardData {
  /**
   * Runs as soon as the module is loaded, so importing it is enough to make the class known by
   * this name.
   */
  static {
    register('ActivityCZGScoreAwardData', this);
  }

  static it(): ActivityCZGScoreAwardData {
    return storeOf(ActivityCZGScoreAwardData);
  }

  /**
   * A switch without rows gives an empty list, never undefined.
   */
  getActivityCZGScoreAwardCfg(switchId: Key): readonly ScoreAward[] {
    return queen()[switchId] ?? [];
  }
}

export class ActivityPowerRankAwardData {
  static {
    register('ActivityPowerRankAwardData', this);
  }

  static it(): ActivityPowerRankAwardData {
    return storeOf(ActivityPowerRankAwardData);
  }

  getActivityPowerScoreAwardCfg(switchId: Key): readonly ActivityPowerScoreAwardData[] {
    return power()[switchId] ?? [];
  }

  /**
   * The groups of all switches at once; here a missing switch isn't replaced by an empty list.
   */
  getActivityPowerScoreAwardData(): Groups<ActivityPowerScoreAwardData> {
    return power();
  }
}

/**
 * Keeps nothing itself: the packs come from the table through `packs`, and how often one was
 * bought isn't part of them.
 */
export class ActivityVipData {
  static {
    register('ActivityVipData', this);
  }

  static it(): ActivityVipData {
    return storeOf(ActivityVipData);
  }

  /** By row. */
  getActivityVipData(switchId: Key): Readonly<Record<string, Pack>> {
    return packs()[switchId] ?? {};
  }
}
