// The icons at the left edge: what goes on, and what comes next.
import { ChannelMgr } from '#core/channel/ChannelMgr';
import { App } from '#core/hub/App';
import { CGame } from '#core/hub/CGame';
import { LMgr } from '#core/language/LMgr';
import { csvMgr } from '#core/tables/csvMgr';
import { AutoBattData } from '#data/battle/AutoBattData';
import { EmperorData } from '#data/emperor/EmperorData';
import { FunOpen, isOpen } from '#data/progress/FunOpen';
import { RedPacketData } from '#data/redPackets/RedPacketData';
import { offerRepair } from '#map/city/startOfDay';
import { CMapData } from '#map/data/CMapData';
import { BuildType } from '#protocol/index';
import { ActivityTab } from '#types/activities';
import { ConstFightOpenType } from '#types/ConstFightOpenType';
import { HUDMenuType as Icon } from '#types/cdef/screens';
import { FunOpenType } from '#types/features';
import type { TextKey } from '#ui/bindings/texts';
import { CommonTip, TipType } from '#ui/common/CommonTip';
import { mayHunt, mayRally } from '../auto/allowed';
import type { EdgeIcon } from './EdgeIcon';

/** Not while it lies in ruins. The world has no room for what belongs to the city. */
const hasAcademy = (): boolean =>
  !CMapData.it().IsInWorldMap && CMapData.it().getBuildUnitByType(BuildType.Research, false, true) !== null;

/** Features from here on are never announced. */
const LAST_IN_VIEW = 9999;

/** Of the open features whose reward waits the first, else the next one to open; 0 for none. */
function nextFeature(): number {
  // A waiting reward wins over any feature still to come, so the icon moves on once no such reward
  // is left.
  const waiting = FunOpen.it().getFirstAwardFunOpenID();
  if (waiting > 0) return waiting;
  // Keeps the smallest ViewSort among features not yet open. With 30 open and 40 and 50 closed,
  // the one with 40 is chosen. On a tie the earlier row stays, and a ViewSort of 0 or less is
  // passed over.
  let [next, least] = [0, LAST_IN_VIEW];
  for (const { Id, ViewSort } of csvMgr.getCsvDataArray('FunOpen') ?? []) {
    const order = ViewSort;
    if (order > 0 && order < least && !isOpen(Id)) [next, least] = [Id, order];
  }
  return next;
}

/** The page of the academy where something can be done. */
function openAcademy(): void {
  const pages = [App.C.IsHasCollectUpgrade(), App.C.IsHasArmyPartExchange(), App.C.IsHasArmyCollctUpgrade()];
  // Page 0 goes first, then page 2, then page 1. With nothing to do on any of them the window
  // opens on page 0.
  const page = pages[0] ? 0 : pages[2] ? 2 : pages[1] ? 1 : 0;
  CGame.ui.showPanel('CollegeWnd', page);
}

const enum RedPacketTab {
  Game = 0,
  Alliance = 1,
}

/**
 * The alliance's tab is chosen when it has packets and the game has none. If both are empty this
 * is false and the game's tab opens.
 */
const redPacketsOfAllianceOnly = (): boolean =>
  RedPacketData.it().countOfGame() === 0 && RedPacketData.it().countOfAlliance() > 0;

/** Mode of the window in which a target is chosen. */
const CHOOSE_TROOPS_NEXT = 1;

const hasLifeCard = (): boolean => App.P.getLifeCardTime() > 0;

function openSecondQueue(): void {
  // The card is checked at the moment of the tap. Without it the player is asked first, and
  // agreeing leads to the card's tab, not to the academy.
  if (hasLifeCard()) openAcademy();
  else ask(21451, () => CGame.ui.showPanel('WelfareMainWnd', ActivityTab.LifeCard));
}

const ask = (question: TextKey, onOk: () => void): unknown =>
  CommonTip.showTip({ text: LMgr.TN(question), onOk, type: TipType.TIP_TYPE_2 });

/** Who hunts already is led to his orders; others choose whom to hunt, and with whom. */
function openHunt(): void {
  const team = AutoBattData.it();
  const isSet = team.getAutoBattleMonsterID() > 0;
  const isRunning = team.IsAutoBattleMonsterRuning();
  // The permission matters for starting a hunt. One that is running can still be reached, so that
  // its settings stay open to the player.
  if (!isRunning && !mayHunt()) return;
  // Three cases remain. A running hunt, or a chosen target with its battle info, opens the
  // settings; no target opens the choice of a monster; a target without battle info goes on to
  // planning the fight.
  if (isRunning || (isSet && team.getMonsterAutoBattleInfo()))
    CGame.ui.showPanel('AutoBattleMonsterSetPanel');
  else if (!isSet) CGame.ui.showPanel('WorldMonsterSelectPanel', CHOOSE_TROOPS_NEXT);
  else planFight(ConstFightOpenType.TYPE_37_AutoBattleMonsterSet, CHOOSE_TROOPS_NEXT);
}

