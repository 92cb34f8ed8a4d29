// What becomes of an item when the player uses it, or follows it to where it can be used.
import { App } from '#core/hub/App';
import { CGame } from '#core/hub/CGame';
import { HIGHEST, NOT_IN_WAR } from '#core/language/commonTexts';
import { csvMgr } from '#core/tables/csvMgr';
import type { BagItemData } from '#data/bag/BagItemData';
import { BagMgr } from '#data/bag/BagMgr';
import { itemInfo } from '#data/items/itemInfo';
import { isFullyLearned } from '#data/player/experience';
import { FunOpen } from '#data/progress/FunOpen';
import { tell } from '#data/tell';
import { TeamTreasureMgr } from '#data/treasures/TeamTreasureMgr';
import { CMapData } from '#map/data/CMapData';
import { wars } from '#map/data/wars';
import { CSMapMgr } from '#map/messages/CSMapMgr';
import { MapMgr } from '#map/messages/MapMgr';
import { FuncType, Item_Type, MoveCityType } from '#protocol/index';
import { ItemActionModel } from '#types/cdef/items';
import { e } from '#types/events';
import { FunOpenType } from '#types/features';
import { askForBuff } from '#ui/common/items/askForBuff';

const OWNED = 51617;
const NO_GROUND = 20309;
const NO_LAND = 54167;
const NO_ALLIANCE = 54166;

const AT_HOME_ONLY = [FuncType.Exp, FuncType.Strength, FuncType.Cover, FuncType.Sweep, FuncType.GangRed];

export function refusedInWar(): boolean {
  if (wars.InCSMap) tell(NOT_IN_WAR);
  return wars.InCSMap;
}

const closeBag = (): void => CGame.ui.hidePanelByName('BagWnd');

export function useItem(item: BagItemData): void {
  switch (item.bigType) {
    case Item_Type.FixedReel:
      if (!wars.IsInCrossServiceSucffleMap || !CMapData.it().IsInCSMap) return;
      closeBag();
      CGame.dispatchEvent(e.e100104);
      return;
    case Item_Type.FindUser:
      if (!wars.InCSMap) return;
      closeBag();
      CSMapMgr.it().sendUseFindUser(item.itemCfgID);
      return;
    case Item_Type.MoveCity:
      goToUse(item);
      return;
    case Item_Type.TreasureM:
      if (!refusedInWar()) TeamTreasureMgr.it().C2SUseTreasure(item.id, 1);
      return;
    case Item_Type.Arm:
      if (CMapData.it().getTotalSpaceTiles() < 1) tell(NO_GROUND);
      else askHowMany(item);
      return;
    case Item_Type.Function:
      useFunction(item);
      return;
    default:
      askHowMany(item);
  }
}

export const askHowMany = ({ itemCfgID }: BagItemData, action = ItemActionModel.ITEM_USE): void =>
  void CGame.ui.showPanel('CommonItemUsePanel', itemCfgID, action);

function useFunction(item: BagItemData): void {
  const kind: FuncType = item.smallType;
  if (AT_HOME_ONLY.includes(kind) && refusedInWar()) return;
  const info = itemInfo(item.itemCfgID);
  if (kind === FuncType.Exp && isFullyLearned()) tell(HIGHEST);
  else if (kind === FuncType.ChoiceBox) CGame.ui.showPanel('CommonItemSelectPanel', item.itemCfgID, false);
  else if (kind === FuncType.Castle) wearSkin(item);
  else if (info && (kind === FuncType.Cover || kind === FuncType.CityBuff))
    askForBuff(info, () => BagMgr.it().sendUseItem(item.id, 1));
  else askHowMany(item);
}

function wearSkin(item: BagItemData): void {
  const skin = csvMgr.getDataById('CastleCost', itemInfo(item.itemCfgID)?.row.UseGain ?? 0);
  if (!skin) return;
  const owned = Object.values(App.P.getCastleInfo()).find(({ CId }) => CId === skin.CastleId);
  if (owned?.EndTime === 0) tell(OWNED);
  else BagMgr.it().sendUseItem(item.id, 1);
}

// ---- to where it's used ----------------------------------------------------------------------------------------------------

export function goToUse(item: BagItemData): void {
  if (refusedInWar()) return;
  const mayOpen = (feature: FunOpenType): boolean => FunOpen.it().IsFunOpen(feature, true);
  if (item.IsHeroPubItem && mayOpen(FunOpenType.TYPE_1020)) CGame.ui.showPanel('HeroPubWnd', 0);
  else if (item.IsSkillPubItem && mayOpen(FunOpenType.TYPE_1021)) CGame.ui.showPanel('HeroPubWnd', 1);
  else if (item.bigType === Item_Type.MoveCity && mayOpen(FunOpenType.TYPE_1006)) goToMove(item);
}

function goToMove({ smallType }: BagItemData): void {
  const { selfInfo } = CMapData.it();
  let place = { X: selfInfo.xTile, Y: selfInfo.yTile };
  if (smallType === MoveCityType.Gang) {
    const [land] = Object.values(App.F.getMyGangLandInfo().List ?? {});
    if (!land) {
      tell(App.F.getHasFamily() ? NO_LAND : NO_ALLIANCE);
      return;
    }
    place = land.Pos;
  }
  closeBag();
  MapMgr.it().sendWorldMapInfo(place.X, place.Y);
}
