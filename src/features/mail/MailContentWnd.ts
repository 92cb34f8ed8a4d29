// One mail of a folder, and what can be done with it. Arrows lead to its neighbours.
import { App } from '#core/hub/App';
import { CLAIMED } from '#core/language/commonTexts';
import { LMgr } from '#core/language/LMgr';
import type { MailInfoData } from '#data/mail/MailInfoData';
import { MailMgr } from '#data/mail/MailMgr';
import { tell } from '#data/tell';
import { MailFlag } from '#protocol/index';
import { e } from '#types/events';
import { UI_MailContentWnd } from '#ui/bindings/MailRes';
import { UIWindow } from '#ui/framework/UIWindow';
import { MailPage, MailPages, pageOf } from './MailPages';
import { NOTHING_SEEN, shareReport } from './shareReport';

/**
 * Ids of texts: this one goes through LMgr.TN onto the claim button, the next one goes to `tell`
 * when a mail can't be deleted yet.
 */
const CLAIM = 20449;
const HOLDS_SOMETHING = 20450;
/** The shown mail isn't in the folder. */
const NOWHERE = -1;

/** Pages of `SaveModel`. */
const enum Saving {
  /**
   * Written to `selectedIndex` as they are, so the numbers have to match the pages of the
   * controller.
   */
  Possible = 1,
  Done = 2,
}

/**
 * Holds only the id of the shown mail and looks the mail up in the store each time, so an event or
 * a click works with what the store has at that moment. `ids` and `position` belong together:
 * `position` is the index from which the arrows count and from which the next mail is taken when
 * the shown one disappears.
 */
export class MailContentWnd extends UIWindow<UI_MailContentWnd> {
  static {
    this.register(UI_MailContentWnd, { title: 20500, coversMap: true });
  }

  private folder: MailFlag = MailFlag.SYS;
  /** In the order of the list. */
  private ids: readonly string[] = [];
  private mailId = '';
  private position = NOWHERE;
  private pages!: MailPages;

  /**
   * Runs once and makes the pages; `onOpenedAgain` keeps these and only changes the mail. Both end
   * in `open`.
   */
  override onInit(folder: MailFlag = MailFlag.SYS, mailId = ''): void {
    const { view } = this;
    this.pages = this.own(new MailPages(view));
    this.captions({
      btnSave: 23407,
      btnDelete: 23408,
      btnGetAward: 23409,
      btnShare: 23410,
      btnUnSave: 23411,
      btnReport: 23412,
      txtDescInfo: 23399,
    });
    view.btnUnSave.enabled = false;
    view.btnReport.visible = false;
    this.open(folder, mailId);
  }

  protected override onOpenedAgain(folder: MailFlag = MailFlag.SYS, mailId = ''): void {
    this.open(folder, mailId);
  }

  /**
   * `folder` has to be set before `idsNow` reads it, and `ids` before the position is looked up in
   * them. Here the order is taken afresh from the store, unlike in `onListChanged`.
   */
  private open(folder: MailFlag, mailId: string): void {
    this.folder = folder;
    this.ids = this.idsNow();
    this.mailId = mailId;
    this.position = this.ids.indexOf(mailId);
    this.showMail();
  }

  protected override regEvent(): void {
    const { btnPrev, btnNext, btnSave, btnDelete, btnGetAward, btnShare, btnReport } = this.view;
    this.listen(e.e13001, this.onListChanged);
    // Events that name a mail count only if it's the shown one. This one draws it again, which is
    // how a mail whose content was missing gets onto its page.
    this.listen(e.e13004, ([id]) => id === this.mailId && this.showMail());
    this.listen(e.e13003, () => this.mail && this.showClaim(this.mail));
    // After either of these events the window hides if its own mail was meant.
    for (const event of [e.e13005, e.e13002] as const)
      this.listen(event, ([id]) => id === this.mailId && this.hiddenSelf());
    this.listen(e.e13006, () => {
      btnReport.visible = true;
    });
    btnPrev.onClick(() => this.step(-1), this);
    btnNext.onClick(() => this.step(1), this);
    // Looks the mail up when the button is clicked, not when it is bound, and does nothing if the
    // store no longer has it.
    const on = (act: (mail: MailInfoData) => unknown) => () => this.mail && act(this.mail);
    btnSave.onClick(
      on(({ mailId }) => MailMgr.it().sendSaveMail(mailId)),
      this,
    );
    btnDelete.onClick(on(deleteMail), this);
    btnGetAward.onClick(
      on(({ mailId }) => MailMgr.it().sendGetMailGift(mailId)),
      this,
    );
    btnShare.onClick(on(shareReport), this);
    btnReport.onClick(
      on(({ reportLogID }) => MailMgr.it().sendPlayReport(reportLogID)),
      this,
    );
  }

