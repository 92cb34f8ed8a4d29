// A finger that rests on a unit fills a bar; then the unit can be removed, or all of its likes merged.
import { CGame } from '#core/hub/CGame';
import { register } from '#core/registry';
import type { Point } from '#engine/index';
import { e } from '#types/events';
import type { UI_DeleteOption } from '#ui/bindings/SceneRes';
import { cityUnits } from '../data/cityUnits';
import type { GMapSubObjectCell } from '../layers/GMapSubObjectCell';
import { MapOption } from './MapOption';
import { planMuster } from './troopOrders';

/** ms that a finger rests before the bar shows, and until it's full. */
const REST = 210;
const FILL = 360;

const enum Page {
  Waits,
  Fills,
  Open,
}

export class MapViewDeleteOption extends MapOption<UI_DeleteOption, GMapSubObjectCell> {
  static {
    register('MapViewDeleteOption', this);
  }

  private rested = 0;

  override onInit(): void {
    const { btnDelete, btnMuster } = this.view;
    this.captions({ btnDelete: 'map.remove', btnMuster: 'map.muster' });
    btnDelete.onClick(() => this.tell(e.e20003), this);
    btnMuster.onClick(() => this.tell(e.e20007), this);
  }

  private tell(event: e.e20003 | e.e20007): void {
    if (this.cell) CGame.dispatchEvent(event);
  }

  private set page(page: Page) {
    this.view.Statue.selectedIndex = page;
  }

  get IsShowMenu(): boolean {
    return this.view.Statue.selectedIndex === Page.Open;
  }

  get isChecking(): boolean {
    return this.cell !== null;
  }

  startCheck(cell: GMapSubObjectCell): void {
    this.rested = 0;
    this.page = Page.Waits;
    this.showAt(cell);
  }

  stopCheck(): void {
    if (!this.cell) return;
    this.page = Page.Waits;
    this.showAt(null);
  }

  /** Once a frame while the finger rests. */
  rest(elapsed: number): void {
    if (!this.cell || this.IsShowMenu) return;
    const before = this.rested;
    this.rested += elapsed;
    if (before < REST && this.rested >= REST) {
      this.page = Page.Fills;
      this.view.movProgress.movShow.play();
    }
    if (this.rested < REST + FILL) return;
    this.view.btnMuster.visible = this.canMuster;
    this.page = Page.Open;
    CGame.dispatchEvent(e.e20024);
  }

  private get canMuster(): boolean {
    const unit = cityUnits.getCityUnitByID(this.cell?.cellData.unitID ?? '');
    return unit !== null && planMuster(unit) !== null;
  }

  getButtonPos(name: string): Point | null {
    return name === 'btnDelete' ? this.placeOf(this.view.btnDelete) : null;
  }
}
