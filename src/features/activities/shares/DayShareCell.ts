// A gift for sharing the game each day, and another for a video.
import { ChannelMgr } from '#core/channel/ChannelMgr';
import { App } from '#core/hub/App';
import { LMgr } from '#core/language/LMgr';
import { register } from '#core/registry';
import { CMath } from '#core/runtime/CMath';
import { type ShareKind, WXShareData } from '#data/sharing/WXShareData';
import { tell } from '#data/tell';
import { WXShareType } from '#protocol/index';
import { ActivityTab } from '#types/activities';
import { UI_DayShareCell } from '#ui/bindings/ActivityRes';
import { UIComponent } from '#ui/framework/UIComponent';
import { replacementOf } from '#ui/utils/shareOffers';
import { fixedPage, viewOf } from '../hubPages';

/**
 * Offers a daily gift through one button, which stands for a share or for a video. The `offer`
 * getter works out anew at each read which of the two it is, so `upData` draws the present offer
 * and `share` acts on the one at the tap. `share` then refuses with the waiting time, settles the
 * offer at once, or hands it to the channel.
 */
const TITLE = 53813;
const WHAT = 53867;
const JADE = 53868;
const WAIT = 53862;
const [SHARE, VIDEO] = [WXShareType._3, WXShareType._7];

export class DayShareCell extends UIComponent<UI_DayShareCell> {
  static {
    register('DayShareCell', this);
  }

  override onInit(): void {
    const { loadBg, desStr_1, desStr_2, moneyValue } = this.view;
    loadBg.url = 'wxGameIcon_1_png';
    desStr_1.text = LMgr.TN(WHAT);
    desStr_2.text = ChannelMgr.it().hidesPayment() ? '' : LMgr.Targs(JADE, '');
    const reward = WXShareData.it().getWXShareData(VIDEO)?.sortReward ?? [];
    // Adds up the amounts of the video's reward whatever the items are: 20 and 30 give 50. Without
    // a reward the sum starts and ends at 0.
    moneyValue.text = CMath.numToString(reward.reduce((sum, [, amount]) => sum + amount, 0));
  }

  protected override regEvent(): void {
    this.view.getBtn.onClick(this.share, this);
  }

  upData(): void {
    const { getBtn } = this.view;
    const { offer } = this;
    // Gray changes only the look of the button, so `share` tests `dayShareRP` again.
    getBtn.grayed = !WXShareData.it().dayShareRP;
    getBtn.title = offer?.neeData[0] ?? '';
    App.U.setShareBtn(getBtn, offer);
  }

  /** The share until it's used up, then the video where there are some. */
  private get offer(): ShareKind | null {
    const shares = WXShareData.it();
    const hasVideos = !ChannelMgr.it().isWxGameAc() || shares.getHasAds(VIDEO);
    // Without videos the share stays the offer even after it is used up, so the button never
    // stands for a video that can't be had.
    const isShare = shares.getWxCanShareState(SHARE) || !hasVideos;
    return shares.getWXShareData(isShare ? SHARE : VIDEO);
  }

  private share(): void {
    const { offer } = this;
    const shares = WXShareData.it();
    const kind = offer?.cfg.Id ?? 0;
    // Asked with kind 0 when there is no offer; the next line returns before that answer is used.
    const { canShare, needTime } = shares.getWxShareTimeState(kind);
    if (!offer || !shares.dayShareRP) return;
    // The wait is tested first, so it holds for a replacement too. A replacement is reported as a
    // success straight away, without a share being opened.
    if (!canShare) tell(WAIT, needTime);
    else if (replacementOf(offer)) ChannelMgr.it().shareRet(true, kind);
    else ChannelMgr.it().share({ shareType: kind });
  }
}

fixedPage(ActivityTab.dayShare, {
  title: TITLE,
  isOpen: () => WXShareData.DayShareUI,
  make: () => DayShareCell.on(viewOf(UI_DayShareCell)),
});
