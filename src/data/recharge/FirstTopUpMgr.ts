// Messages about first recharges and the gift for daily logins.
import { App } from '#core/hub/App';
import { CGame } from '#core/hub/CGame';
import { Net } from '#core/net/Net';
import { csvMgr } from '#core/tables/csvMgr';
import type { Row } from '#core/tables/Tables';
import { e } from '#types/events';
import { manager } from '../manager';
import { showAwards } from '../tell';
import { FirstRechargeData } from './FirstRechargeData';

/** The old gift: a row for each sum, until there is none left. */
const nextGift = (): Row<'RechargeGift'> | undefined =>
  csvMgr.getCsvData('RechargeGift')?.[App.P.getUserData()?.RechargeGift ?? 0];

/**
 * Chooses the event by whether `nextGift` still finds a row: `e10003` when there is none, `e55000`
 * otherwise. `e10002` follows in both cases. `SpecialMallMgr` calls this too, after the recharged
 * sums have changed.
 */
function upMainFirtBtn(): void {
  const isOver = !nextGift();
  CGame.dispatchEvent(isOver ? e.e10003 : e.e55000);
  CGame.dispatchEvent(e.e10002);
}

export const FirstTopUpMgr = manager(
  'FirstTopUpMgr',
  {
    S2C_RechargeGift({ Ret, RechargeGift = 0, Award }) {
      if (Ret !== 1) return;
      // This has to be written before `upMainFirtBtn` runs, because `nextGift` uses the stored
      // number as its key. After a reply with 2, the row under key 2 is the next gift.
      App.P.writeFields({ RechargeGift });
      showAwards(Award);
      upMainFirtBtn();
    },
    S2C_Recharge2Up({ Recharge2 }) {
      FirstRechargeData.it().syncRechargeInfo(Recharge2);
      CGame.dispatchEvent(e.e55001);
    },
    S2C_Recharge2Get({ Ret, Idx = 0, Items }) {
      if (Ret !== 1) return;
      // The day is marked as taken before `e55001` goes out, so that listeners asking `IsComplete`
      // get the new answer. A reply without `Idx` means day 0.
      FirstRechargeData.it().syncGiftStatue(Idx);
      showAwards(Items);
      CGame.dispatchEvent(e.e55001);
    },
    S2C_NRechDayLogin({ DayLoginId = 0, DayLoginBuyTime = 0, DayLoginEndTime = 0 }) {
      App.P.writeFields({ DayLoginId, DayLoginBuyTime, DayLoginEndTime });
      CGame.dispatchEvent(e.e55002);
    },
  },
  {
    upMainFirtBtn,
    // False once no row is left; a sum exactly equal to `Money` is enough.
    get GetRP(): boolean {
      const gift = nextGift();
      return gift !== undefined && App.P.getSumBaseMoney() >= gift.Money;
    },
    sendGetFirstRechargeGift: (Idx: number) => Net.ask('C2S_Recharge2Get', { Idx }),
    C2SRechargeGift: () => Net.ask('C2S_RechargeGift', {}),
  },
);
