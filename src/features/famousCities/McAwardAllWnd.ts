// What one famous city brings those who take it and hold it.
import { LMgr } from '#core/language/LMgr';
import { MCData } from '#data/famousCities/MCData';
import { MingChenMgr } from '#data/famousCities/MingChenMgr';
import type { MingChenType } from '#types/cdef/world';
import { e } from '#types/events';
import { UI_McAwardAllWnd } from '#ui/bindings/UnionRes';
import type { ShowRows } from '#ui/framework/Owner';
import { UIWindow } from '#ui/framework/UIWindow';
import { entry, type MCViewAwardData, MCViewType, treasureOf } from './awardEntries';
import { CITY_TYPES, cityRow } from './cities';
import { DueRewards } from './DueRewards';
import { MCAwardCell } from './MCAwardCell';
import { MCCityBuffCell } from './MCCityBuffCell';
import { forHolding, forTaking, TREASURE } from './wonAwards';

/**
 * The numbers are the indexes of `tabType`, which `refresh` compares with them, so their order has
 * to follow that of the tabs in the view.
 */
const enum Tab {
  Taken = 0,
  Held = 1,
  Buffs = 2,
}

/**
 * Both award tabs share one list, and `refresh` decides which entries go into it; the buffs have a
 * list of their own, with a row for great and one for small cities.
 */
export class McAwardAllWnd extends UIWindow<UI_McAwardAllWnd> {
  static {
    this.register(UI_McAwardAllWnd, { title: 20775 });
  }

  private city = 0;
  private showAwards!: ShowRows<MCViewAwardData>;
  private showBuffs!: ShowRows<MingChenType>;

  override onInit(city = 0, _?: null): void {
    const { view } = this;
    this.city = city;
    this.captions({
      tab_scAward: 23097,
      tab_zlAward: 23098,
      tab_buffAward: 'famousCity.gains',
      txtBuffDesc: 21733,
    });
    view.scList.setVirtual();
    view.buffList.setVirtual();
    // The rows get a single `DueRewards` between them, made here once and not at every redraw.
    this.showAwards = this.rowsOf(view.scList, MCAwardCell, null, new DueRewards());
    this.showBuffs = this.rowsOf(view.buffList, MCCityBuffCell, (row, type: MingChenType) =>
      row.setType(type),
    );
    this.refresh();
  }

  protected override regEvent(): void {
    this.view.tabType.onChange(this.refresh, this);
    this.listen(e.e32003, this.refresh);
    // News of other cities is ignored. For its own, the window asks again instead of redrawing at
    // once, because the event brings no more than the city's id.
    this.listen(e.e32011, (city) => city === this.city && MingChenMgr.it().sendQueryCityInfo(city));
  }

  /**
   * An id without a table row, such as the default 0, draws nothing and leaves the lists as they
   * are.
   */
  private refresh(): void {
    const row = cityRow(this.city);
    if (!row) return;
    const tab = this.view.tabType.selectedIndex;
    if (tab === Tab.Buffs) this.showBuffs(CITY_TYPES);
    else this.showAwards(tab === Tab.Taken ? forTaking(row.Type) : this.whileHeld());
  }

  private whileHeld(): MCViewAwardData[] {
    // The countdown row carries only the city's id, with no title or awards, and leads the list.
    // While the activity is closed it's left out, and the list begins with what `forHolding`
    // gives.
    const next = MCData.it().IsActivityOpen() ? [entry(MCViewType.NextReward, 0, { cityID: this.city })] : [];
    const treasure = entry(MCViewType.Award, TREASURE.title, {
      awards: treasureOf(this.city),
      desc: LMgr.TN(TREASURE.desc),
    });
    return [...next, ...forHolding(), treasure];
  }
}
