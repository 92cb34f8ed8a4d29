// Puts a part of the bag into a slot of an army, exchanges it or takes it out.
import { App } from '#core/hub/App';
import { LMgr } from '#core/language/LMgr';
import { register } from '#core/registry';
import { itemInfo } from '#data/items/itemInfo';
import { aboutItem } from '#data/items/names';
import { CollegeMgr } from '#data/research/CollegeMgr';
import type { ArmType } from '#protocol/index';
import { e } from '#types/events';
import { UI_InstertPartWnd, type UI_PartInfoCell } from '#ui/bindings/CollegeRes';
import { CCollegePartIcon } from '#ui/common/icons/CCollegePartIcon';
import type { ShowRows } from '#ui/framework/Owner';
import { UIComponent } from '#ui/framework/UIComponent';
import { UIWindow } from '#ui/framework/UIWindow';

const ABOUT = 21236;
const INSERT = 54663;
const EXCHANGE = 54664;
const REMOVE = 51609;
const BLOCKS = [54668, 54669] as const;

export class CollegePartInfo extends UIComponent<UI_PartInfoCell> {
  static {
    register('CollegePartInfo', this);
  }

  private icon!: CCollegePartIcon;

  /** 0: the part that is there, 1: the one to come. */
  override onInit(block: 0 | 1): void {
    this.icon = this.own(CCollegePartIcon.on(this.view.comIcon));
    this.captions({ titleCell: BLOCKS[block] });
    // Needs the icon made above, as it goes through `setData`.
    this.clear();
  }

  setData(itemId: number): void {
    // 0 and an id without item data end the same way: the icon is cleared and both texts are
    // emptied, so nothing of an earlier part is left.
    const part = itemId > 0 ? itemInfo(itemId) : undefined;
    if (part) this.icon.setConfigData(itemId, 1);
    else this.icon.clear();
    this.view.txtName.text = part ? LMgr.TC(part.row.Name) : '';
    this.view.txtDesc.text = part ? aboutItem(part.row) : '';
  }

  clear(): void {
    this.setData(0);
  }
}

interface Candidate {
  id: number;
  amount: number;
}

export class CollegeInstertPartWnd extends UIWindow<UI_InstertPartWnd> {
  static {
    this.register(UI_InstertPartWnd, { name: 'CollegeInstertPartWnd', title: 20573 });
  }

  private army: ArmType = 0;
  private slot = 0;
  private others: readonly number[] = [];
  /**
   * Id of the part picked from the list, 0 for none. It is only a choice: nothing is sent before
   * `fit`.
   */
  private chosen = 0;
  private first!: CollegePartInfo;
  private second!: CollegePartInfo;
  private showParts!: ShowRows<Candidate>;

  /** `others`: kinds of the parts in the army's other slots, none of which fits twice. */
  override onInit(army: ArmType, slot: number, others: readonly number[]): void {
    const { view } = this;
    this.army = army;
    this.slot = slot;
    this.others = others;
    this.first = this.own(CollegePartInfo.on(view.partCurrent, 0));
    this.second = this.own(CollegePartInfo.on(view.partNext, 1));
    this.captions({ txtDesc: ABOUT, btnInsert: INSERT, btnExchange: EXCHANGE, btnRemove: REMOVE });
    this.showParts = this.rowsOf(view.partList, CCollegePartIcon, this.drawPart);
    // Has to follow the lines above: it reads the army, the slot and `others`, and draws into both
    // blocks and the list.
    this.refresh();
  }

  protected override regEvent(): void {
    const { btnInsert, btnExchange, btnRemove, partList } = this.view;
    // Inserting and exchanging are the same request, a new part for the slot; the two buttons
    // differ only in their captions and in when they are shown.
    for (const button of [btnInsert, btnExchange]) button.onClick(this.fit, this);
    // A part id of 0 takes out what is in the slot.
    btnRemove.onClick(() => CollegeMgr.it().sendExchangePart(this.army, this.slot, 0), this);
    // The list is built anew at the tap and read by row number, so it has to come out in the order
    // that was drawn. `refresh` draws it again when the goods change; a row past the end gives 0.
    partList.onRowClick((_, index) => this.choose(this.candidates()[index]?.id ?? 0), this);
    this.listen(e.e25002, this.hiddenSelf);
    this.listenToGoods(this.refresh);
  }

  /**
   * Read afresh at each use, so no copy can fall behind; 0 or less counts as an empty slot.
   */
  private get fitted(): number {
    return App.C.getArmyPartItem(this.army, this.slot);
  }

  /**
   * Better quality first, then the higher grade, then the higher id. Of ids 10 and 12, both of
   * quality 3 and grade 2, and id 5 of quality 4, the order is 5, 12, 10. The sort works on the
   * new array made by `map`, and `others` is handed over as a copy.
   */
  private candidates(): Candidate[] {
    return App.B.getCollegePartList([...this.others], this.fitted)
      .map(({ itemCfgID: id, itemAmount: amount, quality, skillType: grade }) => ({
        id,
        amount,
        quality,
        grade,
      }))
      .sort((a, b) => b.quality - a.quality || b.grade - a.grade || b.id - a.id);
  }

  /** What he has chosen stays while something else comes. */
  private refresh(): void {
    const parts = this.candidates();
    // Once the chosen part is no longer among the candidates the choice is dropped, or `fit` would
    // still send its id.
    if (!parts.some(({ id }) => id === this.chosen)) this.chosen = 0;
    this.view.HiddenList.isOn = parts.length === 0;
    this.showParts(parts);
    this.showChosen();
  }

  private showChosen(): void {
    const { view, fitted, chosen } = this;
    view.IsExchange.isOn = fitted > 0;
    view.btnInsert.enabled = view.btnExchange.enabled = chosen > 0;
    // An empty slot shows the choice in the first block and leaves the second empty. With 0 fitted
    // and 31 chosen the blocks get 31 and 0; with 20 fitted they get 20 and 31; with 20 fitted and
    // nothing chosen, 20 and 0.
    this.first.setData(fitted || chosen);
    this.second.setData(fitted > 0 ? chosen : 0);
  }

  private drawPart(icon: CCollegePartIcon, { id, amount }: Candidate): void {
    icon.isShowDefaultTip = false;
    icon.isShowName = icon.isShowNum = true;
    icon.setConfigData(id, amount);
    icon.isSelected = id === this.chosen;
  }

  private choose(id: number): void {
    // An id without item data is ignored, and the earlier choice stays.
    if (!itemInfo(id)) return;
    this.chosen = id;
    // The mark of the choice is set in `drawPart`, so the rows have to be drawn again when it
    // moves.
    this.view.partList.refresh();
    this.showChosen();
  }

  private fit(): void {
    if (this.chosen > 0) CollegeMgr.it().sendExchangePart(this.army, this.slot, this.chosen);
  }
}
