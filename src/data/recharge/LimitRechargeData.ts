// Offers that follow what the player recharges in a day, and the growth fund.
import { App } from '#core/hub/App';
import { CGame } from '#core/hub/CGame';
import { LMgr } from '#core/language/LMgr';
import { type Groups, grouped } from '#core/runtime/grouped';
import { csvMgr } from '#core/tables/csvMgr';
import { fromTable } from '#core/tables/fromTable';
import { listCell } from '#core/tables/listCell';
import type { Row } from '#core/tables/Tables';
import {
  AwardStatu,
  type DayRecharge,
  type DayRechargeState,
  type ItemPair,
  type Time,
} from '#protocol/index';
import { ActivityGroup, ActivityPage } from '#types/activities';
import { LIMIT_AC_TYPE } from '#types/shops';
import { ActivityData } from '../activities/ActivityData';
import { changed, counted } from '../counted';
import { type RedPoint, redPoint } from '../redPoint';

type OfferState = NonNullable<DayRecharge['DayRechData']>[string];

/**
 * One offer ready for display: a row of the `DayRecharge` table joined with the server's state for
 * it and with the times of its activity. `other` keeps the whole row, whose `Id` settles ties in
 * `sortList`.
 */
export interface Offer {
  Des: string;
  RechargeVal: number;
  Award: readonly ItemPair[];
  Condition: number;
  Status: AwardStatu;
  Type: number;
  other: Row<'DayRecharge'>;
  OpenTime: Time;
  CloseTime: Time | undefined;
  AwardTime: Time;
}

const DAY = 86_400;
/**
 * Activities on pages other than these get an empty list from `getAddRechargeData`, even if the
 * server sent a record for them.
 */
const LISTED: readonly number[] = [
  ActivityPage.Offer1,
  ActivityPage.Offer2,
  ActivityPage.Offer3,
  ActivityPage.Offer4,
];
/** Great sums appear once the player comes near: [sum, recharged]. */
const GREAT_SUMS = [
  [10_000, 5000],
  [20_000, 10_000],
] as const;

const offers = fromTable('DayRecharge', {} as Groups<Row<'DayRecharge'>>, ({ byId }) =>
  grouped(Object.values(byId), ({ SwitchId }) => SwitchId),
);

/** What can be claimed, then what runs, then what is done. */
const ORDER = { [AwardStatu.Claimable]: 0, [AwardStatu.Running]: 1, [AwardStatu.Claimed]: 2 };
/**
 * Ranks are compared first; equal ranks differ by 0, so `||` goes on to the ids. Claimable 7 comes
 * before running 2 (0 - 1 = -1), while running 2 comes before running 7 (2 - 7 = -5).
 */
const inOrder = (a: AwardStatu, b: AwardStatu, ids: readonly [number, number]): number =>
  ORDER[a] - ORDER[b] || ids[0] - ids[1];

type Listed = [row: Row<'DayRecharge'>, state: OfferState];

/** Of offers that come one at a time: one to claim, else the next that fits what the player has recharged. */
function oneOffer(all: readonly Listed[], mayPlan: boolean): Listed[] {
  // The first claimable offer in the order given wins, whatever the player has recharged.
  const claimable = all.find(([, { AwardStatu: state }]) => state === AwardStatu.Claimable);
  if (claimable) return [claimable];
  if (!mayPlan) return [];
  const open = all.filter(([, { AwardStatu: state }]) => state === AwardStatu.Running);
  const recharged = App.P.getUserData()?.SumMoney ?? 0;
  // Takes the first running offer whose `TJMoney` isn't below the sum recharged, so the rows
  // should come with rising sums. With 50, 100 and 300, a player at 120 gets 300; one at 500 is
  // past them all and gets the last.
  const next = open.find(([{ TJMoney }]) => TJMoney >= recharged) ?? open.at(-1);
  return next ? [next] : [];
}

/**
 * Cuts the list at the first great sum that is still too far off, and drops whatever follows it.
 * With rows of 5000, 10000 and 20000, a player at 6000 sees the first two, since 20000 needs 10000
 * recharged; one at 4000 sees only the first.
 */
function withinReach(all: readonly Listed[], recharged: number): readonly Listed[] {
  const first = all.findIndex(([{ SumCash }]) =>
    GREAT_SUMS.some(([sum, near]) => SumCash === sum && recharged < near),
  );
  return first < 0 ? all : all.slice(0, first);
}

