// Calls a march back. Where it stands it's free, on its way it takes an item, which can be bought on the spot.
import { App } from '#core/hub/App';
import { CGame } from '#core/hub/CGame';
import { LMgr } from '#core/language/LMgr';
import { csvMgr } from '#core/tables/csvMgr';
import { ChatData } from '#data/chat/ChatData';
import { getTotalAmount } from '#data/items/amounts';
import { tell } from '#data/tell';
import { MergeEventType } from '#types/cdef/index';
import { e } from '#types/events';
import { CommonTip, TipType } from '#ui/common/CommonTip';
import { CMapData } from '../data/CMapData';
import type { WorldMarchData } from '../data/WorldMarchData';
import { worldRequests } from './worldRequests';

const QUESTION = 20419;
const IS_GONE = 20438;
const RETURNS = 20437;

/** `whenFree` runs once it's called back from where it stood. */
export function recallMarch(id: string, whenFree = (): void => {}): void {
  const text = LMgr.TN(QUESTION);
  const item = itemFor(CMapData.it().getWorldMarchByID(id));
  const onOk = (): void => recall(id, item, whenFree);
  // Who has none yet hears the price when he buys it.
  if (getTotalAmount(item) > 0) CommonTip.showItemTip(text, item, 1, undefined, onOk);
  else CommonTip.showTip({ text, type: TipType.TIP_TYPE_2, onOk });
}

/** 0 is none. */
const itemFor = (march: WorldMarchData | null): number =>
  march?.IsWork && !march.IsStopModel ? ChatData.it().countMarchQuitCostData() : 0;

/** `agreed`: the item that the player has been asked about. */
function recall(id: string, agreed: number, whenFree: () => void): void {
  const march = CMapData.it().getWorldMarchByID(id);
  if (!march?.IsWork) {
    tell(march ? RETURNS : IS_GONE);
    return;
  }
  const item = itemFor(march);
  // It has set off meanwhile.
  if (item > 0 && item !== agreed) recallMarch(id, whenFree);
  else if (march.IsStopModel || getTotalAmount(item) > 0) {
    worldRequests.sendWorldMatchReturn(id, item);
    CGame.dispatchEvent(e.e20009);
    if (march.IsStopModel) whenFree();
  } else if ((csvMgr.getDataById('Item', item)?.BuyId ?? 0) > 0) {
    CMapData.it().curActionMarchID = id;
    App.U.speedyBuyByUse(item, 1, MergeEventType.WORLD_MARCH_RETURN, TipType.TIP_TYPE_2);
  }
}
