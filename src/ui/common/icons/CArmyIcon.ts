// The icon of a kind of troops.
import { LV_SHORT } from '#core/language/commonTexts';
import { LMgr } from '#core/language/LMgr';
import { register } from '#core/registry';
import { CMath } from '#core/runtime/CMath';
import { csvMgr } from '#core/tables/csvMgr';
import { QuilityColor } from '#types/cdef/items';
import { ArmyState } from '#types/cdef/world';
import type { UI_ComArmyIcon, UI_ComArmyIconSmall } from '#ui/bindings/CommonRes';
import type { TextKey } from '#ui/bindings/texts';
import { UIComponent } from '#ui/framework/UIComponent';

/** Page of the badge, and what stands on it. */
const BADGES: Partial<Record<ArmyState, readonly [page: number, text: TextKey]>> = {
  [ArmyState.Hospital]: [1, 54671],
  [ArmyState.Hurt]: [2, 54672],
  [ArmyState.Set]: [3, 54673],
};

export class CArmyIcon extends UIComponent<UI_ComArmyIcon | UI_ComArmyIconSmall> {
  static {
    register('CArmyIcon', this);
  }

  /** Row of table Arms. */
  armyConfigID = 0;
  armyAmount = 0;
  armyStatue = 0;
  private showsAmount = false;
  private onTap: ((armyId: number, amount: number) => unknown) | null = null;

  protected override regEvent(): void {
    this.view.onClick(() => this.onTap?.(this.armyConfigID, this.armyAmount));
  }

  setClickFunc(call: (armyId: number, amount: number) => unknown, owner: object): void {
    this.onTap = (armyId, amount) => call.call(owner, armyId, amount);
  }

  setData(armyId: number, amount: number, state: ArmyState | 0 = 0): void {
    this.armyConfigID = Number(armyId);
    this.armyAmount = Number(amount);
    this.armyStatue = Number(state);
    this.draw();
  }

  private draw(): void {
    const { view, armyConfigID, armyAmount } = this;
    const row = armyConfigID > 0 ? csvMgr.getDataById('Arms', armyConfigID) : null;
    if (!row) return;
    view.iconImg.url = csvMgr.getDataById('MapRes', row.MapResId)?.UiIcon ?? '';
    view.QualityType.selectedIndex = QuilityColor.QUALITY_BLUE;
    view.txtName.text = LMgr.TC(row.Name);
    view.txtLevel.text = LMgr.Targs(LV_SHORT, row.Level);
    view.ShowNum.isOn = this.showsAmount;
    view.numLabel.text = armyAmount > 0 ? CMath.numToString(armyAmount) : '';
    const [page, text] = BADGES[this.armyStatue as ArmyState] ?? [0];
    view.Statue.selectedIndex = page;
    view.txtDes.text = LMgr.TN(text);
  }

  set isShowNum(shown: boolean) {
    this.showsAmount = shown;
    this.view.ShowNum.isOn = shown;
  }

  set isShowName(shown: boolean) {
    this.view.ShowName.isOn = shown;
  }

  set isSelected(selected: boolean) {
    this.view.IsSelected.isOn = selected;
  }

  /** -1 keeps the layout's own size, here and below. */
  set fontSizeNumber(size: number) {
    if (size > 0) this.view.numLabel.size = this.view.txtLevel.size = size;
  }

  set fontSizeName(size: number) {
    if (size > 0) this.view.txtName.size = size;
  }

  clear(): void {
    const { view } = this;
    this.armyConfigID = this.armyAmount = this.armyStatue = 0;
    view.iconImg.url = view.txtName.text = view.txtLevel.text = '';
    view.QualityType.selectedIndex = view.Statue.selectedIndex = 0;
    view.ShowNum.isOn = view.IsSelected.isOn = false;
  }

  protected override onDestroyChildren(): void {
    this.onTap = null;
  }
}
