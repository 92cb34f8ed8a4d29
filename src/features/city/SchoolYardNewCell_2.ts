// Troops of one kind that can be tapped.
import { register } from '#core/registry';
import { ArmyState } from '#types/cdef/world';
import type { UI_SchoolYardNewCell } from '#ui/bindings/SceneRes';
import { Tappable } from '#ui/common/controls/Tappable';
import { CArmyIcon } from '#ui/common/icons/CArmyIcon';
import { armsRow } from './troops';

const NAME_SIZE = 28;

/**
 * Uses the same view as SchoolYardNewCell, but leaves the answer to a tap to its owner.
 */
export class SchoolYardNewCell_2 extends Tappable<UI_SchoolYardNewCell> {
  static {
    register('SchoolYardNewCell_2', this);
  }

  private icon!: CArmyIcon;

  override onInit(): void {
    this.icon = this.own(CArmyIcon.on(this.view.armyIcon));
    this.icon.isShowName = true;
    this.icon.fontSizeName = NAME_SIZE;
    // Keeps the icon from taking the touch that is meant for the whole cell.
    this.view.armyIcon.touchable = false;
  }

  /**
   * An id without a row in the troops table changes nothing, so the cell goes on showing what it
   * had. The amount is written as it is, without numToString.
   */
  setArmyInfo(armyId: number, amount: number, state = ArmyState.Standby): void {
    if (!armsRow(armyId)) return;
    this.icon.setData(armyId, 1, state);
    this.view.txtAmount.text = amount;
  }
}
