// The way into the players' group of the chat platform: three pictures that follow each other, and the button that leads there.
import { ChannelMgr } from '#core/channel/ChannelMgr';
import { platform } from '#core/channel/platform';
import { Global } from '#core/config/Global';
import { sharedPicture } from '#core/config/sharedPicture';
import { App } from '#core/hub/App';
import { service } from '#core/hub/services';
import { LMgr } from '#core/language/LMgr';
import { register } from '#core/registry';
import { isVariant } from '#data/sharing/offerReminder';
import { ActivityTab } from '#types/activities';
import { e } from '#types/events';
import { UI_WxOneKeyQunCell } from '#ui/bindings/ActivityRes';
import { CAwardIcon } from '#ui/common/icons/CAwardIcon';
import { UIComponent } from '#ui/framework/UIComponent';
import { fixedPage, viewOf } from '../hubPages';

/**
 * Shows the gifts and a round of three pictures, which the arrows or the passing time move on.
 * turnTo is the one place where the picture changes: it wraps the index, starts the wait anew and
 * redraws arrow, marker and picture together. The button runs join, which hands the player's data
 * to the platform.
 */
const TITLE = 53815;
const WHAT = 53844;
const OF_VARIANT = 53866;
const SERVER = 51623;
const PAGE_TITLE = 53845;
const PICTURES = 3;
/** Those that the variant has of its own. */
const OWN_PICTURES = [0, 2];
/** Seconds for which each stays. */
const STAYS = 5;
/** The account's page instead of customer service. */
const ACCOUNT = 2;

export class WxOneKeyQunCell extends UIComponent<UI_WxOneKeyQunCell> {
  static {
    register('WxOneKeyQunCell', this);
  }

  private at = 0;
  private stood = 0;

  override onInit(): void {
    const { view } = this;
    view.loadBg.url = 'wxGameBg_1_png';
    view.leftBtn.Arrow.selectedIndex = 2;
    this.captions({ desStr: isVariant() ? OF_VARIANT : WHAT, btn: 54639 });
    this.rowsOf(view.awardList, CAwardIcon, null, { amount: true })(Global.it().getSdkQQQunAward());
    this.turnTo(0);
  }

  protected override regEvent(): void {
    const { leftBtn, rightBtn, btn } = this.view;
    leftBtn.onClick(() => this.turnTo(this.at - 1), this);
    rightBtn.onClick(() => this.turnTo(this.at + 1), this);
    btn.onClick(join, this);
    this.listen(e.e99999, () => {
      // The && comes before the ++, so the wait stands still while the page is hidden. The fifth
      // event counted turns to the next picture, and turnTo sets the count back to 0.
      if (this.isVisible && ++this.stood >= STAYS) this.turnTo(this.at + 1);
    });
  }

  upData(): void {}

  private turnTo(place: number): void {
    const { leftBtn, chooseIndex, loadBg2 } = this.view;
    // PICTURES is added first because % keeps the sign: -1 becomes 2 % 3 = 2, and 3 becomes 6 % 3
    // = 0.
    this.at = (place + PICTURES) % PICTURES;
    // Taps on the arrows come through here too, so a picture chosen by hand also stays its full
    // time.
    this.stood = 0;
    leftBtn.visible = this.at > 0;
    chooseIndex.selectedIndex = this.at;
    // For the variant, pictures 0 and 2 get the ending, as in wxQunBg_2_3_png, while picture 1
    // remains wxQunBg_1_png.
    loadBg2.url = `wxQunBg_${this.at}${isVariant() && OWN_PICTURES.includes(this.at) ? '_3' : ''}_png`;
  }
}

function join(): void {
  if (!ChannelMgr.it().isWxGameAc()) return;
  const { P } = App;
  void platform.clickOnLineKeFuAc({
    vip: P.getVip(),
    userid: P.getUserId(),
    nickname: P.getName(),
    level: P.getRoleLev(),
    sid: LMgr.Targs(SERVER, service('LoginMgr')?.getServerInfo()?.Id ?? ''),
    ispay: ACCOUNT,
    titleStr: LMgr.TN(PAGE_TITLE),
    imgStr: sharedPicture('subscribeBg_3.png'),
  });
}

fixedPage(ActivityTab.joinQun, {
  title: TITLE,
  isOpen: () => ChannelMgr.it().getOneKeyJoinQun() && ChannelMgr.it().getHideKeFuBtn(),
  make: () => WxOneKeyQunCell.on(viewOf(UI_WxOneKeyQunCell)),
});
