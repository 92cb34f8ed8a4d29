// Casts moulds of four colours, with energy that comes back by itself.

import { Global } from '#core/config/Global';
import { App } from '#core/hub/App';
import { CGame } from '#core/hub/CGame';
import { LMgr } from '#core/language/LMgr';
import { Armature } from '#core/movie/Armature';
import { register } from '#core/registry';
import { csvMgr } from '#core/tables/csvMgr';
import { listCell } from '#core/tables/listCell';
import { DateUtils } from '#core/time/DateUtils';
import { EquipData } from '#data/equipment/EquipData';
import { EquipMgr } from '#data/equipment/EquipMgr';
import { itemInfo } from '#data/items/itemInfo';
import { showAwards } from '#data/tell';
import { cancelDelay, delay } from '#engine/index';
import type { ItemPair } from '#protocol/index';
import { e } from '#types/events';
import type { UI_EquipArtifactMouldPage, UI_EquipQualityMouldCell } from '#ui/bindings/EquipRes';
import { UIComponent } from '#ui/framework/UIComponent';
import { EquipMateInfoLine } from './EquipMateInfoLine';
import { Smithy } from './Smithy';
import { showTalent } from './talentButton';

/**
 * Lets the player choose one of four moulds and cast it. The chosen type drives everything drawn:
 * the table row, the talent and item needed, the energy and the talent bonus. A press on the cast
 * button sends the row's Id if the three needs are met, and the result arrives later as an event
 * that plays the movie in the chosen cell and then shows the awards. Energy has its own drawing
 * path, so its count and its countdown can be renewed without the rest.
 */
const TITLE = 21429;
const CHOOSE = 21434;
const CAST = 21438;
const FULL = 21479;
const FULL_IN = 21480;
/**
 * The first text takes the bonus as a number, the second stands in when the bonus is 0 or less.
 */
export const [GAINS_TALENT, GAINS_NONE] = [21435, 21612] as const;
/** ms that the cast takes before it's shown. */
const CASTING = 1500;

const LIGHT = 'duanzao';
const enum Light {
  Still = '1',
  Casting = '2',
}

export class EquipQualityMouldCell extends UIComponent<UI_EquipQualityMouldCell> {
  static {
    register('EquipQualityMouldCell', this);
  }

  private light: Armature | null = null;

  /** Shows one of the moulds that may come. */
  setType(Type: number): void {
    // The icon is that of the first pair in DropItem. An empty list gives item 0, and an item
    // without info gives an empty url.
    const [[mould] = [0]] = listCell<ItemPair>(csvMgr.getDataBy('EquipMould', { Type })?.DropItem);
    this.view.mIcon.iconImg.url = itemInfo(mould)?.row.Icon ?? '';
  }

  get isSelected(): boolean {
    return this.view.IsSelected.isOn;
  }

  /**
   * The light lives as long as the selection: selecting creates it, deselecting destroys it.
   */
  set isSelected(selected: boolean) {
    this.view.IsSelected.isOn = selected;
    if (selected) this.shine();
    else this.endLight();
  }

  private shine(): Armature {
    // syncView sets isSelected again on each redraw, so an existing light is reused. A new one
    // each time would pile up and cut off a casting movie that is still running.
    this.light ??= Armature.create(this.view.comSpace.displayListContainer, LIGHT, Light.Still, 0, 0, 0);
    return this.light;
  }

  playMakeMovie(): void {
    const light = this.shine();
    light.setAction(Light.Casting, 1);
    light.setCompleteCallBack(() => {
      // The callback removes itself first, so that the still action started next can't set it off
      // again.
      light.clearCompleteCallBack();
      light.setAction(Light.Still, 0);
    }, this);
  }

  private endLight(): void {
    this.light?.destroy();
    // Without the null, the next selection would reuse a destroyed light.
    this.light = null;
  }

  protected override onDestroyChildren(): void {
    this.endLight();
  }
}

export class EquipMainMouldPage extends UIComponent<UI_EquipArtifactMouldPage> {
  static {
    register('EquipMainMouldPage', this);
  }

  /**
   * Index into cells and at the same time the Type looked up in EquipMould.
   */
  private type = 0;
  /**
   * Handle of the delayed showing of awards, kept so that a newer result can cancel it.
   */
  private waiting = 0;
  private cells: EquipQualityMouldCell[] = [];
  private talent!: EquipMateInfoLine;
  private cost!: EquipMateInfoLine;
  private energy!: EquipMateInfoLine;

