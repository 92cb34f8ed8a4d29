// Claims gifts for being online.
import { App } from '#core/hub/App';
import { CGame } from '#core/hub/CGame';
import { Net } from '#core/net/Net';
import { e } from '#types/events';
import { manager } from '../manager';
import { GrandLoginData } from '../recharge/GrandLoginData';
import { showAwards } from '../tell';
import { OnlineSecsAwardData } from './OnlineSecsAwardData';

/**
 * Passes the server's replies about online gifts and login rewards to the player's data, then
 * tells the screens by events. Replies that change the online time or the claimed gifts end in
 * tellGifts, which recounts before it dispatches, so that listeners find the new state.
 */
function tellGifts(): void {
  OnlineSecsAwardData.it().countGetAwardAc();
  CGame.dispatchEvent(e.e10005);
  CGame.dispatchEvent(e.e10003);
}

export const OnlineGiftMgr = manager(
  'OnlineGiftMgr',
  {
    // Absent fields fall back to 0 and an empty record; the count looks ids up with `in`, which
    // needs an object.
    S2C_NOnline({ OnlineSecs = 0, OnlineStart = 0, OnlineLs = {} }) {
      App.P.setOnlineSecs(OnlineSecs);
      App.P.setOnlineStart(OnlineStart);
      App.P.setOnlineLs(OnlineLs);
      tellGifts();
    },
    S2C_OnlineAward({ Ret, OnlineLs = {}, Award }) {
      if (Ret !== 1) {
        console.warn('领取在线礼包异常');
        return;
      }
      // The claimed gifts must be stored before tellGifts, or the recount would still offer the
      // gift just taken.
      App.P.setOnlineLs(OnlineLs);
      showAwards(Award);
      tellGifts();
    },
    S2C_GrandLog({ Ret, Item }) {
      if (Ret === 1) showAwards(Item);
    },
    S2C_SendGrandLog({ GrandLogs, Day = 0 }) {
      GrandLoginData.it().initData(GrandLogs);
      GrandLoginData.it().updateLoginDay(Day);
      CGame.dispatchEvent(e.e10032);
    },
  },
  {
    C2SOnlineAward: (ids: readonly number[]) => Net.ask('C2S_OnlineAward', { AwardId: ids.map(String) }),
    sendGrandLoginGetAward: (Day: number) => Net.ask('C2S_GrandLog', { Day }),
  },
);