  private get store() {
    return App.P.getMailData();
  }

  private get mail(): MailInfoData | null {
    return this.store.getMailByID(this.mailId);
  }

  // ---- which one -----------------------------------------------------------------------------------------------------

  /** Round and round. */
  private step(by: 1 | -1): void {
    const { length } = this.ids;
    if (length === 0) return;
    // From nowhere, forward gives (-1 + 1 + 3) % 3 = 0 with three mails, the first one. Backward
    // would give 1, so it counts from 0 instead: (0 - 1 + 3) % 3 = 2, the last one. Adding
    // `length` keeps the remainder from being negative.
    const from = this.position === NOWHERE && by < 0 ? 0 : this.position;
    this.position = (from + by + length) % length;
    this.mailId = this.ids[this.position] ?? '';
    this.showMail();
  }

  private idsNow(): string[] {
    return this.store.listed(this.folder).map(({ mailId }) => mailId);
  }

  /** What he reads sinks in the list, but the arrows lead on as the list stood when he came. */
  private onListChanged(): void {
    const [before, now] = [new Set(this.ids), new Set(this.idsNow())];
    // Newcomers go to the front, those that are gone drop out, and the rest keep their old order.
    // With a, b, c before and d, c, a now, the result is d, a, c.
    this.ids = [...[...now].filter((id) => !before.has(id)), ...this.ids.filter((id) => now.has(id))];
    // If the shown mail is gone, the position stays. When b leaves a, b, c, index 1 then points to
    // c, and `showMail` takes that one.
    if (this.ids.includes(this.mailId)) this.position = this.ids.indexOf(this.mailId);
    this.showMail();
  }

  /** What is in it is asked for when it's first opened. One that is gone gives way to the next. */
  private showMail(): void {
    const { mail } = this;
    if (mail?.HasMailInfo) this.drawMail(mail);
    else if (mail) {
      // Shows the empty page until the content is there, so that the previous mail isn't taken for
      // this one.
      this.view.MailType.selectedIndex = MailPage.None;
      MailMgr.it().sendQueryMailInfo(mail.mailId);
    } else if (this.ids.length > 0) {
      this.mailId = this.ids[this.position] ?? this.ids[0] ?? '';
      this.showMail();
    }
  }

  // ---- what it shows -------------------------------------------------------------------------------------------------

  private drawMail(mail: MailInfoData): void {
    const { view } = this;
    view.txtCount.text = `${this.position + 1}/${this.ids.length}`;
    view.SaveModel.selectedIndex = mail.bigType === MailFlag.Save ? Saving.Done : Saving.Possible;
    const page = pageOf(mail);
    if (page === null) return;
    view.btnReport.visible = false;
    // Sharing is withheld only from a scouting report that saw nothing.
    view.btnShare.visible = page !== MailPage.Scouting || mail.viewData?.Sta !== NOTHING_SEEN;
    this.pages.show(page, mail);
    if (page === MailPage.Text) this.showClaim(mail);
  }

  /**
   * `giftNum` decides whether there is a button at all, `HasGift` whether it can be pressed. A
   * mail whose gift has been taken keeps a grey button that says so.
   */
  private showClaim(mail: MailInfoData): void {
    const { btnGetAward } = this.view;
    btnGetAward.visible = mail.giftNum > 0;
    btnGetAward.enabled = mail.HasGift();
    btnGetAward.grayed = !mail.HasGift();
    btnGetAward.title = LMgr.TN(mail.HasGift() ? CLAIM : CLAIMED);
  }
}

/**
 * A mail with a waiting gift is refused with a message, and nothing is sent.
 */
function deleteMail(mail: MailInfoData): void {
  if (mail.HasGift()) tell(HOLDS_SOMETHING);
  else MailMgr.it().sendDeleteMail(mail.bigType, mail.mailId);
}
