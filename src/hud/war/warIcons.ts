// The icons at the right edge while one fights in a war between servers, in their columns from the edge inwards.
import { ChannelMgr } from '#core/channel/ChannelMgr';
import { CGame } from '#core/hub/CGame';
import { LMgr } from '#core/language/LMgr';
import { CMapData } from '#map/data/CMapData';
import { wars } from '#map/data/wars';
import { MapMgr } from '#map/messages/MapMgr';
import { HUDMenuType as Icon } from '#types/cdef/screens';
import { CMapIndex } from '#types/map';
import { CommonTip, TipType } from '#ui/common/CommonTip';
import type { EdgeIcon } from '../edge/EdgeIcon';
import { getShopRedNum, shopPage } from '../edge/rightIcons';

const LEAVE = 21654;

const always = (): boolean => wars.IsInCrossServiceSucffleMap;

function leave(): void {
  if (CMapData.it().prevMap === CMapIndex.NONE) return;
  CommonTip.showTip({
    text: LMgr.TN(LEAVE),
    type: TipType.TIP_TYPE_2,
    onOk: () => {
      CGame.ui.showDelayPanel();
      MapMgr.it().sendWorldMapQuit();
    },
  });
}

export const warIcons: readonly EdgeIcon[] = [
  {
    type: Icon.Type_30,
    window: 'GiftShopWnd',
    shown: () => always() && !ChannelMgr.it().hidePayAc(),
    args: () => [shopPage()],
    news: getShopRedNum,
  },
  { type: Icon.Type_25, window: 'CSScuffleHelpPanel', shown: always },
  { type: Icon.Type_26, window: 'CSScuffleBattleRankWnd', shown: always },
  {
    type: Icon.Type_24,
    shown: always,
    open: leave,
    ends: () => wars.getCurrentOpenActivityEndTime(),
  },
  { type: Icon.Type_27, window: 'CSScuffleArmyListPanel', shown: always },
  { type: Icon.Type_28, window: 'HospitalPanel', shown: always },
];

export const COLUMNS: readonly (readonly Icon[])[] = [
  [Icon.Type_30, Icon.Type_25, Icon.Type_26],
  [Icon.Type_24, Icon.Type_27, Icon.Type_28],
];
