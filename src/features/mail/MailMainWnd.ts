// The player's mails by folder: new ones first, then gifts that wait, then the latest.
import { App } from '#core/hub/App';
import { CGame } from '#core/hub/CGame';
import { LMgr } from '#core/language/LMgr';
import type { MailInfoData } from '#data/mail/MailInfoData';
import { MailMgr } from '#data/mail/MailMgr';
import { Reminder } from '#data/sharing/MinGameRemindData';
import { offerReminder } from '#data/sharing/offerReminder';
import { MailFlag } from '#protocol/index';
import { e } from '#types/events';
import { type UI_MailListCell, UI_MailMainWnd } from '#ui/bindings/MailRes';
import { CommonTip, TipType } from '#ui/common/CommonTip';
import { TabButton } from '#ui/common/controls/TabButton';
import type { ShowRows } from '#ui/framework/Owner';
import { UIComponent } from '#ui/framework/UIComponent';
import { UIWindow } from '#ui/framework/UIWindow';

const ASK_DELETE = 20501;
const EMPTY = 23406;
/** By folder. */
const TABS = [23402, 23400, 23401, 23403] as const;

/** Pages of `IconModel`. */
const enum Sign {
  /**
   * These are page numbers of the controller, so they can't be reordered on their own.
   */
  Read = 0,
  New = 1,
  Gift = 2,
}

/**
 * Shows what the store has and draws it all again whenever the list event comes or another tab is
 * chosen. The chosen folder isn't kept in a field: `PageIndex` holds it.
 */
export class MailMainWnd extends UIWindow<UI_MailMainWnd> {
  static {
    this.register(UI_MailMainWnd, { title: 20500, coversMap: true });
  }

  private tabs: TabButton[] = [];
  /**
   * In the order of the rows, since `openMail` finds the mail by the index of its row.
   */
  private mails: MailInfoData[] = [];
  private showMails!: ShowRows<MailInfoData>;

  override onInit(): void {
    const { btnPage1, btnPage2, btnPage3, btnPage4, lstMails, PageIndex } = this.view;
    // The order matters: a button's index is used as its folder, for its name in `TABS` and for
    // its red point.
    this.tabs = [btnPage1, btnPage2, btnPage3, btnPage4].map((button) => this.own(TabButton.on(button)));
    for (const [folder, tab] of this.tabs.entries()) tab.setTabName(LMgr.TN(TABS[folder]), false);
    this.captions({ noMail: EMPTY });
    lstMails.setVirtual();
    this.showMails = this.rowsOf(lstMails, MailListCell);
    // Has to come before `refresh`, which reads the folder from this controller.
    PageIndex.selectedIndex = MailFlag.Battle;
    this.refresh();
    // The window is already filled from the store; when the list event follows, `refresh` runs
    // again.
    MailMgr.it().sendQueryMailList();
  }

  protected override regEvent(): void {
    const { PageIndex, lstMails, delAllBtn, readAllBtn } = this.view;
    this.listen(e.e13001, this.refresh);
    PageIndex.onChange(this.refresh, this);
    lstMails.onRowClick((_, index) => this.openMail(index), this);
    delAllBtn.onClick(this.onDeleteAll, this);
    readAllBtn.onClick(() => MailMgr.it().sendGetMailGiftOneKey(this.folder), this);
  }

  private get folder(): MailFlag {
    return this.view.PageIndex.selectedIndex;
  }

  /**
   * Only the chosen folder is listed, but the red points of all tabs are set, because a change can
   * concern a folder that isn't open.
   */
  private refresh(): void {
    const store = App.P.getMailData();
    this.mails = store.listed(this.folder);
    const hasMails = this.mails.length > 0;
    this.view.HasMails.isOn = hasMails;
    this.frame.setWhiteBgVisible(hasMails);
    this.showMails(this.mails);
    for (const [folder, tab] of this.tabs.entries()) tab.setHideRed(store.getMailRedFlagByType(folder));
  }

  private openMail(index: number): void {
    const mail = this.mails[index];
    // Opening a row among the battle reports also offers the reminder, before the mail is shown.
    if (this.folder === MailFlag.Battle) offerReminder(Reminder.Battles);
    // The folder goes along so that the arrows of the next window lead through the same list.
    if (mail) CGame.ui.showPanel('MailContentWnd', this.folder, mail.mailId);
  }

  private onDeleteAll(): void {
    // Nothing is sent until the player confirms.
    const onOk = () => MailMgr.it().sendDeleteMailByFlag(this.folder);
    CommonTip.showTip({ text: LMgr.TN(ASK_DELETE), type: TipType.TIP_TYPE_2, onOk });
  }
}

class MailListCell extends UIComponent<UI_MailListCell> {
  show(mail: MailInfoData): void {
    const { txtTitle, txtTime, MailType, IconModel } = this.view;
    txtTitle.text = mail.strTitle;
    txtTime.text = CGame.time.formatDataString(mail.sendTime);
    MailType.isOn = mail.IsNewMail() || mail.HasGift();
    // A gift outweighs newness: a mail that is new and holds a gift gets the sign of the gift.
    // `MailType` above is on for either of the two.
    IconModel.selectedIndex = mail.HasGift() ? Sign.Gift : mail.IsNewMail() ? Sign.New : Sign.Read;
  }
}
