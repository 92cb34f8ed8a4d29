// What both result windows do when the player goes on.
import { CGame } from '#core/hub/CGame';
import { service } from '#core/hub/services';
import { ExpeditionData } from '#data/expedition/ExpeditionData';
import { ConstFightOpenType as Kind } from '#types/ConstFightOpenType';
import { e } from '#types/events';
import { BattleMgr } from '../BattleMgr';

/** Battles that the client fights: their field stays behind the result. */
const FOUGHT: readonly Kind[] = [Kind.Type_2_Chapter, Kind.TYPE_22_Expedition, Kind.TYPE_25_Arena_Challenge];

export function leaveBattle(kind: Kind, window: string): void {
  CGame.ui.hidePanelByName(window);
  if (FOUGHT.includes(kind)) BattleMgr.it().exitBattle();
}

/** Offers that waited for the battle to end. */
export function showWaitingOffers(): void {
  service('HeroMgr')?.isOpenGiftTipUI?.();
}

export function refreshExpedition(): void {
  CGame.dispatchEvent(e.e54001);
  CGame.dispatchEvent(e.e54023);
}

/** Opens the expedition's next checkpoint, or the same one again. */
export function openCheckpoint(): void {
  const next = ExpeditionData.it().getCurFightData();
  if (!next.isMax)
    CGame.ui.showPanelByName('ChallengeCheckPointWnd', [next.curFightChapterId, next.curFightCheckPointId]);
}

declare module '#core/hub/ports' {
  interface Ports {
    HeroMgr: { isOpenGiftTipUI?(): void };
  }
}
