// Messages about visits, into other players' cities and into the player's own, and between friends.
import { App } from '#core/hub/App';
import { CGame } from '#core/hub/CGame';
import { FAILED } from '#core/language/commonTexts';
import type { Handlers, ServerMessages } from '#core/net/MessageCenter';
import { Net } from '#core/net/Net';
import { tell } from '#data/tell';
import type { GameReplies, Received } from '#protocol/index';
import { e } from '#types/events';
import type { TextKey } from '#ui/bindings/texts';
import { boardLocks } from '../data/boardLocks';
import { LookMapData } from '../data/LookMapData';
import { visits } from '../data/visits';
import { askOnce } from './askOnce';

const SUCCESS = 1;
const [SEND, TAKE] = [1, 2];
/** Why a building can't be helped. */
const REFUSALS: Readonly<Record<number, TextKey>> = { 0: 21091, 2: 21311, 3: 21312 };

/** The building is done with for today, whatever came of it. */
function takeHelp({ Ret = 0, TarInfo, OId = '', Award = [] }: Received<GameReplies['S2C_VisitHelp']>): void {
  boardLocks.releaseUnit(OId);
  if (TarInfo) LookMapData.it().updateVisitInfo(TarInfo);
  visits.addVisitUnit(OId);
  const refusal = REFUSALS[Ret];
  if (refusal) tell(refusal);
  if (Award.length > 0) App.U.tipIconAc(Award);
  CGame.dispatchEvent(e.e20071);
}

export const visitRequests = {
  /** The answer opens the city. */
  sendUserCityLook(UId: number): void {
    CGame.ui.showDelayPanel();
    Net.ask('C2S_LookAttr', { UId: Number(UId) });
  },
  sendVisitHelp(UId: number, OId: string): void {
    askOnce(OId, () => Net.ask('C2S_VisitHelp', { UId, OId }));
  },
  sendGetVisitAward(UId: number, OId: string): void {
    askOnce(OId, () => Net.ask('C2S_VisitGetAward', { UId, OId }));
  },
  sendQueryVisitRecords(): void {
    Net.ask('C2S_VisitRecord', {});
  },

  // Points that friends send each other
  sendFriendSendPoint(friendId: number): void {
    Net.ask('C2S_FriendPointOne', { UId: Number(friendId), Type: SEND });
  },
  sendFriendGetPoint(friendId: number): void {
    Net.ask('C2S_FriendPointOne', { UId: Number(friendId), Type: TAKE });
  },
  sendFriendPointOneKey(): void {
    Net.ask('C2S_FriendPointAll', {});
  },
};

export const visitReplies: Handlers<ServerMessages> = {
  S2C_LookAttr(city) {
    CGame.ui.hiddenDelayPanel();
    if (city.Ret !== SUCCESS) {
      tell(FAILED);
      return;
    }
    visits.beginVisit();
    LookMapData.it().initLookData(city);
    CGame.map?.showLookMap();
  },
  S2C_VisitHelp: takeHelp,
  S2C_VisitGetAward: takeHelp,

  /** Somebody was in the player's own city. */
  S2C_VisitInfo: ({ Visit }) => visits.setVisitData(Visit),
  S2C_VisitRecord({ Ret, List = [] }) {
    if (Ret === SUCCESS) CGame.dispatchEvent(e.e20072, List);
  },
};
