// The pages that show a mail, one for each kind. They are made when the first mail of their kind opens.
import type { MailInfoData } from '#data/mail/MailInfoData';
import type { Component } from '#kit/index';
import { MailType, MapObjType } from '#protocol/index';
import type { UI_MailContentWnd, UI_MailViewContentWnd } from '#ui/bindings/MailRes';
import { UIBase } from '#ui/framework/UIBase';
import { MailGangBuildViewInfo } from './reports/MailGangBuildViewInfo';
import { MailPageCaptureInfo } from './reports/MailPageCaptureInfo';
import { MailPageCollect } from './reports/MailPageCollect';
import { MailPageDragonComing } from './reports/MailPageDragonComing';
import { MailPageFight } from './reports/MailPageFight';
import { MailPageInfo } from './reports/MailPageInfo';
import { MailPageView } from './reports/MailPageView';

/** Pages of the controller `MailType`. */
export const enum MailPage {
  /**
   * Written straight to `selectedIndex`, so each number has to be that of its page in both
   * windows.
   */
  None = 0,
  Text = 1,
  Fight = 2,
  Scouting = 3,
  Gathering = 4,
  Dragon = 5,
  Building = 6,
  Capture = 7,
}

/**
 * Two windows share these pages. Both views have to offer the components that `MAKE` takes by
 * name.
 */
type View = UI_MailContentWnd | UI_MailViewContentWnd;

interface Page {
  readonly view: Component;
  setData(mail: MailInfoData): void;
  onDestroy(): void;
}

/**
 * Being a full record, it makes the compiler ask for an entry when a kind is added to `MailPage`.
 * Null means that the controller's page is enough and no object is made.
 */
const MAKE: Readonly<Record<MailPage, ((view: View) => Page) | null>> = {
  [MailPage.None]: null,
  [MailPage.Text]: (view) => MailPageInfo.on(view.comTextMailInfo),
  [MailPage.Fight]: (view) => MailPageFight.on(view.comFightMailInfo),
  [MailPage.Scouting]: (view) => MailPageView.on(view.comViewInfo),
  [MailPage.Gathering]: (view) => MailPageCollect.on(view.comCollectInfo),
  [MailPage.Dragon]: (view) => MailPageDragonComing.on(view.comWorldBossInfo),
  [MailPage.Building]: (view) => MailGangBuildViewInfo.on(view.comGangBuildView),
  [MailPage.Capture]: (view) => MailPageCaptureInfo.on(view.comOccupyView),
};

/**
 * `undefined` is allowed in the type so that `includes` accepts a report without a `Type`.
 */
const BUILDINGS: readonly (MapObjType | undefined)[] = [MapObjType.GangLand, MapObjType.GangPagoda];

/** Null where a report has nothing to show. */
export function pageOf({ subType, dragonInfo, viewData, exType }: MailInfoData): MailPage | null {
  // A scouted GangLand is a Building only if the report also has a `Gang`; without one it is
  // Scouting. Every subtype that isn't named here is read as Text.
  switch (subType) {
    case MailType.Battle:
      return dragonInfo ? MailPage.Dragon : MailPage.Fight;
    case MailType.Look:
      if (!viewData) return null;
      return viewData.Gang && BUILDINGS.includes(viewData.Type) ? MailPage.Building : MailPage.Scouting;
    case MailType.Collect:
      return MailPage.Gathering;
    case MailType.Capture:
      return exType > 0 ? MailPage.Capture : null;
    default:
      return MailPage.Text;
  }
}

/**
 * Keeps one page object for each kind and fills it again for later mails, so going back and forth
 * with the arrows makes nothing new.
 */
export class MailPages extends UIBase {
  private readonly pages = new Map<MailPage, Page>();
  /**
   * Id of the mail drawn last, whatever its kind. It tells a redraw from a change of mail.
   */
  private shown = '';

  constructor(private readonly view: View) {
    super();
  }

  show(kind: MailPage, mail: MailInfoData): void {
    // The controller turns even for a kind without a page object; then the method ends and `shown`
    // stays as it was.
    this.view.MailType.selectedIndex = kind;
    let page = this.pages.get(kind);
    if (!page) {
      page = MAKE[kind]?.(this.view);
      if (!page) return;
      this.pages.set(kind, this.own(page));
    }
    page.setData(mail);
    // Whoever reads goes on where he is, whatever else comes.
    if (mail.mailId !== this.shown) this.scrollUp(page);
    this.shown = mail.mailId;
  }

  /** A letter scrolls inside its frame. */
  private scrollUp({ view }: Page): void {
    // Both the page itself and the inside of the letter go to the top, whichever kind is shown.
    // Either may have no scroll pane.
    for (const { scrollPane } of [view, this.view.comTextMailInfo.comInfo]) scrollPane?.setPos(0, 0);
  }

  override onDestroy(): void {
    this.giveBack();
    super.onDestroy();
  }
}
