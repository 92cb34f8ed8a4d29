// Buys what an action lacks; the reply of the purchase goes on with the action (`resumeAction` in the bag).
import { App } from '#core/hub/App';
import { NOTICE } from '#core/language/commonTexts';
import { LMgr } from '#core/language/LMgr';
import { getEMoneyCfgID } from '#data/items/amounts';
import { getItemCfg } from '#data/items/names';
import { accept, offerOf } from '#data/items/offers';
import { GlobalData } from '#data/player/GlobalData';
import { MergeEventType } from '#types/cdef/items';
import { CommonTip, TipType } from '../common/CommonTip';
import { shortages } from './shortages';

/** Which switch stops the question for a kind of action; other kinds ask each time. */
const SWITCHES: Partial<Record<MergeEventType, keyof typeof GlobalData>> = {
  [MergeEventType.HERO_NORMAL_ONCE]: 'IsAskBuySkillPubItem',
  [MergeEventType.HERO_NORMAL_TEN]: 'IsAskBuySkillPubItem',
  [MergeEventType.WORLD_ADD_SPEED]: 'IsAskBuyAddSpeedItem',
  [MergeEventType.BUY_GODBEAST_EXP_ONCE]: 'IsAskBuyGodBeastExpItem',
  [MergeEventType.BUY_GODBEAST_EXP_TEN]: 'IsAskBuyGodBeastExpItem',
};

export const purchases = {
  /** Whether the player has asked not to be asked. */
  getSpeedyBuyTypeCache(action: MergeEventType): boolean {
    const name = SWITCHES[action];
    return name !== undefined && !GlobalData[name];
  },

  setSpeedyBuyTypeCache(ask: boolean, action: MergeEventType): void {
    const name = SWITCHES[action];
    if (name) GlobalData[name] = ask;
  },

  /** Who calls this has already written down what the action needs to go on. */
  speedyBuyByUse(
    itemId: number,
    needed: number,
    action: MergeEventType = MergeEventType.NONE,
    type = TipType.TIP_TYPE_3,
    question = '',
    toShop = true,
  ): void {
    const item = action === MergeEventType.NONE ? null : getItemCfg(itemId);
    if (!item) return;
    // Only a purchase that goes out uses something: the question may be closed without an answer.
    const toUse = App.B.speedBuyItem === itemId ? itemId : 0;
    App.B.speedBuyItem = 0;
    const offer = offerOf(itemId, needed);
    if (!offer) {
      lack(itemId, toShop);
      return;
    }
    if (offer.missing <= 0) return;
    const buy = (): void => {
      if (accept(offer, action)) App.B.speedBuyItem = toUse;
      else lack(offer.currency, toShop);
    };
    if (purchases.getSpeedyBuyTypeCache(action)) {
      buy();
      return;
    }
    CommonTip.showTip({
      text: question || offer.question,
      title: LMgr.TN(NOTICE),
      type,
      onOk: (ticked) => {
        if (type === TipType.TIP_TYPE_3) purchases.setSpeedyBuyTypeCache(!ticked, action);
        buy();
      },
    });
  },
};

function lack(itemId: number, toShop: boolean): void {
  if (toShop && itemId === getEMoneyCfgID()) shortages.gotoShopUI();
  else shortages.showItemNotEnoughTip(itemId);
}
