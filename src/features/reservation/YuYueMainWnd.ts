// The reservation with a phone number, and the reward for it.

import { ChannelMgr } from '#core/channel/ChannelMgr';
import { CGame } from '#core/hub/CGame';
import { CLAIMED } from '#core/language/commonTexts';
import { LMgr } from '#core/language/LMgr';
import { reservationSettings, YuYueData } from '#data/reservation/YuYueData';
import { YuYueMgr } from '#data/reservation/YuYueMgr';
import { ReservationState } from '#protocol/reservation';
import { e } from '#types/events';
import type { TextKey } from '#ui/bindings/texts';
import { UI_YuYueMainWnd } from '#ui/bindings/YuYueRes';
import { CommonTip } from '#ui/common/CommonTip';
import { CAwardIcon } from '#ui/common/icons/CAwardIcon';
import { UIWindow } from '#ui/framework/UIWindow';

/**
 * Takes a phone number and the code for it, and lets the player claim the reward afterwards. The
 * state in YuYueData steers the window: Open allows the code to be submitted, Reserved allows the
 * claim. The number goes out when a code is asked for, while reserve sends only the code, though
 * it checks the number again. Two events redraw the window, and a third renews the waiting time on
 * the code button.
 */
const DIGITS = 11;
/** What is wrong with the number or the code. */
const NO_PHONE = 53820;
const WRONG_LENGTH = 53821;
const NO_CODE = 53822;
const NOT_DIGITS = 53859;
/** Text of the reward's button by the state of the reservation. */
const REWARD_TEXTS = [53824, 52918, CLAIMED] as const;

/**
 * Always a string, "0" when the login data has no game id.
 */
const gameId = (): string => String(ChannelMgr.it().userInfo.loginData['gameId'] ?? 0);

export class YuYueMainWnd extends UIWindow<UI_YuYueMainWnd> {
  static {
    this.register(UI_YuYueMainWnd, { closedBy: ['closeBtn'] });
  }

  override onInit(): void {
    const { view } = this;
    view.loadBg.url = 'yuYueBg_png';
    const award = reservationSettings()?.PhoneCode.Award ?? [];
    this.rowsOf(view.awardList, CAwardIcon, null, { amount: true })(award);
    this.captions({ yuYueBtn: 23003, noYuYueBtn: 53843 });
    // This button only carries a text; it gets no handler.
    view.noYuYueBtn.enabled = false;
    this.captions({
      desStr_1: 23004,
      desStr_2: 23005,
      curNum: 'reservation.phone',
      curCode: 'reservation.code',
    });
    this.refresh();
    // Gives the code button its title at once, without waiting for the first tick.
    this.countDown();
  }

  protected override regEvent(): void {
    const { view } = this;
    view.getBtn.onClick(() => YuYueMgr.it().C2SPhoneCodeAward(), this);
    view.getCodeBtn.onClick(this.askForCode, this);
    view.yuYueBtn.onClick(this.reserve, this);
    for (const change of [e.e66000, e.e66001] as const) this.listen(change, this.refresh);
    this.listen(e.e99999, this.countDown);
  }

  private refresh(): void {
    const login = YuYueData.it().getLoginData();
    // Before the login data is there, the window keeps the look it has.
    if (!login) return;
    const { view } = this;
    const isOpen = login.State === ReservationState.Open;
    view.isYuYue.selectedIndex = isOpen ? 1 : 0;
    // Once the state is no longer Open, one is added to the count: 500 is shown as 501.
    view.yuYueNum.text = LMgr.Targs(53823, login.AppointNum + (isOpen ? 0 : 1));
    // The state is the index into REWARD_TEXTS, so the texts must stay in the order of the states'
    // values.
    view.getBtn.title = LMgr.TN(REWARD_TEXTS[login.State]);
    view.getBtn.enabled = login.State === ReservationState.Reserved;
  }

  /** Every second. */
  private countDown(): void {
    // codeTime belongs to the class YuYueData and not to this window, so closing and opening it
    // doesn't restart the wait. With a codeTime of 1060 and a server time of 1000, 60 is shown.
    const left = YuYueData.codeTime - CGame.time.serverTime;
    this.view.getCodeBtn.title = left > 0 ? LMgr.Targs(53819, left) : LMgr.TN(53818);
  }

  /** Says what is missing; 0 when the number can be sent. */
  private faultOfPhone(): TextKey | 0 {
    const phone = this.view.curNum.text;
    if (!phone) return NO_PHONE;
    // Counts characters only; whether they are digits is tested in reserve.
    return phone.length === DIGITS ? 0 : WRONG_LENGTH;
  }

  private askForCode(): void {
    const fault = this.faultOfPhone();
    // A fault is told, but a tap during the wait does nothing, as the button already shows the
    // time left.
    if (fault) tell(fault);
    else if (YuYueData.codeTime <= CGame.time.serverTime)
      YuYueMgr.it().C2SGetPhoneCode(Number(this.view.curNum.text), gameId());
  }

  private reserve(): void {
    const { curNum, curCode } = this.view;
    const isNumber = /^\d+$/.test(curNum.text);
    // The first fault wins: the number's presence and length, then the missing code, then the
    // digits. Eleven letters without a code are thus answered with NO_CODE.
    const fault = this.faultOfPhone() || (!curCode.text && NO_CODE) || (!isNumber && NOT_DIGITS);
    if (fault) tell(fault);
    else if (YuYueData.it().getLoginData()?.State === ReservationState.Open)
      YuYueMgr.it().C2SSubPhoneCode(curCode.text, gameId());
  }
}

/**
 * Stands below the class that uses it, which works because it is first called on a tap, long after
 * the module has run.
 */
const tell = (text: TextKey): void => CommonTip.showNetErrorTip(LMgr.TN(text), () => {}, YuYueMainWnd);
