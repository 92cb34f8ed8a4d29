// Using, selling and merging items, and the pushes that keep the bag up to date.
import { App } from '#core/hub/App';
import { CGame } from '#core/hub/CGame';
import { service } from '#core/hub/services';
import { LMgr } from '#core/language/LMgr';
import { Net } from '#core/net/Net';
import { register } from '#core/registry';
import type { GameReplies, Received } from '#protocol/index';
import { e } from '#types/events';

const FAILED = 20745;

export class BagMgr {
  static {
    register('BagMgr', this);
  }

  private static readonly instance = new BagMgr();

  static it(): BagMgr {
    return BagMgr.instance;
  }

  registerMsg(): void {
    CGame.msg.on('S2C_ItemUp', this.S2CItemUp, this);
    CGame.msg.on('S2C_ItemDel', this.S2CItemDel, this);
    CGame.msg.on('S2C_BagUseItem', this.S2CBagUseItem, this);
  }

  /** `choice`: the reward picked from a choice box. */
  sendUseItem(id: string, amount: number, choice = 0): void {
    Net.sendMsg('C2S_BagUseItem', { Id: id, Num: amount, Choice: choice });
  }

  private S2CItemUp({ Items = {} }: Received<GameReplies['S2C_ItemUp']>): void {
    App.B.itemUpdate(Items);
  }

  private S2CItemDel({ Items = [] }: Received<GameReplies['S2C_ItemDel']>): void {
    App.B.itemDel(Items);
  }

  private S2CBagUseItem({ Ret, Rewards = [] }: Received<GameReplies['S2C_BagUseItem']>): void {
    if (Ret === 1) CGame.dispatchEvent(e.e23003, Rewards);
    else service('CommonTip')?.showLabelTip(LMgr.TN(FAILED));
  }
}
