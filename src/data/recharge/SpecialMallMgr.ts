// Messages about the growth fund, offers that follow recharges, and gift codes.
import { App } from '#core/hub/App';
import { CGame } from '#core/hub/CGame';
import { Net } from '#core/net/Net';
import { csvMgr } from '#core/tables/csvMgr';
import { listCell } from '#core/tables/listCell';
import type { ItemPair } from '#protocol/index';
import { ActivityTab } from '#types/activities';
import { e } from '#types/events';
import { tabsOf } from '../activities/changedTabs';
import { manager } from '../manager';
import { showAwards, tell } from '../tell';
import { FirstTopUpMgr } from './FirstTopUpMgr';
import { tellWelfare } from './WelfareMgr';

/** Why a gift code gives nothing, by `Ret`. */
const REFUSED = [21023, 0, 21017, 21018, 21019, 21020, 21021, 21022] as const;

export const SpecialMallMgr = manager(
  'SpecialMallMgr',
  {
    // Fields that the reply lacks are written as 0 and an empty list, which `LimitRechargeData`
    // reads as a fund that wasn't bought.
    S2C_GrowFundTime({ GrowFundTime = 0, GrowFundAward = [] }) {
      App.P.writeFields({ GrowFundTime, GrowFundAward });
      tellWelfare(ActivityTab.growthGund);
    },
    S2C_GrowFund({ Ret, GrowId = 0 }) {
      // Gives false on a refusal and undefined for an unknown id; either way nothing is shown.
      // Claimed levels aren't noted here: they come with `S2C_GrowFundTime`.
      const row = Ret === 1 && csvMgr.getCsvData('growfundAward')?.[GrowId];
      if (row) showAwards(listCell<ItemPair>(row.Reward));
    },
    S2C_RechargeInfo({ SumMoney = 0, SumBaseMoney = 0 }) {
      // The sums are stored before anything is announced, because `GetRP` compares `SumBaseMoney`
      // with the price of the next gift and `oneOffer` picks by `SumMoney`.
      App.P.writeFields({ SumMoney, SumBaseMoney });
      FirstTopUpMgr.it().upMainFirtBtn();
      CGame.dispatchEvent(e.e55001);
      CGame.dispatchEvent(e.e50004, ActivityTab.FriendInvation, true);
      CGame.dispatchEvent(e.e10019);
    },
    S2C_SendDayRecharge({ Award }) {
      // The new state has to be in place before `e50000` names the tabs of its switches. A reply
      // without `Award` clears the state and names no switches.
      App.P.getlimitRechargeData().setDayRech(Award);
      CGame.dispatchEvent(e.e50000, tabsOf(Object.keys(Award?.DaRecList ?? {})));
    },
    // Only shows what was won; the states of the offers change with `S2C_SendDayRecharge`.
    S2C_DayRecharge({ Ret, Reward }) {
      if (Ret === 1) showAwards(Reward);
    },
    // `Ret` is the position in `REFUSED`: 0 tells 21023 and 2 tells 21017. The 0 at position 1
    // only fills the place of success, and a number past the end tells nothing.
    S2C_Activation({ Ret = 0, Award }) {
      if (Ret === 1) showAwards(Award);
      else if (REFUSED[Ret]) tell(REFUSED[Ret]);
    },
  },
  {
    sendC2S_GrowFund: (GrowFund: number) => Net.ask('C2S_GrowFund', { GrowFund }),
    sendC2S_DayRecharge: (ActivitySwitchId: string, AwardID: number) =>
      Net.ask('C2S_DayRecharge', { ActivitySwitchId, AwardID }),
    sendActivktyKey: (Check: string) => Net.ask('C2S_Activation', { Check }),
  },
);
