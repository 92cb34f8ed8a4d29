// Tells the server which features have opened, and takes their awards.
import { App } from '#core/hub/App';
import { CGame } from '#core/hub/CGame';
import { service } from '#core/hub/services';
import { registerManager } from '#core/net/managers';
import { Net } from '#core/net/Net';
import { listCell } from '#core/tables/listCell';
import type { GameReplies, ItemPair, Received } from '#protocol/index';
import { e } from '#types/events';
import { FunOpenType } from '#types/features';
import { showAwards } from '../tell';
import { FunOpen } from './FunOpen';

export class FunOpenMgr {
  static {
    registerManager('FunOpenMgr', this);
  }

  private static readonly instance = new FunOpenMgr();

  static it(): FunOpenMgr {
    return FunOpenMgr.instance;
  }

  registerMsg(): void {
    CGame.msg.on('S2C_OpenFlag', this.S2COpenFlag, this);
    CGame.msg.on('S2C_FunOpenAward', this.S2CFunOpenAward, this);
  }

  C2SOpenFlag(ids: number[]): void {
    Net.ask('C2S_OpenFlag', { Ids: ids.map(String) });
  }

  C2SFunOpenAward(id: number): void {
    Net.ask('C2S_FunOpenAward', { FunOpenId: id });
  }

  private S2COpenFlag({ Ids = [] }: Received<GameReplies['S2C_OpenFlag']>): void {
    const opened = Ids.map(Number);
    App.P.setOpenFlag(opened);
    if (opened.includes(FunOpenType.TYPE_1059) && !service('BattleMgr')?.getGoFight())
      App.U.showDayGiftUIAC();
    App.U.showFunOpenUnlockPanel(opened);
  }

  private S2CFunOpenAward({
    Ret,
    FunOpenId = 0,
    FunOpenAward = [],
  }: Received<GameReplies['S2C_FunOpenAward']>): void {
    if (Ret !== 1) return;
    FunOpen.it().updateAwardList(FunOpenAward);
    const awards = listCell<ItemPair>(FunOpen.it().getDataByID(FunOpenId)?.row.UIAward);
    showAwards(awards);
    CGame.dispatchEvent(e.e11014);
  }
}
