// Messages about captives: those in the player's prisons, and himself.
import { App } from '#core/hub/App';
import { CGame } from '#core/hub/CGame';
import { FAILED } from '#core/language/commonTexts';
import type { Handlers, ServerMessages } from '#core/net/MessageCenter';
import { Net } from '#core/net/Net';
import { GlobalData } from '#data/player/GlobalData';
import { tell } from '#data/tell';
import type { BattleInfo, CapturePlayer } from '#protocol/index';
import { e } from '#types/events';
import { whenFree } from '#ui/utils/whenFree';
import { CMapData } from '../data/CMapData';
import { askOnce } from './askOnce';

const SUCCESS = 1;

const GUARDS_WIN = 'captive.guardsWon';
const TOO_LATE = 'captive.tooLate';

const model = () => CMapData.it();

function isDone(ret: number | undefined): boolean {
  if (ret !== SUCCESS) tell(FAILED);
  return ret === SUCCESS;
}

const OFFER = 'CaptureOccupyInfoPanel';

/** Unless the player has asked not to be asked; the battle's report offers it, too. */
function offerCaptive(ruler: CapturePlayer, report: string): void {
  const isOver = (ruler.Time ?? Number.POSITIVE_INFINITY) <= CGame.time.serverTime;
  if (isOver || !GlobalData.IsShowCaptureOccupyInfo || model().getCaptureFreeSpace() <= 0) return;
  CGame.ui.showPanel(OFFER, ruler, report);
}

export const captiveRequests = {
  /** Who beat a player may keep him: for a ransom, guarded by troops. */
  sendCaptureStart(userId: number, guards: BattleInfo, ransom: number, mailId: string): void {
    Net.askAlone('C2S_CaptureSet', { UId: userId, Gold: ransom, MailId: mailId, Info: guards });
  },
  sendCaptureFreePlayer(Id: string): void {
    Net.ask('C2S_CaptureFree', { Id });
  },
  sendCaptureChangeMoney(Id: string, Gold: number): void {
    Net.ask('C2S_CaptureSetMoney', { Id, Gold });
  },
  sendCaptureChangeArmy(Id: string, Info: BattleInfo): void {
    Net.askAlone('C2S_CaptureReset', { Id, Info });
  },
  sendCaptureTurnInMoney(): void {
    Net.ask('C2S_CaptureTurnIn', {});
  },
  sendCaptureFightBack(Info: BattleInfo): void {
    Net.askAlone('C2S_CaptureFightBack', { Info });
  },
  /** Frees an ally from his captor. */
  sendCaptureFightHelp(x: number, y: number, Info: BattleInfo): void {
    Net.ask('C2S_WMCaptureHelp', { Pos: { X: x, Y: y }, Info });
  },
  sendCaptureHitPlayer(prisonId: string): void {
    askOnce(prisonId, () => Net.ask('C2S_CaptureHit', { Id: prisonId }));
  },
  sendCaptureGetTax(prisonId: string): void {
    askOnce(prisonId, () => Net.ask('C2S_CaptureTax', { BId: prisonId }));
  },
};

export const captiveReplies: Handlers<ServerMessages> = {
  S2C_CaptureUp({ BId = '', Obj = null }) {
    model().setCaptive(BId, Obj);
    CGame.dispatchEvent(e.e20076);
  },
  S2C_CaptureDel({ BId = '', Id = '' }) {
    model().setCaptive(BId, null);
    CGame.dispatchEvent(e.e20077, Id);
  },
  S2C_CaptureArr: ({ Arr = [] }) => model().updateCapturePlayers(Arr),
  S2C_CaptureMaster({ Master }) {
    model().setMaster(Master ?? null);
    CGame.dispatchEvent(e.e20078);
  },
  /** Somebody else may hold him by now, or he may be an ally: the offer is over either way. */
  S2C_CaptureSet({ Ret, UId = 0 }) {
    if (Ret !== SUCCESS) {
      tell(TOO_LATE);
      model().setMissed(UId, true);
    }
    CGame.dispatchEvent(e.e20079, UId);
  },
  S2C_CaptureReset({ Ret }) {
    if (isDone(Ret)) CGame.dispatchEvent(e.e20080);
  },
  S2C_CaptureSetMoney({ Ret }) {
    if (isDone(Ret)) CGame.dispatchEvent(e.e20083);
  },
  S2C_CaptureFree({ Ret, Id = '' }) {
    if (isDone(Ret)) CGame.dispatchEvent(e.e20084, Id);
  },
  S2C_CaptureTurnIn: ({ Ret }) => void isDone(Ret),
  S2C_CaptureFightBack({ Ret, Win }) {
    if (isDone(Ret) && !Win) tell(GUARDS_WIN);
  },
  S2C_CaptureTrigger({ Player, MailId = '' }) {
    if (!Player) return;
    model().setMissed(Player.UId, false);
    whenFree(() => offerCaptive(Player, MailId), [OFFER]);
  },
  S2C_CaptureHit({ Ret, BId = '', Award = [] }) {
    model().releaseUnit(BId);
    if (isDone(Ret) && Award.length > 0) App.U.tipIconAc(Award);
  },
  S2C_CaptureTax({ Ret, BId = '', Gold = 0 }) {
    model().releaseUnit(BId);
    if (isDone(Ret)) CGame.dispatchEvent(e.e20081, BId, Gold);
  },
};
