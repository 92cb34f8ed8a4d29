// The city's research as a tree.
import { register } from '#core/registry';
import { csvMgr } from '#core/tables/csvMgr';
import { e } from '#types/events';
import type { UI_CollegeCell, UI_SubCollegeList } from '#ui/bindings/CollegeRes';
import { UIComponent } from '#ui/framework/UIComponent';
import { CollegeListCell } from './CollegeListCell';

/** Row by row; each column grows downwards. */
const KINDS = [17, 2, 3, 4, 5, 6, 7, 8, 9, 10, 11, 12, 13, 14, 15, 16] as const;

export class CollegeSubListPage extends UIComponent<UI_SubCollegeList> {
  static {
    register('CollegeSubListPage', this);
  }

  private cells: CollegeListCell[] = [];

  override onInit(): void {
    // The cells are fetched by a name put together at run time, so the compiler can't tell if one
    // is missing from the view.
    const icons = this.view as unknown as Record<string, UI_CollegeCell>;
    // Place and kind are different things: `icon_1` holds kind 17, `icon_2` kind 2 and `icon_16`
    // kind 16.
    this.cells = KINDS.map((type, i) => {
      const cell = this.own(CollegeListCell.on(icons[`icon_${i + 1}`] as UI_CollegeCell));
      // Also draws the cell, which is why `onInit` ends without a call of `syncInfo`.
      cell.setType(type);
      cell.viewName = `ColegeCell_${type}`;
      // A kind without a row in the table keeps its place but isn't seen.
      cell.isVisible = csvMgr.getDataBy('College', { Type: type }) !== null;
      return cell;
    });
  }

  protected override regEvent(): void {
    for (const event of [e.e25001, e.e20016] as const) this.listen(event, this.syncInfo);
    // The event brings the kind that has risen; only its cell plays the movie, and a kind that
    // isn't in the tree does nothing.
    this.listen(e.e25004, (type) => this.cells.find((cell) => cell.getType() === type)?.playUpgradeMovie());
  }

  syncInfo(): void {
    for (const cell of this.cells) cell.syncInfo();
  }
}
