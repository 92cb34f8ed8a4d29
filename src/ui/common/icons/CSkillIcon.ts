// A skill book with its name, quality, kind and amount.
import { LMgr } from '#core/language/LMgr';
import { register } from '#core/registry';
import { itemInfo } from '#data/items/itemInfo';
import { Item_Type } from '#protocol/index';
import type { UI_ComSkillIcon } from '#ui/bindings/CommonRes';
import { UIComponent } from '#ui/framework/UIComponent';

const KINDS = 3;
const BEST = 4;

export class CSkillIcon extends UIComponent<UI_ComSkillIcon> {
  static {
    register('CSkillIcon', this);
  }

  skillConfigID = 0;

  setConfigData(itemId: number, amount: number): void {
    // The id is stored before the check below, so it changes even when the item is unknown or no
    // skill book, while the view keeps its last drawing.
    this.skillConfigID = Number(itemId);
    const book = itemInfo(this.skillConfigID);
    if (book?.type !== Item_Type.Skill) return;
    const { view } = this;
    // Kinds are held to pages 1 to 3: an itemType of 0 gives 1, and 5 gives 3.
    view.SkillType.selectedIndex = Math.min(KINDS, Math.max(1, book.itemType));
    // Quality is held to 0 to 4, so 6 shows page 4 and -1 shows page 0.
    view.QualityType.selectedIndex = Math.min(BEST, Math.max(0, book.quality));
    view.imgLoader.url = book.row.Icon;
    view.txtName.text = LMgr.TC(book.row.Name);
    view.txtNum.text = amount;
  }

  /**
   * Resets the id, picture, texts and selection; the pages of kind and quality stay until the next
   * book is set.
   */
  clear(): void {
    const { view } = this;
    this.skillConfigID = 0;
    view.imgLoader.url = view.txtName.text = view.txtNum.text = '';
    this.isSelected = false;
  }

  set isShowName(shown: boolean) {
    this.view.ShowName.isOn = shown;
  }

  set isShowNum(shown: boolean) {
    this.view.ShowNum.isOn = shown;
  }

  set isSelected(selected: boolean) {
    this.view.IsSelected.isOn = selected;
  }

  /** -1 keeps the layout's own size, here and below. */
  set fontSizeName(size: number) {
    if (size > 0) this.view.txtName.size = size;
  }

  set fontSizeNumber(size: number) {
    if (size > 0) this.view.txtNum.size = size;
  }

  protected override onDestroyChildren(): void {
    this.clear();
  }
}
