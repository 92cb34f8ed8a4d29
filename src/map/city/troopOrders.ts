// Training a soldier beside his camp, removing units, and merging all of a kind.
import { App } from '#core/hub/App';
import { CGame } from '#core/hub/CGame';
import { LMgr } from '#core/language/LMgr';
import { csvMgr } from '#core/tables/csvMgr';
import { listCell } from '#core/tables/listCell';
import { getTotalAmount } from '#data/items/amounts';
import { GlobalData } from '#data/player/GlobalData';
import { FunOpen, isOpen } from '#data/progress/FunOpen';
import { tell } from '#data/tell';
import { BuildType, type ItemPair, MapObjType } from '#protocol/index';
import { FunOpenType } from '#types/features';
import { GuideKey } from '#types/guide';
import { CommonTip, TipType } from '#ui/common/CommonTip';
import { CMapData } from '../data/CMapData';
import { type Merge, planMerge } from '../data/dropRules';
import type { MapUnitData } from '../data/MapUnitData';
import { tutorial } from '../data/tutorial';
import { MapMgr } from '../messages/MapMgr';

const NO_ROOM = 20309;
const NO_SUPPLY = 21136;
const SURE = 21153;
const FREES_CAPTIVE = 21372;
/** Sharing in return for resources. */
const SHARE = 8;

/** The next soldier of a camp: where he would stand, and what he still lacks. */
function nextSoldier(campId: string) {
  const city = CMapData.it();
  const camp = city.getCityUnitByID(campId);
  const build = camp?.IsBuildUnit ? csvMgr.getDataById('Build', camp.cfgID) : null;
  const troops = csvMgr.getDataById('Arms', build?.Production ?? 0);
  const supplies = build && city.getArmyBuildInfoByType(build.Type);
  if (!camp || !troops || !supplies) return null;
  const [x, y] = city.getMapCellPosXY(camp.xTile, camp.yTile);
  return {
    place: city.findPoint(x, y, city.getResSize(MapObjType.Arm, troops.Id)),
    isSupplied: supplies.Cur >= troops.MakeTime,
    missing: listCell<ItemPair>(troops.Cost).find(([id, amount]) => getTotalAmount(id) < amount),
  };
}

export function canTrain(campId: string): boolean {
  const soldier = nextSoldier(campId);
  return Boolean(soldier?.place && soldier.isSupplied && !soldier.missing);
}

export function train(campId: string): void {
  const soldier = nextSoldier(campId);
  if (!soldier) return;
  const { place, isSupplied, missing } = soldier;
  if (!place) tell(NO_ROOM);
  else if (!isSupplied) {
    tell(NO_SUPPLY);
    CGame.ui.showPanel('ArmyBuildInfoPanel', campId);
  } else if (!missing) {
    MapMgr.it().sendNewArmyCreate(campId, ...place);
    if (tutorial.isSoft && isOpen(FunOpenType.TYPE_1048)) CGame.guild?.checkSmallTip(GuideKey.TIP_ARMY);
  } else if (!App.U.isShowShareResTip([missing[0]], SHARE)) App.U.showItemNotEnoughTip(missing[0]);
}

/** Asks first, unless the player has switched that off. `onSend` follows the request. */
export function remove({ objId, buildType }: MapUnitData, onSend: () => void): void {
  const send = (): void => {
    MapMgr.it().sendDeleteUnit(objId);
    onSend();
  };
  if (!GlobalData.IsAskDeleteUnit) {
    send();
    return;
  }
  const isHeld = buildType === BuildType.Prison && CMapData.it().getCaptureDataByID(objId) !== null;
  CommonTip.showTip({ text: LMgr.TN(isHeld ? FREES_CAPTIVE : SURE), type: TipType.TIP_TYPE_2, onOk: send });
}

/** All of its likes into the next level. Null when there's nobody to merge with, or it isn't allowed yet. */
export function planMuster(unit: MapUnitData): Merge | null {
  const city = CMapData.it();
  const next = city.getTileUpgradeInfo(unit.type, unit.cfgID);
  if (!next?.IsCanUpgrade() || !FunOpen.it().IsFunOpen(FunOpenType.TYPE_1015)) return null;
  return planMerge(city.getCellsList(unit), [unit.xTile, unit.yTile]);
}

/** Whether the server was asked. */
export function muster(unit: MapUnitData): boolean {
  const merge = planMuster(unit);
  if (merge) MapMgr.it().sendUpgrade(merge.units, merge.kept, merge.freed);
  return merge !== null;
}