/**
 * Key of the red point counts. `countReds` writes with it and `getDailyBuJiTypeRPData` reads with
 * it, so both must pass the parts in the same order. Numbers and strings give the same key.
 */
const idOf = (group: string | number, page: string | number, activity: string | number): string =>
  `${group}/${page}/${activity}`;

export class LimitRechargeData {
  constructor(private dayRech: DayRechargeState | undefined) {}

  /**
   * Replaces the whole state; nothing is merged. `changed` must follow, since the counted red
   * points depend on 'activities' and would otherwise keep their old numbers.
   */
  setDayRech(state: DayRechargeState | undefined): void {
    this.dayRech = state;
    changed('activities');
  }

  getDayRech(): DayRechargeState | undefined {
    return this.dayRech;
  }

  private recordOf(switchId: string | number): DayRecharge | undefined {
    return this.dayRech?.DaRecList?.[switchId];
  }

  // ---- offers --------------------------------------------------------------------------------------------------------

  getAddRechargeData(switchId: string | number): Offer[] {
    const record = this.recordOf(switchId);
    const row = csvMgr.getCsvData('ActivitySwitch')?.[switchId];
    if (!record || !row || !LISTED.includes(row.UIMaxType)) return [];
    // Indexed by award, so that each table row finds its state directly. Rows for which the server
    // sent no state are left out below.
    const states = new Map(Object.values(record.DayRechData ?? {}).map((state) => [state.AwardID, state]));
    const all = (offers()[switchId] ?? []).flatMap((offer): Listed[] => {
      const state = states.get(offer.Id);
      return state ? [[offer, state]] : [];
    });
    // Choosing comes before sorting: `withinReach` cuts by position and `oneOffer` takes the first
    // that fits, so both need the order of the table rather than that of the states.
    return this.chosen(all, row, record)
      .map(([offer, state]) => this.describe(offer, state, row, record))
      .sort(sortList);
  }

  /**
   * The small type of the activity decides how much is shown: `TYPE_1` hides great sums that are
   * far off, `TYPE_3` shows one offer at most, and others show everything. Within `TYPE_3`, only
   * page `Offer3` shows an offer that can't be claimed yet.
   */
  private chosen(all: readonly Listed[], row: Row<'ActivitySwitch'>, record: DayRecharge): readonly Listed[] {
    const kind = row.UIMinType;
    if (kind === LIMIT_AC_TYPE.TYPE_1) return withinReach(all, record.DaySumCash);
    if (kind !== LIMIT_AC_TYPE.TYPE_3) return all;
    return oneOffer(all, row.UIMaxType === ActivityPage.Offer3);
  }

  private describe(
    other: Row<'DayRecharge'>,
    { AwardStatu: Status, AwardTime }: OfferState,
    { Id, Desc }: Row<'ActivitySwitch'>,
    { DaySumCash, ReSetFlag, OpenTime }: DayRecharge,
  ): Offer {
    return {
      Des: LMgr.TC(Desc),
      RechargeVal: DaySumCash,
      Award: listCell(other.Reward),
      Condition: other.SumCash,
      Status,
      Type: ReSetFlag,
      other,
      OpenTime,
      CloseTime: ActivityData.it().getActivityIdData(Id)?.CloseTime,
      AwardTime,
    };
  }

  /** Seconds until offers begin anew. */
  timeChage(): number {
    // A whole day less the seconds since its start: at one o'clock 86400 - 3600 = 82800. At the
    // very start it gives 86400, not 0.
    return DAY - (CGame.time.serverTime - CGame.time.getZeroTime(CGame.time.serverTime));
  }

  // ---- red points ----------------------------------------------------------------------------------------------------

  private readonly reds = counted(['activities', 'player'], () => this.countReds());

  /** Some depend on the time: the main screen has them counted anew when it appears. */
  countDailyBuJieRP(): void {
    changed('activities');
  }

  getDailyBuJiTypeRPData(group: string | number, page: string | number, activity: string | number): RedPoint {
    // `page` may come as a string, hence `Number`. On page `Offer2` the count stays hidden until
    // the base sum recharged is above zero.
    const isHidden = Number(page) === ActivityPage.Offer2 && !App.P.getSumBaseMoney();
    return redPoint(isHidden ? 0 : (this.reds().get(idOf(group, page, activity)) ?? 0));
  }

