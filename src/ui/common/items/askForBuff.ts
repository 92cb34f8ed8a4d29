// Asks before an item is used whose effect lasts for a while: what is in effect already lasts longer.
import { App } from '#core/hub/App';
import { CGame } from '#core/hub/CGame';
import { LMgr } from '#core/language/LMgr';
import { csvMgr } from '#core/tables/csvMgr';
import type { ItemInfo } from '#data/items/itemInfo';
import { getItemName } from '#data/items/names';
import { tell } from '#data/tell';
import { FuncType } from '#protocol/index';
import { CityBuffType } from '#types/cdef/world';
import { CommonTip, TipType } from '#ui/common/CommonTip';

const TRUCE_WAITS = 20721;
const STILL_ACTIVE = 51801;
const USE_FOR = 51802;

export function askForBuff({ id, itemType, row }: ItemInfo, onOk: () => void): void {
  const isTruce = itemType === FuncType.Cover;
  if (isTruce && App.P.getWorldCoverCDTime() > CGame.time.serverTime) {
    tell(TRUCE_WAITS);
    return;
  }
  const buff = isTruce ? CityBuffType.TYPE_1 : row.UseGain;
  const title = LMgr.TC(csvMgr.getDataById('CityBuff', buff)?.Title ?? '');
  const isActive = CGame.time.getLastSec(App.P.getCityBuffEndTimeByType(buff)) > 0;
  CommonTip.showTip({
    text: isActive ? LMgr.Targs(STILL_ACTIVE, title) : LMgr.Targs(USE_FOR, getItemName(id), title),
    type: TipType.TIP_TYPE_2,
    onOk,
  });
}
