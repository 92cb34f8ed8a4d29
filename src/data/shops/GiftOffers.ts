// Gift packs that are offered when something has happened. Some wait: for the end of a battle, or of a draw of heroes.
import { ChannelMgr } from '#core/channel/ChannelMgr';
import { App } from '#core/hub/App';
import { CGame } from '#core/hub/CGame';
import { service } from '#core/hub/services';
import { beforeRecord } from '#core/start/beforeRecord';
import { storeOf } from '#data/stores';
import type { GameReplies, Received } from '#protocol/index';
import { TriggerGiftType } from '#protocol/index';
import { e } from '#types/events';
import { TriggerGiftData } from './TriggerGiftData';

type Waiting = TriggerGiftType.zs | TriggerGiftType.hero | TriggerGiftType.skill;

const PANEL = 'TipPushGiftPanel';
/** What an offer leads to. */
const GIFTS = 'HeroGiftActivityPanel';

export class GiftOffers {
  static {
    beforeRecord(() => GiftOffers.it().forget());
  }

  /** One of each kind: a newer one takes its place. */
  private readonly waiting = new Map<TriggerGiftType, number>();
  /** The day's gift hasn't been offered yet. */
  isDayGiftDue = false;

  static it(): GiftOffers {
    return storeOf(GiftOffers);
  }

  private forget(): void {
    this.waiting.clear();
    this.isDayGiftDue = false;
  }

  take({ Obj, Flag }: Received<GameReplies['S2C_TriggerGift']>): void {
    if (!Obj) return;
    App.P.setTriggerGift(Obj);
    CGame.dispatchEvent(e.e31020);
    const gift = TriggerGiftData.it().getGiftIdData(Obj.CId);
    if (!gift) return;
    if (Flag === 1) {
      if (gift.awardData.length > 0) service('CommonTip')?.showAwards(gift.awardData);
      CGame.ui.hidePanelByName(GIFTS);
      return;
    }
    const kind: TriggerGiftType = gift.cfg.Type;
    if (mustWait(kind)) this.waiting.set(kind, Obj.CId);
    else if (CGame.time.getLastSec(Obj.Time) > 0) {
      this.waiting.delete(TriggerGiftType.zs);
      show(Obj.CId);
    }
  }

  /** Shows an offer that waits; false when there is none of these kinds. */
  showWaiting(...kinds: Waiting[]): boolean {
    const kind = kinds.find((one) => this.waiting.has(one));
    if (kind === undefined) return false;
    const id = this.waiting.get(kind) as number;
    this.waiting.delete(kind);
    show(id);
    return true;
  }

  /** After a battle: at most one offer, else the day's gift. */
  isOpenGiftTipUI(): void {
    const isShown = this.showWaiting(TriggerGiftType.zs, TriggerGiftType.hero, TriggerGiftType.skill);
    if (!isShown && this.isDayGiftDue) App.U.showDayGiftUIAC();
  }
}

const mustWait = (kind: TriggerGiftType): boolean =>
  kind === TriggerGiftType.zs
    ? service('BattleMgr')?.getGoFight() === true
    : kind === TriggerGiftType.hero || kind === TriggerGiftType.skill;

function show(id: number): void {
  if (ChannelMgr.it().hidesPayment()) return;
  if (CGame.ui.getPanelByName(PANEL)) CGame.dispatchEvent(e.e61002, 0, id);
  else if (CGame.initCommonRes) CGame.ui.showPanel(PANEL, 0, id);
}