function openGreatHunt(): void {
  const team = AutoBattData.it();
  // As with the smaller hunt, a running team skips the permission check and goes straight to its
  // settings.
  if (team.IsAutoBattleTeamRuning()) CGame.ui.showPanel('AutoBattleSetPanel');
  else if (mayRally()) planFight(ConstFightOpenType.TYPE_30_AutoBattleSet);
}

function planFight(kind: ConstFightOpenType, next?: number): void {
  // When isFightState(true) answers false, no window opens and the tap ends here.
  if (EmperorData.it().isFightState(true)) CGame.ui.showPanel('FightNewPlanWnd', kind, next);
}

/**
 * Conditions, counts and end times are functions, so they are read when asked for and not when
 * this module loads. Calling the data singletons directly in a row would freeze their state at
 * that moment.
 */
export const leftIcons: readonly EdgeIcon[] = [
  {
    type: Icon.Type_15,
    shown: () => CMapData.it().IsInWorldMap,
    open: openHunt,
    news: () => AutoBattData.it().IsAutoMonsterStop(),
    ends: () => AutoBattData.it().getMonsterLastTime(),
  },
  {
    type: Icon.Type_16,
    // Hidden payment removes this icon, except while a team is already running, which the player
    // must still be able to reach.
    shown: () =>
      CMapData.it().IsInWorldMap &&
      (!ChannelMgr.it().hidesPayment() || AutoBattData.it().IsAutoBattleTeamRuning()),
    open: openGreatHunt,
    news: () => AutoBattData.it().IsAutoGroupStop(),
    ends: () => AutoBattData.it().getLastTime(),
  },
  {
    type: Icon.Type_17,
    shown: hasAcademy,
    open: openAcademy,
    news: () => App.C.checkRedFlag(),
    // The two academy rows differ in this argument: 1 here, 2 for the second queue.
    ends: () => App.C.getArmyCollegeLastTime(1),
  },
  {
    type: Icon.Type_23,
    shown: () => hasAcademy() && !ChannelMgr.it().hidesPayment(),
    open: openSecondQueue,
    // Without the card the tap leads to a question about buying it, so the academy's news is held
    // back until then.
    news: () => hasLifeCard() && App.C.checkRedFlag(),
    ends: () => App.C.getArmyCollegeLastTime(2),
  },
  {
    type: Icon.Type_18,
    window: 'UnionGetRedBagListWnd',
    shown: () => !CMapData.it().IsInWorldMap && isOpen(FunOpenType.TYPE_1032),
    args: () => [redPacketsOfAllianceOnly() ? RedPacketTab.Alliance : RedPacketTab.Game],
    // Both sources are added: 2 of the game and 3 of the alliance give 5. The tab above is chosen
    // separately.
    news: () => RedPacketData.it().countOfGame() + RedPacketData.it().countOfAlliance(),
  },
  {
    type: Icon.Type_20,
    shown: () => CMapData.it().selfCaptureMaster !== null,
    open: () => {
      // The same field feeds the news below, so opening the window also takes the red flag away.
      CMapData.it().isShowCapterTip = false;
      CGame.ui.showPanel('CapturePlayerInfoPanel');
    },
    news: () => CMapData.it().isShowCapterTip,
    // The capture can be gone by the time this is read; 0 then stands for no countdown.
    ends: () => CMapData.it().selfCaptureMaster?.Time ?? 0,
  },
  {
    type: Icon.Type_21,
    shown: () => App.P.IsNeedShowClientRepair,
    open: offerRepair,
  },
  {
    type: Icon.Type_32,
    shown: () =>
      !ChannelMgr.it().hidesPayment() &&
      isOpen(FunOpenType.TYPE_1060) &&
      !App.P.getRoadTaskData().IsFullComplete(),
    open: () => {
      App.P.getRoadTaskData().isNeedShowCostTip = false;
      CGame.ui.showPanel('ExperienceRoadWnd');
    },
    news: () => App.P.getRoadTaskData().HasReward() || App.P.getRoadTaskData().HasCanBuyReward(),
  },
  {
    type: Icon.Type_100,
    window: 'CommonFunOpenListPanel',
    // The feature's id serves as the key and is handed to shown. When none is left the key is 0,
    // which shown turns down.
    keys: () => [nextFeature()],
    shown: (feature) => feature > 0,
    news: () => FunOpen.it().HasFunOpenAward(),
  },
];
