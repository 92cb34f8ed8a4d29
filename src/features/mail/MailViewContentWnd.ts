// A mail that somebody has shared: it can be read, no more.
import { LMgr } from '#core/language/LMgr';
import type { MailInfoData } from '#data/mail/MailInfoData';
import { UI_MailViewContentWnd } from '#ui/bindings/MailRes';
import type { TextKey } from '#ui/bindings/texts';
import { UIWindow } from '#ui/framework/UIWindow';
import { MailPage, MailPages, pageOf } from './MailPages';

const LETTER = 20500;
/**
 * By the page that is really shown, after `INSTEAD` has been applied. Kinds without an entry are
 * titled as letters.
 */
const TITLES: { readonly [Page in MailPage]?: TextKey } = {
  [MailPage.Fight]: 20584,
  [MailPage.Dragon]: 20584,
  [MailPage.Scouting]: 20586,
  [MailPage.Gathering]: 20585,
};

/** Buildings look like any other place that was scouted, and captures like letters. */
const INSTEAD: { readonly [Page in MailPage]?: MailPage } = {
  [MailPage.Building]: MailPage.Scouting,
  [MailPage.Capture]: MailPage.Text,
};

/**
 * Draws the mail object it is given and never asks the store, since a shared mail needn't be among
 * the player's own. It has no handlers for buttons or events.
 */
export class MailViewContentWnd extends UIWindow<UI_MailViewContentWnd> {
  static {
    this.register(UI_MailViewContentWnd, { coversMap: true });
  }

  private pages!: MailPages;

  override onInit(mail: MailInfoData): void {
    this.pages = this.own(new MailPages(this.view));
    this.captions({ txtDesc: 23399 });
    this.showMail(mail);
  }

  protected override onOpenedAgain(mail: MailInfoData): void {
    this.showMail(mail);
  }

  private showMail(mail: MailInfoData): void {
    // A report with nothing to show falls back to Text. The replacement comes before the title:
    // Building becomes Scouting and gets 20586, Capture becomes Text and gets 20500.
    const own = pageOf(mail) ?? MailPage.Text;
    const page = INSTEAD[own] ?? own;
    this.frame.setTitle(LMgr.TN(TITLES[page] ?? LETTER));
    this.pages.show(page, mail);
  }
}
