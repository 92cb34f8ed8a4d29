// Four beds of the infirmary.
import { register } from '#core/registry';
import type { HospitalObj } from '#protocol/index';
import type { UI_HospitalPanelCell } from '#ui/bindings/SceneRes';
import { UIComponent } from '#ui/framework/UIComponent';
import { ArmyUnitCell } from './ArmyUnitCell';

/**
 * Draws one row of the infirmary's list. The panel computes its number of rows from this count,
 * and the row binds exactly four cells to match, so the two must change together.
 */
export const BEDS_PER_LINE = 4;

export interface Patient {
  record: HospitalObj;
  isTreated: boolean;
}

export class HospitalPanelCellLine extends UIComponent<UI_HospitalPanelCell> {
  static {
    register('HospitalPanelCellLine', this);
  }

  private beds: readonly ArmyUnitCell[] = [];

  override onInit(): void {
    const { cell_1, cell_2, cell_3, cell_4 } = this.view;
    this.beds = [cell_1, cell_2, cell_3, cell_4].map((cell) => this.own(ArmyUnitCell.on(cell)));
  }

  /** The last line may have fewer beds. */
  setData(count: number, patients: readonly Patient[]): void {
    for (const [place, bed] of this.beds.entries()) {
      const patient = patients[place];
      // List rows are reused, so each bed is set on every call: shown with a patient, shown but
      // cleared, or hidden and cleared. With a count of 2, places 2 and 3 are hidden.
      bed.view.visible = place < count;
      if (patient && place < count) bed.setData(patient.record, patient.isTreated);
      else bed.clear();
    }
  }
}
