// The workshop: moulds, pieces of equipment, and stones for them.
import { LMgr } from '#core/language/LMgr';
import { EquipData } from '#data/equipment/EquipData';
import { tell } from '#data/tell';
import { e } from '#types/events';
import { UI_EquipMainWnd } from '#ui/bindings/EquipRes';
import { TabButton } from '#ui/common/controls/TabButton';
import { UIWindow } from '#ui/framework/UIWindow';
import { EquipMainArtifacePage } from './EquipMainArtifacePage';
import { EquipMainMouldPage } from './EquipMainMouldPage';
import { EquipMainStonePage } from './EquipMainStonePage';

/**
 * Holds three pages behind tabs and keeps the field page in step with the PageIndex controller. A
 * click on a tab or a jump event moves the controller, whose change handler calls open; that
 * either accepts the new page or puts the old index back. Refreshing reaches just the page in
 * view, which is why open refreshes as well.
 */
const TABS = [21425, 21426, 21427] as const;
const STONES_LOCKED = 21614;

const enum Page {
  Moulds = 0,
  Pieces = 1,
  Stones = 2,
}
/** What `e37017` says, by page. */
const JUMPS = { 1: Page.Moulds, 2: Page.Stones } as const;

const isOpen = (page: Page): boolean => page !== Page.Stones || EquipData.it().isUnlockStone;

export class EquipMainWnd extends UIWindow<UI_EquipMainWnd> {
  static {
    this.register(UI_EquipMainWnd, { title: 21445 });
  }

  private page: Page = Page.Moulds;
  private pages: readonly { syncView(): void }[] = [];

  override onInit(page: number = Page.Moulds): void {
    const { view } = this;
    for (const [i, tab] of [view.tButton1, view.tButton2, view.tButton3].entries())
      this.own(TabButton.on(tab)).setTabName(LMgr.TN(TABS[i]), false);
    this.pages = [
      this.own(EquipMainMouldPage.on(view.mouldPage)),
      this.own(EquipMainArtifacePage.on(view.artifactPage)),
      this.own(EquipMainStonePage.on(view.stonePage)),
    ];
    // Indexes outside the three pages, such as 5, and stones still locked fall back to the moulds.
    this.page = page in this.pages && isOpen(page) ? page : Page.Moulds;
    view.PageIndex.selectedIndex = this.page;
  }

  protected override regEvent(): void {
    const { PageIndex } = this.view;
    PageIndex.onChange(() => this.open(PageIndex.selectedIndex), this);
    this.listen(e.e37017, (jump) => {
      // Just the index moves here. The change handler then passes it to open, so a jump can't get
      // round the lock on stones.
      PageIndex.selectedIndex = JUMPS[jump];
    });
    this.listen(e.e23001, this.refresh);
    this.listen(e.e23002, this.refresh);
  }

  protected override onShowDone(): void {
    super.onShowDone();
    this.refresh();
  }

  /** Stones have to be learned first: the page stays. */
  private open(page: Page): void {
    // Also covers the index being put back to the page already open, as done below.
    if (page === this.page) return;
    if (!isOpen(page)) {
      // The controller has already moved to the locked tab, so it has to be set back to match
      // page.
      this.view.PageIndex.selectedIndex = this.page;
      tell(STONES_LOCKED);
      return;
    }
    this.page = page;
    this.refresh();
  }

  private refresh(): void {
    this.pages[this.page]?.syncView();
  }
}