  /** What a treasure bowl has won can be taken only once buying has ended. */
  private get bowl(): 'none' | 'buying' | 'paying' {
    const now = CGame.time.serverTime;
    const bowls = ActivityData.it().getUITypeAllAcData(ActivityGroup.Welfare, ActivityPage.TreasureBowl);
    // Takes the last bowl in the list whose `RewardTime` is still ahead. With `CloseTime` 100 and
    // `RewardTime` 200, time 50 is 'buying', 150 is 'paying', and from 200 on that bowl no longer
    // counts.
    const last = bowls.findLast(({ serverData }) => serverData.RewardTime > now);
    if (!last) return 'none';
    return last.serverData.CloseTime > now ? 'buying' : 'paying';
  }

  /**
   * Counts claimable awards by activity. Records whose switch has no row in the table are skipped,
   * as there would be no group or page to file them under.
   */
  private countReds(): Map<string, number> {
    const { bowl } = this;
    const rows = csvMgr.getCsvData('ActivitySwitch') ?? {};
    const reds = new Map<string, number>();
    for (const [switchId, { DayRechData = {} }] of Object.entries(this.dayRech?.DaRecList ?? {})) {
      const row = rows[switchId];
      if (!row) continue;
      const isBowl = row.UIMaxType === ActivityPage.TreasureBowl;
      const states = Object.values(DayRechData).filter(
        ({ AwardStatu: state }) => state === AwardStatu.Claimable,
      );
      const key = idOf(row.IsMain, row.UIMaxType, row.ActivityId);
      // Claimable awards of a bowl count for nothing until its paying time.
      const waiting = isBowl && bowl !== 'paying' ? 0 : states.length;
      const isUnseen = isBowl && bowl === 'buying' && ActivityData.it().firstSights[row.ActivityId];
      // The sum is formed before `||` applies, so several switches with one key add up: 2 and 1
      // give 3. Only a sum of 0 falls through to the single point for a bowl on sale that is
      // flagged in `firstSights`.
      reds.set(key, (reds.get(key) ?? 0) + waiting || (isUnseen ? 1 : 0));
    }
    return reds;
  }

  /** Whether something of a leap gift is left; by activity. */
  get hasLeapGift(): Readonly<Record<string, boolean>> {
    const gifts = ActivityData.it().getUITypeAllAcData(ActivityGroup.LeapGifts, ActivityPage.LeapGift);
    // One award that isn't claimed is enough, whether it can be claimed yet or not. A switch
    // without a record or without awards has nothing left.
    const isLeft = (switchId: string): boolean =>
      Object.values(this.recordOf(switchId)?.DayRechData ?? {}).some(
        ({ AwardStatu: state }) => state !== AwardStatu.Claimed,
      );
    return Object.fromEntries(gifts.map(({ cfg }) => [cfg.ActivityId, isLeft(cfg.Id)]));
  }

  // ---- growth fund ---------------------------------------------------------------------------------------------------

  statusChange(level: number): AwardStatu {
    // State of the fund's award for a main city level. Having claimed it comes before the level
    // check. Whether the fund was bought isn't looked at here; `fund` asks that itself.
    const claimed = App.P.getUserData()?.GrowFundAward;
    if (!claimed) return AwardStatu.Running;
    if (claimed.includes(level)) return AwardStatu.Claimed;
    return App.P.getMainCityLev() >= level ? AwardStatu.Claimable : AwardStatu.Running;
  }

  /**
   * Both answers need a fund that was bought, which a `GrowFundTime` other than 0 tells. `isOver`
   * compares only the number of awards claimed with the number of rows, not their ids.
   */
  private readonly fund = counted(['player'], () => {
    const awards = csvMgr.getCsvDataArray('growfundAward') ?? [];
    const { GrowFundTime = 0, GrowFundAward = [] } = App.P.getUserData() ?? {};
    const isBought = GrowFundTime !== 0;
    return {
      isRed: isBought && awards.some(({ Id }) => this.statusChange(Id) === AwardStatu.Claimable),
      isOver: isBought && awards.length === GrowFundAward.length,
    };
  });

  checkGrowRp(): boolean {
    return this.fund().isRed;
  }

  /** Everything is claimed. */
  get growfundGetOver(): boolean {
    return this.fund().isOver;
  }

  /** Order of the fund's awards. */
  sortList2 = (a: { Id: number }, b: { Id: number }): number =>
    inOrder(this.statusChange(a.Id), this.statusChange(b.Id), [a.Id, b.Id]);
}

/**
 * The same order as `sortList2`, but with the status already held in the offer instead of worked
 * out from the player's data.
 */
export const sortList = (a: Offer, b: Offer): number => inOrder(a.Status, b.Status, [a.other.Id, b.other.Id]);
