// Troops of one kind on a drill ground; a tap tells what they can do.
import { CGame } from '#core/hub/CGame';
import { register } from '#core/registry';
import { CMath } from '#core/runtime/CMath';
import { ArmyState } from '#types/cdef/world';
import type { UI_SchoolYardNewCell } from '#ui/bindings/SceneRes';
import { CArmyIcon } from '#ui/common/icons/CArmyIcon';
import { UIComponent } from '#ui/framework/UIComponent';
import { armsRow } from './troops';

const NAME_SIZE = 20;
/** What names have more than on icons that stand closer. */
const NAME_ROOM = 24;

export interface Troops {
  armyID: number;
  amount: number;
}

export class SchoolYardNewCell extends UIComponent<UI_SchoolYardNewCell> {
  static {
    register('SchoolYardNewCell', this);
  }

  /**
   * Stays 0 while no known troops are shown, which keeps a tap from opening the info panel.
   */
  private armyId = 0;
  private icon!: CArmyIcon;

  override onInit(): void {
    this.icon = this.own(CArmyIcon.on(this.view.armyIcon));
    this.icon.isShowName = true;
    this.icon.fontSizeName = NAME_SIZE;
    // The icon takes no touches itself, so that the tap belongs to the cell as a whole.
    this.view.armyIcon.touchable = false;
    this.view.opaque = true;
    const { txtName } = this.view.armyIcon;
    // Moving left by half of the extra width keeps the name centred: x 10 and width 80 become x -2
    // and width 104, with the middle still at 50.
    txtName.x -= NAME_ROOM / 2;
    txtName.setSize(txtName.width + NAME_ROOM, txtName.height);
  }

  protected override regEvent(): void {
    this.view.onClick(() => {
      if (this.armyId > 0) CGame.ui.showPanel('SchoolYardArmyInfoPanel', this.armyId);
    }, this);
  }

  setArmyInfo({ armyID, amount }: Troops): void {
    const row = armsRow(armyID);
    this.armyId = row ? armyID : 0;
    // The icon is emptied first, so an unknown id leaves a blank cell and not the troops shown
    // before.
    this.icon.clear();
    this.view.txtAmount.text = row ? CMath.numToString(amount) : '';
    // The icon is given a count of 1; the real amount stands in txtAmount.
    if (row) this.icon.setData(armyID, 1, ArmyState.Standby);
  }
}
