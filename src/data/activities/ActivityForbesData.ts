// The level pass: tasks that bring its points, and an award on each level, with one more for who has bought it.
import { Global } from '#core/config/Global';
import { register } from '#core/registry';
import { type Groups, grouped } from '#core/runtime/grouped';
import { csvMgr } from '#core/tables/csvMgr';
import { fromTable } from '#core/tables/fromTable';
import { listCell } from '#core/tables/listCell';
import type { Row } from '#core/tables/Tables';
import { type ActivityProgress, AwardStatu, type ItemPair } from '#protocol/index';
import { type RedPoint, redPoint } from '../redPoint';
import { storeOf } from '../stores';

/**
 * Turns the pass's two tables into lookups by switch, and the server's progress into red points
 * for each activity. Two separate counts feed `passes`: countTaskRPAc fills the task tabs and the
 * daily tasks, countAwardRPAc the level awards. Each replaces only its own fields through
 * `update`, so they can run in either order. isRed then reads the stored result without counting
 * again, so it is only as fresh as the last counts.
 */
type Key = string | number;

/** A task's award, with the points that it brings as one more item. */
const taskOf = (cfg: Row<'ActivityForbes'>) => ({
  cfg,
  sortReward: [...listCell<ItemPair>(cfg.Reward), [cfg.ItemId, cfg.AddExp] as ItemPair],
});
type Task = ReturnType<typeof taskOf>;

/** Everybody's award, and what who has bought the pass gets besides. */
const levelOf = (cfg: Row<'Forbes'>) => ({
  cfg,
  sortCAward: listCell<ItemPair>(cfg.CAward),
  sortGAward: listCell<ItemPair>(cfg.GAward),
});
type ForbesData = ReturnType<typeof levelOf>;

/** `Type` of a task. */
const enum Tasks {
  Tabs = 0,
  Daily = 1,
}

/** By switch and type, then by tab. */
const tasks = fromTable('ActivityForbes', {} as Readonly<Record<string, Groups<Task>>>, ({ list }) => {
  // The key joins both values, so switch 7 and type 1 give "7/1". getActivityForbesAcData builds
  // the same string, so the two must change together.
  const all = grouped(list.map(taskOf), ({ cfg }) => `${cfg.SwitchId}/${cfg.Type}`);
  return Object.fromEntries(
    Object.entries(all).map(([key, ofType]) => [key, grouped(ofType, ({ cfg }) => cfg.TabType)]),
  );
});

/** The place in the list is the level. */
const levels = fromTable('Forbes', {} as Groups<ForbesData>, ({ list }) =>
  grouped(list.map(levelOf), ({ cfg }) => cfg.SwitchId),
);

interface Pass {
  tabs: Record<string, RedPoint>;
  daily: RedPoint;
  awards: RedPoint;
}

/**
 * Shared by every activity that hasn't been counted yet, so it must not be changed in place;
 * `update` spreads it into a new object instead.
 */
const NOTHING: Pass = { tabs: {}, daily: redPoint(0), awards: redPoint(0) };

export class ActivityForbesData {
  static {
    register('ActivityForbesData', this);
  }

  /** By `ActivityId`. */
  private readonly passes: Record<string, Pass> = {};

  static it(): ActivityForbesData {
    return storeOf(ActivityForbesData);
  }

  getForbesData(switchId: Key): readonly ForbesData[] {
    return levels()[switchId] ?? [];
  }

  /**
   * Undefined for a level that has no row, which callers have to handle.
   */
  getForbesLvData(switchId: Key, level: number): ForbesData | undefined {
    return this.getForbesData(switchId)[level];
  }

  getActivityForbesAcData(switchId: Key, type: Key): Groups<Task> | undefined {
    return tasks()[`${switchId}/${type}`];
  }

  getActivityForbeTabTypeData(switchId: Key, type: Key, tab: Key): readonly Task[] | undefined {
    return this.getActivityForbesAcData(switchId, type)?.[tab];
  }

  // ---- red points: of the tabs of tasks, the daily tasks, and the levels ---------------------------------------------

  redPointsOf(activityId: Key): Readonly<Pass> {
    return this.passes[activityId] ?? NOTHING;
  }

  isRed(activityId: Key): boolean {
    const { tabs, daily, awards } = this.redPointsOf(activityId);
    return daily.redState || awards.redState || Object.values(tabs).some(({ redState }) => redState);
  }

  /**
   * Counts the claimable tasks of one activity. Every tab with at least one known task gets an
   * entry, even when its count is 0.
   */
  countTaskRPAc(
    { Id, ActivityId }: Row<'ActivitySwitch'>,
    goals: NonNullable<ActivityProgress['Datas']>,
  ): void {
    const tabs: Record<string, number> = {};
    let daily = 0;
    for (const { DataID, AwardStatu: state } of Object.values(goals)) {
      const row = csvMgr.getCsvData('ActivityForbes')?.[DataID];
      // The goals may include ids without a row or with another switch's row. Both sides become
      // numbers because the comparison is strict.
      if (!row || Number(row.SwitchId) !== Number(Id)) continue;
      const waits = state === AwardStatu.Claimable ? 1 : 0;
      if (row.Type === Tasks.Tabs) tabs[row.TabType] = (tabs[row.TabType] ?? 0) + waits;
      else if (row.Type === Tasks.Daily) daily += waits;
    }
    // `tabs` is replaced as a whole, so a tab missing from these goals loses its earlier red
    // point; `awards` stays as it was.
    this.update(ActivityId, {
      tabs: Object.fromEntries(Object.entries(tabs).map(([tab, waiting]) => [tab, redPoint(waiting)])),
      daily: redPoint(daily),
    });
  }

  countAwardRPAc({ Id, ActivityId }: Row<'ActivitySwitch'>, progress: ActivityProgress): void {
    this.update(ActivityId, { awards: redPoint(this.hasAward(Id, progress) ? 1 : 0) });
  }

  private update(activityId: number, changes: Partial<Pass>): void {
    this.passes[activityId] = { ...this.redPointsOf(activityId), ...changes };
  }

  /**
   * Reads the level from `InV[0]`, the purchase from `InV[4]`, and the levels already claimed from
   * the two lists in `InF`. Missing progress counts as level 0 with nothing bought, which gives
   * false.
   */
  private hasAward(switchId: string, { InNode }: ActivityProgress): boolean {
    const { InV = [], InF = [] } = InNode ?? {};
    const [level = 0] = InV;
    const isBought = InV[4] === 1;
    const [common = [], premium = []] = InF;
    // An award waits if its level is not in the matching list; the premium one counts only after
    // the purchase. The two flags keep levels with an empty award cell from turning red.
    const waits = (at: number, hasCommon = true, hasPremium = true): boolean =>
      (hasCommon && !common.includes(at)) || (isBought && hasPremium && !premium.includes(at));
    const most = Global.it().getForbesCfMax();
    // Starts at 1, so place 0 in the list is never asked for, and stops at the level reached or
    // the last ordinary one, whichever is lower.
    for (let at = 1; at <= Math.min(level, most); at++) {
      const row = this.getForbesLvData(switchId, at);
      if (row && waits(at, row.sortCAward.length > 0, row.sortGAward.length > 0)) return true;
    }
    // Beyond the last level every few levels have both awards.
    const step = Global.it().getForbesMaxAddLv();
    // With `most` 50, `step` 5 and level 62 this checks 55 and 60, as 65 is out of reach. A step
    // of 0 would never end the loop, hence `step >= 1`.
    for (let at = most + step; step >= 1 && at <= level; at += step) if (waits(at)) return true;
    return false;
  }
}
