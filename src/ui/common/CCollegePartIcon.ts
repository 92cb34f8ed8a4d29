// The icon of an army part.
import { CGame } from '#core/hub/CGame';
import { LMgr } from '#core/language/LMgr';
import { register } from '#core/registry';
import { CMath } from '#core/runtime/CMath';
import type { BagItemData } from '#data/bag/BagItemData';
import { type ItemInfo, itemInfo } from '#data/items/itemInfo';
import type { UI_ComPartIcon } from '#ui/bindings/CommonRes';
import { UIComponent } from '#ui/framework/UIComponent';

/** Pages of `ButtonType`. */
export const enum PartPlace {
  Empty = 0,
  Add = 1,
  Locked = 2,
  Part = 3,
}

/**
 * Highest page of `Quality` that `drawPart` selects.
 */
const BEST = 5;

/**
 * Setters of content store their values and end in `syncInfo`, which redraws the whole icon from
 * `itemConfigID`: a part if the id is above 0 and has a row, else an empty place or the plus.
 */
export class CCollegePartIcon extends UIComponent<UI_ComPartIcon> {
  static {
    register('CCollegePartIcon', this);
  }

  itemID = '';
  itemConfigID = 0;
  itemAmount = 0;
  isShowDefaultTip = true;
  private isAddButton = false;
  /**
   * This and `showsName` outlive an empty place: `drawPlace` switches both texts off, and the next
   * `drawPart` restores them from here.
   */
  private showsAmount = false;
  private showsName = false;

  protected override regEvent(): void {
    this.view.onClick(this.onTap, this);
  }

  protected override onShowDone(): void {
    this.syncInfo();
  }

  /**
   * No stack of the bag stands behind such a part, so `itemID` stays empty.
   */
  setConfigData(itemId: number, amount: number): void {
    this.fill(Number(itemId), Number(amount), '');
  }

  /** A stack of the bag. */
  setItemData(item: BagItemData | null): void {
    if (item) this.fill(item.itemCfgID, item.itemAmount, item.id);
    else this.clear();
  }

  /**
   * Drops the plus as well, so a place that had one turns into an ordinary icon once it gets
   * content.
   */
  private fill(itemId: number, amount: number, bagId: string): void {
    this.itemConfigID = itemId;
    this.itemAmount = amount;
    this.itemID = bagId;
    this.isAddButton = false;
    this.syncInfo();
  }

  /** An empty place with a plus; who shows it hears of the taps. */
  showAddButtonModel(isAddButton: boolean): void {
    // Has to come before the flag is set, because `fill` resets it. With false, the present item
    // stays and only the plus goes.
    if (isAddButton) this.fill(0, 0, '');
    this.isAddButton = isAddButton;
    this.syncInfo();
  }

  clear(): void {
    this.fill(0, 0, '');
    // `fill` leaves the selection alone, so a reused icon would keep its frame without this.
    this.isSelected = false;
    this.showRedHotFlag(false);
  }

  syncInfo(): void {
    const item = this.itemConfigID > 0 ? itemInfo(this.itemConfigID) : undefined;
    // Each redraw hides the red dot; call `showRedHotFlag(true)` after setting the content, not
    // before.
    this.showRedHotFlag(false);
    if (item) this.drawPart(item);
    else this.drawPlace();
  }

  private drawPart({ row, quality }: ItemInfo): void {
    const { view, itemAmount } = this;
    this.showPlace(PartPlace.Part);
    view.imgItem.url = row.Icon;
    // Held within pages 0 to 5: a quality of 7 shows page 5, and -1 shows page 0.
    view.Quality.selectedIndex = Math.min(BEST, Math.max(0, quality));
    view.txtNum.text = CMath.numToString(itemAmount);
    // A single piece goes without a number, even where amounts are wanted.
    view.ShowNum.isOn = this.showsAmount && itemAmount > 1;
    view.txtName.text = LMgr.TC(row.Name);
    view.ShowName.isOn = this.showsName;
    view.txtLevel.text = row.Show ? LMgr.TC(row.Show) : '';
  }

  private drawPlace(): void {
    const { view } = this;
    view.ShowNum.isOn = view.ShowName.isOn = false;
    view.Quality.selectedIndex = 0;
    view.txtLevel.text = view.imgItem.url = '';
    this.showPlace(this.isAddButton ? PartPlace.Add : PartPlace.Empty);
  }

  /**
   * The enum's numbers go to the layout as page indexes, so they must match the order of its
   * pages.
   */
  private showPlace(page: PartPlace): void {
    this.view.ButtonType.selectedIndex = page;
  }

  set isShowName(shown: boolean) {
    this.showsName = shown;
    this.view.ShowName.isOn = shown;
  }

  set isShowNum(shown: boolean) {
    this.showsAmount = shown;
    this.view.ShowNum.isOn = shown;
  }

  set isSelected(selected: boolean) {
    this.view.IsSelected.isOn = selected;
  }

  /** -1 keeps the layout's own size, here and below. */
  set fontSizeNumber(size: number) {
    if (size > 0) this.view.txtNum.size = size;
  }

  set fontSizeName(size: number) {
    if (size > 0) this.view.txtName.size = size;
  }

  /** Enough of it is there to merge it. */
  setIsMerget(canMerge: boolean): void {
    this.view.IsMerget.isOn = canMerge;
  }

  showRedHotFlag(shown: boolean): void {
    this.view.ShowRedDot.isOn = shown;
  }

  /**
   * Places without an item open no tip. An owner that handles taps itself can set
   * `isShowDefaultTip` to false to keep the tip away from parts too.
   */
  private onTap(): void {
    if (this.isShowDefaultTip && this.itemConfigID > 0)
      CGame.ui.showPanelByName('TipAwardInfoPanel', [this.itemConfigID]);
  }

  protected override onDestroyChildren(): void {
    this.view.imgItem.url = '';
  }
}
