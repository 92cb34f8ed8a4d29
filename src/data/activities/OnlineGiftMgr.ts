// Claims gifts for being online.
import { App } from '#core/hub/App';
import { CGame } from '#core/hub/CGame';
import { Net } from '#core/net/Net';
import { e } from '#types/events';
import { manager } from '../manager';
import { showAwards } from '../tell';
import { OnlineSecsAwardData } from './OnlineSecsAwardData';

function tellGifts(): void {
  OnlineSecsAwardData.it().countGetAwardAc();
  CGame.dispatchEvent(e.e10005);
  CGame.dispatchEvent(e.e10003);
}

export const OnlineGiftMgr = manager(
  'OnlineGiftMgr',
  {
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
      App.P.setOnlineLs(OnlineLs);
      showAwards(Award);
      tellGifts();
    },
  },
  { C2SOnlineAward: (ids: readonly string[]) => Net.sendMsg('C2S_OnlineAward', { AwardId: [...ids] }) },
);
