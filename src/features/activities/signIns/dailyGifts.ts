// Gifts of the day: one is free, the others follow what was paid today.
import { App } from '#core/hub/App';
import { LMgr } from '#core/language/LMgr';
import { csvMgr } from '#core/tables/csvMgr';
import { listCell } from '#core/tables/listCell';
import type { Row } from '#core/tables/Tables';
import { byId, type Goal, inClaimOrder } from '#data/activities/goals';
import { SpecialMallMgr } from '#data/recharge/SpecialMallMgr';
import { AwardStatu, type ItemPair } from '#protocol/index';
import type { GoalLooks } from '../parts/GoalList';

/**
 * Turns the player's record of the day into goals for the list, joining each award with its row in
 * DayRecharge. A SumCash of 0 marks the free gift, both for its progress and for its button.
 */
const FREE = 51208;
const HAD = 51207;
const TODAY = 51209;

export function dailyGifts({ Id }: Row<'ActivitySwitch'>): Goal[] {
  // Without a record for this Id the sum is 0 and there are no gifts, so the result is an empty
  // list.
  const { DaySumCash: paid = 0, DayRechData = {} } =
    App.P.getlimitRechargeData().getDayRech()?.DaRecList?.[Id] ?? {};
  const gifts = Object.values(DayRechData).flatMap(({ AwardID, AwardStatu: state }): Goal[] => {
    const row = csvMgr.getDataById('DayRecharge', AwardID);
    // An award that has no row in the table drops out, since flatMap adds nothing for an empty
    // array.
    if (!row) return [];
    const isFree = row.SumCash === 0;
    const count = isFree ? 1 : row.SumCash;
    // The free gift counts 0 of 1 while it is Running and 1 of 1 afterwards. For a gift at 30,
    // paying 12 gives 12/30 and paying 50 gives 30/30.
    const value = isFree ? Number(state !== AwardStatu.Running) : Math.min(paid, count);
    const [jump = 0] = isFree ? [] : listCell<number>(row.JumpData);
    return [
      {
        id: row.Id,
        switchId: row.SwitchId,
        title: LMgr.TC(row.Lalel),
        jump,
        value,
        count,
        state,
        reward: listCell<ItemPair>(row.Reward),
      },
    ];
  });
  return inClaimOrder(gifts.sort(byId));
}

export const claimGift = ({ id, switchId }: Goal): unknown =>
  SpecialMallMgr.it().sendC2S_DayRecharge(switchId, id);

export const giftLooks: GoalLooks = {
  progress: ({ value, count }) => LMgr.Targs(TODAY, `${value}/${count}`),
  button({ id, state }) {
    const isFree = csvMgr.getDataById('DayRecharge', id)?.SumCash === 0;
    return isFree ? (state === AwardStatu.Claimed ? HAD : FREE) : undefined;
  },
};
