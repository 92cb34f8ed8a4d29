// The divine beasts: a carousel of all; the one in the middle is hatched, fed or shown in the city.
import { App } from '#core/hub/App';
import { CGame } from '#core/hub/CGame';
import { LMgr } from '#core/language/LMgr';
import { csvMgr } from '#core/tables/csvMgr';
import type { Row } from '#core/tables/Tables';
import { GodBeastMgr } from '#data/beasts/GodBeastMgr';
import { e } from '#types/events';
import { UI_GodBeastMainWnd } from '#ui/bindings/GodBeastRes';
import { ComGodBeastIcon } from '#ui/common/icons/ComGodBeastIcon';
import type { ShowRows } from '#ui/framework/Owner';
import { UIWindow } from '#ui/framework/UIWindow';
import { BeastView } from './BeastView';

/**
 * Shows the divine beasts in a looping carousel and offers what can be done with the one in the
 * middle. The selected index into rows is the shared state: turnTo only starts a scroll, and
 * choose takes over the new index once the scroll has ended, then calls refresh. The refresh
 * redraws the list, the details and the page of Model, which countDown then reads to know whether
 * an egg is being hatched. Buttons that act on a beast are ignored between turnTo and choose,
 * while the paging buttons still work.
 */
const HATCH = 54757;
const AT_ONCE = 20108;
const FEED = 20984;
const SHOW = 'beast.show';
const SHOWN = 'beast.shown';
const GIFTS = 54765;
const HATCHING = 54203;
const MINUTE = 60;
/** Beasts beside the middle are smaller. */
const SMALL = 0.8;
const CHOSEN = 0.95;

/** Pages of `Model`. */
const enum Beast {
  Egg = 0,
  Hatched = 1,
  Shown = 2,
  Full = 3,
  FullShown = 4,
  Hatching = 5,
}

export class GodBeastMainWnd extends UIWindow<UI_GodBeastMainWnd> {
  static {
    this.register(UI_GodBeastMainWnd, { title: 20982, coversMap: true });
  }

  /**
   * Its order is the order of the carousel, and selected is an index into it, not a beast's id.
   */
  private readonly rows: readonly Row<'GodBeast'>[] = csvMgr.getCsvDataArray('GodBeast') ?? [];
  private showRows!: ShowRows<Row<'GodBeast'>>;
  private selected = 0;
  private beast!: BeastView;
  /** Until the carousel has come to rest, nobody knows whom a button means. */
  private isTurning = false;

  override onInit(): void {
    const { view } = this;
    this.frame.setExtendBackgroundVisible(true);
    this.frame.setExtendBackground('bgHeroInfo_4_png');
    this.beast = this.own(new BeastView(view));
    this.captions({ btnHatch: HATCH, btnFast: AT_ONCE, btnRaise: FEED, desStr_0: GIFTS, desStr_1: HATCHING });
    view.lstBeast.setVirtual(true);
    view.lstBeast.snapToRows();
    this.showRows = this.rowsOf(view.lstBeast, ComGodBeastIcon, this.drawIcon);
    // Gives -1 when no beast of the table is on show; the maximum below turns that into the first
    // row.
    const shown = this.rows.findIndex(({ Id }) => Id === App.P.getGodBeastData().viewId);
    this.selected = Math.max(0, shown);
  }

  protected override regEvent(): void {
    const { view } = this;
    // Wraps a tap so that it is dropped during a turn, when selected still names the beast that is
    // leaving the middle.
    const onTap = (button: { onClick: typeof view.onClick }, act: () => unknown): void =>
      button.onClick(() => !this.isTurning && act(), this);
    for (const button of [view.btnHatch, view.btnFast])
      onTap(button, () => CGame.ui.showPanel('GodBeastUnlockPanel', this.row));
    onTap(view.btnRaise, () => CGame.ui.showPanel('GodBeastRaiseWnd', this.beastId));
    onTap(view.btnView, () => GodBeastMgr.it().sendGodBeastView(this.beastId));
    view.btnPrevPage.onClick(() => this.turnTo(this.selected - 1), this);
    view.btnNextPage.onClick(() => this.turnTo(this.selected + 1), this);
    view.lstBeast.onRowClick((_, index) => this.turnTo(index), this);
    view.lstBeast.scrollPane?.onScroll(this.scaleIcons, this);
    view.lstBeast.scrollPane?.onScrollEnd(this.choose, this);
    for (const changed of [e.e29001, e.e29003, e.e29004] as const) this.listen(changed, this.refresh);
    this.listen(e.e99999, this.countDown);
  }

  protected override onShowDone(): void {
    super.onShowDone();
    this.refresh();
    // Without animation isTurning stays false, so the buttons work from the start and don't depend
    // on a scroll end.
    this.turnTo(this.selected, false);
  }

