// The gifts of VIP levels and days, and the experience for logging in.
import { App } from '#core/hub/App';
import { CGame } from '#core/hub/CGame';
import { Net } from '#core/net/Net';
import { csvMgr } from '#core/tables/csvMgr';
import { listCell } from '#core/tables/listCell';
import type { ItemPair } from '#protocol/index';
import { e } from '#types/events';
import { manager } from '../manager';
import { claimedToday } from './claimedToday';

/** Why nothing came, by `Ret`: for the log alone. */
const NO_LEVEL_GIFT: Readonly<Record<number, string>> = {
  0: 'vip 礼包以购买异常',
  2: 'vip 购买材料不够',
  3: 'vip 购买等级不够',
  4: 'vip 礼包以购买过',
};
const NO_DAY_GIFT: Readonly<Record<number, string>> = {
  0: 'vip 每日礼包以购买异常',
  2: 'vip 每日礼包以购买过',
};
const NO_EXPERIENCE = 'vip 每日经验领取异常';

/**
 * The level picks the row and `gift` the column, so level gifts and daily gifts share one table.
 */
const show = (level: number, gift: 'Award' | 'DayAward'): void =>
  App.U.tipIconAc(listCell<ItemPair>(csvMgr.getDataById('Vip', level)?.[gift]));

/**
 * Requests only send. What the player has changes when a reply comes with `Ret` 1; other replies
 * leave a line in the log and alter nothing.
 */
export const VipMgr = manager(
  'VipMgr',
  {
    S2C_VipAward({ Ret = 0, Id = 0 }) {
      if (Ret !== 1) {
        console.warn(NO_LEVEL_GIFT[Ret]);
        return;
      }
      // The set keeps a repeated reply from listing a level twice: 1 and 2 with another 2 stay 1
      // and 2. The list is built anew instead of adding to the one that was read.
      const VipAward = [...new Set([...App.P.getVipAward(), Id])];
      App.P.writeFields({ VipAward });
      CGame.dispatchEvent(e.e62000);
      show(Id, 'Award');
    },
    S2C_VipDayAward({ Ret = 0, VipDay = 0 }) {
      if (Ret !== 1) {
        console.warn(NO_DAY_GIFT[Ret]);
        return;
      }
      // Stored before the event, so that `vipDayGiftRP` already counts the gift as taken when
      // listeners ask.
      App.P.setVipDay(VipDay);
      CGame.dispatchEvent(e.e62000);
      // The reply names no level, so the player's present one decides which gift is shown.
      show(App.P.getVip(), 'DayAward');
    },
    S2C_LoginCountAward(reply) {
      if (reply.Ret !== 1) {
        console.warn(NO_EXPERIENCE);
        return;
      }
      App.P.setLCATime(reply.LCATime ?? 0);
      CGame.dispatchEvent(e.e62002, reply);
      CGame.dispatchEvent(e.e62003);
    },
  },
  {
    /** The day's gift waits. */
    get vipDayGiftRP(): boolean {
      // Level 0 has no daily gift.
      return App.P.getVip() > 0 && !claimedToday(App.P.getVipDay());
    },
    /** The day's experience waits; at the highest level there is none. */
    get vipDayExpRP(): boolean {
      // Levels count from 0, so the highest is one less than the number of rows: 11 rows give 10,
      // where level 9 still gets experience and 10 doesn't. Without the table it is -1, and no
      // point shows.
      const highest = (csvMgr.getCsvDataArray('Vip')?.length ?? 0) - 1;
      return App.P.getVip() < highest && !claimedToday(App.P.getLCATime());
    },
    C2SVipAward: (Id: number) => Net.ask('C2S_VipAward', { Id }),
    C2SVipDayAward: () => Net.ask('C2S_VipDayAward', {}),
    C2SLoginCountAward: () => Net.ask('C2S_LoginCountAward', {}),
  },
);
