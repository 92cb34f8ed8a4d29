// Using, selling, composing and buying items, and the pushes that keep the bag up to date. To buy is to merge: currency
// becomes the item.
import { App } from '#core/hub/App';
import { CGame } from '#core/hub/CGame';
import { service } from '#core/hub/services';
import { NOT_BOUGHT } from '#core/language/commonTexts';
import { registerManager } from '#core/net/managers';
import { Net } from '#core/net/Net';
import { cancelDelay, delay } from '#engine/index';
import type { GameReplies, Received } from '#protocol/index';
import { MergeEventType } from '#types/cdef/items';
import { RefreshType } from '#types/cdef/world';
import { e } from '#types/events';
import { getTotalAmount } from '../items/amounts';
import { summedById } from '../items/summed';
import { tell } from '../tell';
import { resumeAction } from './resumeAction';

type Message<Name extends keyof GameReplies> = Received<GameReplies[Name]>;

const SOLD = 20307;
const NOT_USED = 20745;

/** ms by which goods may follow their purchase. Who gets the same later, for something else, keeps it. */
const PATIENCE = 10_000;

export class BagMgr {
  static {
    registerManager('BagMgr', this);
  }

  private static readonly instance = new BagMgr();
  private forgets = 0;

  static it(): BagMgr {
    return BagMgr.instance;
  }

  registerMsg(): void {
    const { msg } = CGame;
    msg.on('S2C_ItemUp', this.S2CItemUp, this);
    msg.on('S2C_ItemDel', this.S2CItemDel, this);
    msg.on('S2C_BagSellItem', this.S2CBagSellItem, this);
    msg.on('S2C_BagUseItem', this.S2CBagUseItem, this);
    msg.on('S2C_MergeItem', this.S2CMergeItem, this);
    msg.on('S2C_BagUseItemFast', this.S2CBagUseItemFast, this);
  }

  // ---- requests ----------------------------------------------------------------------------------------------------

  sendSellItem(id: string, amount: number): void {
    Net.askAlone('C2S_BagSellItem', { Id: id, Num: amount });
  }

  /** `choice`: the reward picked from a choice box. */
  sendUseItem(id: string, amount: number, choice = 0): void {
    service('CMapData')?.setRefreshLockedFlag(RefreshType.BAG_USE_ITEM, true);
    CGame.ui.showDelayPanel();
    Net.askAlone('C2S_BagUseItem', { Id: id, Num: amount, Choice: choice });
  }

  /** Amounts in the order of the ids. */
  C2SBagUseItemFast(ids: string[], amounts: number[]): void {
    Net.askAlone('C2S_BagUseItemFast', { Ids: ids, Nums: amounts });
  }

  /** A recipe of table MergeItem; `action` goes on when the items have come. A second tap can't buy twice. */
  sendMergeItem(recipeId: number, amount: number, action: MergeEventType = MergeEventType.NONE): boolean {
    CGame.ui.showDelayPanel();
    return Net.askAlone('C2S_MergeItem', { ConfId: recipeId, Num: amount, Event: action });
  }

  // ---- replies -----------------------------------------------------------------------------------------------------

  private S2CItemUp({ Items = {} }: Message<'S2C_ItemUp'>): void {
    App.B.itemUpdate(Items);
    this.useBoughtItem();
    this.goOn();
  }

  private S2CItemDel({ Items = [] }: Message<'S2C_ItemDel'>): void {
    App.B.itemDel(Items);
  }

  private S2CBagSellItem({ Ret }: Message<'S2C_BagSellItem'>): void {
    if (Ret !== 1) return;
    tell(SOLD);
    CGame.dispatchEvent(e.e23005);
  }

  private S2CBagUseItem({ Ret, Rewards = [] }: Message<'S2C_BagUseItem'>): void {
    service('CMapData')?.setRefreshLockedFlag(RefreshType.BAG_USE_ITEM, false);
    CGame.dispatchEvent(e.e20020);
    CGame.ui.hiddenDelayPanel();
    this.useBoughtItem();
    if (Ret !== 1) {
      tell(NOT_USED);
      return;
    }
    const rewards = summedById(Rewards);
    CGame.dispatchEvent(e.e23003, rewards);
    service('CommonTip')?.showAwards(rewards);
  }

  private S2CMergeItem({ Ret, Event = 0, Rewards = [] }: Message<'S2C_MergeItem'>): void {
    CGame.ui.hiddenDelayPanel();
    if (Ret !== 1) {
      // Another purchase must not use it up unasked.
      App.B.speedBuyItem = 0;
      tell(NOT_BOUGHT);
      return;
    }
    cancelDelay(this.forgets);
    this.forgets = delay(PATIENCE, forgetPlans);
    if (Event === MergeEventType.NONE) service('CommonTip')?.showAwards(Rewards);
    else if (Event === MergeEventType.BUY_AND_USE) {
      if (App.B.speedBuyItem > 0) App.B.toUse.push(App.B.speedBuyItem);
      App.B.speedBuyItem = 0;
      this.useBoughtItem();
    } else {
      App.B.goOn = () => resumeAction(Event, Rewards);
      this.goOn();
    }
    CGame.dispatchEvent(e.e23006, Event);
  }

  /** With the action that lacked something, once that's there. */
  private goOn(): void {
    const { goOn, lacked } = App.B;
    if (!goOn || getTotalAmount(lacked[0]) < lacked[1]) return;
    App.B.goOn = null;
    goOn();
  }

  /** One after the other, each once it's there. */
  private useBoughtItem(): void {
    const { toUse } = App.B;
    const item = toUse
      .map((id) => App.B.getBagItemDataByItemID(id))
      .find((stack) => stack && stack.itemAmount > 0);
    if (!item || Net.isAsked('C2S_BagUseItem')) return;
    toUse.splice(toUse.indexOf(item.itemCfgID), 1);
    this.sendUseItem(item.id, 1);
  }

  private S2CBagUseItemFast({ Ret }: Message<'S2C_BagUseItemFast'>): void {
    if (Ret !== 1) {
      console.warn('物品资源一键使用失败');
      return;
    }
    CGame.ui.hidePanelByName('ResourceOneKeyWnd');
    CGame.dispatchEvent(e.e23007, 0);
  }
}

/** For what was to be done with what has been bought. */
function forgetPlans(): void {
  App.B.goOn = null;
  App.B.toUse.length = 0;
}
