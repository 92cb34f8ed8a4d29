// Resources for a share or a video, on channels that reward them.
import { ChannelMgr } from '#core/channel/ChannelMgr';
import { App } from '#core/hub/App';
import { CGame } from '#core/hub/CGame';
import { NOTICE } from '#core/language/commonTexts';
import { LMgr } from '#core/language/LMgr';
import { CMath } from '#core/runtime/CMath';
import { csvMgr } from '#core/tables/csvMgr';
import { listCell } from '#core/tables/listCell';
import { getTotalAmount } from '#data/items/amounts';
import { itemInfo } from '#data/items/itemInfo';
import { getItemName } from '#data/items/names';
import { type ShareKind, WXShareData } from '#data/sharing/WXShareData';
import { tell } from '#data/tell';
import type { ItemPair } from '#protocol/index';
import type { UI_BtnGiftShare, UI_BtnShare, UI_BtnShare_2 } from '../bindings/CommonRes';
import { costs } from './costs';
import { openSources } from './itemSources';

/** "{0} s until the next one" */
const WAIT = 53862;
/** "A share gives {0} ({1}/{2})" */
const OFFER = 53870;
const OTHER_WAYS = 52555;

type ShareButton = UI_BtnShare | UI_BtnShare_2 | UI_BtnGiftShare;

/** What a share earns of a missing resource, by the level of the main city. */
function earningsOf(itemId: number): { rowId: number; text: string } | null {
  const resource = costs.getResTokenType(itemInfo(itemId)?.itemType ?? -1);
  const level = App.P.getMainCityLev();
  const row =
    resource &&
    csvMgr
      .getDataArr('WxShareRes', { ResType: resource })
      .find(({ MinNum, MaxNum }) => MinNum <= level && level <= MaxNum);
  if (!row) return null;
  const awards = listCell<ItemPair>(row.Award);
  const text = awards.map(([id, amount]) => `${getItemName(id)}*${CMath.numToString(amount)}`).join(',');
  return text ? { rowId: row.Id, text } : null;
}

export const shareOffers = {
  /** True when the offer was made, or when the player was told how long the next one takes. */
  isShowShareResTip(itemIds: readonly number[], kind: number): boolean {
    if (!ChannelMgr.it().isShareAd(kind)) return false;
    const offered = itemIds.find((id) => earningsOf(id));
    const earnings = offered === undefined ? null : earningsOf(offered);
    const { maxNum, canNum } = WXShareData.it().getWxCanShareNum(kind);
    if (offered === undefined || !earnings || canNum === 0) return false;
    const { needTime } = WXShareData.it().getWxShareTimeState(kind);
    if (needTime > 0) {
      tell(WAIT, needTime);
      return true;
    }
    CGame.ui.showPanel(
      'ShareTipPanel',
      LMgr.Targs(OFFER, earnings.text, maxNum - canNum, maxNum),
      LMgr.TN(NOTICE),
      kind,
      shareOffers.shareResRequire,
      shareOffers,
      () => openSources(offered),
      shareOffers,
      earnings.rowId,
      LMgr.TN(OTHER_WAYS),
    );
    return true;
  },

  /** Shares for a row of table WxShareRes, or pays for it with the item that replaces a share. */
  shareResRequire(kind: number, rowId: number | string): void {
    const limits = WXShareData.it();
    const share = limits.getWXShareData(kind);
    if (!share || !limits.getWxShareTimeState(kind).canShare) return;
    const request = { shareType: kind, needData: Number(rowId) };
    if (replacementOf(share)) {
      ChannelMgr.it().setClickShareNeedData(request);
      ChannelMgr.it().shareRet(true, kind);
    } else ChannelMgr.it().share(request);
  },

  /** The button shows the kind of share, or the item that pays for it. */
  setShareBtn(button: ShareButton | null, share: ShareKind | null): void {
    if (!button || !share) return;
    button.btnType.selectedIndex = share.cfg.ShareType;
    const cost = replacementOf(share);
    button.hideCost.selectedIndex = cost ? 1 : 0;
    if (!cost) return;
    costs.setCommonCostInfo(button.costIcon, cost[0]);
    button.title = cost[1];
  },
};

/** The item that the player has and can give instead of sharing. */
export function replacementOf({ costAward: [cost] }: ShareKind): ItemPair | null {
  return cost && cost[1] > 0 && getTotalAmount(cost[0]) >= cost[1] ? cost : null;
}
