// A mail that somebody has shared: it can be read, no more.
import { LMgr } from '#core/language/LMgr';
import { register } from '#core/registry';
import type { MailInfoData } from '#data/mail/MailInfoData';
import { UI_MailViewContentWnd } from '#ui/bindings/MailRes';
import type { TextKey } from '#ui/bindings/texts';
import { CommonFullScreenWnd } from '#ui/common/CommonFullScreenWnd';
import { UIWindow } from '#ui/framework/UIWindow';
import { MailPage, MailPages, pageOf } from './MailPages';

declare module '#ui/framework/UIWindow' {
  interface Windows {
    MailViewContentWnd: MailViewContentWnd;
  }
}

const LETTER = 20500;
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

export class MailViewContentWnd extends UIWindow<UI_MailViewContentWnd> {
  static {
    register('MailViewContentWnd', this);
  }

  private frame!: CommonFullScreenWnd;
  private pages!: MailPages;

  constructor() {
    super(UI_MailViewContentWnd);
  }

  override onInit(mail: MailInfoData): void {
    this.frame = this.own(CommonFullScreenWnd.on(this.view.comPanel, '', this));
    this.pages = this.own(new MailPages(this.view));
    this.captions({ txtDesc: 23399 });
    this.showMail(mail);
  }

  override reShow(args?: readonly unknown[]): void {
    if (args?.[0]) this.showMail(args[0] as MailInfoData);
  }

  private showMail(mail: MailInfoData): void {
    const own = pageOf(mail) ?? MailPage.Text;
    const page = INSTEAD[own] ?? own;
    this.frame.setTitle(LMgr.TN(TITLES[page] ?? LETTER));
    this.pages.show(page, mail);
  }
}
