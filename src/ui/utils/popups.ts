// Windows that open by themselves: the day's gift, offers after a draw of heroes, features that have just opened, talks.
import { ChannelMgr } from '#core/channel/ChannelMgr';
import { App } from '#core/hub/App';
import { CGame } from '#core/hub/CGame';
import { LMgr } from '#core/language/LMgr';
import { LocalStorageMgr, PlayerSetting } from '#core/storage/LocalStorageMgr';
import { DateUtils } from '#core/time/DateUtils';
import { talkLines } from '#data/guide/StoryPlayer';
import { FunOpen } from '#data/progress/FunOpen';
import { GiftOffers } from '#data/shops/GiftOffers';
import { delay, now } from '#engine/index';
import { TriggerGiftType } from '#protocol/index';
import { e } from '#types/events';
import { FunOpenType } from '#types/features';
import { CommonTip, TipType } from '../common/CommonTip';

const HERO_GIFT = 20897;
const LOOK = 20898;

/** ms: the window that brought the news closes first. */
const NEWS_DELAY = 100;

export const popups = {
  /** Once a day, also when the gift has ended; true when today's offer was made. */
  showDayGiftUIAC(): boolean {
    const isBusy = CGame.guild?.IsFreeStatue === false;
    if (ChannelMgr.it().hidesPayment() || isBusy || !FunOpen.it().IsFunOpen(FunOpenType.TYPE_1059))
      return false;
    GiftOffers.it().isDayGiftDue = false;
    const { serverTime } = CGame.time;
    const [storage, player] = [LocalStorageMgr.it(), App.P.getUserId()];
    const last = Number(storage.getSetting(PlayerSetting.DAYGIFTTIP, player));
    if (last && DateUtils.it().isSameDay(last, serverTime)) return false;
    storage.setSetting(PlayerSetting.DAYGIFTTIP, player, serverTime);
    if (App.P.getDayLoginEndTime() > serverTime) CGame.ui.showPanel('DayGiftWnd');
    return true;
  },

  /** After a draw: an offer that waits for it, else the reminder of the heroes' gift. */
  buyHeroGiftAc(): void {
    const heroes = App.P.getHeroData();
    if (GiftOffers.it().showWaiting(TriggerGiftType.hero, TriggerGiftType.skill)) {
      heroes.isShowHeroGiftTip = false;
      return;
    }
    if (!heroes.isShowHeroGiftTip || CGame.time.getLastSec(heroes.heroGiftTime) <= 0) return;
    heroes.isShowHeroGiftTip = false;
    if (ChannelMgr.it().hidesPayment()) return;
    CommonTip.showTip({
      text: LMgr.TN(HERO_GIFT),
      type: TipType.TIP_TYPE_2,
      okName: LMgr.TN(LOOK),
      onOk() {
        CGame.ui.hideAllPanel();
        CGame.ui.showPanel('HeroGiftActivityPanel');
      },
    });
  },

  showFunOpenUnlockPanel(features: readonly number[]): void {
    if (features.length === 0) return;
    const shown = features.filter((id) => Number(FunOpen.it().getDataByID(id)?.isShow) > 0);
    // Words of a lesson would only flash up before them.
    if (CGame.guild) CGame.guild.restsUntil = now() + 2 * NEWS_DELAY;
    delay(NEWS_DELAY, () => {
      if (shown.length > 0) CGame.ui.showPanel('CommonFunOpenUnlockPanel', shown);
      CGame.guild?.tellOfFeatures(features);
    });
    if (CGame.guild?.isShowBuildButton) CGame.dispatchEvent(e.e10014);
    CGame.guild?.showDesktopIconGuide();
  },

  /** What should follow a talk that doesn't exist follows at once. */
  showGuideStoryTalk(talk: number, done?: () => void, owner?: object): void {
    const lines = talkLines(talk);
    if (lines) CGame.ui.showPanel('GuideTalkPanel', lines, done, owner);
    else done?.call(owner);
  },
};
