// Tells what is missing, and leads to where it can be had: the cash shop, a share, or the list of sources.
import { ChannelMgr } from '#core/channel/ChannelMgr';
import { CGame } from '#core/hub/CGame';
import { NOT_ENOUGH, NOTICE } from '#core/language/commonTexts';
import { LMgr } from '#core/language/LMgr';
import { getItemCfg, getItemName } from '#data/items/names';
import { tell, toast } from '#data/tell';
import { Item_Type, TokenType, WXShareType } from '#protocol/index';
import { GiftShopPage } from '#types/shops';
import type { TextKey } from '#ui/bindings/texts';
import type { UIWindow } from '#ui/framework/UIWindow';
import { CommonTip, TipType } from '../common/CommonTip';
import { costs } from './costs';
import { openSources } from './itemSources';
import { shareOffers } from './shareOffers';

const NO_SHOP = 10203;
const BUY_CASH = 51508;
const GO_THERE = 51509;

export const shortages = {
  /** Without `guide` it only tells. */
  showItemNotEnoughTip(
    itemId: number,
    text: TextKey = NOT_ENOUGH,
    guide = true,
    toShop = true,
    prefix = '',
  ): void {
    const item = getItemCfg(itemId);
    if (!item) return;
    toast(prefix + LMgr.Targs(text, getItemName(itemId)));
    if (!guide) return;
    if (item.Type === Item_Type.Token) {
      const token = item.ItemType;
      if (token === TokenType.Cash) {
        if (toShop) shortages.gotoShopUI();
        return;
      }
      if (costs.getResTokenType(token) && shareOffers.isShowShareResTip([itemId], WXShareType._8)) return;
    }
    openSources(itemId);
  },

  /** Offers the way to the page where cash is sold. */
  gotoShopUI(): UIWindow | null {
    if (ChannelMgr.it().hidesPayment()) {
      tell(NO_SHOP);
      return null;
    }
    return CommonTip.showTip({
      text: LMgr.TN(BUY_CASH),
      title: LMgr.TN(NOTICE),
      type: TipType.TIP_TYPE_2,
      okName: LMgr.TN(GO_THERE),
      onOk: () => CGame.ui.showPanel('GiftShopWnd', GiftShopPage.PAGE_EMONEY),
    });
  },
};
