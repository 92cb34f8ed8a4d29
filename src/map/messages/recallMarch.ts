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
import { worldRequests } from './worldRequests';

const QUESTION = 20419;
const IS_GONE = 20438;
const RETURNS = 20437;

export function recallMarch(id: string): void {
  CommonTip.showTip({ text: LMgr.TN(QUESTION), type: TipType.TIP_TYPE_2, onOk: () => recall(id) });
}

function recall(id: string): void {
  const march = CMapData.it().getWorldMarchByID(id);
  if (!march?.IsWork) {
    tell(march ? RETURNS : IS_GONE);
    return;
  }
  const item = march.IsStopModel ? 0 : ChatData.it().countMarchQuitCostData();
  if (march.IsStopModel || getTotalAmount(item) > 0) {
    worldRequests.sendWorldMatchReturn(id, item);
    CGame.dispatchEvent(e.e20009);
  } else if ((csvMgr.getDataById('Item', item)?.BuyId ?? 0) > 0) {
    CMapData.it().curActionMarchID = id;
    App.U.speedyBuyByUse(item, 1, MergeEventType.WORLD_MARCH_RETURN, TipType.TIP_TYPE_2);
  }
}