  override onInit(): void {
    const { view } = this;
    this.own(new Smithy(view));
    this.talent = this.own(EquipMateInfoLine.on(view.mCollegeInfo));
    this.cost = this.own(EquipMateInfoLine.on(view.mMarteInfo));
    this.energy = this.own(EquipMateInfoLine.on(view.mCostPointInfo));
    this.captions({ txtTitle: TITLE, txtMouldComTitle: CHOOSE, btnMouldMake: CAST });
    const { btnMouldPos1, btnMouldPos2, btnMouldPos3, btnMouldPos4 } = view;
    // The position in this array becomes the mould's type, so the order of the buttons matters.
    this.cells = [btnMouldPos1, btnMouldPos2, btnMouldPos3, btnMouldPos4].map((button, type) => {
      button.onClick(() => this.choose(type), this);
      const cell = this.own(EquipQualityMouldCell.on(button));
      cell.setType(type);
      return cell;
    });
    this.syncView();
  }

  protected override regEvent(): void {
    this.view.btnMouldMake.onClick(this.cast, this);
    this.view.btnEquipCollege.onClick(() => CGame.ui.showPanel('EquipCollegeWnd'), this);
    this.listen(e.e63006, this.showEnergy);
    // This event renews the countdown text alone; the bar and the costs stay as drawn.
    this.listen(e.e99999, this.showTime);
    this.listen(e.e37001, this.onCast);
    for (const event of [e.e37002, e.e37003, e.e37018] as const) this.listen(event, this.syncView);
  }

  private get row() {
    return csvMgr.getDataBy('EquipMould', { Type: this.type });
  }

  private choose(type: number): void {
    this.type = type;
    this.syncView();
  }

  syncView(): void {
    const { view, row } = this;
    for (const [type, cell] of this.cells.entries()) cell.isSelected = type === this.type;
    showTalent(view.btnEquipCollege);
    // Energy doesn't depend on the row, so it's drawn before the return for a missing one.
    this.showEnergy();
    if (!row) return;
    this.talent.setCollegeInfo(row.CollegeId);
    const [cost] = listCell<ItemPair>(row.Cost);
    if (cost) this.cost.setItemCost(...cost);
    const gain = EquipData.it().getTalentAddByMouldType(this.type);
    view.txtEquipCollegeAdd.text = gain > 0 ? LMgr.Targs(GAINS_TALENT, gain) : LMgr.TN(GAINS_NONE);
  }

  // ---- energy --------------------------------------------------------------------------------------------------------

  private get needed(): number {
    return EquipData.it().getEPNeedByType(this.type) ?? 0;
  }

  private showEnergy(): void {
    const { epBar } = this.view;
    epBar.max = App.P.getMaxEP();
    epBar.value = App.P.getEP();
    this.energy.setEPCost(this.needed);
    this.showTime();
  }

  private showTime(): void {
    // Energy may exceed the maximum; the clamp turns that into 0 missing, which counts as full.
    // With 97 of 100, 3 are missing and three recovery times are added to getEPTime.
    const missing = Math.max(0, App.P.getMaxEP() - App.P.getEP());
    const full = App.P.getEPTime() + Global.it().getEPRecoveryTime() * missing;
    // Once the computed moment has come, the text says full even if the stored energy still lags
    // behind.
    const isFull = missing === 0 || CGame.time.getLastSec(full) === 0;
    this.view.txtEPTitle.text = isFull
      ? LMgr.TN(FULL)
      : `${App.P.getEP()}/${App.P.getMaxEP()}  ${LMgr.Targs(FULL_IN, DateUtils.countTimeAc(full).sortTimeStr)}`;
  }

  // ---- casting -------------------------------------------------------------------------------------------------------

  private cast(): void {
    const { row } = this;
    // The test stops at the first unmet need, so the player gets one message at a time: energy,
    // then the item, then the talent.
    if (row && [this.energy, this.cost, this.talent].every((need) => need.check()))
      EquipMgr.it().sendEquipMouldMake(row.Id);
  }

  private onCast(made: readonly Readonly<ItemPair>[] = []): void {
    showTalent(this.view.btnEquipCollege);
    // An event without awards refreshes the talent button and ends here.
    if (made.length === 0) return;
    this.cells[this.type]?.playMakeMovie();
    // A second result within the 1500 ms takes the place of the one still waiting.
    cancelDelay(this.waiting);
    this.waiting = delay(CASTING, () => showAwards(made));
  }
}
