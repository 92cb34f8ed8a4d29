// What the buttons over buildings do. They never wait for answers: the model's changes redraw what they concern.
import { ChannelMgr } from '#core/channel/ChannelMgr';
import { App } from '#core/hub/App';
import { CGame } from '#core/hub/CGame';
import { service } from '#core/hub/services';
import { LMgr } from '#core/language/LMgr';
import { ExpeditionData } from '#data/expedition/ExpeditionData';
import { FunOpen } from '#data/progress/FunOpen';
import { tell } from '#data/tell';
import { BuildType, GHelp } from '#protocol/index';
import { e } from '#types/events';
import { FunOpenType } from '#types/features';
import { MenuCode } from '#types/menuCode';
import { GiftShopPage } from '#types/shops';
import { CommonTip, TipType } from '#ui/common/CommonTip';
import { captures } from '../data/captures';
import { houseIncome } from '../data/houseIncome';
import type { MapUnitData } from '../data/MapUnitData';
import { ownCity } from '../data/ownCity';
import { worldSight } from '../data/worldSight';
import { MapMgr } from '../messages/MapMgr';
import { windowOf } from './menuWindows';

const NO_TAX = 21367;
const GO_CAPTURE = 21368;
const TOO_SOON = 21369;

type Action = (unit: MapUnitData) => void;

/** The window that a button is for. */
const open =
  (code: MenuCode, ...args: unknown[]): Action =>
  () =>
    void CGame.ui.showPanelByName(windowOf(code), args);

/** A closed feature tells what opens it. */
const whenOpen =
  (feature: FunOpenType, act: Action): Action =>
  (unit) => {
    // The feature is asked on each click, not when ACTIONS is built, so one that opens during play
    // works at once.
    if (FunOpen.it().IsFunOpen(feature, true)) act(unit);
  };

const isOfCamp = ({ IsArmyBuildUnit }: MapUnitData): boolean => IsArmyBuildUnit;

/** Camps and drill grounds show the same seals. */
const troops: Action = (unit) =>
  void CGame.ui.showPanel(isOfCamp(unit) ? 'ArmyBuildInfoPanel' : 'SchoolYardNewPanel', unit.objId);

/**
 * The type of the building decides what kind of help is asked for. Without the alliance service
 * nothing is sent. The last branch takes every remaining type and sends one request for each id in
 * the list; a missing list sends none.
 */
function askForHelp({ buildType }: MapUnitData): void {
  const alliance = service('UnionMgr');
  if (buildType === BuildType.MainCity) alliance?.sendC2S_GangSupplyHelp('');
  else if (buildType === BuildType.Hospital) alliance?.sendC2S_GangSendHelp(GHelp.Hospital, '', []);
  else if (buildType === BuildType.Research) alliance?.sendC2S_GangSendHelp(GHelp.ArmEnhance, '', []);
  else
    for (const key of App.F.canHelpCollectIdData() ?? [])
      alliance?.sendC2S_GangSendHelp(GHelp.Collection, '', [], key);
}

/**
 * The harvester's message names no building, while a captive's tax is asked for by the building's
 * id. Without tax the player gets a text and no message is sent.
 */
function collect({ objId, buildType }: MapUnitData): void {
  if (buildType === BuildType.Harvester) MapMgr.it().sendHarvesterGetMoney();
  else if (captures.IsHasCaptureTax(objId)) MapMgr.it().sendCaptureGetTax(objId);
  else tell(NO_TAX);
}

/** The world's list brings the player there. */
function goCapture(): void {
  CommonTip.showTip({
    text: LMgr.TN(GO_CAPTURE),
    type: TipType.TIP_TYPE_2,
    onOk() {
      // Asked only once the player has agreed, so the tip itself appears even while the feature is
      // closed.
      if (!FunOpen.it().IsFunOpen(FunOpenType.TYPE_1006, true)) return;
      worldSight.upateSearchPos(0, 0);
      service('MapMgr')?.sendWorldMapInfo(ownCity.selfInfo.xTile, ownCity.selfInfo.yTile);
    },
  });
}

/**
 * The picked-up menu shows the House button whether or not gold waits, so the click has to check
 * it again. Otherwise a message would go out for a house with nothing to collect.
 */
function collectHouse(house: MapUnitData): void {
  if (houseIncome.isWaiting(house)) MapMgr.it().sendHouseGetMoney(house.objId);
}

/** What opens its window needs no line here. */
const ACTIONS: Partial<Record<MenuCode, Action>> = {
  [MenuCode.Train]: ({ objId }) => CGame.dispatchEvent(e.e20005, objId),
  [MenuCode.Captive]: ({ objId }) => {
    // The captive may be gone by the time of the click; then no window opens. The panel is given
    // the captive's UId, not the id of the building.
    const captive = captures.getCaptureDataByID(objId)?.Obj;
    if (captive) CGame.ui.showPanel('CaptureBuildInfoPanel', captive.UId);
  },
  [MenuCode.House]: collectHouse,
  [MenuCode.Upgrade]: whenOpen(
    FunOpenType.TYPE_1042,
    ({ cfgID }) => void CGame.ui.showPanel('BuildUpgradePanel', cfgID),
  ),
  [MenuCode.Infantry]: troops,
  [MenuCode.Archers]: troops,
  [MenuCode.Cavalry]: troops,
  [MenuCode.Collect]: collect,
  [MenuCode.Appoint]: whenOpen(FunOpenType.TYPE_1012, open(MenuCode.Appoint)),
  [MenuCode.AskHelp]: askForHelp,
  [MenuCode.Shop]: (unit) => {
    // `open` only builds an action, so the second pair of brackets is what runs it. Without them
    // the window would stay shut.
    if (!ChannelMgr.it().hidePayAc()) open(MenuCode.Shop, GiftShopPage.PAGE_LIMIT_TIME)(unit);
  },
  [MenuCode.HeroPub]: open(MenuCode.HeroPub, 0),
  [MenuCode.SkillPub]: open(MenuCode.SkillPub, 1),
  // Chosen at the click, because the picked-up menu offers this button even without an award. In
  // that case it leads to the plain expedition window.
  [MenuCode.ExpeditionAward]: (unit) =>
    ExpeditionData.it().IsCanGetExpedtionAward()
      ? open(MenuCode.ExpeditionAward, 1)(unit)
      : open(MenuCode.Expedition)(unit),
  [MenuCode.Question]: () => tell(TOO_SOON),
  [MenuCode.Capture]: goCapture,
};

/**
 * A code without an entry falls back to its window from windowOf, opened with an empty list of
 * arguments. The unit is then ignored, so a button whose window needs an id must have its own
 * entry in ACTIONS.
 */
export const runMenuAction = (code: MenuCode, unit: MapUnitData): void => (ACTIONS[code] ?? open(code))(unit);
