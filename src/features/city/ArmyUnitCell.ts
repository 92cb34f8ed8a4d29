// A bed of the infirmary, and who lies in it.
import { CGame } from '#core/hub/CGame';
import { LV_SHORT } from '#core/language/commonTexts';
import { LMgr } from '#core/language/LMgr';
import { Armature } from '#core/movie/Armature';
import { register } from '#core/registry';
import { csvMgr } from '#core/tables/csvMgr';
import { CMapData } from '#map/data/CMapData';
import type { HospitalObj } from '#protocol/index';
import { ARMDef } from '#types/ARMDef';
import { e } from '#types/events';
import type { UI_ArmyUnitCell } from '#ui/bindings/SceneRes';
import type { TextKey } from '#ui/bindings/texts';
import { UIComponent } from '#ui/framework/UIComponent';

/** Pages of `ShowBar`, and what stands on them. */
const NO_BAR = 0;
/**
 * Serves both as the page to select and as the key of its text in `STATES`, so the two must stay
 * the same number.
 */
const HEALING = 4;
const STATES: Partial<Record<number, TextKey>> = { 3: 22081, [HEALING]: 22079, 5: 22080 };

/** Pages of `ActModel`. */
const enum Bed {
  Free = 0,
  Taken = 1,
  Add = 2,
}

/**
 * A cell can be filled again and again: `setData` begins with `clear`, and `clear` leaves it as an
 * empty bed. The setters further down change single marks and are meant to follow `setData`, since
 * both `setData` and `clear` reset most of them.
 */
export class ArmyUnitCell extends UIComponent<UI_ArmyUnitCell> {
  static {
    register('ArmyUnitCell', this);
  }

  private patient: HospitalObj | null = null;
  /**
   * Created and destroyed by this cell, at most one at a time.
   */
  private effect: Armature | null = null;

  protected override regEvent(): void {
    this.listen(e.e99999, this.showProgress);
  }

  setData(patient: HospitalObj, isTreated: boolean): void {
    // Must come first: it destroys the effect of the previous patient, which would otherwise stay
    // on the picture under the new one. It also empties `patient`, so that is set afterwards.
    this.clear();
    const row = csvMgr.getDataById('Arms', patient.CId);
    this.patient = patient;
    const { view } = this;
    view.ActModel.selectedIndex = Bed.Taken;
    view.ShowInfo.selectedIndex = 1;
    // A missing troop or picture row ends in an empty url instead of an error.
    view.iconImg.url = csvMgr.getDataById('MapRes', row?.MapResId ?? 0)?.UiIcon ?? '';
    view.txtLevel.text = row ? LMgr.Targs(LV_SHORT, row.Level) : '';
    this.showEffect(isTreated ? ARMDef.ZHILIAO : ARMDef.SHIWANG);
    this.showProgress();
  }

  private showEffect(action: string): void {
    const { iconImg } = this.view;
    // In the middle across and four fifths of the way down: a picture of 100 by 100 gets the
    // effect at 50, 80.
    const [x, y] = [0.5 * iconImg.width, 0.8 * iconImg.height];
    this.effect = Armature.create(iconImg.displayObject, ARMDef.ARM_ZHUANTAI, action, x, y, 0);
  }

  /** Of the one whose turn it is. */
  private showProgress(): void {
    const { view, patient } = this;
    const city = CMapData.it();
    // The null check keeps an empty bed from matching when nobody is being healed, and ids are
    // compared, so another object for the same patient still counts.
    const isNext = patient !== null && patient.Id === city.getCurrentHospitalUnit()?.Id;
    view.ShowBar.selectedIndex = isNext ? HEALING : NO_BAR;
    const state = STATES[view.ShowBar.selectedIndex];
    view.txtStatue.text = LMgr.TN(state);
    if (!isNext) return;
    view.timeBar.max = patient.Time;
    // The bar grows with the time already spent: of 600 seconds with 150 left, it stands at 450.
    view.timeBar.value = patient.Time - CGame.time.getLastSec(city.getCurrentHospitalLastTime());
  }

  clear(): void {
    const { view } = this;
    this.patient = null;
    this.effect?.destroy();
    this.effect = null;
    view.iconImg.url = view.txtLevel.text = view.txtStatue.text = '';
    for (const state of [
      ...[view.ShowInfo, view.IsSelected, view.ShowBar, view.ShowDelBtn, view.ActModel, view.ShowChooice],
      view.bgQuaility.Quality,
    ])
      state.selectedIndex = 0;
  }

  // ---- for lists that choose -----------------------------------------------------------------------------------------

  set isSelected(selected: boolean) {
    this.view.IsSelected.isOn = selected;
  }

  /** A sign to add more. */
  set isAddButton(adds: boolean) {
    // An empty bed ignores this, so call `setData` first. Switching it off goes back to the taken
    // page.
    if (this.patient) this.view.ActModel.selectedIndex = adds ? Bed.Add : Bed.Taken;
  }

  set cellTouchEnabled(touchable: boolean) {
    this.view.touchable = touchable;
  }

  set isEditModel(edits: boolean) {
    this.view.ShowChooice.isOn = edits;
  }

  set isChoiced(chosen: boolean) {
    this.view.btnChoice.selected = chosen;
  }

  /**
   * Without this the effect would outlive the cell that made it.
   */
  protected override onDestroyChildren(): void {
    this.clear();
  }
}
