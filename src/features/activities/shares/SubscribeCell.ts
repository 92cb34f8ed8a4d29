// Gifts for who subscribes to reminders, and for who follows the game's account.
import { ChannelMgr } from '#core/channel/ChannelMgr';
import { platform } from '#core/channel/platform';
import { Global } from '#core/config/Global';
import { sharedPicture } from '#core/config/sharedPicture';
import { App } from '#core/hub/App';
import { CGame } from '#core/hub/CGame';
import { CLAIM, CLAIMED } from '#core/language/commonTexts';
import { LMgr } from '#core/language/LMgr';
import { register } from '#core/registry';
import { CommonUtils } from '#core/runtime/CommonUtils';
import { DateUtils } from '#core/time/DateUtils';
import { ActivityMgr } from '#data/activities/ActivityMgr';
import { ActivityTab } from '#types/activities';
import { UI_SubscribeCell } from '#ui/bindings/ActivityRes';
import { CommonTip, TipType } from '#ui/common/CommonTip';
import { numbered } from '#ui/common/controls/numbered';
import { CAwardIcon } from '#ui/common/icons/CAwardIcon';
import { UIComponent } from '#ui/framework/UIComponent';
import { fixedPage, viewOf } from '../hubPages';
import { accountName } from './account';

/**
 * Draws either of two gifts, one for reminders and one for following the account, as the `bond`
 * given at creation says. The pages at the end each make a cell with their own bond. `stateOf`
 * reads the player's flags anew whenever they are needed, for the drawing in `upData` and for the
 * tap in `act`. A tap moves one step along: first earn the gift, then claim it, then nothing more.
 */
const NO_END = 53805;
const ACCOUNT = 53864;
const ASK = 53810;
const ASK_TITLE = 53811;
const ASK_OK = 53812;

/** What earns the gift. */
export const enum Bond {
  Reminders = 0,
  Account = 1,
}

/**
 * `act` names the button only until the deed is done; `title` goes to the tabs registered below.
 */
const TEXTS = {
  [Bond.Reminders]: { title: 53808, what: 53803, act: 53806, sign: 'subscribeTitle_1_png' },
  [Bond.Account]: { title: 53809, what: 53804, act: 53807, sign: 'subscribeTitle_2_png' },
} as const;

/** Whether he has done it, and whether he has his gift. */
function stateOf(bond: Bond): readonly [isDone: boolean, isClaimed: boolean] {
  // A missing record or field counts as 0, so a player without data has neither done it nor
  // claimed it.
  const { Subscribe = 0, SubscribeGet = 0, Follow = 0, FollowGet = 0 } = App.P.getSub() ?? {};
  return bond === Bond.Reminders ? [Subscribe === 1, SubscribeGet === 1] : [Follow === 1, FollowGet === 1];
}

export class SubscribeCell extends UIComponent<UI_SubscribeCell> {
  static {
    register('SubscribeCell', this);
  }

  static readonly type_0 = Bond.Reminders;
  static readonly type_1 = Bond.Account;

  private bond = Bond.Reminders;
  private icons: readonly CAwardIcon[] = [];

  override onInit(bond: Bond): void {
    // Must be set before `upData` and `act` run, since both choose by it; until then the field
    // says `Reminders`.
    this.bond = bond;
    this.view.loadBg.url = 'subscribeBg_1_png';
    this.captions({ copyBtn: 53801 });
    // The view fixes how many icons there are, and `upData` later hides those without a gift.
    this.icons = numbered<UI_SubscribeCell['itemCell_0']>(this.view, 'itemCell_', 0).map((icon) =>
      this.own(CAwardIcon.on(icon, { amount: true, name: true })),
    );
  }

  protected override regEvent(): void {
    this.view.copyBtn.onClick(() => CommonUtils.it().copyText(accountName()), this);
    this.view.getBtn.onClick(this.act, this);
  }

  upData(): void {
    const { bond, view } = this;
    const { what, act, sign } = TEXTS[bond];
    const [isDone, isClaimed] = stateOf(bond);
    view.cellType.selectedIndex = bond;
    view.desStr.text = LMgr.TN(what);
    view.loadTitle.url = sign;
    view.copyStr.text = LMgr.Targs(ACCOUNT, accountName());
    const today = DateUtils.it().getChannelTime(CGame.time.serverTime);
    view.timeStr.text = `${today} – ${LMgr.TN(NO_END)}`;
    // Claimed goes before done, because who has claimed has also done it. Done but unclaimed shows
    // `CLAIM`, and neither shows the text of the deed.
    view.getBtn.title = LMgr.TN(isClaimed ? CLAIMED : isDone ? CLAIM : act);
    view.getBtn.grayed = isClaimed;
    // Sent without a tap, while drawing, when the channel says so but the player's data doesn't
    // yet show that he follows. Once `Follow` is 1 it is no longer sent.
    if (bond === Bond.Account && !isDone && ChannelMgr.it().getAttentionRequire())
      ActivityMgr.it().C2SFollow();
    const global = Global.it();
    const gifts = bond === Bond.Reminders ? global.getSubscribeItem() : global.getOfficialAccountsItem();
    // Goes by the icons, not by the gifts: with four icons and two gifts the last two are hidden,
    // and gifts beyond the icons aren't shown.
    for (const [i, icon] of this.icons.entries()) {
      const gift = gifts[i];
      icon.isVisible = gift !== undefined;
      if (gift) icon.setData(gift);
    }
  }

  private act(): void {
    const [isDone, isClaimed] = stateOf(this.bond);
    const manager = ActivityMgr.it();
    // A gray button can still be tapped, so a claimed gift is stopped here.
    if (isClaimed) return;
    if (isDone) {
      if (this.bond === Bond.Reminders) manager.C2SSubscribeGet();
      else manager.C2SFollowGet();
    } else if (this.bond === Bond.Reminders)
      CommonTip.showTip({
        text: LMgr.Targs(ASK, accountName()),
        title: LMgr.TN(ASK_TITLE),
        okName: LMgr.TN(ASK_OK),
        type: TipType.TIP_TYPE_2,
        // The subscription is sent only after the player agrees; otherwise his state stays as it
        // was and he can tap again.
        onOk: () => manager.C2SSubscribe(),
      });
    else if (ChannelMgr.it().isWxGameAc()) {
      const picture = sharedPicture('subscribeBg_2.png');
      // The picture is both the whole list and the one to open at. The result isn't waited for.
      void platform.reviewImag({ urls: [picture], curUrl: picture });
    }
  }
}

fixedPage(ActivityTab.Subscribe, {
  title: TEXTS[Bond.Reminders].title,
  // Index 1 is `isClaimed`, so the page stays open while the gift waits to be claimed and closes
  // once it is taken.
  isOpen: () => ChannelMgr.it().getSubscribeState() && !stateOf(Bond.Reminders)[1],
  make: () => SubscribeCell.on(viewOf(UI_SubscribeCell), Bond.Reminders),
});

fixedPage(ActivityTab.GZH, {
  title: TEXTS[Bond.Account].title,
  // Follows the same rule as the reminders, with a channel test of its own.
  isOpen: () => ChannelMgr.it().getAttentionGZHState() && !stateOf(Bond.Account)[1],
  make: () => SubscribeCell.on(viewOf(UI_SubscribeCell), Bond.Account),
});
