// The buildings that the player can put up, in a strip over the city.
import { CGame } from '#core/hub/CGame';
import { register } from '#core/registry';
import { csvMgr } from '#core/tables/csvMgr';
import type { Row } from '#core/tables/Tables';
import { CMapData } from '#map/data/CMapData';
import { BuildType } from '#protocol/index';
import { e } from '#types/events';
import type { HCInfo } from '#types/records';
import type { UI_HudCreateList } from '#ui/bindings/HudRes';
import type { ShowRows } from '#ui/framework/Owner';
import { UIComponent } from '#ui/framework/UIComponent';
import { HudCreateListCell } from './HudCreateListCell';

/** Where the list stands when the building that is asked for isn't there. */
const MIDDLE = 3;

export class HudCreateList extends UIComponent<UI_HudCreateList> {
  static {
    register('HudCreateList', this);
  }

  /**
   * Kept in the order on the screen, so that an index found here is also the row to scroll to.
   */
  private offers: Row<'Build'>[] = [];
  private showOffers!: ShowRows<Row<'Build'>>;

  override onInit(): void {
    this.showOffers = this.rowsOf(this.view.lstCreate, HudCreateListCell);
  }

  protected override regEvent(): void {
    // A tap on the strip beside the list sends e10009; the list keeps its own taps, otherwise
    // choosing a building would send it too.
    this.view.onClick(() => CGame.dispatchEvent(e.e10009), this);
    this.view.lstCreate.keepClicks = true;
    // After any of these the offers are worked out anew, as long as the strip is visible.
    for (const change of [e.e25001, e.e23001, e.e23002, e.e20010, e.e11000] as const)
      this.listen(change, this.refresh);
    this.listen(e.e10018, this.moveList);
  }

  /**
   * Whoever shows the strip has to call this, because changes that come while it is hidden are
   * skipped.
   */
  syncList(): void {
    const offers = CMapData.it().getCreateBuildTypeList().sort(byInterest);
    // A building without a row in the table is dropped here, so every cell gets a real row.
    this.offers = offers.flatMap(({ cfgID }) => csvMgr.getDataById('Build', cfgID) ?? []);
    this.showOffers(this.offers);
  }

  private refresh(): void {
    if (this.isVisible) this.syncList();
  }

  private moveList(type: BuildType): void {
    // The type is searched among the offers last shown. If it isn't there, findIndex gives -1 and
    // the list goes to row 3 instead.
    const index = this.offers.findIndex((row) => row.Type === type);
    this.view.lstCreate.scrollToRow(index < 0 ? MIDDLE : index);
  }
}

/** What can be built first, houses before all. */
const byInterest = (a: HCInfo, b: HCInfo): number =>
  Number(b.isUnlocked) - Number(a.isUnlocked) ||
  Number(b.buildType === BuildType.House) - Number(a.buildType === BuildType.House) ||
  a.buildType - b.buildType;
