// What both result windows do when the player goes on.
import { CGame } from '#core/hub/CGame';
import { csvMgr } from '#core/tables/csvMgr';
import { ExpeditionData } from '#data/expedition/ExpeditionData';
import { PlayerMgr } from '#data/player/PlayerMgr';
import { GiftOffers } from '#data/shops/GiftOffers';
import { CMapManage } from '#map/CMapManage';
import { CMapData } from '#map/data/CMapData';
import type { ChapterObj } from '#protocol/index';
import { ConstFightOpenType as Kind } from '#types/ConstFightOpenType';
import { e } from '#types/events';
import { CMapIndex } from '#types/map';
import type { WindowName } from '#ui/framework/UIWindow';
import { BattleMgr } from '../BattleMgr';

/** Battles that the client fights: their field stays behind the result. */
const FOUGHT: readonly Kind[] = [Kind.Type_2_Chapter, Kind.TYPE_22_Expedition, Kind.TYPE_25_Arena_Challenge];

export function leaveBattle(kind: Kind, window: string): void {
  CGame.ui.hidePanelByName(window);
  if (FOUGHT.includes(kind)) BattleMgr.it().exitBattle();
}

/** The city shows the building that a victory has freed, out from under the signs of the main screen. */
export function showWhatWasWon(chapter: ChapterObj | null): void {
  const city = CMapData.it();
  const building = city.getUnlockBuildCfg(csvMgr.getDataById('Chapter', chapter?.CId ?? 0)?.BuildId);
  const unit = building && city.getBuildUnitByType(building.Type, false);
  if (unit) CMapManage.it().jumpPos(CMapIndex.CITY_MAP, unit.xTile, unit.yTile);
}

/** What waited for the battle to end: a rise of power, and offers. */
export function showWhatWaited(): void {
  PlayerMgr.it().hasFightOverTipAc();
  GiftOffers.it().isOpenGiftTipUI();
}

export function refreshExpedition(): void {
  CGame.dispatchEvent(e.e54001);
  CGame.dispatchEvent(e.e54023);
}

/** Where the player has set out for a battle. */
const STARTS: { readonly [kind: number]: WindowName | undefined } = {
  [Kind.TYPE_22_Expedition]: 'ExpeditionMainWnd',
  [Kind.TYPE_25_Arena_Challenge]: 'ArenaMainWnd',
};

/** A broken line may have closed it. */
export function backToStart(kind: Kind): void {
  const start = STARTS[kind];
  if (start && !CGame.ui.getPanelByName(start)) CGame.ui.showPanelByName(start);
  else if (kind === Kind.TYPE_22_Expedition) refreshExpedition();
}

/** Opens the expedition's next checkpoint, or the same one again. */
export function openCheckpoint(): void {
  const next = ExpeditionData.it().getCurFightData();
  if (!next.isMax)
    CGame.ui.showPanel('ChallengeCheckPointWnd', next.curFightChapterId, next.curFightCheckPointId);
}
