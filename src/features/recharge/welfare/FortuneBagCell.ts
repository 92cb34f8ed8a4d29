// An offer that is paid first and claimed then; some come back every day.
import { App } from '#core/hub/App';
import { CGame } from '#core/hub/CGame';
import { CLAIM } from '#core/language/commonTexts';
import { LMgr } from '#core/language/LMgr';
import { Armature } from '#core/movie/Armature';
import { listCell } from '#core/tables/listCell';
import { DateUtils } from '#core/time/DateUtils';
import { getItemCfg } from '#data/items/names';
import type { Offer } from '#data/recharge/LimitRechargeData';
import { RechargeMgr } from '#data/recharge/RechargeMgr';
import { SpecialMallMgr } from '#data/recharge/SpecialMallMgr';
import { tell } from '#data/tell';
import { AwardStatu, type ItemPair } from '#protocol/index';
import { ButtonColor } from '#types/cdef/screens';
import { e } from '#types/events';
import { LIMIT_AC_TYPE } from '#types/shops';
import type { UI_FortuneBagCell } from '#ui/bindings/WelfareRes';
import { Rewards } from '#ui/common/rows/Rewards';
import { UIComponent } from '#ui/framework/UIComponent';

/**
 * Shows one offer and leads it through its states: Running can be bought, Claimable can be
 * claimed, and Claimed only gets a message. show fills in what stays the same and ends in
 * showTimeLeft, which the e99999 event runs again to renew the time and the button. The kind of
 * offer decides which clock counts and which parts are seen. Offer and kind are kept in fields,
 * since later redraws and taps bring neither.
 */
const BUY = 30137;
const BOUGHT = 30129;
const HAVE_IT = 30133;
const EVERY_DAY = 30132;

export class FortuneBagCell extends UIComponent<UI_FortuneBagCell> {
  private offer: Offer | null = null;
  private kind = LIMIT_AC_TYPE.TYPE_0;
  private extra = 0;
  private rewards!: Rewards;
  private light!: Armature;

  override onInit(): void {
    const { view } = this;
    this.rewards = this.own(Rewards.on(view.rewardList));
    view.gangGiftDes.url = 'FortuneBagIcon_png';
    this.light = Armature.create(view.loadArmature.displayObject, 'LMbaoxiang', 'LMbaoxiang', 0, 0, 0);
  }

  protected override regEvent(): void {
    const { getBtn, loadIcon } = this.view;
    getBtn.onClick(this.act, this);
    // extra is read at the tap, so a cell that is used for another offer shows that one's item.
    loadIcon.onClick(() => CGame.ui.showPanel('TipAwardInfoPanel', this.extra, this.view), this);
    this.listen(e.e99999, this.showTimeLeft);
  }

  protected override onDestroyChildren(): void {
    this.light.destroy();
  }

  show(offer: Offer, kind: LIMIT_AC_TYPE): void {
    this.offer = offer;
    this.kind = kind;
    const { view } = this;
    const goods = RechargeMgr.it().goodsOf(offer.other);
    view.bgImage.url = offer.other.BG;
    view.labelIcon.url = goods?.Icon ?? '';
    view.txtName.text = goods ? LMgr.TC(goods.Name) : '';
    const about = goods ? LMgr.TC(goods.Des) : '';
    const isDaily = kind === LIMIT_AC_TYPE.TYPE_2;
    // Empty parts are dropped before joining, so that no blank line stands above or below the
    // other.
    view.hitLabel1.text = [isDaily ? LMgr.TN(EVERY_DAY) : '', about].filter(Boolean).join('\n');
    view.disLabel.text = LMgr.TC(offer.other.Lalel);
    view.showDis.isOn = kind === LIMIT_AC_TYPE.TYPE_2 || kind === LIMIT_AC_TYPE.TYPE_4;
    view.hideTimer.isOn = kind !== LIMIT_AC_TYPE.TYPE_2 && kind !== LIMIT_AC_TYPE.TYPE_3;
    view.hideDes.isOn = kind === LIMIT_AC_TYPE.TYPE_4;
    this.rewards.show(offer.Award);
    // Takes the item of the first pair. An empty cell gives 0, which hides the gift.
    const [[extra = 0] = []] = listCell<ItemPair>(offer.other.exReward);
    this.extra = extra;
    view.showGift.isOn = extra > 0;
    view.loadIcon.url = getItemCfg(extra)?.Icon ?? '';
    this.showTimeLeft();
  }

  /**
   * TYPE_3 runs until the offer's own CloseTime. TYPE_2, and TYPE_4 unless its AwardTime is 0, use
   * the shared clock of the recharge data. The other kinds have no clock and give 0.
   */
  private get secondsLeft(): number {
    const { kind, offer } = this;
    if (kind === LIMIT_AC_TYPE.TYPE_3) return CGame.time.getLastSec(offer?.CloseTime ?? 0);
    const isDaily =
      kind === LIMIT_AC_TYPE.TYPE_2 || (kind === LIMIT_AC_TYPE.TYPE_4 && offer?.AwardTime !== 0);
    return isDaily ? App.P.getlimitRechargeData().timeChage() : 0;
  }

  private showTimeLeft(): void {
    if (!this.offer) return;
    // A time that has run out may be negative and is shown as zero.
    const time = DateUtils.it().getFormatBySecond(Math.max(0, this.secondsLeft));
    this.view.timerLabel.text = time;
    // The button is drawn along with the time because its title can be that time.
    this.showButton(this.offer, time);
  }

  private showButton({ Status, other }: Offer, time: string): void {
    const { getBtn } = this.view;
    const goods = RechargeMgr.it().goodsOf(other);
    // A claimed TYPE_4 offer with 3600 seconds left shows the time on its button; with 0 left it
    // says that it was bought.
    const comesBack = this.kind === LIMIT_AC_TYPE.TYPE_4 && this.secondsLeft > 0;
    getBtn.grayed = Status === AwardStatu.Claimed;
    getBtn.ShowRedDot.isOn = Status === AwardStatu.Claimable;
    if (Status === AwardStatu.Claimed) {
      getBtn.title = comesBack ? time : LMgr.TN(BOUGHT);
      // The colour isn't set for a claimed offer, whose button is grayed.
      return;
    }
    const isPaid = Status === AwardStatu.Claimable;
    getBtn.ButtonColor.selectedIndex = isPaid ? ButtonColor.BTN_COLOR_BLUE : ButtonColor.BTN_COLOR_YELLOW;
    // Without goods there is no price to name, so the title stays empty.
    getBtn.title = isPaid ? LMgr.TN(CLAIM) : goods ? LMgr.Targs(BUY, goods.UIMoney) : '';
  }

  private act(): void {
    if (!this.offer) return;
    const { Status, other } = this.offer;
    // The state is read at the tap, so one handler serves buying and claiming. A claimed offer's
    // grayed button still answers with a message.
    if (Status === AwardStatu.Running) RechargeMgr.it().requireRechangeAc(RechargeMgr.it().goodsOf(other));
    else if (Status === AwardStatu.Claimable)
      SpecialMallMgr.it().sendC2S_DayRecharge(other.SwitchId, other.Id);
    else tell(HAVE_IT);
  }
}