  protected override onTopAgain(): void {
    this.refresh();
  }

  private get row(): Row<'GodBeast'> {
    return this.rows[this.selected] as Row<'GodBeast'>;
  }

  private get beastId(): number {
    return this.row.Id;
  }

  // ---- the carousel --------------------------------------------------------------------------------------------------

  /** Brings a beast to the middle, which is the second place in view. */
  private turnTo(index: number, animated = true): void {
    // The row before the wanted one has to come first in view, and the length is added to keep the
    // remainder from going negative. With 5 beasts, index 0 scrolls to row 4, which puts row 0 in
    // the middle. The paging buttons may pass -1 or 5: -1 scrolls to row 3 with 4 in the middle,
    // and 5 scrolls to row 4 with 0 in the middle.
    const { length } = this.rows;
    this.isTurning = animated && index !== this.selected;
    this.view.lstBeast.scrollToRow((index - 1 + length) % length, animated);
  }

  private choose(): void {
    // Cleared before the comparison below, so the buttons come back even if the list settles on
    // the same beast.
    this.isTurning = false;
    // The reverse of turnTo: with 5 beasts and row 4 first in view, (4 + 1) % 5 makes row 0 the
    // chosen one.
    const middle = (this.view.lstBeast.firstRowInView + 1) % this.rows.length;
    if (middle === this.selected) return;
    this.selected = middle;
    this.refresh();
  }

  private drawIcon(icon: ComGodBeastIcon, { Id }: Row<'GodBeast'>): void {
    const id = Id;
    const store = App.P.getGodBeastData();
    // The pivot is the centre, so scaleIcons shrinks an icon around its own middle.
    icon.view.setPivot(0.5, 0.5);
    icon.setData(id, store.getGodBeastUnlockedFlag(id));
    App.U.setGObjectRedFlag(icon.view, store.IsHasRedFlag(id));
  }

  private scaleIcons(): void {
    const { lstBeast } = this.view;
    const middle = (lstBeast.scrollPane?.posX ?? 0) + lstBeast.width / 2;
    for (const icon of lstBeast.builtRows()) {
      // Distance between the two centres in icon widths, capped at 1 so that icons further out
      // don't shrink below SMALL. An icon 100 wide whose centre is 50 away gets 0.5 and a scale of
      // 0.9. CHOSEN is reached within about a quarter of a width.
      const distance = Math.min(1, Math.abs(middle - icon.x - icon.width / 2) / icon.width);
      const scale = 1 - (1 - SMALL) * distance;
      icon.setScale(scale, scale);
      icon.IsSelected.isOn = scale >= CHOSEN;
    }
  }

  // ---- the chosen one ------------------------------------------------------------------------------------------------

  private refresh(): void {
    const { view, beastId: id } = this;
    const store = App.P.getGodBeastData();
    this.showRows(this.rows);
    this.scaleIcons();
    this.beast.present(this.row, store.getData(id), store.getGodBeastUnlockedFlag(id));
    // Set before countDown runs at the end, because countDown does nothing unless this page is
    // Hatching.
    view.Model.selectedIndex = this.model;
    view.btnView.title = store.viewId === id ? LMgr.TN(SHOWN) : LMgr.TN(SHOW);
    view.btnView.enabled = store.viewId !== id;
    App.U.setGObjectRedFlag(view.btnRaise, store.IsHasRedFlag(id));
    this.countDown();
  }

  private get model(): Beast {
    const store = App.P.getGodBeastData();
    const { beastId: id } = this;
    // The order of tests matters: no record means an egg, a record that isn't unlocked means
    // hatching, and the highest level is asked before the plain pages because it has two pages of
    // its own.
    if (!store.getData(id)) return Beast.Egg;
    if (!store.getGodBeastUnlockedFlag(id)) return Beast.Hatching;
    const isShown = store.viewId === id;
    if (store.getGodBeastIsMaxLevel(id)) return isShown ? Beast.FullShown : Beast.Full;
    return isShown ? Beast.Shown : Beast.Hatched;
  }

  /** Every second while an egg is being hatched. */
  private countDown(): void {
    const { barTime, Model } = this.view;
    const beast = App.P.getGodBeastData().getData(this.beastId);
    if (!beast || Model.selectedIndex !== Beast.Hatching) return;
    const left = CGame.time.getLastSec(beast.Time);
    // The table holds minutes and the clock seconds: a HatchTime of 30 gives a maximum of 1800,
    // and with 600 seconds left the bar stands at 1200.
    barTime.max = MINUTE * this.row.HatchTime;
    barTime.value = barTime.max - left;
    barTime.titleStr.text = CGame.time.formatSec(left);
    if (left === 0) this.refresh();
  }
}
