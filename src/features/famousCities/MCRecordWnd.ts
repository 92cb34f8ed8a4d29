// The chronicle of the alliance and its famous cities.
import { MingChenMgr } from '#data/famousCities/MingChenMgr';
import { e } from '#types/events';
import { UI_MCRecordWnd } from '#ui/bindings/UnionRes';
import { EmperorGiftRecordCell } from '#ui/common/rows/textRows';
import type { ShowRows } from '#ui/framework/Owner';
import { UIWindow } from '#ui/framework/UIWindow';
import { formatByLossData, formatBySplitData, type MCRecordData } from './history';

/**
 * One list serves both histories. Opening the window or changing the tab sends a query, and the
 * event that brings the records turns them into rows of time and text. The two kinds arrive by
 * separate events but end in the same `show`, so each filling replaces the previous one.
 */
const enum Tab {
  Lost = 0,
  HandedOut = 1,
}

export class MCRecordWnd extends UIWindow<UI_MCRecordWnd> {
  static {
    this.register(UI_MCRecordWnd, { title: 20808 });
  }

  private showRecords!: ShowRows<MCRecordData>;

  override onInit(): void {
    const { view } = this;
    this.captions({ tab_sxBtn: 23086, tab_fpBtn: 23087, noDataStr: 23088 });
    view.list.setVirtual();
    this.showRecords = this.rowsOf(view.list, EmperorGiftRecordCell, (row, { strTime, strDesc }) => {
      row.setTimeStr(strTime);
      row.setDesStr(strDesc);
    });
    // Starts on the notice for an empty list, until records arrive. `showRecords` must be assigned
    // by then.
    this.show([]);
    this.ask();
  }

  protected override regEvent(): void {
    this.listen(e.e32007, (losses) => this.show(losses.map(formatByLossData)));
    this.listen(e.e32008, (shares) => this.show(shares.map(formatBySplitData)));
    this.view.tabType.onChange(this.ask, this);
  }

  private ask(): void {
    // Any tab other than the first asks for what was handed out.
    if (this.view.tabType.selectedIndex === Tab.Lost) MingChenMgr.it().sendQueryLostHistory();
    else MingChenMgr.it().sendQueryRewardSplitHistory();
  }

  /**
   * The flag and the rows change together, so the notice and the list can't disagree.
   */
  private show(records: readonly MCRecordData[]): void {
    this.view.ShowList.isOn = records.length > 0;
    this.showRecords(records);
  }
}
